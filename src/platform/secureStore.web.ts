/** A browser has no store for secrets: this one is the page's own, kept until the user signs out. */
export const secureStore = {
  read: async (key: string) => localStorage.getItem(`secure:${key}`),
  write: async (key: string, text: string) => localStorage.setItem(`secure:${key}`, text),
  remove: async (key: string) => localStorage.removeItem(`secure:${key}`),
};
