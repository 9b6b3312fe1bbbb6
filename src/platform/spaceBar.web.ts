const pressed = ["checkbox", "radio", "tab"];

/**
 * The space bar presses what has the focus: the library sees to buttons alone. It sees to Enter, too,
 * yet a row that is a button would be pressed along with the checkbox in it.
 */
export function watchSpaceBar() {
  const press = (event: KeyboardEvent) => {
    const { key, target } = event;
    if ((key !== " " && key !== "Enter") || !(target instanceof HTMLElement)) return;
    if (!pressed.includes(target.getAttribute("role") ?? "")) return;
    event.preventDefault();
    if (key === " " && !event.repeat) target.click();
  };
  document.addEventListener("keydown", press, { capture: true });
}
