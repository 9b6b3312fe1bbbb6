const weathers = ["晴", "多云", "阴", "小雨"];

/** What the weather was on a day, the same wherever it is asked. */
export function weatherOf(date?: string | null) {
  const day = date ? new Date(date) : new Date();
  const kind = day.getDate() % weathers.length;
  const month = day.getMonth();
  // Warm in July, cold in January.
  const high = Math.round(19 - 13 * Math.cos((month / 12) * 2 * Math.PI)) + (day.getDate() % 4);
  return {
    date,
    weather: weathers[kind],
    temperatureRange: `${high - 7}~${high}℃`,
    windPower: `${1 + kind}级`,
    windDirection: "东南风",
    humidity: `${50 + kind * 10}%`,
    reportTime: day.toISOString(),
  };
}

/** A day's weather as records keep it: the wind as a number alone. */
export function recordWeatherOf(date: string) {
  const { weather, temperatureRange, windPower } = weatherOf(date);
  return { desc: weather, temperature: temperatureRange, wind: windPower.replace("级", "") };
}
