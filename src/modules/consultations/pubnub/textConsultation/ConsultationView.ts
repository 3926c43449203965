import $ from 'jquery';
import { Threads } from '@/collections/threads';
import { patience } from '@/lib/api';
import { MINUTE } from '@/lib/durations';
import type { Attributes } from '@/lib/framework';
import { PageView } from '@/lib/PageView';
import { t } from '@/lib/phrases';
import { ResponseCache } from '@/lib/responseCache';
import { Message } from '@/models/message';
import { Thread } from '@/models/thread';
import type { Room, RoomEvent } from '@/platform/messaging';
import { TypingIndicator } from '@/platform/typingIndicator';
import { countdown } from '@/shared/views/pedingStateComponent/countdown';
import type { StateView } from '@/shared/views/StateView';
import helpLayerConsultation from '@/templates/helpLayers/helpLayerConsultation.html?template';
import { ChatConnectionManager } from '@/util/ChatConnectionManager';
import { HelpLayerManager } from '@/util/helpLayerManager';
import { LoggerManager } from '@/util/LoggerManager';
import { UserManager } from '@/util/UserManager';
import { PhotoViewerView } from '@/views/PhotoViewerView';
import { ChatMenu } from './ChatMenu';
import { bubbleOf } from './chatMessage';
import consultationTemplate from './consultationTemplate.html?template';
import { ChatActions } from './views/chatActions';
import { MessageComposer } from './views/MessageComposer';
import { notices, panels } from './views/stateViews';
import './consultation.scss';

const STATUS_MESSAGE = 2;
/** The time after which a message that hasn't arrived yet is shown as "Sending…", in milliseconds. */
const momentToArrive = 1000;
const fresh = { cache: false, expires: 5 * MINUTE };

/** An event of the chat room, or a message from the record of a finished consultation. */
type Payload = Pick<RoomEvent, 'data'> & Partial<RoomEvent>;

/** The chat of a consultation, for its owner and its expert. */
export class ConsultationView extends PageView<Thread> {
  private helpLayer: boolean;
  private renderedMessages = new Set<string>();
  /** Settles when the last event is shown. The next event of the room waits for it, so that all are shown in order. */
  private shown = Promise.resolve();
  private room?: Room;
  private composer?: MessageComposer;
  private actions?: ChatActions;
  private panel?: StateView;

  constructor({ model, helpLayer }: { model: Thread; helpLayer: boolean }) {
    super({ model });
    this.helpLayer = helpLayer;
  }

  override preinitialize(): void {
    this.className = 'consultation';
  }

  override async load(): Promise<void> {
    const conversation = this.read();
    this.shown = conversation.then((messages) => this.show(messages));
    this.shown.catch(() => {});
    if (!(await this.hasLoaded(conversation))) this.stopListening();
  }

  /** Returns all messages, the oldest first. */
  private async read(): Promise<Payload[]> {
    await this.when(this.model.fetch(fresh));
    const { demo, messages = [] } = this.model.attributes;
    if (this.detour) return [];
    if (demo || !this.model.isNotFinished()) return messages.map((data: Attributes) => ({ data }));
    this.room = await this.join();
    return (await this.room.history('message')).reverse();
  }

  private async join(): Promise<Room> {
    const room = await new Promise<Room>((resolve, reject) => {
      this.later(patience, () => reject(new Error('No connection to the consultation')));
      ChatConnectionManager.createChat(this.model.get('channel_uuid'), () => {
        const { chat } = ChatConnectionManager;
        chat!.connected.then(() => resolve(chat!));
      });
    });
    const listen = (event: string, react: (payload: RoomEvent) => unknown) =>
      this.listenTo(room, event, (payload: RoomEvent) => {
        this.shown = this.shown.then(() => react(payload)).then(() => {}, LoggerManager.send);
      });
    listen('message', (payload) => this.receive(payload));
    listen('transition.accept', () => void new Threads().getActiveConsultations(fresh));
    listen('state.expired', () => this.expire());
    listen(TypingIndicator.START, (payload) => this.showTyping(payload, true));
    listen(TypingIndicator.STOP, (payload) => this.showTyping(payload, false));
    return room;
  }

