import _ from 'underscore';
import { beforeEach, expect, test, vi } from 'vitest';
import { hideDialog } from '@/lib/dialogs';
import { partial } from '@/lib/partials';
import { startTemplates } from '@/templates/startTemplates';
import { ConfirmModal } from '@/views/ConfirmModal';
import { ModalComponent } from './ModalComponent';

class GreetingModal extends ModalComponent<{ name: string }> {
  override preinitialize(): void {
    this.modalId = '#greeting';
    this.template = (greeting) => `${partial('dialogHead', { title: 'Hello' })}
      <div class="modal-body">${_.escape((greeting as { name: string }).name)}
      <button type="button" class="leave">Leave</button></div>`;
    this.events = { 'click .leave': 'hide' };
  }
}

const dialogs = () => [...document.querySelectorAll<HTMLElement>('#modalmanager [role="dialog"]')];
const press = (name: string) =>
  [...document.querySelectorAll('button')].find((button) => button.textContent?.trim() === name)!.click();

beforeEach(() => {
  startTemplates();
  document.body.innerHTML = '<div id="modalmanager"></div><button id="opener">Open</button>';
});

test('a dialog is labelled by its title, takes the focus, and returns it when it closes', () => {
  const opener = document.getElementById('opener')!;
  opener.focus();
  const onShow = vi.fn();
  const onHide = vi.fn();
  const greeting = new GreetingModal({ name: '<b>Rex</b>', onShow, onHide }).show();
  const [dialog] = dialogs();
  expect(document.getElementById(dialog!.getAttribute('aria-labelledby')!)!.textContent).toBe('Hello');
  expect(dialog!.textContent).toContain('<b>Rex</b>');
  expect(dialog!.contains(document.activeElement)).toBe(true);

  press('Leave');
  expect(dialogs()).toHaveLength(0);
  expect(document.activeElement).toBe(opener);
  greeting.show();
  press('Leave');
  expect([onShow.mock.calls.length, onHide.mock.calls.length]).toEqual([2, 2]);
  expect(document.body.style.overflow).toBe('');
});

test('only one dialog is open: another dialog, the back button or its removal closes it', () => {
  const first = new GreetingModal({ name: 'Rex' }).show();
  const second = new GreetingModal({ name: 'Mia' }).show();
  expect(dialogs().map((dialog) => dialog.textContent!.includes('Mia'))).toEqual([true]);
  expect(hideDialog()).toBe(true);
  expect(hideDialog()).toBe(false);
  first.show();
  first.remove();
  second.hide();
  expect(document.getElementById('modalmanager')!.children).toHaveLength(0);
  expect(document.body.style.overflow).toBe('');
});

test.each([
  ['Yes', 1],
  ['No', 0],
  ['Close', 0],
])('the button "%s" closes the question, and only "Yes" runs the action', (answer, runs) => {
  const action = vi.fn();
  ConfirmModal.confirm(action);
  press(answer);
  expect(action).toHaveBeenCalledTimes(runs);
  expect(dialogs()).toHaveLength(0);
});
