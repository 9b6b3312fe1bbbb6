/**
 * Takes a still from a video with the browser's own elements: it loads the video, seeks to an
 * early moment, draws that on a canvas and resolves with a JPEG data address, or "" when the video
 * can't be loaded.
 */
const WIDTH = 320;

export const videoFrame = (uri: string) =>
  new Promise<string>((resolve) => {
    const video = document.createElement("video");
    video.muted = true;
    video.onerror = () => resolve("");
    video.onloadeddata = () => {
      // A video of 10 s is taken at 1 s, one of 1 s at 0.5 s; a length that isn't a number gives
      // 0.
      video.currentTime = Math.min(1, video.duration / 2 || 0);
    };
    video.onseeked = () => {
      const canvas = document.createElement("canvas");
      canvas.width = WIDTH;
      // Keeps the proportions: 1920 by 1080 becomes 320 by 180. Without a picture size the
      // division gives NaN, and the canvas is a square.
      canvas.height = (WIDTH * video.videoHeight) / video.videoWidth || WIDTH;
      canvas.getContext("2d")?.drawImage(video, 0, 0, canvas.width, canvas.height);
      resolve(canvas.toDataURL("image/jpeg", 0.7));
    };
    video.src = uri;
  });
