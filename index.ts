// First: the state library looks for these methods when it is loaded.
import "@/platform/copyingArrays";

import { registerRootComponent } from "expo";
import { PrivacyGate } from "@/core/app/PrivacyGate";
import { silenceConsole } from "@/core/app/silence";
import { keepListsFilling } from "@/platform/listFilling";
import { showPhoneFrame } from "@/platform/phoneFrame";
import { pressByKey } from "@/platform/pressByKey";
import { watchSharedScript } from "@/platform/sharedScript";
import { keepSplash } from "@/platform/splash";

watchSharedScript();
silenceConsole();
// When `showPhoneFrame` returns true, this run registers no root component and skips the
// preparations for it. The splash is held before registering, so that it is in place when the
// first screen is drawn.
if (!showPhoneFrame()) {
  keepSplash();
  keepListsFilling();
  pressByKey();
  registerRootComponent(PrivacyGate);
}
