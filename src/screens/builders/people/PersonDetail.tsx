/*
 * The page shared by the kinds of builders' people: it loads one person, lets the caller draw the
 * rows and lists the certificates below them. The header menu offers changing and deleting once
 * the person is there, and deletion runs through useDeletion with the caller's question. Presence
 * and validity are exported so that other views can word them the same way.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { StateText } from "@/components/basic";
import { useHeaderMenu } from "@/components/chrome";
import { PanelDetailTiTle, PanelImageList, WideLabelRow } from "@/components/detail";
import { PanelDivider } from "@/components/form";
import { TimeLoadingForPage, useFreshLoad } from "@/components/loading";
import { SpecialPersonCertificateTypeMap } from "@/components/maps";
import { useDeletion } from "@/components/record/useDeletion";
import { type ItemOf, itemsOf } from "@/core/data/graphql";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import type { SpecialWorker } from "./SpecialWorkerStore";

interface Props<P> {
  navigation: Navigation;
  /**
   * May give null, and then neither the caller's rows nor the header menu appear.
   */
  load: () => Promise<P | null>;
  edit: () => void;
  remove: () => Promise<unknown>;
  /** What the user is asked before, and the answer that does it. */
  question: readonly [text: string, yes: string];
  children: (person: P) => ReactNode;
}

/** One of the builders' people, to be read, changed or deleted. */
export function PersonDetail<P extends Holder>(props: Props<P>) {
  const { navigation, load, edit, children } = props;
  const [question, yes] = props.question;
  const { data, frame } = useFreshLoad(load);
  const remove = useDeletion(props.remove, { question, yes, toast: "删除成功" });
  // Null keeps the menu away until somebody is loaded, so neither action can start on a person not
  // yet shown.
  useHeaderMenu(navigation, data ? { 编辑: edit, 删除: remove } : null);

  // The list and its entries may be null; itemsOf makes an array that can be counted and mapped,
  // and an empty one hides the title too.
  const certificates = itemsOf<Certificate>(data?.certificates);
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        {data && children(data)}
        {certificates.length > 0 && <PanelDetailTiTle title="证书信息" />}
        {certificates.map((certificate, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: certificates may repeat
          <CertificateRows key={index} certificate={certificate} />
        ))}
      </ScrollView>
    </TimeLoadingForPage>
  );
}

/**
 * Taken from the special worker's certificates, which have the additional fields. Partial makes
 * them optional, so a manager's certificate without a type or kind of work fits as well.
 */
type Certificate = Partial<ItemOf<SpecialWorker["certificates"]>>;

/**
 * The least a person needs to be shown here, so that both kinds can share the page.
 */
interface Holder {
  id: string | null;
  /** Listed below the rest. */
  certificates?: readonly (Certificate | null)[] | null;
}

/** Whether somebody is on site, as far as anybody has said. */
export const presence = (isDuty?: boolean | null) => {
  // Null and undefined give an empty text. A plain truthiness test would report somebody of
  // unknown presence as "离岗".
  if (typeof isDuty !== "boolean") return "";
  return isDuty ? "在岗" : "离岗";
};

/** Says when a certificate has run out. */
export const Validity = ({ text }: { text?: string | null }) =>
  text ? <StateText color={colors.red}>{text}</StateText> : null;

function CertificateRows({ certificate }: { certificate: Certificate }) {
  const { certificateType, taskType, effectiveMsg } = certificate;
  // A field that the query does not ask for is undefined in the answer, while one asked for but
  // empty is null. So taskType null still draws the two special rows, and only undefined leaves
  // them out.
  const isSpecial = taskType !== undefined;
  // Made once for two possible places: beside the code on a special certificate, beside the date
  // on an ordinary one. The other row gets false.
  const validity = <Validity text={effectiveMsg} />;
  return (
    <View style={styles.certificate}>
      {isSpecial && (
        <>
          <WideLabelRow
            label="证书类型"
            value={getListLabel(certificateType, SpecialPersonCertificateTypeMap)}
          />
          <WideLabelRow label="作业种类" value={taskType} />
        </>
      )}
      <WideLabelRow label="证书名称" value={certificate.certificateName} />
      <WideLabelRow
        label="证书编号"
        value={certificate.certificateCode}
        after={isSpecial && validity}
      />
      <WideLabelRow
        label="有效期"
        value={certificate.certificateDate}
        after={!isSpecial && validity}
      />
      <WideLabelRow label="其他说明" value={certificate.remark} />
      <PanelImageList files={itemsOf(certificate.certificatePics)} />
      <PanelDivider />
    </View>
  );
}

const styles = StyleSheet.create({
  certificate: { backgroundColor: colors.white },
});
