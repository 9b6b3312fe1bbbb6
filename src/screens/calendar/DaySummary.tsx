/*
 * Lists the kinds of records in their groups, each with its count for the picked day, under a line
 * about the weather. The counts and texts come from the shared calendar store, and being an
 * observer the list redraws when a new answer replaces the old one. Pressing a row opens the page
 * for that kind, which takes the day from the store, so only the kind and title are passed along.
 */
import { observer } from "mobx-react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelCaption, PanelDivider, PanelSelect } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { dayGroups } from "./dayKinds";
import calendar from "./EngineerCalendarStore";

/** The picked day's weather, and how many records of each kind it has. */
export const DaySummary = observer(() => {
  const navigation = useNavigation();
  const { engineerCalendar: summary, weatherDayText, weatherText } = calendar;
  return (
    <ScrollView>
      <CustomText style={styles.weather}>
        {weatherDayText} {weatherText}
      </CustomText>
      {dayGroups.map(({ title: group, kinds }) => (
        <View key={group}>
          <PanelCaption title={group} />
          {kinds.map(({ pageType, label, title, count }) => {
            // `count` is the name of a field in the answer. Before an answer is in, or where the
            // field is null, the number falls back to 0 and the row reads 无记录.
            const number = summary?.[count] ?? 0;
            return (
              <PanelSelect
                key={pageType}
                title={label}
                value={number > 0 ? `${number}项记录` : "无记录"}
                textColor={number > 0 ? colors.accent : colors.textSecond}
                onPress={() => navigation.push("ProjectCalendarMore", { pageType, title })}
              />
            );
          })}
          <PanelDivider />
        </View>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  weather: {
    paddingVertical: getPixel(12),
    textAlign: "center",
    fontSize: getPixel(13),
    color: colors.textSecond,
  },
});
