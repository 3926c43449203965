import { config } from '@/config';
import { MINUTE } from '@/lib/durations';
import { PageView } from '@/lib/PageView';
import type { Call } from '@/models/call';
import { dropPendingQuestion } from '@/shared/utils/pendingQuestion';
import { DeviceDetectionManager } from '@/util/DeviceDetectionManager';
import page from './callConfirmation.html?template';
import './callConfirmation.scss';

/** The page after a call was paid. It shows the phone number, and the code that the owner must give on the phone. */
export class CallConfirmationView extends PageView<Call> {
  override async load(): Promise<void> {
    dropPendingQuestion();
    const request = this.model.fetch({ cache: true, expires: 5 * MINUTE });
    if (!(await this.hasLoaded(request))) return;
    const phone = config.constants.PHONE_CALL_CONSULTATION;
    const scheme = DeviceDetectionManager.isNativeApp() ? 'tel:' : 'callto://';
    const link = scheme + phone.replace(/[\s-]/g, '');
    this.fill(page({ phone, link, code: this.model.get('user_code') }));
  }
}