  private show(messages: Payload[]): void {
    if (this.takeDetour()) return;
    const created = this.model.getCreatedAtFormated();
    this.$content.html(consultationTemplate({ ...this.model.attributes, created, isOpen: !!this.room }));
    this.own(new PhotoViewerView({ scope: this.$list }));
    this.own(new ChatMenu({ el: this.$('.chat__header'), model: this.model }));
    this.actions = this.own(new ChatActions({ el: this.$('.e-actions'), model: this.model }));
    if (this.room) {
      const el = this.$('.chat__footer');
      this.composer = this.own(new MessageComposer({ el, model: this.model, room: this.room }));
      this.listenTo(this.composer, 'sent', this.showSending);
    } else {
      this.listenTo(this.model, 'change:rate', () => this.changeStatus(Thread.STATUS_RATED));
    }
    this.catchUp(messages);
    for (const payload of messages) this.renderMessage(payload);
    this.handleFinalStatus();
    this.scrollDown(() => this.announce());
    this.followKeyboard();
    if (this.helpLayer && this.isCurrent) this.showTips();
  }

  /** Shows the tips, and removes `helpLayer` from the address, so that a reload doesn't show them again. */
  private showTips(): void {
    HelpLayerManager.draw(helpLayerConsultation(), 'consultation');
    app.navigate(`/consultation/?id=${this.model.id}`, { trigger: false, replace: true });
  }

  /** Takes the status from the last status message if it has changed since the consultation was loaded. */
  private catchUp(messages: Payload[]): void {
    const last = messages.findLast(({ data }) => (data as Attributes).type === STATUS_MESSAGE);
    const status = (last?.data as Attributes | undefined)?.status ?? 0;
    if (this.room && status > this.model.get('status')) this.model.set({ status });
  }

  /** Shows a message that arrives while the chat is open. */
  private async receive(payload: RoomEvent): Promise<void> {
    if (this.renderedMessages.has(payload.timetoken)) return;
    const { type, from, status, sender } = payload.data as Attributes;
    // An expert who writes has accepted the consultation, even if the status message got lost.
    if (sender === Message.senders.stylers && type !== STATUS_MESSAGE && this.isWaiting) {
      await this.when(this.model.fetch({ ...fresh, quiet: true })).catch(() => {});
      this.changeStatus(this.model.get('status'));
    }
    if (type === STATUS_MESSAGE) {
      const isAccepted = from === Thread.STATUS_REQUESTED && status === Thread.STATUS_ACTIVE;
      const isRated = status === Thread.STATUS_RATED && !this.model.get('rate');
      // The message contains neither the expert who has accepted nor a rating from another tab, so the consultation is
      // loaded again.
      if (isAccepted || isRated) await this.when(this.model.fetch({ ...fresh, quiet: true })).catch(() => {});
      if (this.takeDetour()) return;
      this.renderMessage(payload);
      this.changeStatus(status);
    } else this.renderMessage(payload);
    this.scrollDown();
  }

  /**
   * The address for people who can't chat here, because another expert has accepted the consultation or it isn't paid yet.
   */
  private get detour(): string | undefined {
    const { id, isBlocked, status } = this.model.attributes;
    if (isBlocked) return '/consultations/';
    return status === Thread.STATUS_CREATED ? `/consultation/payment/?id=${id}` : undefined;
  }

  private takeDetour(): boolean {
    if (this.detour && this.isCurrent) app.navigate(this.detour, { replace: true });
    return !!this.detour;
  }

