/*
 * Draws a task as a row with its picture, name and period, and with a state mark at the end if it
 * has one; the period's text can be had on its own as well.
 */
import { Image, type ImageSourcePropType, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { PictureRow } from "@/components/list";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/**
 * A missing time is let through and becomes an empty text in periodOf: null and "2026-03-08
 * 18:00:00" give " ～ 2026-03-08 18:00", as the cut after 16 characters drops the seconds.
 */
type Text = string | null | undefined;

/** Up to the minute: "2026-03-01 08:00 ～ 2026-03-08 18:00". */
export const periodOf = (startTime: Text, endTime: Text, dash = "～") =>
  `${(startTime ?? "").slice(0, 16)} ${dash} ${(endTime ?? "").slice(0, 16)}`;

interface Props {
  picture: ImageSourcePropType;
  name: Text;
  startTime: Text;
  endTime: Text;
  /**
   * With an empty label the mark is left out altogether, and the color then has no effect.
   */
  state: { label: string; color: string };
  onPress: () => void;
}

/** An exam or a study task in its list. */
export const TaskRow = ({ picture, name, startTime, endTime, state, onPress }: Props) => (
  <PictureRow
    picture={<Image source={picture} style={styles.picture} />}
    title={name}
    end={
      state.label ? (
        <PanelButtonCell
          width={48}
          text={state.label}
          color={state.color}
          textStyle={styles.state}
        />
      ) : null
    }
    onPress={onPress}
  >
    <CustomText numberOfLines={1} selectable={false} style={styles.time}>
      {periodOf(startTime, endTime)}
    </CustomText>
  </PictureRow>
);

const styles = StyleSheet.create({
  picture: { width: getPixel(36), height: getPixel(36), resizeMode: "contain" },
  time: { fontSize: getPixel(11.5), color: colors.textSecond },
  state: { fontWeight: "600" },
});
