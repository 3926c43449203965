/** A page with editors' texts waits for their converter; else it comes when the browser is idle. */
export async function startMarkdown(): Promise<void> {
  try {
    const { MarkdownManager } = await import('@/util/MarkdownManager');
    MarkdownManager.start();
  } catch {
    // Start-up reports code that didn't load; the texts are shown without their formatting.
  }
}
