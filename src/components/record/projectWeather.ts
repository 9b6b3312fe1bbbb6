import CommonFetch from "@/core/screen/CommonFetch";

/** The weather that a record keeps. */
export interface RecordWeather {
  temperature?: string;
  wind?: string;
  desc?: string;
}

const dayOf = (time: string) => time.slice(0, 10);
export const isSameDay = (one: string, other: string) => dayOf(one) === dayOf(other);

/** A project's weather on a day, as records keep it: the wind as a number alone. */
export async function projectWeather(projectId: string, time: string): Promise<RecordWeather> {
  const { getProject } = await CommonFetch.getWeather(projectId, dayOf(time));
  const { weather, temperatureRange, windPower } = getProject?.weather ?? {};
  return {
    temperature: temperatureRange ?? "",
    wind: windPower?.replace(/级$/, "") ?? "",
    desc: weather ?? "",
  };
}

/**
 * Fills in the weather of the day that a record is about. The day is asked for again afterwards:
 * when the user has changed it meanwhile, the answer isn't its weather any more.
 */
export async function fillWeather(
  projectId: string,
  timeOf: () => string,
  fill: (weather: RecordWeather) => void,
) {
  const time = timeOf();
  fill({});
  const weather = await projectWeather(projectId, time).catch(() => ({}));
  if (isSameDay(time, timeOf())) fill(weather);
}
