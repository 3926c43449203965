import { whileLoading } from '@/lib/loading';
import type { PageView } from '@/lib/PageView';
import type { Reminder } from '@/models/reminder';
import { ErrorManager } from '@/util/ErrorManager';

/** A reminder's switch shows what the service knows: a change that it refused is taken back. */
export async function changeNotice(
  page: PageView,
  { target }: JQuery.TriggeredEvent,
  reminder: Reminder,
): Promise<void> {
  const isOn = target.checked;
  target.disabled = true;
  try {
    await whileLoading(reminder.switchNotice(isOn));
  } catch {
    target.checked = !isOn;
    if (page.isCurrent) ErrorManager.renderModalError('Something wrong occurred...');
  }
  target.disabled = false;
  if (page.isCurrent) target.focus();
}
