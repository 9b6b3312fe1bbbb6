import { createHmac, randomBytes } from "node:crypto";

interface StoredFile {
  content: Buffer;
  type: string;
}

/** The app takes what follows ".com/" for the object's key. */
const BUCKET = "/oss/files.example.com/";
const POLICY_TIME = 10 * 60_000;
const READ_TIME = 24 * 3600_000;

const secret = randomBytes(32);
const sign = (key: string, expires: number) =>
  createHmac("sha256", secret).update(`${key}\n${expires}`).digest("hex");

const types: Record<string, string> = {
  jpg: "image/jpeg",
  jpeg: "image/jpeg",
  png: "image/png",
  gif: "image/gif",
  webp: "image/webp",
  heic: "image/heic",
  mp4: "video/mp4",
  mov: "video/quicktime",
  mp3: "audio/mpeg",
  pdf: "application/pdf",
  txt: "text/plain; charset=utf-8",
};

const extensionOf = (key: string) => key.split(".").at(-1)?.toLowerCase() ?? "";

/** Files of every kind under their keys, in memory. */
class ObjectStore {
  private readonly files = new Map<string, StoredFile>();

  /** Allows one file to be sent, under a key of its own, for a while. */
  policy(ext: string, random: number) {
    const day = new Date().toISOString().slice(0, 10);
    const safe = /^\.\w{1,8}$/.test(ext) ? ext : "";
    const key = `upload/${day}/${randomBytes(8).toString("hex")}${random}${safe}`;
    const expires = Date.now() + POLICY_TIME;
    const body = {
      key,
      OSSAccessKeyId: "development",
      policy: Buffer.from(JSON.stringify({ key })).toString("base64"),
      Signature: sign(key, expires),
      callback: "",
      Expires: String(expires),
    };
    return { host: "/oss", body };
  }

  isAllowed({ key, signature, expires }: { key: string; signature: string; expires: number }) {
    return expires > Date.now() && signature === sign(key, expires);
  }

  /** Stores what comes without a policy of its own. */
  add(ext: string, content: Buffer) {
    const key = `chat/${randomBytes(12).toString("hex")}${/^\w{1,8}$/.test(ext) ? `.${ext}` : ""}`;
    this.put(key, content);
    return key;
  }

  put(key: string, content: Buffer) {
    this.files.set(key, { content, type: types[extensionOf(key)] ?? "application/octet-stream" });
  }

  get(path: string) {
    return path.startsWith(BUCKET)
      ? this.files.get(decodeURIComponent(path.slice(BUCKET.length)))
      : undefined;
  }

  urlOf = (key: string) => BUCKET + encodeURI(key);

  /**
   * Where the caller reaches a file that a record names by its key or by its address. Whoever
   * stored it may have come another way: a phone can't open this machine's "localhost".
   */
  addressOf(uri: string, origin: string) {
    const own = uri.indexOf(BUCKET);
    if (own >= 0) return origin + uri.slice(own).split("?")[0];
    return uri === "" || /^\w+:/.test(uri) ? uri : origin + this.urlOf(uri);
  }

  /**
   * The address with leave to read the file for a while, or the picture that `process` makes of it.
   * The signature covers both, so nothing can be written behind it.
   */
  signedAddressOf(uri: string, origin: string, process = "") {
    const address = this.addressOf(uri, origin);
    if (!address.startsWith(origin + BUCKET)) return address;
    const expires = Date.now() + READ_TIME;
    const query = new URLSearchParams({ Expires: String(expires), OSSAccessKeyId: "development" });
    if (process) query.set("x-oss-process", process);
    query.set("Signature", sign(new URL(address).pathname + process, expires));
    return `${address}?${query}`;
  }

  /** Addresses without a signature are open, as those of avatars are. */
  mayRead({ pathname, searchParams }: URL) {
    const signature = searchParams.get("Signature");
    if (signature === null) return true;
    const expires = Number(searchParams.get("Expires"));
    const process = searchParams.get("x-oss-process") ?? "";
    return expires > Date.now() && signature === sign(pathname + process, expires);
  }
}

export const store = new ObjectStore();
