/*
 * Lets the user sign by touch and turns the drawing into an uploaded picture. Touches add points
 * to `strokes`, `strokePath` makes one path of them, and `save` takes a picture of the surface
 * that shows it. In Vertical mode a signature already kept for the user is shown instead of the
 * pad until the user asks to sign again. The parent gets the result through the ref; `save`
 * uploads a new picture but doesn't enter it as the user's signature.
 */
import { type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from "react";
import { Image, PanResponder, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { CustomButton, CustomText, IconButton, PressableText } from "@/components/basic";
import { useRequest } from "@/components/record/singleRequest";
import graphClient from "@/core/data/GraphqlClient";
import { graphql } from "@/core/data/graphql";
import { File, type UploadResult } from "@/core/data/upload";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { pictureOf } from "@/platform/pictureOf";
import { type Stroke, strokePath } from "./strokes";

/**
 * Vertical is the pad in a form, and the only mode that shows or returns a kept signature.
 * Horizontal turns the hint and the buttons by 90 degrees and begins with an empty pad.
 */
export type SignatureMode = "Vertical" | "Horizontal";

/**
 * Check `notSigned` first: `url` is there only when it is false. The other upload fields may be
 * absent, as a kept signature has just its address.
 */
type SignatureResult =
  { notSigned: true } | ({ notSigned: false } & Partial<UploadResult> & { url: string });

export interface SignatureRef {
  /** The stored signature, nothing signed, or the new one once it is stored. */
  save(): Promise<SignatureResult>;
  /**
   * Empties the drawing alone; a kept signature stays.
   */
  clear(): void;
}

interface Props {
  mode: SignatureMode;
  /** Screen points. */
  containerWidth: number;
  containerHeight: number;
  /** Turns the pad; false keeps it as it is. */
  changeMode: (() => void) | false;
  /**
   * Only the buttons of the Horizontal pad call `confirm` and `cancel`. `confirm` is handed
   * nothing: the parent gets the drawing by calling `save` on the ref.
   */
  confirm?: () => void;
  cancel?: () => void;
  ref?: Ref<SignatureRef>;
}

const StoredGql = graphql(`
  query getUserSignatureUrl($id: String!) {
    getUserSignatureUrl(id: $id)
  }
`);

const EditGql = graphql(`
  mutation userEditSignatureUrl($userId: String!, $signatureUrl: String, $signatureMode: String) {
    userEditSignatureUrl(
      userId: $userId
      signatureUrl: $signatureUrl
      signatureMode: $signatureMode
    ) {
      id
      name
    }
  }
`);

/** The kept signature; one that was drawn over the whole screen lies on its side. */
function KeptSignature({ uri, width, height }: { uri: string; width: number; height: number }) {
  // Undefined until the size is known, and nothing is drawn so long, so the picture never jumps
  // from one position to the other.
  const [isTurned, setTurned] = useState<boolean>();
  useEffect(() => {
    // Higher than wide means turned: 300 by 600 is, 600 by 300 isn't. When the size can't be read,
    // the picture is still shown, unturned.
    Image.getSize(
      uri,
      (wide, high) => setTurned(high > wide),
      () => setTurned(false),
    );
  }, [uri]);
  if (isTurned === undefined) return null;
  // A rotation doesn't change the layout, so the sides are swapped beforehand. For a space of 300
  // by 120 the picture is laid out 120 wide and 300 high, and the quarter turn about its centre
  // makes it cover 300 by 120.
  const look = isTurned
    ? { width: height, height: width, transform: [{ rotate: "-90deg" }] }
    : { width, height };
  return <Image source={{ uri }} style={[styles.picture, look]} />;
}

/** Where the user signs by hand, upright in a form or over the whole screen turned sideways. */
export function Signature({ mode, containerWidth, containerHeight, changeMode, ...props }: Props) {
  const isVertical = mode === "Vertical";
  const request = useRequest();
  const [storedUrl, setStoredUrl] = useState("");
  // One list of points for each touch, in the board's own coordinates, with the point where it
  // began first.
  const [strokes, setStrokes] = useState<Stroke[]>([]);
  /** Without the board's frame, which would be on every signed sheet. */
  const surface = useRef<View>(null);
  // Draws the line, and also decides whether the hint shows and whether `save` reports that
  // nothing was signed.
  const path = strokePath(strokes);
  const clear = () => setStrokes([]);

  useEffect(() => {
    request(async () => {
      const variables = { id: appStore.userId };
      const answer = await graphClient.ask(StoredGql, variables);
      setStoredUrl(answer ?? "");
    });
  }, [request]);

  // Without a list of dependencies the handle is made anew at each render, so `save` sees the
  // current path and address. Made once, it would go on reporting an unsigned pad.
  useImperativeHandle(props.ref, () => ({
    clear,
    save: async () => {
      // This has to come first: while a kept signature is on show the pad isn't mounted, and
      // `surface` has nothing to take a picture of.
      if (isVertical && storedUrl) return { notSigned: false, url: storedUrl };
      if (path === "") return { notSigned: true };
      // If taking the picture or uploading it fails, `save` rejects, and the strokes are still
      // there for another try.
      const stored = await File.uploadFile({
        uri: await pictureOf(surface),
        name: "signature.jpg",
      });
      return { notSigned: false, ...stored };
    },
  }));

  // The server is told first. If that fails, `storedUrl` isn't touched and the kept signature
  // stays on show.
  const signAgain = () =>
    request(async () => {
      const variables = { userId: appStore.userId, signatureUrl: "", signatureMode: "Vertical" };
      await graphClient.mutateWrap({ mutation: EditGql, variables });
      setStoredUrl("");
    });

  // Made once, because a gesture's distances are counted inside the responder and a new one in the
  // middle of a stroke would lose them. The handlers need no fresh values, as they change the
  // strokes through updater functions.
  const touches = useMemo(
    () =>
      PanResponder.create({
        onStartShouldSetPanResponder: () => true,
        onMoveShouldSetPanResponder: () => true,
        // The form around the pad would scroll instead.
        onPanResponderTerminationRequest: () => false,
        // Each touch begins a new stroke, so lifting the finger leaves a gap in the line.
        onPanResponderGrant: ({ nativeEvent: { locationX: x, locationY: y } }) =>
          setStrokes((all) => [...all, [{ x, y }]]),
        // `dx` and `dy` count from the start of the touch, not from the last move. From x = 40,
        // moves with `dx` 5 and then 12 give 45 and 52; added to the last point they would give
        // 57.
        onPanResponderMove: (_, { dx, dy, numberActiveTouches }) =>
          setStrokes((all) => {
            // There is no stroke when the pad was cleared under a moving finger. Returning the
            // same array then changes nothing.
            const stroke = all.at(-1);
            const start = stroke?.[0];
            // A hand that rests on the glass draws nothing.
            if (!stroke || !start || numberActiveTouches > 1) return all;
            return all.with(-1, [...stroke, { x: start.x + dx, y: start.y + dy }]);
          }),
      }),
    [],
  );

  if (isVertical && storedUrl) {
    // 26 is the padding of 13 on both sides, so a container of 375 leaves a frame of 349.
    const [width, height] = [containerWidth - 26, containerHeight];
    const inset = 2 * getPixel(20);
    return (
      <View style={styles.stored}>
        <View style={[styles.border, styles.frame, { width, height }]}>
          <KeptSignature uri={storedUrl} width={width - inset} height={height - inset} />
        </View>
        <PressableText style={styles.again} textStyle={styles.againText} onPress={signAgain}>
          重新签名
        </PressableText>
      </View>
    );
  }
  // The board is centred, so in a form half of this shows as a margin on each side. Over the whole
  // screen it fills the container.
  const inset = isVertical ? getPixel(20) : 0;
  const size = { width: containerWidth - inset, height: containerHeight - inset };
  return (
    <View style={[styles.pad, { width: containerWidth, height: containerHeight }]}>
      <View
        accessibilityLabel="签名板"
        style={[styles.border, styles.board, size]}
        {...touches.panHandlers}
      >
        <View ref={surface} collapsable={false} style={styles.surface}>
          <Svg width="100%" height="100%">
            <Path
              d={path}
              stroke="#000000"
              strokeWidth={7}
              strokeLinecap="round"
              strokeLinejoin="round"
              fill="none"
            />
          </Svg>
        </View>
      </View>
      {path === "" && (
        <CustomText selectable={false} style={[styles.hint, !isVertical && styles.turned]}>
          请签名
        </CustomText>
      )}
      {isVertical ? (
        <View style={styles.tools}>
          {changeMode && (
            <IconButton
              name="quanping"
              label="全屏签名"
              size={getPixel(20)}
              color="#111"
              onPress={() => {
                // The points fit this board alone; they would be out of place on the turned pad if
                // this component stayed mounted.
                clear();
                changeMode();
              }}
            />
          )}
          <IconButton
            name="qingchu"
            label="清除"
            size={getPixel(26)}
            color="#111"
            onPress={clear}
          />
        </View>
      ) : (
        <View style={styles.sideTools}>
          <IconButton
            name="qingchu"
            label="清除"
            size={getPixel(30)}
            color="#111"
            onPress={clear}
          />
          <CustomButton
            text="取消"
            containerStyle={styles.button}
            onPress={() => {
              props.cancel?.();
              clear();
            }}
          />
          <CustomButton
            text="确定"
            containerStyle={styles.button}
            onPress={() => props.confirm?.()}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The hint and the surface take no touches, so a stroke can begin on them and is still measured
 * from the board. In a browser `touchAction` keeps a drag from scrolling the page.
 */
const styles = StyleSheet.create({
  stored: { padding: 13, backgroundColor: colors.white },
  border: { borderWidth: 1, borderColor: "#f0f2f5", backgroundColor: colors.white },
  frame: { alignItems: "center", justifyContent: "center" },
  picture: { resizeMode: "contain" },
  again: {
    alignSelf: "flex-end",
    marginTop: getPixel(10),
  },
  againText: { fontSize: getPixel(14), color: colors.link },
  pad: { alignItems: "center", justifyContent: "center", backgroundColor: colors.white },
  board: { touchAction: "none", userSelect: "none" } as object,
  surface: { flex: 1, backgroundColor: colors.white, pointerEvents: "none" },
  hint: {
    position: "absolute",
    fontSize: getPixel(28),
    fontWeight: "bold",
    color: "#ccc",
    pointerEvents: "none",
  },
  turned: { transform: [{ rotate: "90deg" }] },
  tools: {
    position: "absolute",
    right: getPixel(20),
    top: getPixel(20),
    bottom: getPixel(20),
    alignItems: "center",
    justifyContent: "space-between",
  },
  sideTools: {
    position: "absolute",
    left: getPixel(-90),
    bottom: getPixel(140),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(16),
    transform: [{ rotate: "90deg" }],
  },
  button: { width: getPixel(100) },
});
