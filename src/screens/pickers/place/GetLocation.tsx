/*
 * Lets the user fix a place on a map and hands it over with 确定. Page and map talk in messages:
 * post sends them, receive takes the reports. The picked place is cleared whenever the map leaves
 * it and filled by the next address report, so nothing outdated can be confirmed. The map begins
 * at the location from the params, or else at the device's position, unless the user has gone
 * elsewhere first.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { FlatList, Keyboard, StyleSheet, View } from "react-native";
import { Search, useHeaderAction } from "@/components/chrome";
import { EmptyView, RetryView } from "@/components/loading";
import {
  type MapReport,
  type NamedPlace,
  type PickedPlace,
  PickerMap,
  type PickerMapRef,
} from "@/components/map";
import { ExpoApi } from "@/core/device/ExpoApi";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useHandOver } from "@/core/navigation/useHandOver";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getPixelHeight } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { PlaceRow } from "./PlaceRow";

interface Coordinates {
  longitude: number;
  latitude: number;
}

/**
 * Takes numbers and texts alike: "121.5" and "31.2" give 121.5 and 31.2. A missing part turns into
 * the text "undefined", which parses to NaN, and one NaN makes the sum NaN, so the answer is null
 * rather than half a place.
 */
const coordinatesOf = (place?: { longitude?: unknown; latitude?: unknown } | null) => {
  const longitude = Number.parseFloat(String(place?.longitude));
  const latitude = Number.parseFloat(String(place?.latitude));
  return Number.isNaN(longitude + latitude) ? null : { longitude, latitude };
};

const UNKNOWN = "没有找到这里的地址";

