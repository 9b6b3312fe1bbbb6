/**
 * For a web view that shows markup of the app's own: the app is asked about every address, and the
 * page leads to none. What the list left out would be opened outside, without a press.
 */
export const ownPage = (baseUrl = "about:blank") => ({
  originWhitelist: ["*"],
  onShouldStartLoadWithRequest: ({ url }: { url: string }) =>
    [baseUrl, `${baseUrl}/`, "about:blank"].includes(url),
});
