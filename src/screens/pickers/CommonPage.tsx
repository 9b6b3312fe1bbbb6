/*
 * Picks the page body by params.type and passes the params on to it. The choosing and typing pages
 * also get navigation or a way back, since they leave the screen themselves; the reading pages
 * only show what they are given.
 */
import { ScrollView, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { SingleChoiceList } from "@/components/list";
import { EmptyView } from "@/components/loading";
import { isWebAddress, OfficePage, WebPage } from "@/components/web";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { InputPage } from "./InputPage";
import { MultiChoicePage } from "./MultiChoicePage";
import { PreviewPage } from "./preview/PreviewPage";

/** The page on which any screen lets the user choose, type, read or look at something. */
export default function CommonPage({ navigation, params }: ScreenProps<"CommonPage">) {
  switch (params.type) {
    case "selectSingleType":
    case "selectSingleTypeCustom": {
      // The rest of the params, such as the current value, goes to the list unchanged. Wrapping
      // onPress passes on the item alone, without further arguments, and keeps a missing handler
      // undefined.
      const { datasource = [], onPress, ...list } = params;
      return (
        <SingleChoiceList
          {...list}
          datasource={datasource}
          onPress={onPress && ((item) => onPress(item))}
          cb={() => navigation.goBack()}
        />
      );
    }
    case "selectMultiType":
      return <MultiChoicePage navigation={navigation} params={params} />;
    case "inputSingleType":
      return <InputPage navigation={navigation} params={params} />;
    case "preview":
      return <PreviewPage navigation={navigation} params={params} />;
    case "onlineEdit":
      return <OfficePage uri={params.uri} transform={params.transform} />;
    case "webview":
      // WebPage is mounted only for a link that isWebAddress accepts; otherwise the user reads
      // that it can't be opened.
      return isWebAddress(params.link ?? "") ? (
        <WebPage isForeign uri={params.link ?? ""} />
      ) : (
        <EmptyView text="无法打开该链接" />
      );
    case "textview":
      return (
        <ScrollView style={styles.page}>
          <CustomText selectable style={styles.text}>
            {params.content}
          </CustomText>
        </ScrollView>
      );
    // Params arrive at run time, so a type that matches no case shows a notice and not a blank
    // screen.
    default:
      return <EmptyView text="参数错误" />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  text: { margin: getPixel(20), fontSize: getPixel(15), lineHeight: getPixel(24) },
});
