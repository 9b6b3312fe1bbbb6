const pressed = ["checkbox", "radio", "tab"];

/**
 * The space bar presses what has the focus: the library sees to buttons alone. So does Enter, which
 * would otherwise press a checkbox and the row around it.
 */
export function watchSpaceBar() {
  const press = (event: KeyboardEvent) => {
    const { key, target } = event;
    if ((key !== " " && key !== "Enter") || !(target instanceof HTMLElement)) return;
    if (!pressed.includes(target.getAttribute("role") ?? "")) return;
    event.preventDefault();
    event.stopPropagation();
    if (!event.repeat) target.click();
  };
  document.addEventListener("keydown", press, { capture: true });
}
