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

/** Returns a view that only shows a text. */
const telling = (text: Template) =>
  class extends StateView {
    override template = text;
  };

/** The view below the messages, by the consultation's status. While such a view is shown, nobody can write messages. */
export const panels: StateViews = {
  [Thread.STATUS_REQUESTED]: PendingStateView,
  [Thread.STATUS_REJECTED]: telling(rejected),
  [Thread.STATUS_FINISHED]: FinishedStateView,
  [Thread.STATUS_EXPIRED]: telling(expired),
  [Thread.STATUS_RATED]: telling(rated),
};

/** The notice between the messages that tells people about a change of status, by the new status. */
export const notices: StateViews = {
  [Thread.STATUS_ACTIVE]: telling(actived),
  [Thread.STATUS_END_REQUESTED]: telling(endRequested),
};
