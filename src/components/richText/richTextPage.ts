import { scriptJson } from "@/core/utils/scriptJson";
import { uuid } from "@/core/utils/uuid";

/** What the page tells the app: how high it is, or which link was pressed. */
export interface RichTextMessage {
  height?: number;
  link?: string;
}

/**
 * Takes what may stay of the markup, which is parsed where nothing in it can load or run. A link is
 * handed to the app in every case, so that nothing replaces the page.
 */
const pageScript = `
(function () {
  function post(message) {
    var text = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, "*");
  }
  var written = new DOMParser().parseFromString(markup, "text/html");
  written.querySelectorAll("script, meta, base, link, iframe, frame, object, embed").forEach(
    function (element) { element.remove(); }
  );
  var text = document.getElementById("text");
  written.querySelectorAll("head style").forEach(function (style) { text.append(style); });
  text.append.apply(text, written.body.childNodes);
  document.addEventListener("click", function (event) {
    var link = event.target.closest("a, area");
    if (!link) return;
    event.preventDefault();
    if (typeof link.href === "string") post({ link: link.href });
  });
  new ResizeObserver(function () { post({ height: text.offsetHeight }); }).observe(text);
})();`;

/**
 * A page for markup that somebody else wrote. Its policy lets text, tables, pictures and sound
 * through and nothing else: no script but the page's own, no handler, no frame, no form.
 */
export function richTextPage(html: string) {
  // Known to this page alone, so that no markup can claim it.
  const nonce = uuid();
  return `<!doctype html>
<html lang="zh-CN"><head><meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src http: https: data: blob:; media-src http: https:; style-src 'unsafe-inline'; script-src 'nonce-${nonce}'; form-action 'none'; base-uri 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  html, body { margin: 0; padding: 0; background: transparent }
  #text { display: flow-root; overflow-x: auto; font: 15px/1.7 -apple-system, system-ui, sans-serif; color: #191F25; overflow-wrap: break-word }
  img, video { max-width: 100%; height: auto }
  table { border-collapse: collapse }
  td, th { padding: 4px 6px; border: 1px solid #E4E4E4 }
  a { color: #35B2FF }
</style></head>
<body><div id="text"></div><script nonce="${nonce}">var markup = ${scriptJson(html)};${pageScript}</script></body></html>`;
}

/** Links that may leave the app; anything else that markup calls a link does nothing. */
export const isOutwardLink = (link: string) => /^(https?|mailto|tel):/i.test(link);
