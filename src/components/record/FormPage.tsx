import type { ComponentProps, ReactNode } from "react";
import { PanelButton } from "@/components/form";
import { TimeLoadingForPage } from "@/components/loading";
import { FormScroll } from "./FormScroll";

interface Props {
  /** Of what the form needs to have read; left out, it needs nothing. */
  frame?: ComponentProps<typeof TimeLoadingForPage>;
  /** None for a form that is sent from the header, or only read. */
  btnText?: string | false;
  onSubmit?: () => void;
  children: ReactNode;
}

/** A form's rows over the button that sends them. */
export const FormPage = ({ frame, btnText, onSubmit, children }: Props) => (
  <TimeLoadingForPage {...frame}>
    <FormScroll>{children}</FormScroll>
    {btnText && onSubmit && <PanelButton btnText={btnText} onSubmit={onSubmit} />}
  </TimeLoadingForPage>
);
