/*
 * Builds the HTML page that draws the group's places and the user's position with AMap. A message
 * comes in as JSON text, through a call of `recieveMessage` or from the parent window, and both
 * ways end in the same function.
 */
import { mapScript } from "@/components/map";
import { mapScripts } from "@/core/config/sites";
import type { GroupPlaces } from "./position";

/** What the page is told: where the user is, and around which places they may punch. */
export interface ClockMapMessage {
  /**
   * Only "init_location" draws the circles; "reset_location" just marks and centres the position,
   * so that they aren't drawn a second time.
   */
  type: "init_location" | "reset_location";
  /**
   * Without a longitude the page still draws the circles, but sets no marker and keeps its centre.
   */
  latitude?: number;
  longitude?: number;
  address?: string;
  groupLocation?: GroupPlaces | null;
}

/**
 * When the AMap script hasn't loaded, `map` is undefined and messages are ignored instead of
 * throwing. A group without a range, or with 0, gets circles of 1000 metres.
 */
const pageScript = `
var map = window.AMap && new AMap.Map("map", { zoom: 15 });

function recieveMessage(text) {
  var message = JSON.parse(text);
  if (!map) return;
  var group = message.groupLocation;
  if (message.type === "init_location" && group) {
    (group.coordinates || []).forEach(function (place) {
      new AMap.Circle({
        map: map,
        center: [Number(place.longitude), Number(place.latitude)],
        radius: group.range || 1000,
        strokeColor: "#35B2FF",
        strokeWeight: 1,
        fillColor: "#35B2FF",
        fillOpacity: 0.15
      });
    });
  }
  if (!isFinite(parseFloat(message.longitude))) return;
  var here = [message.longitude, message.latitude];
  new AMap.Marker({ map: map, position: here, icon: "${mapScripts}/theme/v1.3/markers/n/mark_b.png" });
  map.setCenter(here);
}

addEventListener("message", function (event) {
  if (event.source === parent && typeof event.data === "string") recieveMessage(event.data);
});
`;

/** The page that shows the group's places as circles and the user among them. */
export const ClockMapHtml = `<!doctype html>
<html lang="zh-CN"><head><meta charset="utf-8"><title>打卡地图展示</title>
<meta name="viewport" content="initial-scale=1.0, user-scalable=no">
<style>html, body, #map { height: 100%; margin: 0 }</style></head>
<body><div id="map"></div>
${mapScript("v=1.4.15")}
<script>${pageScript}</script></body></html>`;
