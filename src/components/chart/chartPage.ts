import { scriptJson } from "@/core/utils/scriptJson";

/** What the page and the app say to each other, as JSON; nothing of it is ever run as code. */
export interface ChartMessage {
  types: "SET_OPTION" | "GET_OPTION" | "CLEAR" | "DATA" | "CALLBACK";
  payload?: unknown;
  uuid?: string;
  properties?: readonly string[];
}

/** Runs in the page, beside the chart library. */
const pageScript = `
(function () {
  var chart = echarts.init(document.getElementById("main"));
  window.addEventListener("resize", function () { chart.resize(); });
  function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  chart.on("click", function (item) {
    post({ types: "DATA", payload: JSON.stringify({
      dataIndex: item.dataIndex, seriesName: item.seriesName, name: item.name, data: item.data
    }) });
  });
  window.receive = function (message) {
    var payload = message.payload || {};
    if (message.types === "SET_OPTION") chart.setOption(payload.option, payload.notMerge, payload.lazyUpdate);
    if (message.types === "CLEAR") chart.clear();
    if (message.types === "GET_OPTION") {
      var option = chart.getOption(), asked = option;
      if (message.properties) {
        asked = {};
        message.properties.forEach(function (name) { asked[name] = option[name]; });
      }
      post({ types: "CALLBACK", uuid: message.uuid, payload: asked });
    }
  };
})();`;

/** The page around the chart library, with the first chart in it. */
export const chartPage = (library: string, option: object | undefined) => `<!doctype html>
<html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=3, user-scalable=no">
<style>html, body, #main { height: 100%; margin: 0; padding: 0; background: transparent }</style>
<script>${library}</script></head>
<body><div id="main"></div><script>${pageScript}</script>
<script>receive(${scriptJson({ types: "SET_OPTION", payload: { option: option ?? {} } })})</script>
</body></html>`;

/** A message to the page, as the script that delivers it. */
export const deliver = (message: ChartMessage) => `receive(${scriptJson(message)}); true;`;
