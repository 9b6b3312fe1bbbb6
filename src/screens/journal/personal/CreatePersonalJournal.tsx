import { observer } from "mobx-react";
import { useState } from "react";
import { Image, StyleSheet } from "react-native";
import { useTitle } from "@/components/chrome";
import { PanelDatetime, PanelTextArea } from "@/components/form";
import { PanelInputImage } from "@/components/media";
import { RecordPage } from "@/components/record";
import { textsOf } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { getPixel } from "@/core/utils/metrics";
import { PersonalLogForm } from "./PersonalLogForm";

/** Writes a personal log on the phone, or changes one. */
const CreatePersonalJournal = observer(({ params }: ScreenProps<"CreatePersonalJournal">) => {
  const { id, isSave = false } = params;
  const [record] = useState(() => new PersonalLogForm(params));
  const { form } = record;
  const text = textsOf(form, record.set);
  useTitle(id ? "编辑个人日志" : "新增个人日志");
  return (
    <RecordPage
      record={record}
      isStored={id !== undefined}
      isCommitted={id !== undefined && !isSave}
      mayDelete={false}
    >
      <PanelDatetime
        title="日期"
        mode="date"
        value={form.date}
        disabled={id !== undefined}
        onSelect={(date) => date && record.chooseDay(date)}
      />
      <PanelTextArea
        required
        title="今日工作记录"
        placeholder="请输入今日工作记录"
        {...text("workContent")}
      />
      <PanelTextArea
        required
        title="今日工作小结"
        placeholder="请输入工作总结"
        {...text("workSummary")}
      />
      <PanelTextArea
        required
        title="明日工作计划"
        placeholder="请输入明日工作计划"
        {...text("tomorrowPlan")}
      />
      <PanelInputImage
        title="图片"
        hideInput
        imageList={form.files}
        pushPhoto={(photo) => record.set({ files: [...record.form.files, photo] })}
        deletePhoto={(index) =>
          record.set({ files: record.form.files.filter((_, at) => at !== index) })
        }
      />
      {record.isTaken && (
        <Image source={require("@/assets/images/logo_tips.png")} style={styles.mark} />
      )}
    </RecordPage>
  );
});

export default CreatePersonalJournal;

const styles = StyleSheet.create({
  mark: {
    position: "absolute",
    top: 0,
    right: 0,
    width: getPixel(60),
    height: getPixel(60),
    resizeMode: "contain",
    pointerEvents: "none",
  },
});
