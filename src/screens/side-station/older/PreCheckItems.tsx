/*
 * Edits a record of who is present and what is on site, then hands it to the callback in the
 * params. The rows for staff come from a table of field names, and the three plain descriptions
 * from a small render helper. Nothing is stored here, so the caller owns the result.
 */
import { PanelDivider, PanelRadio, PanelTextArea, PanelTitle } from "@/components/form";
import { EditorPage } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";

/** Who and what is on site before the work begins. */
export interface PreCheckRecord {
  /**
   * Each flag goes with the description below it. Null or undefined means that nobody has answered
   * yet, which differs from false.
   */
  isQualityOnDuty?: boolean | null;
  qualityPersonDesc?: string | null;
  isSecurityOnDuty?: boolean | null;
  securityPersonDesc?: string | null;
  isManageOnDuty?: boolean | null;
  managePersonDesc?: string | null;
  /**
   * This field and the two after it are plain text, with no flag for presence.
   */
  specialPersonDesc?: string | null;
  materialDesc?: string | null;
  deviceDesc?: string | null;
}

const presence = [
  { value: true, label: "到位" },
  { value: false, label: "不到位" },
];

/**
 * Ties each title to its flag and its description. `as const` keeps the names as literal types, so
 * `record[isThere]` is typed as a flag and `record[desc]` as text.
 */
const people = [
  { title: "质检员", isThere: "isQualityOnDuty", desc: "qualityPersonDesc" },
  { title: "专职安全员", isThere: "isSecurityOnDuty", desc: "securityPersonDesc" },
  { title: "管理人员", isThere: "isManageOnDuty", desc: "managePersonDesc" },
] as const;

/** Records the state of the site and hands it back. */
export default function PreCheckItems({ navigation, params }: ScreenProps<"PreCheckItems">) {
  const [record, change] = useForm<PreCheckRecord>(navigation, params.preCheck ?? {});
  const submit = () => {
    // No field is required, so a half-filled record is handed back as it is.
    params.cb?.(record);
    navigation.goBack();
  };
  // The title also forms the placeholder: "施工材料情况" gives "请输入施工材料情况描述". The union type admits only
  // the fields that have no flag.
  const text = (title: string, field: "specialPersonDesc" | "materialDesc" | "deviceDesc") => (
    <PanelTextArea
      title={title}
      placeholder={`请输入${title}描述`}
      value={record[field]}
      onChangeText={(desc) => change({ [field]: desc })}
    />
  );
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelTitle text="施工人员情况" />
      {people.map(({ title, isThere, desc }) => (
        <PanelRadio
          key={title}
          title={title}
          radioOptions={presence}
          value={record[isThere]}
          change={(on) => change({ [isThere]: on })}
          placeholder={`请输入${title}描述`}
          inputValue={record[desc]}
          inputChange={(typed) => change({ [desc]: typed })}
        />
      ))}
      {text("特种作业人员情况", "specialPersonDesc")}
      <PanelTitle text="施工材料/机械情况" />
      {text("施工材料情况", "materialDesc")}
      <PanelDivider height={1} />
      {text("施工机械设备情况", "deviceDesc")}
    </EditorPage>
  );
}
