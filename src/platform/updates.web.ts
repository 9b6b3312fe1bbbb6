/** The browser loads the newest script whenever the page is opened. */
export const installUpdate = async () => "";

export const restartApp = () => window.location.reload();
