/*
 * Draws a list row for something that is inspected repeatedly: its name, its type, a fact about
 * its newest task and that task's status. It holds no state, and presses go straight to the
 * caller's handlers.
 */
import { StyleSheet, View } from "react-native";
import { FontIcon, IconButton, StateText } from "@/components/basic";
import { PictureRow } from "@/components/list";
import { CompanyInspectType, InspectStatusDataMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /**
   * `baseInfo` may be null. The row is still drawn then, with no title and with nothing after "类型:
   * ".
   */
  type: { baseInfo: { name: string | null; inspectType: string | null } | null };
  /** What is said of its newest task. */
  fact: string;
  /**
   * "Complete" is drawn in the hint colour, and any other value, a missing one included, in green.
   */
  status?: string | null;
  onPress: () => void;
  /** Offers what can be done with it. */
  onMore?: () => void;
}

/** Something that is inspected again and again, with where its newest task stands. */
export const InspectTypeRow = ({ type: { baseInfo }, fact, status, ...props }: Props) => (
  <PictureRow
    picture={<FontIcon name="zhuanxiangjiancha" size={getPixel(36)} color="#3FC278" />}
    title={baseInfo?.name}
    isBold
    notes={[`类型: ${getListLabel(baseInfo?.inspectType, CompanyInspectType) ?? ""}`, fact]}
    end={
      <View style={styles.end}>
        {props.onMore && (
          <IconButton
            name="more"
            label="更多"
            room={getPixel(14)}
            size={getPixel(18)}
            color={colors.textHint}
            onPress={props.onMore}
          />
        )}
        <StateText
          color={status === "Complete" ? colors.textHint : colors.green}
          style={styles.state}
        >
          {getListLabel(status, InspectStatusDataMap)}
        </StateText>
      </View>
    }
    onPress={props.onPress}
    presses={{ 更多: props.onMore }}
  />
);

/**
 * The end column is as tall as the row. The automatic top margin keeps the state at the bottom
 * even when there is no "更多" button above it.
 */
const styles = StyleSheet.create({
  end: { alignSelf: "stretch", alignItems: "flex-end", justifyContent: "space-between" },
  state: { marginTop: "auto" },
});
