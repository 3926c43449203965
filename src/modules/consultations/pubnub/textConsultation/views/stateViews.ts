import { Thread } from '@/models/thread';
import { PendingStateView } from '@/shared/views/pedingStateComponent/pendingStateView';
import type { StateView } from '@/shared/views/StateView';
import { ActivedStateView } from './activedStateView';
import { EndRequestedStateView } from './endRequestedStateView';
import { ExpiredStateView } from './expiredStateView';
import { FinishedStateView } from './finishedStateView';
import { RatedStateView } from './ratedStateView';
import { RejectedStateView } from './rejectedStateView';

type StateViews = Record<number, new (options: { model: Thread }) => StateView>;

/** What stands below the messages while the consultation has this status. Nobody can write then. */
export const panels: StateViews = {
  [Thread.STATUS_REQUESTED]: PendingStateView,
  [Thread.STATUS_REJECTED]: RejectedStateView,
  [Thread.STATUS_FINISHED]: FinishedStateView,
  [Thread.STATUS_EXPIRED]: ExpiredStateView,
  [Thread.STATUS_RATED]: RatedStateView,
};

/** What stands among the messages where the consultation got this status. */
export const notices: StateViews = {
  [Thread.STATUS_ACTIVE]: ActivedStateView,
  [Thread.STATUS_END_REQUESTED]: EndRequestedStateView,
};
