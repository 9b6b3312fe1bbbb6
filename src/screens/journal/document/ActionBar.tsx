/*
 * Draws a foot with a main button and, only if a refusal is given, an outlined one before it; each
 * calls its own handler.
 */
import { CustomButton, CustomButtonBorder, FootButtons } from "@/components/basic";

interface Props {
  text: string;
  onPress: () => void;
  /** The other answer, outlined in front. */
  refusal?: { text: string; onPress: () => void };
}

export const ActionBar = ({ text, onPress, refusal }: Props) => (
  <FootButtons>
    {refusal && <CustomButtonBorder text={refusal.text} onPress={refusal.onPress} />}
    <CustomButton text={text} onPress={onPress} />
  </FootButtons>
);
