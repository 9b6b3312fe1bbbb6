import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** Callers keep their own records; each says by `label` and `idField` what is shown and compared. */
export interface SingleChoice {
  type: "selectSingleType" | "selectSingleTypeCustom";
  datasource?: readonly object[];
  value?: unknown;
  label?: string;
  idField?: string;
  emptyText?: string;
  style?: StyleProp<ViewStyle>;
  onPress?(item: object): void;
}

export interface ChoiceItem {
  value?: unknown;
  label?: ReactNode;
}

export interface MultiChoice {
  type: "selectMultiType";
  datasource?: readonly ChoiceItem[];
  /** What is chosen already. */
  value?: readonly ChoiceItem[];
  onPress(items: ChoiceItem[]): void;
}

export interface TextInputPage {
  type: "inputSingleType";
  value?: string | null;
  placeholder?: string;
  multiline?: boolean;
  onPress(text: string): void;
}

export interface FilePreview {
  type: "preview";
  /** A file's address, or those of several pictures. */
  uri?: string | readonly string[];
  /** "Pic" shows `uri` as pictures. */
  fileType?: string | null;
  /** The picture shown first. */
  picIdx?: number;
  fileName?: string | null;
  size?: number | null;
  /** False: show `uri` itself, without a preview made of it. */
  transform?: boolean;
  isPublic?: boolean;
  /** Offers to edit office documents. */
  onlineEdit?: boolean;
}

export type CommonPageParams =
  | SingleChoice
  | MultiChoice
  | TextInputPage
  | FilePreview
  | { type: "onlineEdit"; uri: string; transform?: boolean }
  | { type: "webview"; link?: string | null }
  | { type: "textview"; content?: string | null };
