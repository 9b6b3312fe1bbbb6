/**
 * A page for markup that somebody else wrote. The policy lets text, tables and pictures through and
 * nothing else: no script but the one with the nonce, no frame, no form, no style sheet from outside.
 */
export const richTextPage = (html: string, nonce: string, script = "") => `<!doctype html>
<html lang="zh-CN"><head><meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src http: https: data: blob:; media-src http: https:; style-src 'unsafe-inline'; script-src 'nonce-${nonce}'; form-action 'none'; base-uri 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  html, body { margin: 0; padding: 0; background: transparent }
  body { font: 15px/1.7 -apple-system, system-ui, sans-serif; color: #191F25; overflow-wrap: anywhere }
  img, video { max-width: 100%; height: auto }
  table { max-width: 100%; border-collapse: collapse }
  td, th { padding: 4px 6px; border: 1px solid #E4E4E4 }
  a { color: #35B2FF }
</style></head>
<body>${html}<script nonce="${nonce}">${script}</script></body></html>`;

/** Known to this page alone, so that no markup can claim it. */
export const makeNonce = () =>
  Array.from({ length: 4 }, () => Math.random().toString(36).slice(2)).join("");
