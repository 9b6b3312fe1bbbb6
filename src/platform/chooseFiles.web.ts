interface Choice {
  accept?: string;
  multiple?: boolean;
  /** Phones open their camera at once. */
  capture?: boolean;
}

/** The browser's own file chooser. Must run while a press is being handled. */
export function chooseFiles({ accept = "", multiple = false, capture = false }: Choice) {
  const input = document.createElement("input");
  input.type = "file";
  input.accept = accept;
  input.multiple = multiple;
  if (capture) input.setAttribute("capture", "environment");
  input.style.display = "none";
  document.body.append(input);
  return new Promise<File[]>((resolve) => {
    input.addEventListener("change", () => resolve([...(input.files ?? [])]));
    input.addEventListener("cancel", () => resolve([]));
    input.click();
  }).finally(() => input.remove());
}
