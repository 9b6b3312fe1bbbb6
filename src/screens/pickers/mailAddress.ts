/** What the back end takes for a mail address: a plain name and a host of one level. */
export const isMailAddress = (text: string) =>
  /^[A-Za-z0-9][\w-]+@[A-Za-z0-9]+\.[A-Za-z]{2,4}$/.test(text);
