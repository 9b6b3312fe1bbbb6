/** A picker or sheet that opens while another sheet still closes would be closed with it. */
const SHEET_TIME = 300;

export const sheetClosed = () => new Promise<void>((resolve) => setTimeout(resolve, SHEET_TIME));
