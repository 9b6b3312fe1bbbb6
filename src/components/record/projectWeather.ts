import CommonFetch from "@/core/screen/CommonFetch";
import type { RecordWeather } from "./PStore";

/** A project's weather now, as records keep it: the wind as a number alone. */
export async function projectWeather(projectId: string): Promise<RecordWeather> {
  const { getProject } = await CommonFetch.getWeather(projectId);
  const { weather, temperatureRange, windPower } = getProject?.weather ?? {};
  return {
    temperature: temperatureRange ?? "",
    wind: windPower?.replace(/级$/, "") ?? "",
    desc: weather ?? "",
  };
}
