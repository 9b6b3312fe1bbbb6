let forms = 0;

/** A form holds what isn't stored yet; to be called off once it is, or when the form closes. */
export function holdUnsaved() {
  forms += 1;
  return () => {
    forms -= 1;
  };
}

/** Whether something that the user has written would be lost. */
export const hasUnsaved = () => forms > 0;
