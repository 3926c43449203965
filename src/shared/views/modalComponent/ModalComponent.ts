import Modal from 'bootstrap/js/dist/modal';
import _ from 'underscore';
import { enterDialog, leaveDialog } from '@/lib/dialogs';
import { View } from '@/lib/framework';
import type { Template } from '@/lib/template';
import { catchFocus } from '@/navigation/pageFocus';

export interface ModalOptions {
  /** The content of a dialog that has no subclass: `new ModalComponent({ template: tips }).show()`. */
  template?: Template;
  modalId?: string;
  /** Called after every `render()`. */
  onReady?(): void;
  onShow?(): void;
  /** Called when the dialog has closed, for whatever reason. */
  onHide?(): void;
}

/**
 * The base of every dialog: `new RefillModal({ prescription }).show()`. A subclass sets `template` (and `modalId`,
 * `events`) in `preinitialize()`. The template has the content inside the dialog's frame, and can use the data from the
 * constructor:
 *
 *     <%= partial('dialogHead', { title: t('…') }) %>
 *     <div class="modal-body">…</div>
 *     <div class="modal-footer"><button type="button" class="btn" data-bs-dismiss="modal">…</button></div>
 *
 * An open dialog is inside the element `#modalmanager`. It closes when another dialog or page opens. `show()` can open
 * the same dialog again.
 */
export class ModalComponent<Data extends object = object> extends View {
  /** The id of the dialog's element, after a "#". */
  modalId?: string;
  /** The data from the constructor. */
  data!: Data & ModalOptions;
  private widget?: Modal;

  constructor(data: Data & ModalOptions = {} as Data) {
    super(data as object);
  }

  override initialize(data: object): void {
    this.data = data as Data & ModalOptions;
    this.template ??= this.data.template;
    this.modalId ??= this.data.modalId;
    this.$el
      .addClass('modal')
      .attr({ id: this.modalId?.slice(1) ?? null, tabindex: -1 })
      .html('<div class="modal-dialog modal-dialog-centered"><div class="modal-content"></div></div>');
    this.onRemove(() => this.hide());
    this.render();
  }

  /** Returns the data for the template. */
  htmlData(): object {
    return this.data;
  }

  override render(): this {
    this.$('.modal-content').html(this.template?.({ ...this.htmlData() }) ?? '');
    const title = this.$('.modal-title')[0];
    if (title) {
      title.id ||= _.uniqueId('modal-title-');
      this.$el.attr('aria-labelledby', title.id);
    }
    this.data.onReady?.();
    // The new content has replaced the element that had the focus.
    if (this.widget && !this.el.contains(document.activeElement)) this.el.focus();
    return this;
  }

  show(): this {
    if (this.widget) return this;
    enterDialog(this);
    const focusBefore = document.activeElement;
    this.$el.appendTo('#modalmanager');
    this.widget = new Modal(this.el, { backdrop: false });
    this.el.addEventListener('hidden.bs.modal', () => this.leave(focusBefore), { once: true });
    this.widget.show();
    document.addEventListener('keydown', this.closeOnEscape);
    this.data.onShow?.();
    return this;
  }

  hide(): this {
    this.widget?.hide();
    return this;
  }

  /** Closes the dialog with Escape while the focus is outside it. Otherwise, the Bootstrap widget does this. */
  private closeOnEscape = ({ key, target }: KeyboardEvent): void => {
    if (key === 'Escape' && !this.el.contains(target as Node)) this.hide();
  };

  private leave(focusBefore: Element | null): void {
    leaveDialog(this);
    document.removeEventListener('keydown', this.closeOnEscape);
    this.widget?.dispose();
    this.widget = undefined;
    this.$el.detach();
    if (focusBefore instanceof HTMLElement) focusBefore.focus();
    this.data.onHide?.();
    catchFocus();
  }
}
