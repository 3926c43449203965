import { config } from '@/config';
import { onAccountChange } from '@/lib/account';
import { LoggerManager } from '@/util/LoggerManager';
import { UserManager } from '@/util/UserManager';

let manager: Promise<typeof import('@/util/ChatConnectionManager')> | undefined;

/** Connects the signed-in account to its consultations. The code for this is loaded only for people who are signed in. */
export function openChatConnection(): void {
  if (!config.toggleConfig.ENABLE_CONSULTATIONS || !UserManager.getUserId()) return;
  manager = import('@/util/ChatConnectionManager');
  manager.then(({ ChatConnectionManager }) => ChatConnectionManager.init()).catch(LoggerManager.send);
}

onAccountChange(() => {
  manager?.then(({ ChatConnectionManager }) => ChatConnectionManager.close()).catch(() => {});
});
