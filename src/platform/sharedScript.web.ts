const LOADER = "__loadBundleAsync";
const scope = globalThis as unknown as Record<string, (path: string) => Promise<void>>;

function loadScript(address: string) {
  return new Promise<void>((resolve, reject) => {
    const script = document.createElement("script");
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      reject(new Error("网络开小差了"));
    };
    document.head.append(script);
  });
}

/**
 * What several screens share lies in one script of its own. Signing in doesn't need it, so the page
 * only names it; it comes with the first screen that is opened.
 */
export function watchSharedScript() {
  const address = document.querySelector<HTMLLinkElement>("link[data-shared-script]")?.href;
  const load = scope[LOADER];
  if (!address || !load) return;
  let shared: Promise<void> | undefined;
  scope[LOADER] = async (path) => {
    shared ??= loadScript(address);
    await shared.catch((failure) => {
      // The next screen tries again.
      shared = undefined;
      throw failure;
    });
    return load(path);
  };
}
