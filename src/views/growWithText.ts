import type { View } from '@/lib/framework';

/** Makes the text areas of a view grow while people type, so that the whole text is visible. */
export async function growWithText(view: View, selector: string): Promise<void> {
  const { default: autosize } = await view.when(import('autosize'));
  const areas = view.$(selector);
  autosize(areas);
  view.onRemove(() => autosize.destroy(areas));
}
