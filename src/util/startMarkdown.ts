/** Loads the Markdown converter. Pages with editors' texts wait for it; else it loads after the first page. */
export async function startMarkdown(): Promise<void> {
  try {
    const { MarkdownManager } = await import('@/util/MarkdownManager');
    MarkdownManager.start();
  } catch {
    // `initialize.ts` reports code that can't be loaded. Texts are then shown without their formatting.
  }
}
