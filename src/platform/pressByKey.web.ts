const pressed: Record<string, readonly string[]> = {
  " ": ["checkbox", "radio", "tab"],
  Enter: ["checkbox", "radio", "tab", "link"],
};

/**
 * The space bar presses what has the focus: the library sees to buttons alone. So does Enter, which
 * would otherwise press a checkbox and the row around it, and no link without an address.
 */
export function pressByKey() {
  const press = (event: KeyboardEvent) => {
    const { key, target } = event;
    if (!(target instanceof HTMLElement)) return;
    if (!pressed[key]?.includes(target.getAttribute("role") ?? "")) return;
    event.preventDefault();
    event.stopPropagation();
    if (!event.repeat) target.click();
  };
  document.addEventListener("keydown", press, { capture: true });
}
