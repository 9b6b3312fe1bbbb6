import { useEffect } from "react";
import { PanelInput, PanelRadio } from "@/components/form";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { Suggested } from "@/components/record";
import { alike } from "@/components/record/alike";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import buildChiefStore, { type ChiefEditForm } from "./BuildChiefStore";
import { CertificateList } from "./CertificateList";
import { PersonForm, SiteDates } from "./PersonForm";
import { type Certificate, chiefForm, dutyOptions, toSend } from "./personForms";

type Form = Omit<ChiefEditForm, "id" | "certificates"> & {
  certificates: Certificate[];
};

const newChief: Form = { certificates: [], isThree: false, isDuty: true };

const yesNo = [
  { label: "是", value: true },
  { label: "否", value: false },
];

const positions =
  "施工项目经理 项目副经理 安全负责人 技术负责人 专职安全员 质量负责人 测量负责人 试验负责人 施工员 质检员 测量员 生产经理 质量主管 安装主管 其他".split(
    " ",
  );

const searchPositions = async (text: string) => positions.filter((name) => name.includes(text));

/** Enters or changes somebody who runs the site for a builder. */
export default function CreateBuildManagerPerson({
  navigation,
  params,
}: ScreenProps<"CreateBuildManagerPerson">) {
  const { id, projectId = appStore.projectId, cb, isShort } = params;
  const { data, frame } = useLoad(async () =>
    id ? buildChiefStore.getProjectBuildChief(id) : null,
  );
  useEffect(() => {
    navigation.setParams({ title: id ? "编辑施工管理人员" : "新增施工管理人员" });
  }, [navigation, id]);

  const find = async (form: Form) =>
    alike(await buildChiefStore.getProjectBuildChiefList([], projectId), form, ["name"]);
  const save = (form: Form, stored?: string): Promise<object> =>
    stored
      ? buildChiefStore.projectQualityBuildChiefModify({ ...toSend(form), id: stored })
      : buildChiefStore.projectQualityBuildChiefCreate({
          ...toSend(form),
          projectId,
        });
  return (
    <TimeLoadingForPage {...frame}>
      <PersonForm<Form>
        navigation={navigation}
        projectId={projectId}
        initial={data ? chiefForm(data) : newChief}
        builderName={data?.buildOrg?.companyName}
        checks={({ positionStr }) => [[!positionStr, "请输入岗位"]]}
        id={id}
        find={find}
        save={save}
        event="refreshBuildChiefList"
        cb={cb}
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
              {!isShort && (
                <>
                  <PanelRadio
                    title="在岗状态"
                    radioOptions={dutyOptions}
                    value={form.isDuty}
                    change={(isDuty) => change({ isDuty })}
                  />
                  <PanelRadio
                    title="是否三类人员"
                    radioOptions={yesNo}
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
    </TimeLoadingForPage>
  );
}
