import type { ComponentProps } from "react";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { IconButton } from "./IconButton";

type Props = Omit<ComponentProps<typeof IconButton>, "name" | "size" | "color">;

/** The red mark that takes something out of a list or a form. */
export const RemoveButton = (props: Props) => (
  <IconButton
    {...props}
    name="s_renwuguangchang_yichuguanlian"
    size={getPixel(19)}
    color={colors.red}
  />
);
