/*
 * Lets the user pick the company or project to work in from the lists they have joined. A store
 * made for this screen loads both lists, and the session store tells which entry is current. A
 * press sends the choice, to the common fetch for a company and to the screen's store for a
 * project, and the screen closes when the request succeeds. Two empty lists give one message for
 * the whole page, while a single empty one gets a message in its own section.
 */
import { observer } from "mobx-react";
import { type ReactNode, useCallback, useEffect, useState } from "react";
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { TitleRow } from "@/components/chrome";
import { LocalLoading } from "@/components/loading";
import { useRequest } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import CommonFetch from "@/core/screen/CommonFetch";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { shortTitle } from "./shortTitle";
import { ToggleStore } from "./ToggleStore";

/**
 * Serves companies and projects alike. `isAuth` is passed for companies only, so a project never
 * shows the badge that goes with it.
 */
interface ChoiceProps {
  picture: ImageSourcePropType;
  name: string | null;
  isAuth?: boolean | null;
  note: string;
  isCurrent: boolean;
  onPress: () => void;
}

/**
 * Acts as a radio button for screen readers, which hear the full name, while the visible text is
 * what `shortTitle` makes of it. A null name is drawn from an empty string and gives no spoken
 * label.
 */
const Choice = ({ picture, name, isAuth, note, isCurrent, onPress }: ChoiceProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isCurrent}
    accessibilityLabel={name ?? undefined}
    style={({ pressed }) => [styles.choice, isCurrent && styles.current, pressed && styles.pressed]}
    onPress={onPress}
  >
    {isCurrent && <Image source={require("@/assets/images/chosen.png")} style={styles.chosen} />}
    <Image source={picture} style={styles.picture} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <CustomText style={styles.name} numberOfLines={1}>
          {shortTitle(name ?? "")}
        </CustomText>
        {isAuth && <FontIcon name="renzheng" size={getPixel(16)} color={colors.amber} />}
      </View>
      <CustomText style={styles.note} numberOfLines={1}>
        {note}
      </CustomText>
    </View>
  </Pressable>
);

/**
 * `children` must be an array, since its length decides between the entries and the `none` text.
 * Both callers pass the result of a `map`, which is an empty array and not undefined when there is
 * nothing to show.
 */
const Section = ({
  title,
  none,
  children,
}: {
  title: string;
  none: string;
  children: ReactNode[];
}) => (
  <View style={styles.section}>
    <TitleRow label={title} />
    {children.length > 0 ? children : <CustomText style={styles.none}>{none}</CustomText>}
  </View>
);

/** Chooses the company and the project to work in. */
export default observer(({ navigation }: ScreenProps<"ToggleCompany">) => {
  // Made once per mounted screen, which also keeps `load` below stable.
  const [store] = useState(() => new ToggleStore());
  const request = useRequest();
  // `void` makes this return undefined, as an effect may return nothing but a cleanup function.
  // Failures go to the common error handler, and the same function serves as the reload action.
  const load = useCallback(() => void store.init().catch(dealSysError), [store]);
  // `load` changes only with the store, so this runs on mount and not on later renders.
  useEffect(load, [load]);

  // Takes a function rather than a promise, so the sending is left to `request`. The screen goes
  // back only on a truthy result; otherwise it stays open and the user can choose again.
  const choose = async (send: () => Promise<unknown>) => {
    if (await request(send)) navigation.goBack();
  };

  // Both lists are read here, during render, so that the observer redraws once they are loaded.
  const { userCompanyList, userProjectList } = store;
  return (
    <LocalLoading
      {...store.frame(appStore.userId)}
      reload={load}
      empty={userCompanyList.length === 0 && userProjectList.length === 0}
      text="暂无项目和企业"
    >
      <ScrollView>
        <Section title="我加入的企业" none="暂无加入的企业">
          {userCompanyList.map((company) => (
            <Choice
              key={company.id}
              picture={
                company.logoUrl ? { uri: company.logoUrl } : require("@/assets/images/company.png")
              }
              name={company.name}
              isAuth={company.isAuth}
              note={`企业主管理员：${company.owner?.name ?? ""} ${company.owner?.mobile ?? ""}`}
              isCurrent={company.id === appStore.companyId}
              onPress={() => choose(() => CommonFetch.chooseCompany(company.id ?? ""))}
            />
          ))}
        </Section>
        <Section title="我加入的项目" none="暂无加入的项目">
          {userProjectList.map((project) => (
            <Choice
              key={project.id}
              picture={require("@/assets/images/project.png")}
              name={project.name}
              note={`建设单位：${project.organizations?.[0]?.companyName ?? "暂无建设单位"}`}
              isCurrent={project.id === appStore.projectId}
              onPress={() => choose(() => store.setProject(project.id ?? ""))}
            />
          ))}
        </Section>
      </ScrollView>
    </LocalLoading>
  );
});

/**
 * A choice clips its content so that the mark in the top left corner follows the rounded border.
 * The name may shrink but does not grow, which keeps the badge right behind a short name and still
 * visible after a long one.
 */
const styles = StyleSheet.create({
  section: {
    marginBottom: getPixel(8),
    paddingBottom: getPixel(16),
    backgroundColor: colors.white,
  },
  none: { paddingVertical: getPixel(30), textAlign: "center", color: colors.textSecond },
  choice: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: getPixel(12),
    marginHorizontal: getPixel(16),
    padding: getPixel(12),
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: getPixel(8),
    overflow: "hidden",
  },
  current: { borderColor: colors.accent },
  pressed: { backgroundColor: colors.page },
  chosen: {
    position: "absolute",
    top: 0,
    left: 0,
    width: getPixel(22),
    height: getPixel(22),
    resizeMode: "contain",
  },
  picture: { width: getPixel(44), height: getPixel(44), borderRadius: getPixel(6) },
  texts: { flex: 1, marginLeft: getPixel(12) },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  name: { flexShrink: 1, fontSize: getPixel(15), fontWeight: "600", color: colors.title },
  note: { marginTop: getPixel(6), fontSize: getPixel(12), color: colors.textSecond },
});
