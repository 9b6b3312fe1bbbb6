/*
 * Collects the details of a company that the user wants to have set up, and sends them as an
 * application. The form keeps what the panels show next to what the mutation takes: region and
 * scope are shown by name but sent as codes. `submit` checks the rules, turns the scope into its
 * values and sends the rest of the form as it stands. The confirmation has to be acknowledged
 * before the screen closes.
 */
import { Image, StyleSheet, View } from "react-native";
import { CustomButton, CustomText } from "@/components/basic";
import { HelpBar } from "@/components/chrome";
import { PanelInput, PanelOption, PanelSelect } from "@/components/form";
import { ChannelTypeMap, ProjectTypesMap } from "@/components/maps";
import { FormScroll, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import { useSendUnlisted } from "@/components/record/useSendUnlisted";
import { ChinaRegionPicker } from "@/components/region/ChinaRegionPicker";
import { hotline } from "@/core/config/sites";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import type { EnumEntry } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { Alert } from "@/platform/alert";
import { staffSizes } from "../company/companyForm";
import createCompany, { duties } from "./CreateCompanyStore";

type Entry = EnumEntry<string>;

/**
 * What the screen edits. `region` and `scope` are held back from the mutation; the other fields go
 * into it under the names they have here, so renaming one changes what is sent.
 */
interface Form {
  companyName: string;
  /**
   * The code of the narrowest part that was picked: the area's, else the city's, else the
   * province's. A pick with an empty area code and the city code "3301" stores "3301".
   */
  regionCode: string;
  /** The region's name. */
  region: string;
  staffSize: string;
  /**
   * Absent until the user picks one, and `submit` refuses to send without it.
   */
  channelType?: string;
  duties?: string;
  scope: readonly Entry[];
}

/**
 * The staff size and the first project type are chosen from the start, while the channel and the
 * duty are left open.
 */
const emptyForm: Form = {
  companyName: "",
  regionCode: "",
  region: "",
  staffSize: "Level_1",
  scope: ProjectTypesMap.slice(0, 1),
};

/** Asks for a company of the user's own. */
export default function CreateCompany({ navigation }: ScreenProps<"CreateCompany">) {
  // Taking `scope` and `region` out here leaves in `form` just the fields that the mutation
  // accepts unchanged.
  const [{ scope, region, ...form }, change] = useForm(navigation, emptyForm);
  const send = useSendUnlisted();

  const chooseScope = () =>
    navigation.navigate("CommonPage", {
      title: "业务范围",
      type: "selectMultiType",
      value: scope,
      datasource: ProjectTypesMap,
      // Filtering the full map, and not storing `chosen` itself, keeps the map's order however the
      // user tapped: picking the third type and then the first stores the first and then the
      // third. It also means that the form holds the map's own entries.
      onPress: (chosen) =>
        change({
          scope: ProjectTypesMap.filter(({ value }) =>
            chosen.some((entry) => entry.value === value),
          ),
        }),
    });

  const submit = () => {
    // The name counts as missing if it is nothing but spaces, though the trimming is for this test
    // only and the name is sent as typed. Scope and duty have no rule, so either may be left
    // empty.
    const rules = [
      [form.companyName.trim() === "", "请填写企业名称"],
      [!form.regionCode, "请选择企业地区信息"],
      [!form.staffSize, "请选择企业规模"],
      [!form.channelType, "请选择渠道"],
    ] as const;
    if (!passes(rules)) return;
    const funType = scope.map(({ value }) => value);
    // The first callback makes the request and the second tells the user about it. Going back
    // hangs on the alert's button, so the text with the hotline stays up until it is pressed.
    send(
      () => createCompany.companyCreateApply({ ...form, funType }),
      () =>
        Alert.alert(
          "申请提交成功",
          `产品顾问将尽快与您联系，请耐心等待。如有问题请拨打 ${hotline}`,
          [{ text: "确定", onPress: () => navigation.goBack() }],
        ),
    );
  };

  return (
    <>
      <FormScroll>
        <View style={styles.head}>
          <Image source={require("@/assets/images/create_company.png")} style={styles.picture} />
          <View style={styles.texts}>
            <CustomText style={styles.title}>申请创建企业</CustomText>
            <CustomText style={styles.intro}>请完善以下信息，审核通过后即可成功创建企业</CustomText>
          </View>
        </View>
        <PanelInput
          title="企业名称"
          required
          placeholder="请输入企业或组织名称"
          value={form.companyName}
          onChangeText={(companyName) => change({ companyName })}
        />
        <ChinaRegionPicker
          title="所在地区"
          required
          value={region}
          onSubmit={({ province, city, area, value }) =>
            change({ regionCode: area.code || city.code || province.code, region: value })
          }
        />
        <PanelOption
          title="企业规模"
          pageTitle="人员规模"
          required
          options={staffSizes}
          value={form.staffSize}
          onChoose={(staffSize) => change({ staffSize })}
        />
        <PanelSelect
          title="业务范围"
          value={scope.map(({ label }) => label).join("，")}
          onPress={chooseScope}
        />
        <PanelOption
          title="渠道来源"
          pageTitle="渠道"
          required
          options={ChannelTypeMap}
          value={form.channelType}
          onChoose={(channelType) => change({ channelType })}
        />
        <PanelOption
          title="职务"
          options={duties}
          value={form.duties}
          onChoose={(duty) => change({ duties: duty })}
        />
        <CustomButton text="提交申请" containerStyle={styles.button} onPress={submit} />
      </FormScroll>
      <HelpBar />
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(14),
    padding: getPixel(20),
  },
  picture: { width: getPixel(46), height: getPixel(44) },
  texts: { flex: 1, gap: getPixel(6) },
  title: { fontSize: getPixel(17), fontWeight: "bold", color: colors.title },
  intro: { fontSize: getPixel(13), color: colors.textSecond },
  button: { width: "auto", margin: getPixel(16) },
});
