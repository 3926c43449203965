/**
 * Loads the Markdown converter. Pages with texts of the editors call this and wait for it. The app also calls it when
 * the first page is ready, so that later pages don't have to wait.
 */
export async function startMarkdown(): Promise<void> {
  try {
    const { MarkdownManager } = await import('@/util/MarkdownManager');
    MarkdownManager.start();
  } catch {
    // `initialize.ts` reports code that can't be loaded. Texts are then shown without their formatting.
  }
}
