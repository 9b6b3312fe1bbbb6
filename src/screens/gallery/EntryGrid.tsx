/*
 * Draws gallery entries as a three-column grid that loads more at its end and refreshes by
 * pulling. Rows, list state and ticks come from `entries`; the grid holds none of them itself.
 * Whether `ticked` exists decides the mode: without it a press opens the entry by its index, with
 * it a press toggles the entry by its id. Cells are memoized, so what they are given has to stay
 * the same between draws unless it really changed.
 */
import { memo } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { ListEnd, NoRows } from "@/components/list/RefreshListViewWrap";
import { useFill } from "@/components/list/useFill";
import { FileThumbnail } from "@/components/media";
import { colors } from "@/core/utils/colors";
import { deviceWidth, getPixel } from "@/core/utils/metrics";
import { RefreshControl } from "@/platform/RefreshControl";
import type { GalleryEntry } from "./GalleryStore";
import type { Entries } from "./useEntries";

/**
 * Before scaling, a row takes 3 × 110 + 2 × 10 = 350. The number of columns is repeated in the
 * list and in the row's padding, so the three change together.
 */
const SIDE = 110;
const GAP = 10;
/**
 * Used for the strip, for its line height, which centres the text vertically, and for the
 * thumbnail's `lineHeight`.
 */
const TIME_HEIGHT = 18;

interface Props {
  entries: Entries;
  /** Stays the same, as it goes to every cell. */
  onOpen: (index: number) => void;
}

/** Photos and videos, three in a row. */
export function EntryGrid({ entries, onOpen }: Props) {
  // An empty `ticked` still means ticking mode: `includes` then gives false, not undefined, and
  // pulling to refresh stays off.
  const { list, shown, reason, ticked, toggle } = entries;
  // `rows` picks the container style: without rows it grows to the full height, leaving room for
  // the message.
  const { rows, state } = shown;
  // Its props are spread first on the list, so a prop of the same name written after them wins.
  const fill = useFill(() => list.more());
  return (
    <FlatList
      {...fill}
      style={styles.grid}
      contentContainerStyle={rows.length > 0 ? styles.content : styles.whole}
      columnWrapperStyle={styles.row}
      data={rows}
      numColumns={3}
      keyExtractor={({ id }) => id ?? ""}
      extraData={ticked}
      renderItem={({ item, index }) => (
        <EntryCell
          entry={item}
          index={index}
          isTicked={ticked?.includes(item.id ?? "")}
          onOpen={onOpen}
          onToggle={toggle}
        />
      )}
      refreshControl={
        <RefreshControl
          // Ticked entries must stay in sight.
          enabled={!ticked}
          refreshing={state === "refreshing"}
          colors={[colors.accent]}
          onRefresh={() => list.refresh()}
        />
      }
      onEndReached={() => list.more()}
      onEndReachedThreshold={0.4}
      ListEmptyComponent={<NoRows list={shown} reason={reason} onRetry={() => list.refresh()} />}
      ListFooterComponent={<ListEnd list={shown} onRetry={() => list.more()} />}
    />
  );
}

interface CellProps {
  entry: GalleryEntry;
  /**
   * Passed on beside `onOpen` instead of being bound in a new function, which would differ at each
   * draw and defeat `memo`.
   */
  index: number;
  /** None where entries aren't ticked. */
  isTicked?: boolean;
  onOpen: (index: number) => void;
  /**
   * Compared by `memo` as well: a new function at each draw would redraw the cells that a tick
   * doesn't concern.
   */
  onToggle: (id: string) => void;
}

/** Of hundreds, a tick draws only its own again. */
const EntryCell = memo(({ entry, index, isTicked, onOpen, onToggle }: CellProps) => {
  const { file, workType, unitEngineer, committor, commitTime } = entry;
  // Serves as both the visible title and the spoken label. The label adds the full time, while the
  // strip on the picture cuts it to the minute.
  const title = `${workType?.name ?? ""}:${unitEngineer?.name ?? ""}`;
  // Undefined and false differ here: undefined makes the cell a link without a tick mark, false a
  // checkbox that isn't checked.
  return (
    <Pressable
      accessibilityRole={isTicked === undefined ? "link" : "checkbox"}
      accessibilityLabel={`${title} ${commitTime ?? ""}`}
      aria-checked={isTicked}
      style={styles.cell}
      onPress={() => (isTicked === undefined ? onOpen(index) : onToggle(entry.id ?? ""))}
    >
      <View style={styles.picture}>
        {file && <FileThumbnail item={file} size={SIDE} lineHeight={TIME_HEIGHT} />}
        <CustomText selectable={false} style={styles.time}>
          {commitTime?.slice(0, 16)}
        </CustomText>
        {isTicked !== undefined && (
          <FontIcon
            name={isTicked ? "quanCheck" : "quan"}
            size={getPixel(22)}
            color={isTicked ? colors.accent : colors.white}
            style={[styles.tick, isTicked && styles.ticked]}
          />
        )}
      </View>
      <CustomText numberOfLines={1} selectable={false} style={styles.title}>
        {title}
      </CustomText>
      <CustomText numberOfLines={1} selectable={false} style={styles.author}>
        {committor?.name}
      </CustomText>
    </Pressable>
  );
});

/**
 * The row's padding shares out the width left by three cells and two gaps: on a screen 375 wide
 * with unscaled lengths, (375 - 350) / 2 = 12.5 for each side.
 */
const styles = StyleSheet.create({
  grid: { flex: 1 },
  content: { paddingVertical: getPixel(12) },
  whole: { flexGrow: 1 },
  // Lengths stop growing with the widest phones: what is left over goes to both sides.
  row: { gap: getPixel(GAP), paddingHorizontal: (deviceWidth - getPixel(3 * SIDE + 2 * GAP)) / 2 },
  cell: { width: getPixel(SIDE), marginBottom: getPixel(12) },
  picture: { overflow: "hidden", borderRadius: getPixel(5) },
  time: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: getPixel(TIME_HEIGHT),
    lineHeight: getPixel(TIME_HEIGHT),
    textAlign: "center",
    fontSize: getPixel(11),
    color: colors.white,
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
  // Stands out from every picture: the ring from a white one, the tick from a blue one.
  tick: {
    position: "absolute",
    top: getPixel(5),
    left: getPixel(5),
    borderRadius: getPixel(11),
    backgroundColor: "rgba(0, 0, 0, 0.25)",
  },
  ticked: { backgroundColor: colors.white },
  title: { marginTop: getPixel(5), fontSize: getPixel(13), color: colors.title },
  author: { marginTop: getPixel(2), fontSize: getPixel(12), color: colors.textSecond },
});
