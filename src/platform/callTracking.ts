import { config } from '@/config';
import { loadScript } from '@/platform/scripts';

/** Shows the stores' callers numbers that tell which page they came from. Without the script the stores' own stay. */
export async function trackCalls(): Promise<void> {
  const script = config.constants.CALL_TRACKING_SCRIPT_URL;
  if (!script) return;
  await loadScript(script).then(
    () => globalThis.CallTrk?.swap(),
    () => {},
  );
}
