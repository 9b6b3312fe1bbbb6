import { AppConfig } from "@/core/config/AppConfig";
import { AppError, ErrorCode } from "@/core/config/ErrorCode";
import { mapService } from "@/core/config/sites";
import type { Point } from "@/core/utils/distance";

const TIME_OUT = 5_000;

/** The address of a point, as the map service knows it; nothing for a place that it can't name. */
export async function getAddress(point?: Point | null): Promise<string | undefined> {
  if (!point) return undefined;
  const query = new URLSearchParams({
    key: AppConfig.getValue("amapServiceKey"),
    poitype: "all",
    radius: "3000",
    output: "json",
    extensions: "all",
    roadlevel: "0",
  });
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIME_OUT);
  try {
    const place = `location=${point.longitude},${point.latitude}`;
    const address = `${mapService}/v3/geocode/regeo?${query}&${place}`;
    const response = await fetch(address, { signal: abort.signal });
    const reply = (await response.json()) as { regeocode?: { formatted_address?: unknown } };
    const name = reply.regeocode?.formatted_address;
    // The service answers an empty list where it has no text.
    return typeof name === "string" ? name : undefined;
  } catch {
    const message = abort.signal.aborted ? "请求超时" : "网络不可用";
    throw new AppError(message, ErrorCode.ConnectWrong);
  } finally {
    clearTimeout(timer);
  }
}
