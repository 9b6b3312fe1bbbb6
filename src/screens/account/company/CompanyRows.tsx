/*
 * Renders the editable rows of a company without holding state of its own. What is shown comes
 * from `form`, and what the user picks here goes back through `onChange` as a partial form. Rows
 * of text are left to the caller's `renderText`, so screens that edit texts differently can share
 * this layout. A picked logo leaves through `onLogo` as a function not yet run, so the caller
 * decides when the upload starts.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { PanelOption, PanelSelect, PanelTitle } from "@/components/form";
import { FormRow, RowArrow } from "@/components/form/FormRow";
import { Avatar } from "@/components/list";
import { ProjectTypesMap } from "@/components/maps";
import { ImagePicker } from "@/components/media";
import { ChinaRegionPicker } from "@/components/region/ChinaRegionPicker";
import { File, type UploadResult } from "@/core/data/upload";
import type { PickResult } from "@/core/device/ExpoApi";
import type { Navigation } from "@/core/navigation/navigation";
import { type CompanyForm, type CompanyText, staffSizes } from "./companyForm";

interface Props {
  navigation: Navigation;
  form: CompanyForm;
  /** The row of a text: the screens differ in how they let it be changed. */
  renderText: (title: string, field: CompanyText) => ReactNode;
  /**
   * Takes just the fields that changed. A region sends two together, `regionCode` and `region`, so
   * code and name stay in step. The code is that of the narrowest level that has one: an empty
   * area code falls back to the city's, then to the province's.
   */
  onChange: (fields: Partial<CompanyForm>) => void;
  /** Stores the picture that was picked. */
  onLogo: (upload: () => Promise<UploadResult>) => void;
}

/** A company's basic information, row by row. */
export function CompanyRows({ navigation, form, renderText, onChange, onLogo }: Props) {
  // Filtering the map rather than `form.funType` gives whole entries in the map's order. The
  // chooser needs the entries, and the row below joins their labels.
  const scope = ProjectTypesMap.filter(({ value }) => form.funType.includes(value));
  const chooseScope = () =>
    navigation.navigate("CommonPage", {
      title: "业务范围",
      type: "selectMultiType",
      value: scope,
      datasource: ProjectTypesMap,
      onPress: (chosen) => onChange({ funType: chosen.map(({ value }) => String(value)) }),
    });
  const pickLogo = (picked: PickResult) => {
    // Without this a cancelled pick would reach `onLogo` as an upload.
    if (picked.cancelled) return;
    const { uri, fileName } = picked;
    onLogo(() => File.uploadFile({ uri, name: fileName }));
  };
  return (
    <>
      <PanelTitle text="基本信息" />
      {renderText("企业名称", "name")}
      <PanelOption
        title="企业规模"
        options={staffSizes}
        value={form.staffSize}
        onChoose={(staffSize) => onChange({ staffSize })}
      />
      <PanelSelect
        title="业务范围"
        value={scope.map(({ label }) => label).join(",")}
        onPress={chooseScope}
      />
      <ImagePicker type="photo" onSuccess={pickLogo}>
        <FormRow title="企业LOGO设置">
          <View style={styles.logo}>
            <Avatar uri={form.logo} name={form.name} size={34} />
          </View>
          <RowArrow />
        </FormRow>
      </ImagePicker>
      <PanelTitle text="联系方式" />
      {renderText("企业邮箱", "email")}
      {renderText("企业电话", "telephone")}
      <PanelTitle text="地址信息" />
      <ChinaRegionPicker
        title="所在地区"
        value={form.region}
        onSubmit={({ province, city, area, value }) =>
          onChange({ regionCode: area.code || city.code || province.code, region: value })
        }
      />
      {renderText("详细地址", "address")}
      <PanelTitle text=" " />
      {renderText("社会信用代码", "code")}
      {renderText("企业简介", "desc")}
    </>
  );
}

const styles = StyleSheet.create({
  logo: { flex: 1, alignItems: "flex-end" },
});
