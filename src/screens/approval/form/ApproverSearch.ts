import { makeObservable, observable, observableRef, runInAction } from "mobx";
import { toSystemError } from "@/core/config/ErrorCode";
import { dealSysError } from "@/core/screen/session";
import type { NodeDef } from "./auditFormGql";

/** Typing goes on for a while before it is worth asking who will approve. */
const PAUSE = 500;
const NOBODY = "当前条件没有设置审批人，请报告错误信息给管理员!";

const asksProject = ({ auditPersonType, directorType }: NodeDef) =>
  auditPersonType === "ProjectPosition" && directorType === "Submitter";

/** Finds out who approves a sheet, where that depends on what is filled in. */
export class ApproverSearch {
  /** The steps that the sheet goes through, with their approvers. */
  nodes: readonly NodeDef[];
  /** With "idle" `nodes` are the ones. */
  state: "idle" | "running" | "nobody" = "idle";
  hasBegun = false;
  /** Whoever submits has to name the project whose director approves. */
  needsProject = false;
  readonly hasRoute: boolean;
  private timer?: ReturnType<typeof setTimeout>;
  private round = 0;

  constructor(
    nodes: readonly NodeDef[],
    private readonly read: () => Promise<readonly NodeDef[]>,
  ) {
    this.nodes = nodes;
    this.hasRoute = nodes.some(({ nodeType }) => nodeType === "Route");
    makeObservable(this, {
      nodes: observableRef,
      state: observable,
      hasBegun: observable,
      needsProject: observable,
    });
  }

  /** Something was filled in. */
  soon() {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.run(), PAUSE);
  }

  stop() {
    clearTimeout(this.timer);
    this.round += 1;
  }

  async run() {
    if (!this.hasRoute && !this.nodes.some(asksProject)) return;
    this.round += 1;
    const { round } = this;
    runInAction(() => {
      this.state = "running";
      this.hasBegun = true;
    });
    const end = (change: () => void) => round === this.round && runInAction(change);
    try {
      const nodes = await this.read();
      end(() => {
        this.nodes = nodes;
        this.state = "idle";
        if (nodes.some(asksProject)) this.needsProject = true;
      });
    } catch (failure) {
      const isNobody = toSystemError(failure).message === NOBODY;
      if (end(() => (this.state = isNobody ? "nobody" : "idle")) && !isNobody) {
        dealSysError(failure);
      }
    }
  }
}
