/*
 * Shows the top level of the current company's files, after asking for the user's rights, which
 * decide whether files can be added. The heading stands outside the loading frame and doesn't
 * depend on that request.
 */
import { StyleSheet, View } from "react-native";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { BoxHeading } from "./BoxHeading";
import { BoxPage } from "./BoxPage";
import cloudStore from "./CloudStore";
import { levelsOf } from "./FolderBreadcrumb";

/**
 * Without `isProject`, `boxOf` takes the company's box, and without an id the current company.
 */
const place = {};

/** The files of the current company. */
export default function CloudStorageCompany({ navigation }: ScreenProps<"CloudStorageCompany">) {
  const { frame } = useLoad(() => cloudStore.pullUser());
  return (
    <View style={styles.page}>
      <BoxHeading navigation={navigation} place={place} name={appStore.company.name} />
      <TimeLoadingForPage {...frame}>
        <BoxPage navigation={navigation} place={place} levels={levelsOf(navigation, {})} />
      </TimeLoadingForPage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
