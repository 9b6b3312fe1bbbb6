import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { PanelButton } from "@/components/form";
import { TimeLoadingForPage } from "@/components/loading";
import { FormScroll } from "@/components/record";
import { colors } from "@/core/utils/colors";

interface Props {
  /** How far what the form needs has been read; left out, it needs nothing. */
  state?: Pick<ComponentProps<typeof TimeLoadingForPage>, "loading" | "failed" | "reload">;
  /** None for a form that is sent from the header. */
  btnText?: string;
  onSubmit?: () => void;
  children: ReactNode;
}

/** A form's rows over the button that sends them. */
export const FormPage = ({ state, btnText, onSubmit, children }: Props) => (
  <View style={styles.page}>
    <TimeLoadingForPage timeFirstLoad {...state}>
      <FormScroll>{children}</FormScroll>
      {btnText && onSubmit && <PanelButton btnText={btnText} onSubmit={onSubmit} />}
    </TimeLoadingForPage>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