  /** Shows a message as "Sending…" if it takes long to arrive. `receive` shows the message when it has arrived. */
  private showSending(message: Message, arrival: Promise<boolean>): void {
    const bubble = $(bubbleOf(message, this.names, t('consultation.sending'))).addClass('sending');
    const keepHidden = this.later(momentToArrive, () => {
      this.$list.append(bubble);
      this.scrollDown();
    });
    arrival.then(() => {
      keepHidden();
      bubble.remove();
    });
  }

  private renderMessage({ data, timetoken }: Payload): void {
    const message = new Message(data as Attributes);
    const { type, status } = message.attributes;
    if (timetoken) {
      this.renderedMessages.add(timetoken);
      message.set({ sent: Number(timetoken) / 10_000 });
    }
    if (type === STATUS_MESSAGE) {
      const Notice = notices[status];
      if (Notice) this.$list.append(this.own(new Notice({ model: this.model })).render().el);
      return;
    }
    // A message after the request to end means that the consultation goes on.
    if (this.model.get('status') === Thread.STATUS_END_REQUESTED) this.setStatus(Thread.STATUS_ACTIVE);
    this.$list.append(bubbleOf(message, this.names));
  }

  private changeStatus(status: number): void {
    ResponseCache.remove(this.model.url());
    this.setStatus(status);
    this.handleFinalStatus();
    this.scrollDown();
  }

  private setStatus(status: number): void {
    this.model.set({ status });
  }

  /** Shows the view of the present status below the messages. */
  private handleFinalStatus(): void {
    if (this.isCurrent) countdown.stop();
    this.panel?.remove();
    this.panel = undefined;
    const status = this.model.get('status');
    const Panel = panels[status];
    if (Panel) {
      this.panel = this.own(new Panel({ model: this.model })).render();
      this.$list.append(this.panel.el);
      this.composer?.hideInput();
    } else this.composer?.showInput();
    this.actions!.render();
  }

  private expire(): void {
    if (this.isWaiting) this.changeStatus(Thread.STATUS_EXPIRED);
  }

  private get isWaiting(): boolean {
    return this.model.get('status') === Thread.STATUS_REQUESTED;
  }

  private showTyping({ sender }: RoomEvent, isTyping: boolean): void {
    if (sender.uuid === String(UserManager.getUserId())) return;
    const name = UserManager.isExpert()
      ? this.model.get('user').first_name
      : this.model.get('styler')?.user.first_name;
    this.$('.e-user-typing-name').text(t('consultation.typing.name', { name: name ?? 'Expert' }));
    if (isTyping) this.$('.chat__header').addClass('typing');
    else this.later(400, () => this.$('.chat__header').removeClass('typing'));
  }

  scrollDown(callback?: () => void): void {
    this.later(10, () => {
      this.$list.stop().animate({ scrollTop: this.$list[0]!.scrollHeight }, 400, 'swing', callback);
    });
  }

  /** Makes the chat end above the phone's keyboard, which browsers draw over the page. */
  private followKeyboard(): void {
    const viewport = window.visualViewport;
    const fit = () => {
      if (!viewport || viewport.scale > 1) return;
      this.el.style.setProperty('--keyboard', `${window.innerHeight - viewport.height}px`);
      this.scrollDown();
    };
    viewport?.addEventListener('resize', fit);
    this.onRemove(() => viewport?.removeEventListener('resize', fit));
  }

  /** Runs when people come back with the browser's Back or Forward. */
  override onEnter(): void {
    // The browser has to finish going back before the app can open another page.
    this.later(0, () => this.takeDetour());
    if (this.room) ChatConnectionManager.createChat(this.room.name, () => {});
    if (this.actions && this.isWaiting) this.handleFinalStatus();
  }

  override onExit(): void {
    countdown.stop();
  }

  private get $list(): JQuery {
    return this.$('.chat__content');
  }

  /** The first names of the owner and the expert. A message is from `names[sender]`. */
  private get names(): string[] {
    const { user, styler } = this.model.attributes;
    return [user?.first_name ?? '', styler?.user.first_name ?? ''];
  }
}
