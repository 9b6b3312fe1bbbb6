/** Larger pictures take seconds and are read no better. */
const MOST_PIXELS = 1200;

/** Finds the QR code in a picture, by the interface of the browsers that can do so themselves. */
export class CodeDetector {
  async detect(picture: ImageBitmap) {
    const scale = Math.min(1, MOST_PIXELS / Math.max(picture.width, picture.height));
    const width = Math.round(picture.width * scale);
    const height = Math.round(picture.height * scale);
    const canvas = document.createElement("canvas");
    Object.assign(canvas, { width, height });
    const pen = canvas.getContext("2d", { willReadFrequently: true });
    if (!pen) return [];
    pen.drawImage(picture, 0, 0, width, height);
    const { default: jsQR } = await import("jsqr");
    const code = jsQR(pen.getImageData(0, 0, width, height).data, width, height);
    if (!code) return [];
    const { topLeftCorner, topRightCorner, bottomRightCorner, bottomLeftCorner } = code.location;
    const corners = [topLeftCorner, topRightCorner, bottomRightCorner, bottomLeftCorner];
    const xs = corners.map(({ x }) => x / scale);
    const ys = corners.map(({ y }) => y / scale);
    const [left, top] = [Math.min(...xs), Math.min(...ys)];
    return [
      {
        rawValue: code.data,
        format: "qr_code",
        boundingBox: new DOMRect(left, top, Math.max(...xs) - left, Math.max(...ys) - top),
        cornerPoints: corners.map(({ x, y }) => ({ x: x / scale, y: y / scale })),
      },
    ];
  }
}
