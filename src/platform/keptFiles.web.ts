/** The browser keeps no files: it shows them from where they are stored. */
export const keptFiles = {
  find: async (): Promise<string | null> => null,
  copy: async (uri: string) => uri,
  download: async (url: string) => url,
  clear: async () => {},
};