/** Fixes a place on the map: dragged under the pin, taken from the list, or searched for. */
export default function GetLocation({ navigation, params }: ScreenProps<"GetLocation">) {
  const handOver = useHandOver(navigation);
  const map = useRef<PickerMapRef>(null);
  // Set by the map's ready report; begin posts nothing before that.
  const isReady = useRef(false);
  /** Where the map is to begin, until it has. */
  const start = useRef<Coordinates | null>(coordinatesOf(params.location));
  /** The user has chosen where to look: the device's position comes too late. */
  const isElsewhere = useRef(false);
  /** The place under the pin: undefined until its address is there, null where there is none. */
  const [picked, setPicked] = useState<PickedPlace | null>();
  // Serves as the key of the map, so raising it makes React mount a new one.
  const [round, setRound] = useState(0);
  const [isFailed, setFailed] = useState(false);
  const [nearby, setNearby] = useState<readonly NamedPlace[]>();
  const [text, setText] = useState("");
  const [isSearching, setSearching] = useState(false);
  /** None before the first answer. */
  const [suggestions, setSuggestions] = useState<readonly NamedPlace[]>();
  const [chosenName, setChosenName] = useState("");

  // Called from two sides, when the map is ready and when the device's position arrives; whichever
  // comes second posts the message. Emptying start afterwards keeps the same beginning from being
  // sent twice.
  const begin = useCallback(() => {
    if (!isReady.current || !start.current || isElsewhere.current) return;
    map.current?.post({ type: "init_center_location", data: start.current });
    start.current = null;
  }, []);

  // A start that is still waiting, such as the location from the params, makes asking the device
  // needless.
  const locate = useCallback(() => {
    if (start.current) return;
    ExpoApi.getCurrentPositionAsync()
      .then((position) => {
        start.current = position;
        begin();
      })
      .catch(dealSysError);
  }, [begin]);
  useEffect(locate, [locate]);

  const receive = (report: MapReport) => {
    switch (report.type) {
      case "ready":
        isReady.current = true;
        return begin();
      case "failed":
        return setFailed(true);
      case "dragged":
        // Unlike "moved", this is the user's own doing, so it also shuts out a device position
        // that is still on its way.
        isElsewhere.current = true;
        return setPicked(undefined);
      case "moved":
        return setPicked(undefined);
      case "unknown":
        // Or the answer for a place that the map has left, after the one for where it is.
        return setPicked((now) => now ?? null);
      case "address":
        return setPicked(report.data);
      case "addressList":
        return setNearby(report.data.regeocode?.pois);
      case "search_result":
        // An answer that comes after the box was emptied is dropped. A missing list becomes an
        // empty one, so the notice that nothing was found shows instead of a blank panel.
        return setSuggestions(text ? (report.data ?? []) : undefined);
    }
  };
  // Opens the panel of suggestions with the first character and closes it when the box is emptied.
  // Between two answers the earlier suggestions stay on show.
  const search = (next: string) => {
    setText(next);
    setSearching(next !== "");
    if (next === "") setSuggestions(undefined);
    map.current?.post({ type: "search", data: next });
  };
  // Serves the nearby rows and the suggestions alike. Clearing the picked place before the map is
  // told to move keeps 确定 from handing over the place being left. The words stay in the box; only
  // the panel closes.
  const moveTo = (place: NamedPlace) => {
    isElsewhere.current = true;
    setPicked(undefined);
    Keyboard.dismiss();
    setSearching(false);
    setChosenName(place.name);
    map.current?.post({ type: "move_center", data: place });
  };
  // The new map hasn't reported ready yet, so the flag has to fall first, or begin would post to
  // it too early. If the old map had already used its start, locate asks the device again; a start
  // not yet used is kept and sent when the new map is ready.
  const reload = () => {
    isReady.current = false;
    setFailed(false);
    setRound(round + 1);
    locate();
  };

  // Going from null to undefined turns the retry row back into the loading one until the map
  // reports again.
  const locateAgain = () => {
    setPicked(undefined);
    map.current?.post({ type: "locate" });
  };

  // Both empty states stop here and differ in the message: null says that there is no address,
  // undefined that it is still loading. What onSelect returns is passed on to handOver.
  useHeaderAction(navigation, "确定", () => {
    if (picked) handOver(() => params.onSelect(picked));
    else showToast(picked === null ? UNKNOWN : "加载中");
  });

  return (
    <>
      <Search value={text} onChangeText={search} />
      <View style={styles.content}>
        <View aria-hidden={isSearching} style={[styles.content, isSearching && styles.covered]}>
          <View style={styles.map}>
            {isFailed ? (
              <RetryView onPress={reload} />
            ) : (
              <PickerMap key={round} ref={map} onReport={receive} />
            )}
          </View>
          <FlatList
            style={styles.list}
            data={nearby}
            keyExtractor={(_, index) => String(index)}
            ListHeaderComponent={
              picked === null ? (
                <PlaceRow name="位置" address={`${UNKNOWN}，点击重试`} onPress={locateAgain} />
              ) : (
                <PlaceRow name="位置" address={picked?.address ?? "加载中"} />
              )
            }
            renderItem={({ item }) => (
              <PlaceRow
                name={item.name}
                address={item.address}
                chosen={item.name === chosenName}
                onPress={() => moveTo(item)}
              />
            )}
          />
        </View>
        {isSearching && (
          <FlatList
            style={styles.suggestions}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.found}
            data={suggestions}
            ListEmptyComponent={suggestions && <EmptyView text="没有找到相关地点" />}
            keyExtractor={(_, index) => String(index)}
            renderItem={({ item }) => (
              <PlaceRow
                name={`${item.district ?? ""}${item.name}`}
                address={item.address}
                onPress={() => moveTo(item)}
              />
            )}
          />
        )}
      </View>
    </>
  );
}

/**
 * The suggestions are laid over the map and the nearby list instead of replacing them, so the map
 * stays mounted during a search.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  // Beneath what was found; in a browser the tab key would go on through it.
  covered: { visibility: "hidden" } as object,
  map: { height: getPixelHeight(276) },
  list: { flex: 1 },
  found: { flexGrow: 1 },
  suggestions: { position: "absolute", inset: 0, backgroundColor: colors.white },
});
