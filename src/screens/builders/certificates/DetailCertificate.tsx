/*
 * Shows one certificate for an on-site check and hands the verdict back to the page that opened
 * it. The person is read afresh, the certificate is found among theirs by code or name, and the
 * two kinds of person are brought to a common shape for display. The verdict is held locally and
 * leaves through one of the callbacks in the params; nothing here stores it. A new expiry date, by
 * contrast, is written to the back end at once.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { CustomButton, CustomButtonBorder, FootButtons, IconButton } from "@/components/basic";
import { PersonRow } from "@/components/contacts";
import { PanelDetailRow, PanelImageList } from "@/components/detail";
import { PanelDivider, PanelRadio } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { SpecialPersonCertificateTypeMap } from "@/components/maps";
import { useWrite } from "@/components/record/useWrite";
import { DatetimeWheel, type DatetimeWheelRef } from "@/components/wheel";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getDayTime } from "@/core/utils/dates";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import type { CertificateCheckResult } from "@/screens/pickers/builders/MulProjectcertificate";
import {
  checkResults,
  isChief,
  moveDate,
  type Person,
  placeOf,
  readPerson,
} from "./certificateCheck";

type Result = CertificateCheckResult["result"];

/** What a page shows of either kind of person. */
function factsOf({ chief, worker }: Person, place: number) {
  // Exactly one of chief and worker is set, so past this branch the worker is certain to be there.
  if (chief) {
    const certificate = itemsOf(chief.certificates)[place];
    return {
      person: chief,
      certificate,
      rows: [
        ["岗位", chief.positionStr],
        ["技术职称", chief.title],
      ] as const,
    };
  }
  const certificate = itemsOf(worker.certificates)[place];
  // The answer holds a code for the type; the map turns it into its label.
  const type = getListLabel(certificate?.certificateType, SpecialPersonCertificateTypeMap);
  return {
    person: worker,
    certificate,
    rows: [
      ["证书类型", type],
      ["作业种类", certificate?.taskType],
    ] as const,
  };
}

/** Looks at one certificate on site, and says whether it was in order. */
export default function DetailCertificate({
  navigation,
  params,
}: ScreenProps<"DetailCertificate">) {
  // The params carry functions, so this page can only be opened by code that passes them, not from
  // a plain address.
  const { items, cb, submit, update } = params;
  // An earlier verdict is taken over only if it is one of the offered choices: Expired stays
  // Expired, while null or an unknown value starts as Normal. The function runs on the first
  // render alone, so later changes to the params don't reset the choice.
  const [result, setResult] = useState<Result>(() =>
    checkResults.some(({ value }) => value === items.result) ? (items.result as Result) : "Normal",
  );
  const wheel = useRef<DatetimeWheelRef>(null);
  const write = useWrite({ isShown: true });
  const { data, frame } = useFreshLoad(() => readPerson(items));
  // Either kind of person, for the fields that both share; undefined until the reading is done.
  const held = data?.chief ?? data?.worker;
  // With two certificates of the same name and no code to go by, the first is shown but isSure is
  // false. The edit button is then left out, because the new date might land on the wrong
  // certificate.
  const { place, isSure } = placeOf(itemsOf<object>(held?.certificates), items);

  // moveDate sends the person's whole form back with one date changed, so it needs the person as
  // read and the place found in that same list.
  const postpone = async (date: string) => {
    if (data && (await write(() => moveDate(data, place, date)))) showToast("修改成功");
  };
  // The certificate's name comes from the params, not from the one found, so the caller gets back
  // the name it asked about even if the person holds no such certificate.
  const report = (take?: (result: CertificateCheckResult) => void) =>
    take?.({
      id: held?.id ?? "",
      name: held?.name ?? "",
      certificateName: items.certificateName ?? "",
      type: isChief(items) ? "BuildChief" : "SpecialPerson",
      result,
    });
  // Returns a press handler instead of acting at once. The verdict is reported before going back,
  // so the caller has it by the time its page shows again.
  const reportAndClose = (take?: (result: CertificateCheckResult) => void) => () => {
    report(take);
    navigation.goBack();
  };

  // Three ways out: with update, the only button reports to it and goes back. Without it, 继续
  // reports to cb and goes back, while 完成 reports to submit and leaves any navigation to that
  // callback.
  const page = () => {
    // Covers both the time before the answer and a person who wasn't found, as readPerson may give
    // null.
    if (!data) return null;
    const { person, certificate, rows } = factsOf(data, place);
    return (
      <>
        <ScrollView>
          <PersonRow isActive name={person.name} />
          <PanelDetailRow label="施工单位" value={person.buildOrg?.companyName} />
          {rows.map(([label, value]) => (
            <PanelDetailRow key={label} label={label} value={value} />
          ))}
          <PanelDetailRow label="退场时间" value={person.outDate} />
          <PanelDetailRow label="证书名称" value={certificate?.certificateName} />
          <PanelDetailRow label="证书编号" value={certificate?.certificateCode} />
          <PanelDetailRow
            label="有效期"
            value={certificate?.certificateDate}
            after={
              isSure && (
                <IconButton
                  name="xiugai"
                  label="修改有效期"
                  size={getPixel(16)}
                  color={colors.accent}
                  style={styles.edit}
                  onPress={() => wheel.current?.show()}
                />
              )
            }
          />
          <PanelDetailRow label="其他说明" value={certificate?.remark} />
          <PanelImageList files={itemsOf(certificate?.certificatePics)} />
          <PanelDetailRow label="进场时间" value={person.inDate} />
          <PanelDivider />
          <PanelRadio
            title="检查结果"
            radioOptions={checkResults}
            value={result}
            change={setResult}
          />
        </ScrollView>
        <FootButtons>
          {!update && <CustomButtonBorder text="继续" onPress={reportAndClose(cb)} />}
          <CustomButton
            text="完成"
            onPress={update ? reportAndClose(update) : () => report(submit)}
          />
        </FootButtons>
        <DatetimeWheel
          ref={wheel}
          mode="date"
          value={certificate?.certificateDate}
          lowerLimit={getDayTime(0)}
          onSelect={postpone}
        />
      </>
    );
  };
  return <TimeLoadingForPage {...frame}>{page()}</TimeLoadingForPage>;
}

const styles = StyleSheet.create({
  edit: { marginLeft: getPixel(10) },
});
