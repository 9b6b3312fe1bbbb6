/*
 * Loads one certificate by the id in the route params and shows its holder above two tabs, one
 * with its details and one with its uses. Nothing inside the frame is drawn until the answer is
 * there, so the parts below can count on a certificate. Whether isInner holds decides two things:
 * where the holder's name is read from, and whether the holder's personal details are listed.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { PanelDetailRow } from "@/components/detail";
import { PanelButtonCell } from "@/components/form";
import { Avatar } from "@/components/list";
import { EmptyView, TimeLoadingForPage, useLoad } from "@/components/loading";
import { EducationType, Professional, SexType } from "@/components/maps/staff";
import { PanelFileRow } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import certificateStore, { type Certificate, holderOf, isInner } from "./CertificateStore";

/**
 * An empty text counts as missing just like null: a start of "2026-01-01" without an end gives
 * "2026-01-01 ~ 未填写".
 */
const period = (start: string | null, end: string | null) =>
  `${start || "未填写"} ~ ${end || "未填写"}`;

/** Of the company's own staff the organisation has all this already. */
const HolderRows = ({ certificate }: { certificate: Certificate }) => (
  <>
    <PanelDetailRow label="手机号" value={certificate.mobile} />
    <PanelDetailRow label="性别" value={getListLabel(certificate.sex, SexType)} />
    <PanelDetailRow label="出生日期" value={certificate.birthDate} />
    <PanelDetailRow label="所属企业" value={certificate.companyName} />
    <PanelDetailRow label="学历" value={getListLabel(certificate.education, EducationType)} />
    <PanelDetailRow label="职称" value={getListLabel(certificate.professional, Professional)} />
  </>
);

/**
 * The holder's personal rows come first, and only for a certificate from outside. Professions are
 * joined with a bare comma, so ["a", "b"] reads "a,b". The last labelled row has no value because
 * it heads the file rows under it; these use the uri as their key, so it has to differ between the
 * files of one certificate.
 */
const BasicInfo = ({ certificate }: { certificate: Certificate }) => (
  <>
    {!isInner(certificate) && <HolderRows certificate={certificate} />}
    <PanelDetailRow label="管理部门" value={certificate.department?.name} />
    <PanelDetailRow label="证书名称" value={certificate.name} />
    <PanelDetailRow label="证书编号" value={certificate.code} />
    <PanelDetailRow label="注册专业" value={certificate.professions?.join()} />
    <PanelDetailRow label="发证机关" value={certificate.issueOrg} />
    <PanelDetailRow label="颁发日期" value={certificate.issueDate} />
    <PanelDetailRow
      label="有效时间"
      value={period(certificate.validDateStart, certificate.validDateEnd)}
    />
    <PanelDetailRow label="备注" value={certificate.remark} />
    <PanelDetailRow label="证书文件" />
    {itemsOf(certificate.files).map((file) => (
      <PanelFileRow key={file.uri} file={file} />
    ))}
  </>
);

/**
 * Gives either the notice for an empty list or one block for each use. A missing department or
 * date leaves its label standing with nothing after it, while the line for the remark is dropped
 * when there is none.
 */
function Uses({ certificate }: { certificate: Certificate }) {
  const uses = itemsOf(certificate.useInfoList);
  if (uses.length === 0) return <EmptyView text="暂无记录" containerStyle={styles.empty} />;
  return uses.map((use) => (
    <View key={use.id} style={styles.use}>
      <CustomText numberOfLines={1} style={styles.reason}>
        {use.useReason}
      </CustomText>
      <CustomText style={styles.line}>所在部门: {use.department?.name}</CustomText>
      <CustomText style={styles.line}>
        使用时间: {use.startDate} ~ {use.endDate}
      </CustomText>
      {use.remark ? <CustomText style={styles.line}>备注: {use.remark}</CustomText> : null}
    </View>
  ));
}

/** One certificate, who holds it and what it has been used for. */
export default function CertificateDetail({ params: { id } }: ScreenProps<"CertificateDetail">) {
  // 0 stands for the details and any other index for the uses, so the order of the labels given to
  // Tabs has to match. Both tabs draw from the same loaded certificate, and switching between them
  // sends no request.
  const [tab, setTab] = useState(0);
  const { data, frame } = useLoad(() => certificateStore.getPersonalCertificate(id));
  // The name isn't looked for in the other place when it is missing: a certificate with attrType
  // "Inner" and no staff record has no name here, even if staffName is filled.
  const name = data && (isInner(data) ? data.staff?.name : data.staffName);
  return (
    <TimeLoadingForPage {...frame}>
      {data && (
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <View style={styles.head}>
            <Avatar uri={data.staff?.user?.avatar} name={name} size={46} fontSize={14} />
            <CustomText numberOfLines={1} style={styles.name}>
              {name}
            </CustomText>
            <PanelButtonCell {...holderOf(data)} />
          </View>
          <Tabs tab={["基本信息", "使用情况"]} onPress={setTab} />
          {tab === 0 ? <BasicInfo certificate={data} /> : <Uses certificate={data} />}
        </ScrollView>
      )}
    </TimeLoadingForPage>
  );
}

/**
 * The name may shrink, so a long one is cut short and leaves room for the holder's mark beside it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingBottom: getPixel(20) },
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(16),
  },
  name: { flexShrink: 1, fontSize: getPixel(18), fontWeight: "bold", color: colors.title },
  empty: { paddingTop: getPixel(80), justifyContent: "flex-start" },
  use: {
    gap: getPixel(6),
    marginHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  reason: { fontSize: getPixel(16), color: colors.title },
  line: { fontSize: getPixel(14), lineHeight: getPixel(20), color: colors.textSecond },
});
