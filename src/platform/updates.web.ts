/** The browser loads the newest script whenever the page is opened. */
export const installUpdate = async () => "";

export const restartApp = () => window.location.reload();

/**
 * Loads the page anew, as after a release: it takes away the scripts that an open page still asks
 * for. Only once the server answers: offline the whole app would be gone.
 */
export async function renewPage() {
  const page = await fetch(location.href, { cache: "no-store" }).catch(() => null);
  if (page?.ok) restartApp();
}
