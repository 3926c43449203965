import { config } from '@/config';
import { loadScript } from '@/platform/scripts';

/**
 * Replaces the stores' phone numbers by ones that show from which page people call. When the script doesn't load, the page
 * keeps the stores' own numbers.
 */
export async function trackCalls(): Promise<void> {
  const script = config.constants.CALL_TRACKING_SCRIPT_URL;
  if (!script) return;
  await loadScript(script).then(
    () => globalThis.CallTrk?.swap(),
    () => {},
  );
}
