import { whileLoading } from '@/lib/loading';
import type { PageView } from '@/lib/PageView';
import type { Reminder } from '@/models/reminder';
import { ErrorManager } from '@/util/ErrorManager';

/** Saves the switch that turns a reminder's notification on or off. If the request fails, the switch moves back. */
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
