/*
 * Shows the top level of a project's files, with tabs at the bottom that switch between its own
 * space and the public one. The chosen tab is part of the place, from which heading, search and
 * list all follow. The user's rights are asked for once for both spaces.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { BottomTab } from "@/components/chrome";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { BoxHeading } from "./BoxHeading";
import { BoxPage } from "./BoxPage";
import cloudStore from "./CloudStore";
import { levelsOf } from "./FolderBreadcrumb";

/** The two spaces in which a project keeps its files. */
export default function CloudStorageProject({
  navigation,
  params,
}: ScreenProps<"CloudStorageProject">) {
  // The defaults stand in only for params left undefined; an empty name is kept, and the heading
  // then shows none.
  const { projectId = appStore.projectId, projectName = appStore.project.name } = params;
  const [isPublic, setPublic] = useState(false);
  const { frame } = useLoad(() => cloudStore.pullUser());
  // `isPublic` also serves as the page's key below: switching tabs mounts a new page, whose
  // sorting and list start afresh for the other space.
  const place = { isProject: true, isPublic, projectId };
  return (
    <View style={styles.page}>
      <BoxHeading navigation={navigation} place={place} name={projectName} />
      <TimeLoadingForPage {...frame}>
        <BoxPage
          key={String(isPublic)}
          navigation={navigation}
          place={place}
          levels={levelsOf(navigation, {})}
        />
      </TimeLoadingForPage>
      <BottomTab
        tabs={[
          {
            label: "项目空间",
            icon: "xiangmukongjian",
            value: false,
            press: () => setPublic(false),
          },
          {
            label: "公共空间",
            icon: "gongyongkongjian",
            value: true,
            press: () => setPublic(true),
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
