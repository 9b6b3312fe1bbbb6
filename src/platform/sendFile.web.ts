import type { sendFile as onPhone } from "./sendFile";

/** Posts a local file (a blob: or data: address) as the last field of a form. */
export const sendFile: typeof onPhone = async (url, uri, fields, headers = {}, watch = {}) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append("file", await (await fetch(uri)).blob());
  if (watch.signal?.aborted) throw new TypeError("Network request failed");
  return new Promise((resolve, reject) => {
    // `fetch` doesn't tell how far it is.
    const request = new XMLHttpRequest();
    request.open("POST", url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = () => watch.onProgress?.();
    request.onload = () => resolve({ status: request.status, body: request.responseText });
    request.onerror = () => reject(new TypeError("Network request failed"));
    request.onabort = request.onerror;
    watch.signal?.addEventListener("abort", () => request.abort());
    request.send(form);
  });
};
