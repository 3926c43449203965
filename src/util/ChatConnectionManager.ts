import Backbone from 'backbone';
import { Threads } from '@/collections/threads';
import { config } from '@/config';
import { MINUTE } from '@/lib/durations';
import { Thread } from '@/models/thread';
import { MessagingClient, type Room } from '@/platform/messaging';
import { type CachedConsultation, ChatCacheManager } from '@/util/ChatCacheManager';
import { type ChatMessage, NotificationManager } from '@/util/NotificationManager';
import { PageManager } from '@/util/PageManager';
import { UserManager } from '@/util/UserManager';

/** Calls of `createChat` that wait until rooms can be joined. */
let waiting: (() => void)[] = [];

/**
 * The signed-in person's connection to the chat rooms of their consultations. Triggers "network" when the network is lost
 * or back.
 */
export const ChatConnectionManager = Object.assign({} as Backbone.Events, Backbone.Events, {
  messagingClient: undefined as MessagingClient | undefined,
  /** The rooms of the active consultations, by name. `NotificationManager` shows new messages from them. */
  chats: {} as Record<string, Room>,
  /** The room of the consultation that was opened last. */
  chat: undefined as Room | undefined,
  /** True while there is no network. */
  offline: undefined as boolean | undefined,

  init(): void {
    const { id, first_name, last_name } = UserManager.getUser();
    if (!id) return;
    if (ChatConnectionManager.messagingClient) ChatConnectionManager.close();
    fetchActive().catch(() => {});
    const client = new MessagingClient({
      publishKey: config.constants.PUBNUB_PUBLISH_KEY,
      subscribeKey: config.constants.PUBNUB_SUBSCRIBE_KEY,
      user: { id: String(id), name: `${first_name} ${last_name}` },
      onReady: () => {
        for (const makeRoom of waiting.splice(0)) makeRoom();
        joinAll(client).catch(() => {});
      },
      onMessage: ({ data }) => passOn(data as ChatMessage),
      onNetwork: (isUp) => {
        ChatConnectionManager.offline = !isUp;
        ChatConnectionManager.trigger('network');
      },
    });
    ChatConnectionManager.messagingClient = client;
    client.connect();
  },

  /** Closes the connection, so that the next person who signs in doesn't get the messages of the previous one. */
  close(): void {
    ChatConnectionManager.messagingClient?.close();
    Object.assign(ChatConnectionManager, { messagingClient: undefined, chats: {}, chat: undefined });
    waiting = [];
  },

  /** Joins the room of a consultation as soon as rooms can be joined, and makes it the current one. */
  createChat(channel_uuid: string, callback: () => void): void {
    const { messagingClient: client } = ChatConnectionManager;
    if (!client?.isReady) {
      waiting.push(() => ChatConnectionManager.createChat(channel_uuid, callback));
      return;
    }
    ChatConnectionManager.chat = client.room(channel_uuid);
    callback();
  },
});

/** Loads the active consultations. A failure isn't shown, because people didn't ask for this list. */
const fetchActive = async (): Promise<CachedConsultation[]> => {
  const active = new Threads();
  await active.getActiveConsultations({ cache: false, expires: 5 * MINUTE, quiet: true });
  return active.toJSON();
};

/**
 * Joins the rooms of the active consultations, so that `NotificationManager` can show their messages. Leaves out the
 * consultation on screen, because the chat page joins its room itself.
 */
async function joinAll(client: MessagingClient): Promise<void> {
  const active = await fetchActive();
  if (client !== ChatConnectionManager.messagingClient) return;
  for (const consultation of active) {
    const { id, channel_uuid } = consultation;
    if (id === -1 || PageManager.onActualThread(id) || waitsForRating(consultation)) continue;
    ChatConnectionManager.chats[channel_uuid] = client.room(channel_uuid);
  }
}

const waitsForRating = ({ status, rate }: CachedConsultation): boolean =>
  status === Thread.STATUS_FINISHED && rate === null;

async function passOn(message: ChatMessage): Promise<void> {
  let thread = ChatCacheManager.getCachedConsultation(message.threadId);
  if (!thread?.styler) {
    // The stored list may date from before an expert accepted this consultation, or contain only finished ones.
    const active = await fetchActive().catch(() => []);
    thread = active.find(({ id }) => id === message.threadId) ?? thread;
  }
  const { styler } = thread ?? {};
  NotificationManager.onMessage(message, thread && styler ? { ...thread, styler } : undefined);
}
