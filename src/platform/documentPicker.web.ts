/*
 * Offers the browser's file chooser as a document picker; a cancelled choice gives null.
 */
import { chooseFiles } from "./chooseFiles.web";
import type { PickedDocument } from "./documentPicker";

export async function pickDocument(): Promise<PickedDocument | null> {
  const [file] = await chooseFiles({});
  return file ? { uri: URL.createObjectURL(file), name: file.name, size: file.size } : null;
}
