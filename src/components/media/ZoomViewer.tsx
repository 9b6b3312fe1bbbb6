import { type ReactNode, useEffect, useRef, useState } from "react";
import {
  ActivityIndicator,
  FlatList,
  Image,
  Modal,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from "react-native";
import { CustomText } from "@/components/basic";
import { ActionSheet, type ActionSheetRef } from "@/components/chrome";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface PagerProps {
  urls: readonly string[];
  index?: number;
  onChange?: (index: number) => void;
  onClose: () => void;
  /** Offers "保存图片" after a long press. */
  onSave?: (url: string) => void;
}

const SAVE = ["保存图片", "取消"];

function Page({
  url,
  onPress,
  onLongPress,
}: {
  url: string;
  onPress: () => void;
  onLongPress?: () => void;
}) {
  const { width, height } = useWindowDimensions();
  const [loading, setLoading] = useState(true);
  return (
    // Two fingers enlarge the picture; the scroll view brings that with it on phones.
    <ScrollView
      style={{ width, height }}
      contentContainerStyle={{ width, height }}
      maximumZoomScale={4}
      minimumZoomScale={1}
      centerContent
    >
      <Pressable
        accessibilityRole="image"
        accessibilityLabel="关闭图片"
        style={styles.page}
        onPress={onPress}
        onLongPress={onLongPress}
      >
        <Image
          source={{ uri: url }}
          style={{ width, height }}
          resizeMode="contain"
          onLoadEnd={() => setLoading(false)}
        />
        {loading && url !== "" && <ActivityIndicator color={colors.white} style={styles.spinner} />}
      </Pressable>
    </ScrollView>
  );
}

/** Pictures side by side, each as large as the screen. */
export function ZoomPager({ urls, index = 0, onChange, onClose, onSave }: PagerProps) {
  const { width } = useWindowDimensions();
  const [current, setCurrent] = useState(index);
  const sheet = useRef<ActionSheetRef>(null);
  const list = useRef<FlatList<string>>(null);
  useEffect(() => {
    setCurrent(index);
    list.current?.scrollToOffset({ offset: index * width, animated: false });
  }, [index, width]);

  const follow = (offset: number) => {
    const page = Math.round(offset / width);
    if (page === current || !(page in urls)) return;
    setCurrent(page);
    onChange?.(page);
  };
  return (
    <View style={styles.screen}>
      <FlatList
        ref={list}
        data={urls}
        horizontal
        pagingEnabled
        initialScrollIndex={index < urls.length ? index : 0}
        getItemLayout={(_, at) => ({ length: width, offset: width * at, index: at })}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        keyExtractor={(url, at) => `${at}${url}`}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        renderItem={({ item }) => (
          <Page
            url={item}
            onPress={onClose}
            onLongPress={onSave && (() => sheet.current?.show())}
          />
        )}
      />
      {urls.length > 1 && (
        <CustomText style={styles.count}>
          {current + 1}/{urls.length}
        </CustomText>
      )}
      {onSave && (
        <ActionSheet
          ref={sheet}
          options={SAVE}
          cancelIndex={1}
          onPress={(choice) => choice === 0 && onSave(urls[current] ?? "")}
        />
      )}
    </View>
  );
}

interface ViewerProps extends PagerProps {
  visible: boolean;
  /** Drawn over the pictures. */
  children?: ReactNode;
}

/** The pictures over the whole screen. */
export const ZoomViewer = ({ visible, children, ...pager }: ViewerProps) => (
  <Modal visible={visible} animationType="fade" onRequestClose={pager.onClose}>
    {visible && <ZoomPager {...pager} />}
    {children}
  </Modal>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000" },
  page: { flex: 1, alignItems: "center", justifyContent: "center" },
  spinner: { position: "absolute" },
  count: {
    position: "absolute",
    top: getPixel(40),
    alignSelf: "center",
    fontSize: getPixel(14),
    color: colors.white,
  },
});
