import { config } from '@/config';
import { onAccountChange } from '@/lib/account';
import { LoggerManager } from '@/util/LoggerManager';
import { UserManager } from '@/util/UserManager';

let manager: Promise<typeof import('@/util/ChatConnectionManager')> | undefined;

/** Connects the signed-in person to their consultations; what that takes is loaded only for them. */
export function openChatConnection(): void {
  if (!config.toggleConfig.ENABLE_CONSULTATIONS || !UserManager.getUserId()) return;
  manager = import('@/util/ChatConnectionManager');
  manager.then(({ ChatConnectionManager }) => ChatConnectionManager.init()).catch(LoggerManager.send);
}

onAccountChange(() => {
  manager?.then(({ ChatConnectionManager }) => ChatConnectionManager.close()).catch(() => {});
});
