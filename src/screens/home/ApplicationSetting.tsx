/*
 * Lets the user put together the common applications and saves them as a list of codes. The loaded
 * common applications become the form's starting value, while the groups below offer what can be
 * added. Pressing a tile in either place runs the same `toggle`, and both places draw their state
 * from `commonApps`, so they stay in step.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { TitleRow, useHeaderAction } from "@/components/chrome";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { useForm } from "@/components/record/useForm";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { AppGroup } from "./AppGroup";
import applicationStore from "./ApplicationStore";
import { Application } from "./ApplicationTile";
import { APP_KEY } from "./CommonApplications";
import type { Application as App } from "./homeGql";

/** Chooses the applications that the home page shows. */
export default function ApplicationSetting({ navigation }: ScreenProps<"ApplicationSetting">) {
  const [commonApps, setCommonApps, open] = useForm<readonly App[]>(navigation, []);
  const { data: groups, frame } = useLoad(async () => {
    // The flag asks for the list without the retrofit application, which the store otherwise adds
    // for some projects.
    const all = await applicationStore.getAllApplications(true);
    open(all.commonApps);
    return [...all.companyApps, ...all.projectApps].filter(({ isEmpty }) => !isEmpty);
  });

  // Compared by code, since the same application may be a different object in the common list and
  // in its group.
  const isCommon = (code: string | null) => commonApps.some((app) => app.code === code);
  // Removing keeps the order of the rest, and adding appends: with A and B chosen, pressing A
  // leaves B, and pressing A again gives B, A. The order is sent as it stands.
  const toggle = (app: App) =>
    setCommonApps(
      isCommon(app.code)
        ? commonApps.filter(({ code }) => code !== app.code)
        : [...commonApps, app],
    );

  const write = useWrite({ text: "保存中" });
  const save = async () => {
    // What hasn't been loaded can't be saved over.
    if (!groups) return;
    // Applications without a code are dropped, so A, null, B is sent as A, B.
    const codes = commonApps.flatMap(({ code }) => code ?? []);
    // When the write doesn't succeed the screen stays open with the choice intact.
    if (!(await write(() => applicationStore.userEditCommonApps(codes)))) return;
    navigation.goBack(APP_KEY);
  };
  useHeaderAction(navigation, "保存", save);

  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <View style={styles.common}>
          <TitleRow label="常用工作" />
          <View style={styles.tiles}>
            {commonApps.map((app) => (
              <Application
                key={app.code}
                code={app.code}
                name={app.name}
                badge="remove"
                onPress={() => toggle(app)}
              />
            ))}
          </View>
        </View>
        {groups?.map((group) => (
          <AppGroup
            key={group.name}
            item={group}
            renderTile={(app) => (
              <Application
                key={app.code}
                code={app.code}
                name={app.name}
                badge={isCommon(app.code) ? "chosen" : "add"}
                onPress={() => toggle(app)}
              />
            )}
          />
        ))}
      </ScrollView>
    </TimeLoadingForPage>
  );
}

const styles = StyleSheet.create({
  common: { marginBottom: getPixel(8), backgroundColor: colors.white },
  tiles: { flexDirection: "row", flexWrap: "wrap", paddingVertical: getPixel(6) },
});
