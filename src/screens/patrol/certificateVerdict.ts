/*
 * Turns a certificate's result into the text and colour to show; a missing or unlisted result
 * reads as expired.
 */
import { colors } from "@/core/utils/colors";
import type { CertificateResult } from "./workFace";

const verdicts: Record<string, { text: string; color: string }> = {
  NotBrought: { text: "未带", color: colors.deepOrange },
  Normal: { text: "正常", color: colors.green },
};
const expired = { text: "过期", color: colors.red };

export const verdictOf = ({ result }: CertificateResult) => verdicts[result ?? ""] ?? expired;
