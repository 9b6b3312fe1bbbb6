import { AppError } from "@/core/config/ErrorCode";
import { File } from "@/core/data/upload";
import { extensionOfName, getFileType } from "@/core/utils/files";
import { saveToAlbum } from "@/platform/album";
import { Alert } from "@/platform/alert";
import { askForContacts, type ContactQuery, readContacts } from "@/platform/contacts";
import { pickDocument } from "@/platform/documentPicker";
import { deleteFile, downloadFile } from "@/platform/files";
import {
  askForAlbum,
  askForMedia,
  type MediaKind,
  type PickedMedia,
  type PickOptions,
  pickFromLibrary,
} from "@/platform/mediaPicker";
import { getNetwork } from "@/platform/network";
import { showToast } from "@/platform/toast";
import { documentRecord, type UploadedDocument } from "./documentRecord";
import { getAddress } from "./getAddress";
import { getPosition } from "./getPosition";
import { openCamera } from "./openCamera";
import { refused } from "./refused";
import { sheetClosed } from "./sheetClosed";

export type { PickedMedia } from "@/platform/mediaPicker";
export type { UploadedDocument } from "./documentRecord";
export type { Position } from "./getPosition";

export type MediaSource = "library" | "camera";

interface ChoiceOptions {
  mediaType?: MediaKind;
  /** Opens one source at once; without it the user is asked. */
  directly?: MediaSource;
  /** 0 to 1. */
  quality?: number;
  title?: string;
}

/** What a media choice ends with. */
export type PickResult = { cancelled: true } | ({ cancelled: false } & PickedMedia);

function askForSource(title: string, kind: MediaKind) {
  const [camera, library] = kind === "photo" ? ["拍照", "选择照片"] : ["拍摄", "从相册选择"];
  return new Promise<MediaSource | null>((resolve) => {
    Alert.alert(title, undefined, [
      { text: "取消", onPress: () => resolve(null) },
      { text: library ?? "", onPress: () => resolve("library") },
      { text: camera ?? "", onPress: () => resolve("camera") },
    ]);
  });
}

/** Why there is no file, for callers who read it from `status`. */
class NotChosen extends AppError {
  constructor(readonly status: "cancel" | "fail") {
    super(status === "cancel" ? "取消选择" : "选择失败");
  }
}

/** The first of what a picker gives, for callers who read how it ended from `status`. */
async function chosenBy<T extends object>(pick: Promise<readonly T[]>) {
  const [chosen] = await pick.catch(() => {
    throw new NotChosen("fail");
  });
  return chosen && { ...chosen, status: "success" as const };
}

/** The phone's own services, each asking for the permission it needs. */
export class BaseExpo {
  /** Camera and album together; tells the user when they are closed to the app. */
  async mayUseMedia() {
    const granted = await askForMedia();
    if (!granted) refused("相机、相册访问");
    return granted;
  }

  /** One picture or video. Rejects with {`message`}. */
  async choiceImageAsync(options: ChoiceOptions = {}): Promise<PickResult> {
    const { mediaType: kind = "mixed", directly, quality = 0.5, title = "请选择" } = options;
    const granted = await this.mayUseMedia().catch(() => {
      throw new AppError("请设置相关访问权限！");
    });
    if (!granted) return { cancelled: true };
    if (directly) return this.chooseAssets(directly, { kind, quality });
    const source = await askForSource(title, kind);
    if (!source) return { cancelled: true };
    await sheetClosed();
    return this.chooseAssets(source, { kind, quality });
  }

  chooseAssets(source: MediaSource, options: PickOptions) {
    return source === "camera" ? this.launchCamera(options) : this.launchImageLibrary(options);
  }

  launchImageLibrary(options: PickOptions) {
    return this.pick(pickFromLibrary, options);
  }

  launchCamera(options: PickOptions) {
    return this.pick(openCamera, options);
  }

  /** Refuses without a network before anything is taken, not after: a photo taken must not be lost. */
  private async pick(from: typeof pickFromLibrary, options: PickOptions): Promise<PickResult> {
    if ((await getNetwork()) === "none") throw new AppError("网络不可用");
    const [media] = await from(options).catch(() => {
      throw new AppError("选择失败");
    });
    return media ? { ...media, cancelled: false } : { cancelled: true };
  }

  getCurrentPositionAsync = getPosition;

  getAddress = getAddress;

  /** One page of the address book; nothing when the user keeps it closed. */
  async getContactsAsync(query?: ContactQuery) {
    const granted = await askForContacts().catch(() => {
      throw new AppError("请设置通讯录访问权限");
    });
    if (granted) return readContacts(query);
    refused("通讯录访问");
    return undefined;
  }

  downloadAsync = downloadFile;

  /** Resolves with whether the picture or video really is in the album. */
  async saveLocalFile(uri: string) {
    const saved = await saveToAlbum(uri);
    if (!saved) refused("相册文件存储");
    return saved;
  }

  async saveOnlineFile(url: string, name: string) {
    const local = await downloadFile(url, name);
    try {
      return await this.saveLocalFile(local);
    } finally {
      deleteFile(local);
    }
  }

  /** Picks a document and stores it. Rejects with the text to show. */
  async uploadLocalFile(): Promise<UploadedDocument> {
    const document = await pickDocument();
    if (!document) throw new AppError("取消选择");
    try {
      return documentRecord(document.name, await File.uploadFile(document));
    } catch {
      throw new AppError("上传失败");
    }
  }

  async chooseImageFromLibrary() {
    if (!(await askForAlbum())) return void refused("相册访问");
    const photo = await chosenBy(pickFromLibrary({ kind: "photo", quality: 0.3 }));
    if (!photo) return { status: "cancel" as const };
    if (getFileType(extensionOfName(photo.fileName ?? "")) !== "Video") return photo;
    showToast("请选择图片文件");
    return undefined;
  }

  /** Rejects with {`status`} "cancel" or "fail". */
  async chooseImageFromCamera() {
    const photo = await chosenBy(openCamera({ kind: "photo" }));
    if (!photo) throw new NotChosen("cancel");
    return photo;
  }

  /** A video of the album, whatever the name says. */
  async chooseVideoFromCamera(): Promise<PickResult | undefined> {
    if (!(await askForAlbum())) return void refused("相册访问");
    const [video] = await pickFromLibrary({ kind: "video" });
    return video ? { ...video, cancelled: false } : { cancelled: true };
  }

  /** Rejects with {`status`} "cancel" or "fail". */
  async chooseLocalFile() {
    const document = await chosenBy(pickDocument().then((picked) => (picked ? [picked] : [])));
    if (!document) throw new NotChosen("cancel");
    return document;
  }
}

export const ExpoApi = new BaseExpo();
