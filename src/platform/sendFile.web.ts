import type { sendFile as onPhone } from "./sendFile";

/** Posts a local file (a blob: or data: address) as the last field of a form. */
export const sendFile: typeof onPhone = async (url, uri, fields, headers) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append("file", await (await fetch(uri)).blob());
  const response = await fetch(url, { method: "POST", headers, body: form });
  return { status: response.status, body: await response.text() };
};
