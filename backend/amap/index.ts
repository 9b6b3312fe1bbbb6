import { defineArea } from "../core/area";
import { sendJson } from "../core/http";

const roads = ["张杨路", "世纪大道", "川和路", "龙阳路", "锦绣东路", "金科路"];

/** The map service's addresses: a believable one for every point, the same each time. */
export default defineArea({
  http: () => ({
    "/amap/service": (_, response, url) => {
      const [longitude = 0, latitude = 0] = (url.searchParams.get("location") ?? "")
        .split(",")
        .map(Number);
      const number = Math.abs(Math.round((longitude + latitude) * 1000));
      const road = roads[number % roads.length];
      const address = `上海市浦东新区${road}${(number % 900) + 1}号`;
      sendJson(response, 200, { status: "1", regeocode: { formatted_address: address } });
    },
  }),
});
