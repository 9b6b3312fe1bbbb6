import { StyleSheet } from "react-native";
import { Defs, LinearGradient, Rect, Stop, Svg } from "react-native-svg";

/** Darkens a photo towards its foot, so that white text stands out. */
export const Shade = () => (
  <Svg style={StyleSheet.absoluteFill} width="100%" height="100%">
    <Defs>
      <LinearGradient id="shade" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#000" stopOpacity="0" />
        <Stop offset="1" stopColor="#000" stopOpacity="0.8" />
      </LinearGradient>
    </Defs>
    <Rect width="100%" height="100%" fill="url(#shade)" />
  </Svg>
);
