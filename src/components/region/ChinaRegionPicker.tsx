/*
 * Shows a form row whose press loads the table of regions and opens a wheel of provinces, cities
 * and districts. The wheel knows names only, so a confirmed choice is looked up in the table again
 * to hand `onSubmit` the codes as well. The row's text comes from `value` alone: the parent has to
 * store what it was handed for the choice to appear. The names kept here only set where the wheel
 * stands.
 */
import { type ReactNode, useRef, useState } from "react";
import { type ColorValue, type StyleProp, type TextStyle, View } from "react-native";
import { CustomText } from "@/components/basic";
import { FormRow, type FormRowProps, RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { CustomPicker, type CustomPickerRef, type PickerData } from "@/components/wheel";
import { showToast } from "@/platform/toast";
import { type Division, loadRegions, type Province } from "./regions";

interface RegionResult {
  province: Division;
  city: Division;
  /** Empty texts for a city without districts. */
  area: Division;
  /** The three names, joined by blanks. */
  value: string;
}

interface Props extends Pick<FormRowProps, "required" | "isCaption" | "containerStyle"> {
  title?: string;
  hideTitle?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  value?: string | null;
  textColor?: ColorValue;
  placeholder?: string;
  placeholderStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  onSubmit: (region: RegionResult) => void;
}

/**
 * Fills the third column for a city without districts. No district is found under it, so
 * `regionOf` gives empty texts instead.
 */
const NO_AREA = "-";

/**
 * Names become keys, one level inside the other: a province P with city C and districts A and B
 * gives `{ P: [{ C: ["A", "B"] }] }`.
 */
const wheelOf = (provinces: Province[]): PickerData =>
  provinces.map((province) => ({
    [province.name]: province.city.map((city) => ({
      [city.name]: city.area.length > 0 ? city.area.map((area) => area.name) : [NO_AREA],
    })),
  }));

/** The chosen names as divisions of the table. */
function regionOf(provinces: Province[], names: readonly string[]): RegionResult | null {
  const province = provinces.find(({ name }) => name === names[0]);
  const city = province?.city.find(({ name }) => name === names[1]);
  // A name that isn't in the table, or a table not loaded yet, gives null, and `confirm` then
  // neither keeps nor submits anything.
  if (!province || !city) return null;
  const area = city.area.find(({ name }) => name === names[2]) ?? { name: "", code: "" };
  return {
    province: { name: province.name, code: province.code },
    city: { name: city.name, code: city.code },
    area,
    value: `${province.name} ${city.name} ${area.name}`,
  };
}

/** A region of China, chosen on a wheel that reopens where it last was. */
export function ChinaRegionPicker({ title, hideTitle, value, onSubmit, ...props }: Props) {
  const {
    titleStyle,
    textColor,
    placeholder = "请选择",
    placeholderStyle,
    children,
    ...row
  } = props;
  const [provinces, setProvinces] = useState<Province[]>([]);
  const [names, setNames] = useState<string[]>([]);
  const picker = useRef<CustomPickerRef>(null);

  const open = async () => {
    try {
      // A load that fails skips both steps: the wheel stays shut, a message appears, and the next
      // press asks for the table again.
      setProvinces(await loadRegions());
      picker.current?.pickerShow();
    } catch {
      showToast("网络开小差了");
    }
  };
  const confirm = (chosen: string[]) => {
    const region = regionOf(provinces, chosen);
    if (!region) return;
    setNames(chosen);
    onSubmit(region);
  };
  // Later entries win. An empty `value` counts as none and takes the placeholder's look;
  // `textColor` applies only to a real value.
  const look = [
    rowStyles.value,
    hideTitle && ({ marginLeft: 0, textAlign: "left" } as const),
    value ? textColor !== undefined && { color: textColor } : rowStyles.placeholder,
    !value && placeholderStyle,
  ];
  return (
    <CustomPicker
      ref={picker}
      pickerData={wheelOf(provinces)}
      selectedValue={names}
      pickerTitleText="选择城市"
      onPickerConfirm={confirm}
    >
      <FormRow
        {...row}
        title={hideTitle ? undefined : <CustomText style={titleStyle}>{title}</CustomText>}
        onPress={open}
      >
        {children ? (
          <View style={{ flex: 1 }}>{children}</View>
        ) : (
          <>
            <CustomText numberOfLines={1} selectable={false} style={look}>
              {value || placeholder}
            </CustomText>
            <RowArrow />
          </>
        )}
      </FormRow>
    </CustomPicker>
  );
}
