import { useState } from "react";

/**
 * For a field whose owner keeps less than is typed: of 12.7 people, the 12. While it has the focus it
 * shows what was typed, or the point would be gone before the 7 comes.
 */
export function useTyped(value: string, onChange: (text: string) => void) {
  const [typed, setTyped] = useState<string>();
  return {
    value: typed ?? value,
    onChangeText: (text: string) => {
      setTyped(text);
      onChange(text);
    },
    onBlur: () => setTyped(undefined),
  };
}
