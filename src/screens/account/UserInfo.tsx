/*
 * Shows the signed-in user's profile and saves each change on its own, as soon as it is made. The
 * values come from myInfoStore, which the observed component follows, so a change there redraws
 * the rows. Most changes go through `save`, which puts the loading overlay up and reads the
 * profile again after a failure; the region has its own handling, since it is shown before it is
 * saved. A new user also gets a button that activates the account once name and region are there.
 */
import { observer } from "mobx-react";
import { useEffect, useRef, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { ActionMenu, type ActionSheetRef } from "@/components/chrome";
import { PanelButton, PanelSelect } from "@/components/form";
import { Avatar } from "@/components/list";
import { TimeLoadingForPage } from "@/components/loading";
import { ChinaRegionPicker } from "@/components/region/ChinaRegionPicker";
import { File } from "@/core/data/upload";
import { ExpoApi, type MediaSource } from "@/core/device/ExpoApi";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showAlone } from "@/core/navigation/rootNavigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import myInfoStore, { Sex } from "@/screens/home/MyInfoStore";

const SHORT = { duration: 1000 };

/**
 * Returns nothing instead of the promise, because useEffect is given this function as it is and
 * would take a returned value for its cleanup.
 */
const load = () => void myInfoStore.pullUser().catch(dealSysError);

/** Saves under the overlay. What seems to have failed may have got through: the profile tells. */
async function save(text: string, request: () => Promise<unknown>) {
  // The request is passed as a function so that the overlay is up before it starts. The result
  // tells callers whether to go on, as with the success message for a new avatar.
  LoadingUtil.showLoading(text);
  try {
    await request();
    LoadingUtil.hideLoading();
    return true;
  } catch (failure) {
    dealSysError(failure);
    load();
    return false;
  }
}

async function changeAvatar(source: MediaSource) {
  const picked = await ExpoApi.choiceImageAsync({
    mediaType: "photo",
    directly: source,
    quality: 0.5,
  }).catch(dealSysError);
  // After a failure `picked` is whatever dealSysError returned, so its shape is checked before it
  // is taken for a choice of the user.
  if (!picked || !("cancelled" in picked) || picked.cancelled) return;
  // Judged by the file's name, or by its address when it has none; "ME.GIF" is refused too. This
  // comes before the upload, so nothing is sent.
  if ((picked.fileName ?? picked.uri).toLowerCase().endsWith(".gif")) {
    showToast("系统只支持png/jpg格式图片");
    return;
  }
  const { uri, fileName } = picked;
  const isSaved = await save("上传中", async () => {
    // The upload comes first because the profile stores only the key it yields. If it fails, the
    // old avatar stays.
    const { key } = await File.uploadFile({ uri, name: fileName });
    await myInfoStore.updateUserAvatar(key);
  });
  if (isSaved) showToast("操作成功");
}

/** The user's own profile. A new user completes it here before anything else. */
export default observer(({ navigation, params }: ScreenProps<"UserInfo">) => {
  const isFirst = params.from === "init";
  // The region just chosen, "" when there is none. It goes before the profile's own, so the row
  // shows the choice while it is being saved.
  const [region, setRegion] = useState("");
  const avatarSheet = useRef<ActionSheetRef>(null);
  const sexSheet = useRef<ActionSheetRef>(null);
  useEffect(load, []);

  const user = myInfoStore.currentUser;
  const regionName = region || user.region?.fullName;

  // Opens the shared input page for one value. The title also makes the placeholder, and `change`
  // runs only when that page hands back the text.
  const enter = (
    title: string,
    value: string | null | undefined,
    change: (text: string) => Promise<unknown>,
  ) =>
    navigation.navigate("CommonPage", {
      type: "inputSingleType",
      title,
      value,
      placeholder: `请输入${title}`,
      onPress: (text) => void save("提交中", () => change(text)),
    });

  // Name and region are checked in that order, and the first one missing is asked for without
  // sending anything. Once the account is active, a user with a company or project goes to the
  // main screen; anyone else gets the page for new people.
  const activate = async () => {
    if (!user.name) showToast("请填写您的昵称", SHORT);
    else if (!regionName) showToast("请选择你的所在地区", SHORT);
    else if (await save("提交中", () => myInfoStore.activeUser())) {
      // Somebody may have entered the user as a colleague already.
      if (appStore.companyId || appStore.projectId) navigation.navigate("Main");
      else showAlone("NewPerson", {});
    }
  };

  return (
    <TimeLoadingForPage {...myInfoStore.frame({ userId: appStore.userId })} reload={load}>
      <ScrollView>
        <View style={styles.avatar}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="更换头像"
            onPress={() => avatarSheet.current?.show()}
          >
            <Avatar uri={user.avatar || require("@/assets/images/default_avatar.png")} size={72} />
          </Pressable>
        </View>
        <PanelSelect
          title="昵称"
          required
          value={user.name}
          placeholder="请输入"
          onPress={() => enter("昵称", user.name, (name) => myInfoStore.updateName(name))}
        />
        <PanelSelect title="电话" value={user.mobile || "无"} disabled />
        <PanelSelect
          title="性别"
          value={Sex[(user.sex || "unkown") as keyof typeof Sex]}
          onPress={() => sexSheet.current?.show()}
        />
        <ChinaRegionPicker
          title="所在地区"
          required
          value={regionName}
          onSubmit={async ({ province, city, area, value }) => {
            // Set before the request, so that the row changes at once and a new user's check for a
            // region already passes.
            setRegion(value);
            // The finest level that has a code: the area's, else the city's, else the province's.
            // An empty code counts as none.
            const regionCode = area.code || city.code || province.code;
            try {
              await myInfoStore.updateUser({ regionCode });
              showToast("修改成功", SHORT);
            } catch (failure) {
              // Back to the region in the profile, as the choice wasn't saved.
              setRegion("");
              dealSysError(failure);
            }
          }}
        />
        <PanelSelect
          title="邮箱"
          value={user.email || "无"}
          onPress={() => enter("邮箱", user.email, (email) => myInfoStore.updateEmail(email))}
        />
      </ScrollView>
      {isFirst && <PanelButton btnText="保存" onSubmit={activate} />}
      <ActionMenu
        ref={avatarSheet}
        actions={[
          { text: "拍照", press: () => void changeAvatar("camera") },
          { text: "选择照片", press: () => void changeAvatar("library") },
        ]}
      />
      <ActionMenu
        ref={sexSheet}
        actions={(["male", "female"] as const).map((sex) => ({
          text: Sex[sex],
          // The key itself, "male" or "female", is sent; the menu shows the label that Sex holds
          // for it.
          press: () => void save("提交中", () => myInfoStore.updateUser({ sex })),
        }))}
      />
    </TimeLoadingForPage>
  );
});

const styles = StyleSheet.create({
  avatar: {
    alignItems: "center",
    paddingVertical: getPixel(24),
    marginBottom: getPixel(8),
    backgroundColor: colors.white,
  },
});
