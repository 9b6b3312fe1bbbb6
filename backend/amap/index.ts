import { readFileSync } from "node:fs";
import { join } from "node:path";
import { defineArea } from "../core/area";
import { send, sendJson } from "../core/http";
import { addressAt, findPlaces, placesNear } from "./places";

/** The map service's addresses, and the little of its web map that the app's pages use. */
export default defineArea({
  http: () => ({
    "/amap/service": (_, response, { pathname, searchParams }) => {
      if (pathname.endsWith("/inputtips")) {
        return sendJson(response, 200, {
          status: "1",
          tips: findPlaces(searchParams.get("keywords") ?? ""),
        });
      }
      const [longitude = 0, latitude = 0] = (searchParams.get("location") ?? "")
        .split(",")
        .map(Number);
      const { address, township, adcode } = addressAt({ longitude, latitude });
      sendJson(response, 200, {
        status: "1",
        regeocode: {
          formatted_address: address,
          addressComponent: { township, adcode },
          pois: placesNear({ longitude, latitude }),
        },
      });
    },
    "/amap/web": (_, response, { pathname }) => {
      // The page asks for the map and for its widgets; one script holds both.
      const script = pathname.endsWith("/maps") ? readFileSync(join(__dirname, "map.js")) : "";
      send(response, 200, script, { "content-type": "text/javascript" });
    },
  }),
});
