import Modal from 'bootstrap/js/dist/modal';
import _ from 'underscore';
import { enterDialog, leaveDialog } from '@/lib/dialogs';
import { View } from '@/lib/framework';
import type { Template } from '@/lib/template';
import { catchFocus } from '@/navigation/pageFocus';

export interface ModalOptions {
  /** What a dialog without a class of its own shows: `new ModalComponent({ template: tips }).show()`. */
  template?: Template;
  modalId?: string;
  /** The content is drawn; `render` draws it again. */
  onReady?(): void;
  onShow?(): void;
  /** The dialog is gone from the screen, whoever closed it. */
  onHide?(): void;
}

/**
 * The base of every dialog: `new RefillModal({ prescription }).show()`. A subclass gives `template` (and `modalId`, `events`)
 * in `preinitialize()`. The template holds what is inside the frame, and reads what the dialog was made with:
 *
 *     <%= partial('dialogHead', { title: t('…') }) %>
 *     <div class="modal-body">…</div>
 *     <div class="modal-footer"><button type="button" class="btn" data-bs-dismiss="modal">…</button></div>
 *
 * It stands in `#modalmanager` while it is on screen, and closes when another dialog or page comes. The same dialog can
 * be shown again.
 */
export class ModalComponent<Data extends object = object> extends View {
  /** "#" and the id of the dialog's element. */
  modalId?: string;
  /** What the dialog was made with. */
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

  /** What the template is filled with. */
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
    // What had the focus is drawn anew.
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

  /** The widget hears keys only while the focus is inside. */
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
