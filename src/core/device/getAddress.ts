import { AppConfig } from "@/core/config/AppConfig";
import type { Point } from "@/core/utils/distance";

const TIME_OUT = 5_000;

/** The address of a point, as the map service knows it. */
export async function getAddress(point?: Point | null): Promise<string | undefined> {
  if (!point) return undefined;
  const service = AppConfig.getValue("amapServiceHost");
  const query = new URLSearchParams({
    key: AppConfig.getValue("amapServiceKey"),
    poitype: "all",
    radius: "3000",
    output: "json",
    extensions: "all",
    roadlevel: "0",
  });
  const address = `${service.startsWith("/") ? AppConfig.host : ""}${service}/v3/geocode/regeo`;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIME_OUT);
  try {
    const place = `location=${point.longitude},${point.latitude}`;
    const response = await fetch(`${address}?${query}&${place}`, { signal: abort.signal });
    const reply = (await response.json()) as { regeocode?: { formatted_address?: string } };
    return reply.regeocode?.formatted_address;
  } catch {
    throw { code: "Connect_Error", message: abort.signal.aborted ? "请求超时" : "网络不可用" };
  } finally {
    clearTimeout(timer);
  }
}
