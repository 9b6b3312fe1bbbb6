/** The browser keeps no files: it shows them from where they are stored. */
export const keptFiles = {
  find: async (): Promise<string | null> => null,
  copy: async (uri: string) => uri,
  download: async (url: string) => url,
  sizeOf: async (_path: readonly string[]) => 0,
  clear: async (_path?: readonly string[]) => {},
};
