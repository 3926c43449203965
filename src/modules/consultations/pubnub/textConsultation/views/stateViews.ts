import type { Template } from '@/lib/template';
import { Thread } from '@/models/thread';
import { PendingStateView } from '@/shared/views/pedingStateComponent/pendingStateView';
import { StateView } from '@/shared/views/StateView';
import actived from './activedStateView.html?template';
import endRequested from './endRequestedStateView.html?template';
import expired from './expiredStateView.html?template';
import { FinishedStateView } from './finishedStateView';
import rated from './ratedStateView.html?template';
import rejected from './rejectedStateView.html?template';

type StateViews = Record<number, new (options: { model: Thread }) => StateView>;

/** Only tells; there is nothing to do. */
const telling = (text: Template) =>
  class extends StateView {
    override template = text;
  };

/** What stands below the messages while the consultation has this status. Nobody can write then. */
export const panels: StateViews = {
  [Thread.STATUS_REQUESTED]: PendingStateView,
  [Thread.STATUS_REJECTED]: telling(rejected),
  [Thread.STATUS_FINISHED]: FinishedStateView,
  [Thread.STATUS_EXPIRED]: telling(expired),
  [Thread.STATUS_RATED]: telling(rated),
};

/** What stands among the messages where the consultation got this status. */
export const notices: StateViews = {
  [Thread.STATUS_ACTIVE]: telling(actived),
  [Thread.STATUS_END_REQUESTED]: telling(endRequested),
};
