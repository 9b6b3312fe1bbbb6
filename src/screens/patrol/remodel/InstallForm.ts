/*
 * Fills, checks, sends and deletes the record of one installation, on top of the general course
 * that RecordForm sets. Without an id the form starts from default values; with one, the stored
 * record is read and converted to form fields. Sending and searching for a sent record convert the
 * form in the same way, so both work with the same input.
 */
import pStore from "@/components/record/PStore";
import { RecordForm } from "@/components/record/RecordForm";
import { AppError } from "@/core/config/ErrorCode";
import { projectScope } from "@/core/session/scope";
import { formatDate } from "@/core/utils/dates";
import {
  type InstallFields,
  installChecks,
  toInstallFields,
  toInstallInput,
} from "./installFields";
import remodelStore from "./RemodelStore";

function newInstall(installType: string): InstallFields {
  const { memberId, memberName } = projectScope();
  return {
    installType,
    villageId: "",
    villageName: "",
    residentId: "",
    residentName: "",
    installTime: formatDate(new Date(), "yyyy-MM-dd hh:mm"),
    installUser: "",
    buildOrgId: "",
    buildOrgName: "",
    installLength: "",
    installCount: 0,
    checkUserId: memberId,
    checkUserName: memberName,
    remark: "",
    photos: [],
    isCommit: false,
  };
}

/** The record of one retrofit installation while it is being filled in. */
export class InstallForm extends RecordForm<InstallFields> {
  constructor(
    installType = "",
    private readonly id?: string,
  ) {
    super(newInstall(installType));
  }

  protected override async read() {
    if (!this.id) {
      // Not awaited, and a failure is swallowed: the form opens even if the project's details
      // can't be loaded.
      pStore.needProjectInfo(this.scope.projectId).catch(() => {});
      // Nothing to add, as the constructor has already passed in the starting values.
      return {};
    }
    const install = await remodelStore.getInstall(this.id);
    if (!install) throw new AppError("该记录已删除");
    // Awaited before the project id is read from the scope below, since the record brings its own
    // project.
    await this.liveIn(install.project);
    pStore.needProjectInfo(this.scope.projectId).catch(() => {});
    return toInstallFields(install);
  }

  protected override checks() {
    return installChecks(this.form);
  }

  protected override send(form: InstallFields, isCommit: boolean) {
    const install = toInstallInput(form, this.scope.projectId);
    // Submitting also passes the member on; saving a draft doesn't.
    return isCommit
      ? remodelStore.submitInstall(install, this.scope.memberId)
      : remodelStore.saveInstall(install);
  }

  protected override findSent(sent: InstallFields, isCommit: boolean) {
    return remodelStore.findSent(toInstallInput(sent, this.scope.projectId), isCommit);
  }

  protected override delete(id: string) {
    return remodelStore.delInstall(id);
  }
}
