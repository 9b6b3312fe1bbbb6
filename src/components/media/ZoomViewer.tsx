import { type ReactNode, useRef, useState } from "react";
import { Animated, Image, StyleSheet, useWindowDimensions, View } from "react-native";
import { CustomText } from "@/components/basic";
import { ActionSheet, type ActionSheetRef } from "@/components/chrome";
import { LoadingAnimated } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Modal } from "@/platform/modal";
import { useZoomGestures } from "./useZoomGestures";

interface PagerProps {
  /** An empty one leaves its page empty. */
  urls: readonly string[];
  index?: number;
  onChange?: (index: number) => void;
  onClose: () => void;
  /** Offers "保存图片" after a long press. */
  onSave?: (url: string) => void;
}

const SAVE = ["保存图片", "取消"];

function Picture({ url }: { url: string }) {
  const [state, setState] = useState<"loading" | "shown" | "failed">("loading");
  return (
    <>
      <Image
        source={{ uri: url }}
        style={StyleSheet.absoluteFill}
        resizeMode="contain"
        // Android would take a whole photo into memory: one of 48 megapixels doesn't fit at all.
        resizeMethod="resize"
        onLoad={() => setState("shown")}
        onError={() => setState("failed")}
      />
      {state === "loading" && <LoadingAnimated />}
      {state === "failed" && <CustomText style={styles.failed}>图片加载失败</CustomText>}
    </>
  );
}

/** Pictures side by side, each as large as the screen. */
function ZoomPager({ urls, index = 0, onChange, onClose, onSave }: PagerProps) {
  const screen = useWindowDimensions();
  const [own, setOwn] = useState({ given: index, page: index });
  // Where the caller points counts until the user turns the page.
  const page = own.given === index ? own.page : index;
  const sheet = useRef<ActionSheetRef>(null);
  const { track, drop, scale, x, y, handlers } = useZoomGestures({
    screen,
    page,
    count: urls.length,
    onPage: (next) => {
      setOwn({ given: index, page: next });
      onChange?.(next);
    },
    onClose,
    onLongPress: onSave && (() => sheet.current?.show()),
  });
  const side = { width: screen.width, height: screen.height };
  const zoomed = { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  return (
    <View style={styles.screen}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={`图片${page + 1}，共${urls.length}张，轻点关闭`}
        style={styles.touched}
        {...handlers}
      >
        <Animated.View
          style={[styles.strip, { transform: [{ translateX: track }, { translateY: drop }] }]}
        >
          {urls.map((url, at) =>
            // Those beside the page on show are loaded; the others wait their turn.
            Math.abs(at - page) <= 1 && url !== "" ? (
              <Animated.View
                // biome-ignore lint/suspicious/noArrayIndexKey: a picture may be there twice
                key={`${at} ${url}`}
                style={[styles.page, side, { left: at * screen.width }, at === page && zoomed]}
              >
                <Picture url={url} />
              </Animated.View>
            ) : null,
          )}
        </Animated.View>
      </View>
      {urls.length > 1 && (
        <CustomText selectable={false} style={styles.count}>
          {page + 1}/{urls.length}
        </CustomText>
      )}
      {onSave && (
        <ActionSheet
          ref={sheet}
          options={SAVE}
          cancelIndex={1}
          onPress={(choice) => choice === 0 && onSave(urls[page] ?? "")}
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
    <ZoomPager {...pager} />
    {children}
  </Modal>
);

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden", backgroundColor: "#000" },
  // A browser would scroll, zoom and select by itself.
  touched: { flex: 1, touchAction: "none", userSelect: "none" } as object,
  strip: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  page: { position: "absolute", top: 0, alignItems: "center", justifyContent: "center" },
  failed: { fontSize: getPixel(15), color: colors.white },
  count: {
    position: "absolute",
    top: getPixel(40),
    alignSelf: "center",
    fontSize: getPixel(14),
    color: colors.white,
    pointerEvents: "none",
  },
});
