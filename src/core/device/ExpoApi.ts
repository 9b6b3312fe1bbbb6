import { File, type LocalFile } from "@/core/data/upload";
import type { Point } from "@/core/utils/distance";
import { extensionOfName, getFileType, imageType, videoType } from "@/core/utils/files";
import { saveToAlbum } from "@/platform/album";
import { Alert } from "@/platform/alert";
import { askForContacts, type ContactQuery, readContacts } from "@/platform/contacts";
import { pickDocument } from "@/platform/documentPicker";
import { deleteFile, downloadFile } from "@/platform/files";
import { askForLocation, isLocationOn, locate } from "@/platform/location";
import {
  askForAlbum,
  askForCamera,
  askForMedia,
  type MediaKind,
  type PickedMedia,
  pickFromLibrary,
  takeWithCamera,
} from "@/platform/mediaPicker";
import { getNetwork } from "@/platform/network";
import { showToast } from "@/platform/toast";
import { getAddress } from "./getAddress";
import { saveAssets } from "./saveAssets";

export type { PickedMedia } from "@/platform/mediaPicker";

export interface Position extends Point {
  address: string;
}

export type MediaSource = "library" | "camera";

export interface ChoiceOptions {
  mediaType?: MediaKind;
  quality?: number;
  directly: MediaSource;
}

/** What a media choice ends with. */
export type PickResult = { cancelled: true } | ({ cancelled: false } & PickedMedia);

/** A document that is stored already, as records keep it. */
export interface UploadedDocument {
  fileName: string;
  fileType: "Pic" | "Video" | "Other";
  ext: string;
  size: number;
  uri: string;
  previewUrl?: string;
}

const POSITION_TIME = 15_000;

const refused = (what: string) =>
  Alert.alert("授权未开启", `请在系统中设置${what}权限`, [{ text: "确定" }]);

export const documentType = (ext: string): UploadedDocument["fileType"] => {
  if (imageType.includes(ext)) return "Pic";
  return videoType.includes(ext) ? "Video" : "Other";
};

/** The phone's own services, each asking for the permission it needs. */
export class BaseExpo {
  /** Camera and album together; tells the user when they are closed to the app. */
  async mayUseMedia() {
    const granted = await askForMedia();
    if (!granted) refused("相机、相册访问");
    return granted;
  }

  /** One picture or video. Rejects with {`message`}. */
  async choiceImageAsync(options: ChoiceOptions): Promise<PickResult> {
    const { mediaType: kind = "mixed", quality = 0.5, directly } = options;
    if (!(await this.mayUseMedia())) return { cancelled: true };
    return directly === "camera"
      ? this.launchCamera({ kind, quality })
      : this.launchImageLibrary({ kind, quality });
  }

  launchImageLibrary(options: { kind: MediaKind; quality?: number }) {
    return this.finish(pickFromLibrary(options));
  }

  async launchCamera(options: { kind: MediaKind; quality?: number }) {
    const result = await this.finish(takeWithCamera(options));
    if (!result.cancelled) saveAssets(result.uri);
    return result;
  }

  private async finish(pick: Promise<PickedMedia[]>): Promise<PickResult> {
    const [media] = await pick.catch(() => {
      throw { message: "选择失败" };
    });
    if (!media) return { cancelled: true };
    if ((await getNetwork()) === "none") throw { message: "网络不可用" };
    return { ...media, cancelled: false };
  }

  /** Where the device is, with its address. Rejects with {`message`}. */
  async getCurrentPositionAsync(): Promise<Position> {
    if (!(await isLocationOn())) throw { message: "请打开定位功能" };
    if (!(await askForLocation())) throw { message: "暂无权限" };
    try {
      const point = await locate(POSITION_TIME);
      return { ...point, address: (await getAddress(point)) ?? "" };
    } catch (failure) {
      const { message = "" } = failure as { message?: string };
      throw { message: message.includes("timed out") ? "获取位置超时" : message };
    }
  }

  getAddress = getAddress;

  /** Resolves with nothing when the user keeps the address book closed. */
  async getContactsAsync(query?: ContactQuery) {
    const granted = await askForContacts().catch(() => {
      throw { message: "请设置通讯录访问权限" };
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
    if (!document) throw "取消选择";
    try {
      return await this.storeDocument(document);
    } catch {
      throw "上传失败";
    }
  }

  /** Stores a picked document and says what records keep of it. */
  async storeDocument(document: LocalFile & { name: string }): Promise<UploadedDocument> {
    const { url, size, previewUrl } = await File.uploadFile(document);
    const ext = extensionOfName(document.name);
    return {
      fileName: document.name,
      fileType: documentType(ext),
      ext,
      size,
      uri: url,
      previewUrl,
    };
  }

  async chooseImageFromLibrary() {
    if (!(await askForAlbum())) return void refused("相册访问");
    const result = await this.statusOf(pickFromLibrary({ kind: "photo", quality: 0.3 }));
    if (result.status !== "success") return result;
    if (getFileType(extensionOfName(result.fileName ?? "")) !== "Video") return result;
    showToast("请选择图片文件");
    return undefined;
  }

  async chooseImageFromCamera() {
    if (!(await askForCamera())) return void refused("相机访问");
    return this.statusOf(takeWithCamera({ kind: "photo" }));
  }

  async chooseVideoFromCamera() {
    if (!(await askForAlbum())) return void refused("相册访问");
    return this.statusOf(pickFromLibrary({ kind: "video" }));
  }

  async chooseLocalFile() {
    return this.statusOf(pickDocument().then((document) => (document ? [document] : [])));
  }

  private async statusOf<T extends object>(pick: Promise<T[]>) {
    const [chosen] = await pick.catch(() => {
      throw { status: "fail" as const };
    });
    return chosen ? { ...chosen, status: "success" as const } : { status: "cancel" as const };
  }
}

export const ExpoApi = new BaseExpo();
