import { config } from '@/config';
import { PageView } from '@/lib/PageView';
import { AskAVetNavigationHelper } from '@/shared/utils/AskAVetNavigationHelper';
import { chosenPractice } from '@/shared/utils/chosenPractice';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import { MiscManager } from '@/util/MiscManager';
import { UserManager } from '@/util/UserManager';
import page from './whatToDoNext.html?template';
import './whatToDoNext.scss';

/** The page with suggestions for owners who have just registered, added their first pet or joined a practice. */
export class WhatToDoNextView extends PageView {
  constructor(private options: { isAfterJoin: boolean }) {
    super();
  }

  override preinitialize(): void {
    this.events = { 'click .nextSteps__stores a': this.openAppStore };
  }

  override load(): void {
    const practice = this.options.isAfterJoin ? takeJoinedPractice() : null;
    const askAQuestionEntryPage = AskAVetNavigationHelper.getEntryPage();
    const isNative = DeviceDetectionManager.isNativeApp();
    this.fill(page({ practice, askAQuestionEntryPage, isNative, config: config.constants }));
  }

  openAppStore(event: JQuery.TriggeredEvent): void {
    event.preventDefault();
    MiscManager.openAppStore(event.currentTarget);
  }
}

/**
 * Returns the practice that the owner has joined. The account's data may be too old to contain it, so `chosenPractice`
 * is read first. After a registration or a reload, only the account's data contains it.
 */
function takeJoinedPractice() {
  const practice = chosenPractice.get() ?? UserManager.getPractice();
  chosenPractice.forget();
  return practice;
}
