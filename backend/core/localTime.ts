const pad = (value: number) => String(value).padStart(2, "0");

/** A moment as records keep it: "yyyy-MM-dd hh:mm:ss". */
export function localTime(time: number): string {
  const date = new Date(time);
  const day = `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
  return `${day} ${pad(date.getHours())}:${pad(date.getMinutes())}:${pad(date.getSeconds())}`;
}
