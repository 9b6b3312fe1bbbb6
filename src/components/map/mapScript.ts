import { AppConfig } from "@/core/config/AppConfig";
import { mapScripts } from "@/core/config/sites";

const { getValue } = AppConfig;

const key = encodeURIComponent(getValue("amapWebKey"));
const securityJsCode = getValue("amapSecurityCode");

/** Newer keys are good only with the code that came with them, and the script reads it as it starts. */
const security =
  securityJsCode &&
  `<script>window._AMapSecurityConfig = ${JSON.stringify({ securityJsCode })};</script>\n`;

/** What loads the map service's script into a page; `query` names its version. */
export const mapScript = (query: string) =>
  `${security}<script src="${mapScripts}/maps?${query}&amp;key=${key}"></script>`;
