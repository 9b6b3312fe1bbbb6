/*
 * Encodes a text and draws its dark modules as one SVG path, scaled to the wanted side.
 */
import { useMemo } from "react";
import { Path, Svg } from "react-native-svg";
import { encode } from "uqr";
import { getPixel } from "@/core/utils/metrics";

/** A text as a QR code. */
export function QrPicture({ text, size: length = 150 }: { text: string; size?: number }) {
  const side = getPixel(length);
  // One unit of the view box is one module, so a dark module at column 3, row 0 becomes "M3
  // 0h1v1h-1z". Joining them into one path avoids an element for each module, and the memo encodes
  // again only when the text changes.
  const { size, path } = useMemo(() => {
    const code = encode(text, { ecc: "M", border: 0 });
    const squares = code.data.flatMap((row, y) =>
      row.flatMap((dark, x) => (dark ? [`M${x} ${y}h1v1h-1z`] : [])),
    );
    return { size: code.size, path: squares.join("") };
  }, [text]);
  return (
    <Svg accessibilityLabel="二维码" width={side} height={side} viewBox={`0 0 ${size} ${size}`}>
      <Path d={path} fill="#000" />
    </Svg>
  );
}
