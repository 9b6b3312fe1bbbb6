/*
 * Gives messaging screens their paging state, the open session's messages and a few server
 * requests. Session and message work is passed on to the shared action objects, while file
 * addresses and advice go through `graphClient`. The messages come from `IMNimStore`, so a page
 * that was read shows up through `sessionMsgs`, not through a return value of `nextPage`.
 */
import { action, computed, observable, runInAction } from "mobx";
import { AppError } from "@/core/config/ErrorCode";
import { graphql, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import type { IMMessage } from "@/platform/messaging/types";
import { BaseIMAction } from "./BaseIMAction";
import IMLinkAction from "./IMLinkAction";
import IMMsgAction from "./IMMsgAction";
import IMNimStore from "./IMNimStore";
import IMSessionAction from "./IMSessionAction";
import { recallRefusal } from "./messageTexts";
import { SubmitAdviseGql } from "./SubmitAdviseGql";

const PreviewUrlGql = graphql(`
  query getPreviewUrl($uri: String!) {
    getPreviewUrl(uri: $uri)
  }
`);

const DownloadUrlGql = graphql(`
  query getDownloadUrl($uri: String!) {
    getDownloadUrl(uri: $uri)
  }
`);

const PAGE = 10;

/** What messaging screens need beside the conversations themselves. */
export class MessageStore extends BaseIMAction {
  readonly Nim = IMNimStore;
  readonly IMLinkAction = IMLinkAction;
  readonly IMSessionAction = IMSessionAction;
  readonly IMMsgAction = IMMsgAction;

  messageSize = PAGE;
  messageOffset = 0;
  refresh = false;

  constructor() {
    super({ loading: false });
    this.track({
      messageSize: observable,
      messageOffset: observable,
      refresh: observable,
      sessionMsgs: computed,
      sessionImages: computed,
      resetPage: action,
    });
  }

  get sessionMsgs() {
    return IMNimStore.currentSessionMsgs;
  }
  get sessionImages() {
    return this.sessionMsgs
      .filter(({ type }) => type === "image")
      .map(({ file }) => ({ url: file?.url }));
  }

  async nextPage(sessionId: string) {
    runInAction(() => {
      // The offset moves before the request, the size only once the page has arrived. From 10 the
      // size goes to 20, then to 40 on the next call; a failure leaves it unchanged.
      this.messageOffset = this.messageSize;
      this.refresh = true;
    });
    try {
      await IMSessionAction.getHistoryMsgs(sessionId, PAGE);
      runInAction(() => (this.messageSize += this.messageOffset));
    } catch {
      // Any failure ends in this one message, a lost connection as much as an empty page.
      throw new AppError("暂无更多消息");
    } finally {
      // Runs after success and failure alike, so the refresh sign can't stay on.
      runInAction(() => (this.refresh = false));
    }
  }

  resetPage() {
    this.messageSize = PAGE;
    this.messageOffset = 0;
  }

  setCurrentSession(sessionId?: string | null) {
    // Without an id the default there, null, applies and no session is open any more.
    IMSessionAction.setCurrentSession(sessionId);
  }

  getHistoryMsg = (sessionId: string) => IMSessionAction.getHistoryMsgs(sessionId);

  deleteMsg(msg: IMMessage) {
    // The callback runs for both outcomes; `error` is null once the message is recalled.
    IMMsgAction.deleteMsg(msg, (error) => {
      this.showToast(error ? recallRefusal(error) : "撤回成功", { duration: 1000 });
    });
  }

  async getPreviewUrl(uri: string) {
    // A missing address becomes "", so check for that before opening it.
    return (await this.graphClient.ask(PreviewUrlGql, { uri })) ?? "";
  }

  async getDownloadUrl(uri: string) {
    return (await this.graphClient.ask(DownloadUrlGql, { uri })) ?? "";
  }

  submitAdvise(
    advise: Omit<VariablesOf<typeof SubmitAdviseGql>, "companyId"> & { companyId?: string },
  ) {
    // The current company is the default; a `companyId` in `advise` comes later and replaces it.
    const variables = { companyId: appStore.companyId, ...advise };
    return this.graphClient.mutateWrap({ mutation: SubmitAdviseGql, variables });
  }
}

export default new MessageStore();
