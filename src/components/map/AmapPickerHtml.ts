/*
 * Builds the HTML page for picking a place on a map that moves under a fixed pin. The map scripts
 * come before the page's own, which checks for `AMap` and `AMapUI` as it runs and posts "ready" or
 * "failed". Requests then enter through `recieveMessage`, and what the picker finds leaves through
 * `report` and `post`. `last` holds the place reported last, so that a move ending on it posts no
 * "moved". `isUnderPin` allows four pixels: at zoom 15 one is 360 / 256 / 32768, about 0.000043
 * degrees, so some 0.00017 in all.
 */
import { mapScripts } from "@/core/config/sites";
import { mapScript } from "./mapScript";

/**
 * Goes as it stands into the query of the map script, where commas part the names.
 * `AMap.Autocomplete` must stay in the list: the page's search constructs it directly, without
 * asking for the plugin first, and would throw if it weren't there. The position picker isn't
 * named here because it comes from `AMapUI`, which the page loads by itself.
 */
const plugins = "AMap.Geolocation,AMap.Autocomplete,AMap.PlaceSearch";

/** Runs in the page. Messages travel both ways as JSON texts {`type`, `data`}. */
const pageScript = `
var map;
var picker;
var last;
var searches = 0;

function post(type, data) {
  var text = JSON.stringify({ type: type, data: data });
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, "*");
}

/** Whether a place lies under the pin, to a few pixels. */
function isUnderPin(place) {
  var centre = map.getCenter();
  var pixel = 360 / 256 / Math.pow(2, map.getZoom());
  return Math.abs(place.lng - centre.lng) + Math.abs(place.lat - centre.lat) < 4 * pixel;
}

function locate() {
  if (!picker) return;
  picker.stop();
  picker.start();
}

function recieveMessage(text) {
  var message = JSON.parse(text);
  var data = message.data;
  if (map && message.type === "locate") locate();
  if (!map || !data) return;
  if (message.type === "init_center_location" && isFinite(parseFloat(data.longitude))) {
    map.setCenter([Number(data.longitude), Number(data.latitude)]);
  }
  if (message.type === "move_center") {
    // A map that is there already doesn't move, and so would say nothing.
    if (isUnderPin(data.location)) locate();
    map.panTo([data.location.lng, data.location.lat]);
  }
  if (message.type === "search") {
    var search = ++searches;
    new AMap.Autocomplete({ city: "全国" }).search(data, function (_, result) {
      if (search !== searches) return;
      var tips = (result && result.tips) || [];
      post("search_result", tips.filter(function (tip) { return tip.location; }));
    });
  }
}

function report(result) {
  // The map may have been moved on while this was looked up.
  if (!isUnderPin(result.position)) return;
  last = result.position;
  var parts = result.regeocode.addressComponent;
  var address = result.regeocode.formattedAddress;
  post("address", {
    longitude: result.position.lng,
    latitude: result.position.lat,
    address: address,
    remark: parts.township ? address.split(parts.township)[1] : undefined,
    adcode: parts.adcode
  });
  post("addressList", result);
}

addEventListener("message", function (event) {
  if (event.source === parent && typeof event.data === "string") recieveMessage(event.data);
});

if (window.AMap && window.AMapUI) {
  map = new AMap.Map("map", { zoom: 15 });
  map.on("dragstart", function () { post("dragged"); });
  map.on("moveend", function () { if (!last || !isUnderPin(last)) post("moved"); });
  AMapUI.loadUI(["misc/PositionPicker"], function (PositionPicker) {
    picker = new PositionPicker({ mode: "dragMap", map: map });
    picker.on("success", report);
    picker.on("fail", function () { post("unknown"); });
    picker.start();
  });
  post("ready");
} else post("failed");
`;

/** The page on which a place is picked: the map moves under a fixed pin. */
export const AmapPickerHtml = `<!doctype html>
<html lang="zh-CN"><head><meta charset="utf-8"><title>位置</title>
<meta name="viewport" content="width=device-width, initial-scale=1, user-scalable=no">
<style>html, body, #map { height: 100%; margin: 0 }</style></head>
<body><div id="map"></div>
${mapScript(`v=1.4.13&amp;plugin=${plugins}`)}
<script src="${mapScripts}/ui/1.0/main.js"></script>
<script>${pageScript}</script></body></html>`;
