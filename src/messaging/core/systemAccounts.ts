import type { IMMessage } from "@/platform/messaging/types";

/** Who writes to users in the back end's name. */
const systemAccounts = ["brl_job_notice", "brl_system"];

export const isFromSystem = ({ from }: Pick<IMMessage, "from">) => systemAccounts.includes(from);
