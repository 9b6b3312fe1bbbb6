import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { Search, Tabs } from "@/components/chrome";
import { RefreshListViewWrap } from "@/components/list";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useRequest } from "@/components/record";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import flowGroupStore from "../centre/FlowGroupStore";
import flowSheetStore, { type SheetQuery } from "./FlowSheetStore";
import { SheetRow } from "./SheetRow";

const TO_AUDIT = "我的审批";

interface Filter {
  staffName?: string;
  app?: { value: string; label: string };
}

/** Whose sheets a list holds, by its title. */
function queryOf(title: string, staffId: string, tab: number): SheetQuery {
  if (title === "我发起的") return { type: "Submitter", submitId: staffId };
  if (title === "抄送我的") return { type: "Copy", copyUserId: staffId };
  const queryType = tab === 0 ? "Pending" : "Already";
  return { type: "Auditor", auditor: { auditorId: staffId, queryType } };
}

/** The sheets of a company that concern the user: to decide, asked for, or copied. */
export default function MineAudit({ params }: ScreenProps<"MineAudit">) {
  const { title = TO_AUDIT, companyId = appStore.companyId, from } = params;
  const [tab, setTab] = useState(0);
  const [filter, setFilter] = useState<Filter>({});
  const { data, frame } = useLoad(async () => {
    const own = await flowSheetStore.getCompanyDepts(companyId);
    // Without a record of their own there, nobody knows whose sheets to ask for.
    if (!own.staffId) throw new AppError("您已不在该企业中");
    return own;
  });

  const loadPage = (page: number) => {
    const query = {
      ...queryOf(title, data?.staffId ?? "", tab),
      companyId,
      ...(filter.staffName && { staffName: filter.staffName }),
      ...(filter.app && { flowAppId: filter.app.value }),
    };
    return flowSheetStore.getFlowSheets(query, page);
  };
  return (
    <View style={styles.page}>
      {title === TO_AUDIT && (
        <Tabs
          tab={["待我审批的", "我已审批的"]}
          onPress={(index) => {
            setTab(index);
            setFilter({});
          }}
        />
      )}
      {title === TO_AUDIT && tab === 1 && (
        <FilterBar companyId={companyId} filter={filter} onChange={setFilter} />
      )}
      <TimeLoadingForPage {...frame}>
        <RefreshListViewWrap
          // Another choice starts afresh: what was there before doesn't answer it.
          key={JSON.stringify([tab, filter])}
          loadDataList={loadPage}
          renderItem={({ item }) => <SheetRow sheet={item} depts={data?.depts ?? []} from={from} />}
        />
      </TimeLoadingForPage>
    </View>
  );
}

interface FilterProps {
  companyId: string;
  filter: Filter;
  onChange: (filter: Filter) => void;
}

function FilterBar({ companyId, filter, onChange }: FilterProps) {
  const navigation = useNavigation();
  const request = useRequest();
  const { staffName = "", app } = filter;
  const search = (text: string) => onChange({ ...filter, staffName: text });
  const choose = async () => {
    const groups = await request.ask(() => flowGroupStore.getFlowGroups(companyId));
    if (!groups) return;
    const apps = groups.flatMap(({ flowApps }) => itemsOf(flowApps));
    navigation.navigate("CommonPage", {
      title: "审批类型",
      type: "selectSingleType",
      value: app?.value ?? "",
      datasource: apps.map(({ id, name }) => ({ value: id ?? "", label: name ?? "" })),
      onPress: (option) => onChange({ ...filter, app: option as Filter["app"] }),
    });
  };
  return (
    <View style={styles.filter}>
      <Search
        placeholder="发起人"
        value={staffName}
        containerStyle={styles.search}
        onChangeText={search}
      />
      <Pressable accessibilityRole="button" style={styles.apps} onPress={choose}>
        <CustomText selectable={false} numberOfLines={1} style={[styles.app, app && styles.chosen]}>
          {app?.label ?? "审批类型"}
        </CustomText>
        {!app && <FontIcon name="right" size={getPixel(13)} color={colors.textHint} />}
      </Pressable>
      {app && (
        <IconButton
          name="clear"
          label="清除审批类型"
          size={getPixel(15)}
          color={colors.note}
          onPress={() => onChange({ ...filter, app: undefined })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  filter: {
    flexDirection: "row",
    alignItems: "center",
    paddingRight: getPixel(16),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  search: { flex: 1 },
  apps: {
    maxWidth: getPixel(130),
    height: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(4),
  },
  app: { flexShrink: 1, fontSize: getPixel(14), color: colors.textSecond },
  chosen: { marginRight: getPixel(6), color: colors.title },
});
