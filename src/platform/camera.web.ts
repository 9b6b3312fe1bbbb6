/**
 * Shows the camera's stream in a modal dialog and waits for a press on one of its two buttons. The
 * shutter takes a still through a canvas, or starts a recording and ends it with the second press;
 * the outcome settles one promise. Whatever that outcome is, the camera is released and the dialog
 * removed.
 */
const layout = `
  dialog.camera { box-sizing: border-box; width: 100%; height: 100%; max-width: none;
    max-height: none; margin: 0; padding: 0; border: 0; background: #000; }
  dialog.camera video { width: 100%; height: 100%; object-fit: contain; }
  dialog.camera button { position: absolute; bottom: 36px; border: 0; background: none;
    color: #fff; font-size: 17px; }
  dialog.camera .cancel { left: 24px; padding: 20px 8px; }
  dialog.camera .shutter { left: calc(50% - 34px); width: 68px; height: 68px; border-radius: 34px;
    background: #fff; box-shadow: 0 0 0 3px #000, 0 0 0 6px #fff; }
  dialog.camera .shutter.running { background: #ff4a40; }
`;

const button = (className: string, label: string, text = "") => {
  const element = document.createElement("button");
  element.className = className;
  element.ariaLabel = label;
  element.textContent = text;
  return element;
};

const named = (content: Blob, extension: string) =>
  new File([content], `${Date.now()}.${extension}`, { type: content.type });

async function photograph(video: HTMLVideoElement) {
  // Whoever presses at once is faster than some cameras.
  if (!video.videoWidth) {
    // Until the first frame is loaded the video's width is 0, and the canvas would be empty.
    await new Promise((done) => video.addEventListener("loadeddata", done, { once: true }));
  }
  const canvas = document.createElement("canvas");
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext("2d")?.drawImage(video, 0, 0);
  const content = await new Promise<Blob | null>((done) => canvas.toBlob(done, "image/jpeg"));
  if (!content) throw new Error("The camera gave no picture");
  return named(content, "jpg");
}

/** Records until the returned function is called. */
function record(stream: MediaStream) {
  const mimeType = MediaRecorder.isTypeSupported("video/mp4") ? "video/mp4" : "video/webm";
  const recorder = new MediaRecorder(stream, { mimeType });
  const parts: Blob[] = [];
  // Started without a time slice, the recorder hands over its data once stopped, before the stop
  // event, so the parts are complete when onstop joins them.
  recorder.ondataavailable = ({ data }) => parts.push(data);
  recorder.start();
  return () =>
    new Promise<File>((resolve) => {
      // Named mp4 either way: players look at the content, the app at the name.
      recorder.onstop = () => resolve(named(new Blob(parts, { type: mimeType }), "mp4"));
      recorder.stop();
    });
}

/**
 * The computer's camera over the whole page. Resolves with the photo or video, or with nothing when
 * the user cancels; rejects when the camera can't be had.
 */
export async function takeInBrowser(kind: "photo" | "video"): Promise<File[]> {
  // Asked for before anything is put on the page: a refusal rejects here and leaves nothing to
  // clean up.
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: "environment" },
    audio: kind === "video",
  });
  const dialog = document.createElement("dialog");
  dialog.className = "camera";
  dialog.innerHTML = `<style>${layout}</style>`;
  const video = document.createElement("video");
  // Muted is only the playback, so that the microphone doesn't pick up its own sound; the recorder
  // reads the stream itself and keeps the sound.
  Object.assign(video, { srcObject: stream, autoplay: true, muted: true, playsInline: true });
  const cancel = button("cancel", "取消", "取消");
  const shutter = button("shutter", kind === "photo" ? "拍照" : "开始拍摄");
  dialog.append(video, cancel, shutter);
  document.body.append(dialog);
  dialog.showModal();

  try {
    return await new Promise<File[]>((resolve, reject) => {
      let stop: (() => Promise<File>) | null = null;
      const press = async () => {
        if (kind === "photo") return resolve([await photograph(video)]);
        // The second press on a video: stop is set, so the recording ends and its file is the
        // answer.
        if (stop) return resolve([await stop()]);
        stop = record(stream);
        shutter.classList.add("running");
        shutter.ariaLabel = "结束拍摄";
      };
      shutter.onclick = () => press().catch(reject);
      // Also ends a running recording without a file: nobody calls stop, and the tracks are
      // stopped below.
      cancel.onclick = () => resolve([]);
      // The Escape key closes a modal dialog without a click on a button; without this the caller
      // would wait for ever.
      dialog.oncancel = () => resolve([]);
    });
  } finally {
    // Removing the dialog alone would leave the camera on.
    for (const track of stream.getTracks()) track.stop();
    dialog.remove();
  }
}
