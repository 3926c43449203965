import type { View } from '@/lib/framework';

/** Text areas of a view that become higher with what is typed. */
export async function growWithText(view: View, selector: string): Promise<void> {
  const { default: autosize } = await view.when(import('autosize'));
  const areas = view.$(selector);
  autosize(areas);
  view.onRemove(() => autosize.destroy(areas));
}
