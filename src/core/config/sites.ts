import { AppConfig } from "./AppConfig";

const { getValue, host } = AppConfig;

/** Addresses written as paths lie below the back end's host. */
const onHost = (address: string) => (address.startsWith("/") ? host + address : address);

const consoles = [
  [getValue("hostPro"), getValue("consolePro")],
  [getValue("hostUat"), getValue("consoleUat")],
  [getValue("hostTest"), getValue("consoleTest")],
] as const;

/** The web console that belongs to the configured back end. */
export const consoleBaseUrl = onHost(
  consoles.find(([api]) => api !== "" && api === host)?.[1] ?? getValue("consoleDev"),
);

export const hotline = getValue("hotline");
export const helpSite = onHost(getValue("helpSite"));
export const agreementUrl = onHost(getValue("agreementPage"));
export const serviceUrl = onHost(getValue("servicePage"));
export const privacyUrl = onHost(getValue("privacyPage"));
export const featuresUrl = onHost(getValue("featuresPage"));
export const customersUrl = onHost(getValue("customersPage"));
export const bidsUrl = onHost(getValue("bidsPage"));
export const reportsUrl = onHost(getValue("reportsPage"));
export const adviserCode = onHost(getValue("adviserCode"));
export const downloadPage = onHost(getValue("downloadPage"));
/** What friends are sent when the app is recommended. */
export const sharePage = onHost(getValue("sharePage"));
export const sharePicture = onHost(getValue("sharePicture"));

/** Where the map service's scripts for web pages lie, and where it names places. */
export const mapScripts = onHost(getValue("amapWebHost"));
export const mapService = onHost(getValue("amapServiceHost"));

export const messagingService = onHost(getValue("messaging"));

/** The page of the console that shows one office document; the key says who asks for which file. */
export const officePageUrl = (key: string) => `${consoleBaseUrl}/office?${key}`;
