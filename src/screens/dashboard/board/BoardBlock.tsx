import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, PressableText } from "@/components/basic";
import { type ChartOption, Echarts } from "@/components/chart";
import { EmptyView, LocalLoading } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface BlockProps {
  title: string;
  /** Chooses what the block is about. */
  right?: ReactNode;
  /** Stands above the figures, also while they load. */
  head?: ReactNode;
  loading?: boolean;
  failed?: boolean;
  reload?: () => void;
  /** Design length of the figures, where it is known before them: what follows stays in its place. */
  height?: number;
  /** Drawn once there is something to show. */
  children: () => ReactNode;
}

/** Room for the loading mark, and for "重新加载". */
const WAITING = 240;

/** One subject of the board. It loads by itself and fails by itself. */
export const BoardBlock = ({ title, right, head, loading, failed, ...props }: BlockProps) => (
  <View style={styles.block}>
    <View style={styles.caption}>
      <CustomText style={styles.title}>{title}</CustomText>
      {right}
    </View>
    {head}
    {loading || failed ? (
      <View style={{ height: getPixel((!failed && props.height) || WAITING) }}>
        <LocalLoading loading={loading} failed={failed} reload={props.reload}>
          {null}
        </LocalLoading>
      </View>
    ) : (
      props.children()
    )}
  </View>
);

interface ChartProps {
  option: ChartOption | null;
  /** Design length. */
  height: number;
  emptyText: string;
  /** Stands over that text. */
  picture?: ImageSourcePropType;
  /** Given the data of what was touched. */
  onPress?: (item: { data?: unknown; dataIndex?: number }) => void;
}

/** A chart, or word that there is nothing to draw. */
export const BoardChart = ({ option, height, emptyText, picture, onPress }: ChartProps) =>
  option ? (
    <Echarts
      option={option}
      height={getPixel(height)}
      onPress={onPress && ((item) => onPress(JSON.parse(item)))}
    />
  ) : (
    <Nothing text={emptyText} picture={picture} />
  );

interface NothingProps {
  text: string;
  picture?: ImageSourcePropType;
}

/** Stands in a block that has nothing to show. */
export const Nothing = ({ text, picture }: NothingProps) => (
  <View style={[styles.nothing, picture !== undefined && styles.charted]}>
    <EmptyView text={text} source={picture && <Image source={picture} style={styles.picture} />} />
  </View>
);

/** What a block is narrowed to, and the way to change it. */
export const PeriodLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PressableText textStyle={styles.period} onPress={onPress}>
    {text} <FontIcon name="down" size={getPixel(10)} color={colors.arrow} />
  </PressableText>
);

/** The bordered button under a list that goes on elsewhere. */
export const MoreButton = ({ onPress }: { onPress: () => void }) => (
  <CustomText accessibilityRole="button" style={styles.more} onPress={onPress}>
    查看更多
  </CustomText>
);

const styles = StyleSheet.create({
  block: { marginBottom: getPixel(8), backgroundColor: colors.white },
  caption: {
    minHeight: getPixel(48),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(16),
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  title: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  nothing: { height: getPixel(220) },
  charted: { height: getPixel(300) },
  picture: { width: getPixel(136), height: getPixel(96) },
  period: { paddingVertical: getPixel(8), fontSize: getPixel(13), color: colors.textSecond },
  more: {
    alignSelf: "center",
    marginVertical: getPixel(14),
    paddingHorizontal: getPixel(24),
    paddingVertical: getPixel(7),
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: getPixel(4),
    fontSize: getPixel(13),
    color: colors.textSecond,
  },
});
