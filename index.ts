import { registerRootComponent } from "expo";
import { PrivacyGate } from "@/core/app/PrivacyGate";
import { silenceConsole } from "@/core/app/silence";
import { showPhoneFrame } from "@/platform/phoneFrame";
import { keepSplash } from "@/platform/splash";

silenceConsole();
if (!showPhoneFrame()) {
  keepSplash();
  registerRootComponent(PrivacyGate);
}
