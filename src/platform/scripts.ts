const scripts = new Map<string, Promise<void>>();

/** Loads a script from another site. Each script is loaded only once, but after a failure the next call tries again. */
export function loadScript(address: string): Promise<void> {
  const known = scripts.get(address);
  if (known) return known;
  const loading = new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      scripts.delete(address);
      reject(new Error(`${new URL(address).host} can't be reached`));
    };
    document.head.append(script);
  });
  scripts.set(address, loading);
  return loading;
}
