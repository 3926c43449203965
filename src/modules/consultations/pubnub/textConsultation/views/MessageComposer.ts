import { onAccountChange } from '@/lib/account';
import { api } from '@/lib/api';
import { View } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { enterPressed } from '@/lib/utilities';
import { Message } from '@/models/message';
import type { Thread } from '@/models/thread';
import type { Room } from '@/platform/messaging';
import { TypingIndicator } from '@/platform/typingIndicator';
import { ChatConnectionManager } from '@/util/ChatConnectionManager';
import { ErrorManager, metaOf } from '@/util/ErrorManager';
import { FileUploadManager, type UploadAnswer } from '@/util/fileUploadManager';
import { TextareaInputView } from '@/views/textareaInputView';

interface ComposerOptions {
  el: JQuery;
  model: Thread;
  room: Room;
}

/** Unsent texts, by the consultation's id. They are in the field again when people come back to the chat. */
const drafts = new Map<unknown, string>();
onAccountChange(() => drafts.clear());

/**
 * The field for messages and photos. For each message it triggers "sent", with a promise that settles when the message has
 * arrived.
 */
export class MessageComposer extends View<Thread> {
  private room: Room;
  private typing: TypingIndicator;
  private counter: TextareaInputView;

  constructor(options: ComposerOptions) {
    super(options);
    this.room = options.room;
    this.counter = this.own(new TextareaInputView({ element: this.$('.field') }));
    this.write(drafts.get(this.model.id) ?? '');
    this.typing = new TypingIndicator(this.room, 2000);
    const stopTyping = () => this.typing.stopTyping();
    window.addEventListener('pagehide', stopTyping);
    this.onRemove(() => {
      window.removeEventListener('pagehide', stopTyping);
      stopTyping();
    });
    this.listenTo(ChatConnectionManager, 'network', this.showNetwork);
    FileUploadManager.initialize({
      page: this.$el,
      url: api`/api/users/me/threads/${this.model.id}/images.json`,
      onUpload: (upload) => this.sendPicture(upload),
    });
  }

  override preinitialize(): void {
    this.events = {
      'keydown .e-message-textarea': this.onKey,
      'input .e-message-textarea': () => this.write(String(this.$text.val())),
      'click .e-submit-message-chat': this.sendMessage,
      // Keeps the focus in the text field, so that the phone's keyboard stays open.
      'mousedown .e-submit-message-chat': (event: JQuery.Event) => event.preventDefault(),
    };
  }

  hideInput(): void {
    this.setOpen(false);
  }

  showInput(): void {
    this.setOpen(true);
  }

  private setOpen(isOpen: boolean): void {
    this.$('fieldset').prop('disabled', !isOpen);
  }

  private onKey(event: JQuery.TriggeredEvent): void {
    this.startTyping();
    if (!enterPressed(event) || (event.originalEvent as KeyboardEvent).isComposing) return;
    event.preventDefault();
    this.sendMessage();
  }

  startTyping(): void {
    if (!ChatConnectionManager.offline) this.typing.startTyping();
  }

  /** Sends the text, which the chat shows when the room sends it back. Without a network the text stays in the field. */
  sendMessage(): void {
    if (ChatConnectionManager.offline) {
      this.showNetwork();
      return;
    }
    const msg = String(this.$text.val()).trim();
    this.write('');
    if (msg) this.send(new Message({ msg }));
  }

  /** Sends the uploaded photo as a message. The response lists all photos of the consultation, the new one last. */
  private async sendPicture(upload: Promise<UploadAnswer>): Promise<void> {
    try {
      const answer = await upload;
      this.send(new Message().setImage(answer!.data.thread_photos.at(-1)));
    } catch (failure) {
      if (!this.isRemoved) ErrorManager.renderErrorsInModal(metaOf(failure));
    }
  }

  private send(message: Message): void {
    message.set({ threadId: this.model.id, created: Date.now() });
    const arrival = this.room.emit('message', message.toJSON());
    this.trigger('sent', message, arrival);
    this.typing.stopTyping();
    arrival.then((isTaken) => isTaken || this.giveBack(message));
  }

  private giveBack(message: Message): void {
    if (this.isRemoved) return;
    const { type, msg } = message.attributes;
    if (type === 0) this.write(`${msg} ${this.$text.val()}`.trim());
    ErrorManager.renderModalError(t('consultation.refused'));
  }

  private showNetwork(): void {
    const { offline } = ChatConnectionManager;
    this.$el.toggleClass('offline', !!offline);
    if (offline) ErrorManager.renderTooltipError(this.$text, { title: t('consultation.offline') });
    else this.$text.trigger('change');
  }

  private write(text: string): void {
    if (this.$text.val() !== text) this.$text.val(text);
    drafts.set(this.model.id, text);
    this.counter.updateCounter();
  }

  private get $text(): JQuery {
    return this.$('.e-message-textarea');
  }
}
