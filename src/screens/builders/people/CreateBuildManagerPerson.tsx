/*
 * Builds the form for a site manager on the shared PersonForm. This screen supplies how a person
 * is read, turned into a form, looked up and saved, and it draws the fields that follow the
 * builder. Those fields write through the change function that PersonForm hands in. Certificates
 * are edited on a pushed screen, which returns its result to the list held in the form.
 */
import { PanelInput, PanelRadio, yesOrNo } from "@/components/form";
import { Suggested } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import buildChiefStore, { type Chief, type ChiefEditForm } from "./BuildChiefStore";
import { CertificateList } from "./CertificateList";
import { PersonForm, SiteDates } from "./PersonForm";
import { type Certificate, dutyOptions, personForm, toSend } from "./personForms";

/**
 * The modify mutation's form, adapted for editing: the id is added only on saving, and
 * certificates is a plain array that cannot be null, so the list can map it directly. builderName
 * is an extra of the form, and both ways of saving pass through toSend first.
 */
type Form = Omit<ChiefEditForm, "id" | "certificates"> & {
  certificates: Certificate[];
  builderName?: string | null;
};

/**
 * The radios for these two values are hidden in the short form, so a person entered there starts
 * with them unseen. The object is shared by every new form and must not be mutated.
 */
const newChief: Form = { certificates: [], isThree: false, isDuty: true };

/**
 * Split at single spaces, so a position with a space in its name would fall into two. The list
 * only feeds the suggestions; the check on saving merely asks that the field is not empty.
 */
const positions =
  "施工项目经理 项目副经理 安全负责人 技术负责人 专职安全员 质量负责人 测量负责人 试验负责人 施工员 质检员 测量员 生产经理 质量主管 安装主管 其他".split(
    " ",
  );

/**
 * A plain substring match: "安全" finds 安全负责人 and 专职安全员. An empty text finds the whole list, since
 * every string includes the empty one.
 */
const searchPositions = async (text: string) => positions.filter((name) => name.includes(text));

/** Enters or changes somebody who runs the site for a builder. */
export default function CreateBuildManagerPerson({
  navigation,
  params,
}: ScreenProps<"CreateBuildManagerPerson">) {
  // An id given to save selects modify, and its absence create with the project. Both are written
  // after the spread, so they win over anything of that name in the form. With isShort only the
  // position is drawn after the builder, and the certificates cannot be opened from there.
  return (
    <PersonForm<Chief, Form>
      navigation={navigation}
      params={params}
      kind="施工管理人员"
      read={(id) => buildChiefStore.getProjectBuildChief(id)}
      toForm={(person) => (person ? personForm(person) : newChief)}
      find={(query) => buildChiefStore.getProjectBuildChiefList(query)}
      save={(form, projectId, id) =>
        id
          ? buildChiefStore.projectQualityBuildChiefModify({ ...toSend(form), id })
          : buildChiefStore.projectQualityBuildChiefCreate({ ...toSend(form), projectId })
      }
      checks={({ positionStr }) => [[!positionStr, "请输入岗位"]]}
    >
      {(form, change) => ({
        afterBuilder: (
          <>
            <Suggested
              text={form.positionStr ?? ""}
              onChange={(positionStr) => change({ positionStr })}
              search={searchPositions}
            >
              {(events) => (
                <PanelInput
                  {...events}
                  title="岗位"
                  required
                  placeholder="请输入"
                  value={form.positionStr}
                />
              )}
            </Suggested>
            {!params.isShort && (
              <>
                <PanelRadio
                  title="在岗状态"
                  radioOptions={dutyOptions}
                  value={form.isDuty}
                  change={(isDuty) => change({ isDuty })}
                />
                <PanelRadio
                  title="是否三类人员"
                  radioOptions={yesOrNo}
                  value={form.isThree}
                  change={(isThree) => change({ isThree })}
                />
                <PanelInput
                  title="技术职称"
                  placeholder="请输入"
                  value={form.title}
                  onChangeText={(title) => change({ title })}
                />
                <SiteDates form={form} change={change} />
                <CertificateList
                  certificates={form.certificates}
                  onChange={(certificates) => change({ certificates })}
                  open={(onOk, cer) => navigation.push("CreateBuildCertificate", { onOk, cer })}
                />
              </>
            )}
          </>
        ),
      })}
    </PersonForm>
  );
}
