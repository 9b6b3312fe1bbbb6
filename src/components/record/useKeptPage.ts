import { when } from "mobx";
import { useEffect, useRef, useState } from "react";
import { unread } from "@/components/loading/unread";
import type { UploadItem } from "@/components/media/uploadItem";
import type { Navigation } from "@/core/navigation/navigation";
import { openedWith } from "@/core/navigation/rootNavigation";
import appStore from "@/core/session/AppStore";
import { formatDate } from "@/core/utils/dates";
import { Alert } from "@/platform/alert";
import { type Changes, changesOf, withChanges } from "./changes";
import { isKept, type KeptForm, keptForm } from "./keptForms";
import { isProposed } from "./place";
import type { Attempt } from "./sendOnce";

/** What is on a page and nowhere else. */
export interface Unsent {
  changes: Changes;
  /** They hold all that the form starts with. */
  isRead?: boolean;
}

/** What outlives the app of it: also the last try to send it. */
export interface Kept extends Unsent {
  attempt: Attempt<never> | null;
}

/** Knows the last try to send it, while nobody has answered. */
export interface TryKeeper {
  begun: Attempt<never> | null;
  onTry: (attempt: Attempt<unknown>) => void;
}

const askToGoOn = (at: number) =>
  new Promise<boolean>((answer) => {
    const question = `有未提交的内容（${formatDate(at, "MM-dd hh:mm")}），是否继续填写？`;
    Alert.alert("提示", question, [
      { text: "重新填写", onPress: () => answer(false) },
      { text: "继续填写", onPress: () => answer(true) },
    ]);
  });

const TIME = /^\d{4}\D\d\d\D\d\d[ T]\d\d:\d\d/;
const isFile = (value: unknown): value is UploadItem =>
  value instanceof Object && "fileType" in value;
const isRecord = (value: unknown): value is object =>
  value instanceof Object && "id" in value && Boolean(value.id);

/**
 * What tells pages apart of all that they are opened with. Files change while they are sent, times
 * of day may be "now", a place may only be proposed, and of a record colleagues may change all but
 * its id; what is true or false beside it says what it is opened for.
 */
const lasting = (field: string, value: unknown) => {
  if (isProposed(field)) return undefined;
  if (Array.isArray(value)) return value.filter((entry) => !isFile(entry));
  if (isFile(value)) return value.fileName;
  if (isRecord(value)) {
    const fields = Object.entries(value);
    return fields.filter(([name, field]) => name === "id" || typeof field === "boolean");
  }
  return typeof value === "string" && TIME.test(value) ? undefined : value;
};

/** The pages with a form that are open, by the keys of their screens. */
const pages = new Map<string, KeptPage>();

/** The page with a form on a screen. */
export const keptPage = ({ key }: Navigation) => pages.get(key);

/** What is changed on one page: it lies on the device until the page is gone. */
class KeptPage implements TryKeeper {
  begun: Attempt<never> | null = null;
  private unsent: Unsent = { changes: [] };
  private path: readonly unknown[] = [];
  private place: KeptForm<Kept> | null = null;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly key: string,
    /** What was begun on the pages within goes with it. Not so while nothing was changed here. */
    private isBegun: boolean,
    private readonly isOfCompany: boolean,
  ) {}

  open() {
    pages.set(this.key, this);
  }

  /**
   * A stored record is the same however it is opened. Anything else belongs to the record below it:
   * that of a form, or what a page shows.
   */
  private findPath(id?: string) {
    const { name, given = {}, below = [] } = openedWith(this.key) ?? {};
    if (id) return [id, name];
    const form = below.findLast(({ key = "" }) => pages.has(key))?.key ?? "";
    const ids = below.map(({ params = {} }) => {
      const { id, sheetId, draftsId } = params as Record<string, unknown>;
      return id ?? sheetId ?? draftsId;
    });
    const record = pages.get(form)?.path ?? [ids.findLast(Boolean) ?? ""];
    const { id: own, ...rest } = given as { id?: string };
    const company = this.isOfCompany && appStore.companyId;
    return [...record, JSON.stringify([name, own, rest, company], lasting)];
  }

  /** Resolves with what is there from the last time, if the user goes on with it. */
  async recall(id: string | undefined, isNews: (last: Kept) => boolean) {
    this.path = this.findPath(id);
    const place = keptForm<Kept>(...this.path);
    const last = await place.read();
    // Whoever has left meanwhile is asked next time.
    if (!pages.has(this.key)) return null;
    const goesOn = last !== null && isNews(last.value) && (await askToGoOn(last.at));
    this.place = place;
    if (goesOn) this.begun = last.value.attempt;
    else if (last) place.remove();
    return goesOn ? last.value : null;
  }

  /** Whoever types needn't wait for the device. */
  keep(unsent: Unsent) {
    this.unsent = unsent;
    this.isBegun ||= unsent.changes.length > 0;
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.write(), 500);
  }

  onTry = (attempt: Attempt<unknown>) => {
    this.begun = attempt as Attempt<never>;
    this.write();
  };

  private write() {
    const { unsent, begun } = this;
    const changes = unsent.changes.filter(([name]) => isKept(name));
    this.place?.write(changes.length > 0 ? { ...unsent, changes, attempt: begun } : undefined);
  }

  /** The record was stored, and is still open: from now on it is kept as one that has an id. */
  settle(id: string) {
    if (!this.place || this.path[0] === id) return;
    this.place.remove();
    this.path = this.findPath(id);
    this.place = keptForm<Kept>(...this.path);
  }

  /**
   * Where the session ended, the page is only drawn anew, or the phone has put the whole app away,
   * the user goes on with it later; so they do with what they wrote within a record that they left as
   * it was.
   */
  close() {
    clearTimeout(this.timer);
    pages.delete(this.key);
    const isLeft = openedWith(this.key) === null;
    if (this.isBegun && appStore.logined && isLeft) this.place?.remove();
    else this.write();
  }
}

interface Options<F> {
  form: F;
  /** What of it is nowhere else. */
  unsent: Unsent;
  /** Of a stored record that is the page's own. */
  id?: string;
  /** The page keeps what is on it by itself. */
  hasDraft?: boolean;
  /** What is new here belongs to the current company; all else to a project, whichever is chosen. */
  isOfCompany?: boolean;
  /** Whether all of it got through unanswered. */
  hasArrived?: (last: Kept) => boolean;
  /** Runs once the page is shown, with what the user goes on with, if anything. */
  begin: (last: Kept | null) => void;
}

/** Keeps what is changed on a page, so that it outlives the app and the session. */
export function useKeptPage<F extends object | string>(
  navigation: Navigation,
  options: Options<F>,
) {
  const { unsent, id, hasDraft = false, isOfCompany = false } = options;
  const latest = useRef(options);
  latest.current = options;
  const { key } = navigation;
  const [page] = useState(() => new KeptPage(key, hasDraft, isOfCompany));
  useEffect(() => {
    page.open();
    const recall = async () => {
      const { form, id, hasArrived } = latest.current;
      const isNews = (last: Kept) =>
        changesOf(withChanges(form, last.changes), form).length > 0 && !hasArrived?.(last);
      const last = await page.recall(id, isNews);
      if (pages.has(key)) latest.current.begin(last);
    };
    const stop = when(() => !unread.has(key), recall);
    return () => {
      stop();
      page.close();
    };
  }, [page, key]);
  useEffect(() => page.keep(unsent), [page, unsent]);
  useEffect(() => {
    if (id) page.settle(id);
  }, [page, id]);
  return page;
}
