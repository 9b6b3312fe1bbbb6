import { Dimensions, PixelRatio } from "react-native";

// Read once: rotation and window changes don't re-scale the design.
const window = Dimensions.get("window");

export const deviceWidth = window.width;
export const deviceHeight = window.height;
export const fontScale = PixelRatio.getFontScale();
export const pixelRatio = PixelRatio.get();

export const IPHONE_PLUS_WIDTH = 414;
export const screenWidth = Math.min(deviceWidth, IPHONE_PLUS_WIDTH);
export const screenPxH = PixelRatio.getPixelSizeForLayoutSize(deviceHeight);

/** The design is drawn on 375 × 667 points. */
export const referToWidth = 375;
export const referToHeight = 667;

export const RVW = deviceWidth / 100;
export const RVH = deviceHeight / 100;
export const RFT = RVW / fontScale;
export const RPX = 1 / pixelRatio;
export const scale = Math.min(deviceHeight / referToHeight, deviceWidth / referToWidth);

/** A length of the design, scaled to this window; nearly every length of every style goes through it. */
export const getPixel = (length: number) => (length * screenWidth) / referToWidth;

export const getPixelHeight = (length: number) =>
  Math.round((length * screenPxH) / referToHeight / pixelRatio + 0.5);

export const setSpText = (size: number) =>
  Math.round(((size * scale + 0.5) * pixelRatio) / fontScale) / pixelRatio;
