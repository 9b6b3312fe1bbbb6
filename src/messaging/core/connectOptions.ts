import { Platform } from "react-native";
import { AppConfig } from "@/core/config/AppConfig";
import { messagingService } from "@/core/config/sites";

const { getValue } = AppConfig;

/** Each field of the push channels with the build value that it takes. */
const androidChannels = {
  xmAppId: "yunxinXmAppId",
  xmAppKey: "yunxinXmAppKey",
  xmCertificateName: "yunxinXmCertificateName",
  hwAppId: "yunxinHwAppId",
  hwCertificateName: "yunxinHwCertificateName",
  vivoCertificateName: "yunxinVivoCertificateName",
  oppoAppId: "yunxinOppoAppId",
  oppoAppKey: "yunxinOppoAppKey",
  oppoAppSercet: "yunxinOppoAppSercet",
  oppoCertificateName: "yunxinOppoCertificateName",
  mzAppId: "yunxinMZAppId",
  mzAppKey: "yunxinMZAppKey",
  mzCertificateName: "yunxinMZCertificateName",
} as const;

const push = {
  android: () => ({
    androidPushConfig: Object.fromEntries(
      Object.entries(androidChannels).map(([field, value]) => [field, getValue(value)]),
    ),
  }),
  ios: () => ({ iosPushConfig: { tokenName: getValue("yunxinIosTokenName") } }),
  default: () => ({}),
};

/** Where the messaging service is and how it is to behave. */
export const connectOptions = () => ({
  // A page has a mere path to the server that it came from; a socket wants the whole address.
  url: messagingService.replace(/^\//, `${globalThis.location?.origin}/`),
  appKey: getValue("yunxinAppkey"),
  debug: false,
  autoMarkRead: true,
  db: false,
  syncSessionUnread: true,
  rollbackDelMsgUnread: true,
  ...Platform.select(push)?.(),
});
