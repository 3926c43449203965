import { config } from '@/config';
import { LoggerManager } from '@/util/LoggerManager';
import { UserManager } from '@/util/UserManager';

let manager: Promise<typeof import('@/util/ChatConnectionManager')> | undefined;

/** Connects the signed-in person to their consultations; what that takes is loaded only for them. */
export function openChatConnection(): void {
  if (!config.toggleConfig.ENABLE_CONSULTATIONS || !UserManager.getUserId()) return;
  manager = import('@/util/ChatConnectionManager');
  manager.then(({ ChatConnectionManager }) => ChatConnectionManager.init()).catch(LoggerManager.send);
}

export function closeChatConnection(): void {
  manager?.then(({ ChatConnectionManager }) => ChatConnectionManager.close()).catch(() => {});
}
