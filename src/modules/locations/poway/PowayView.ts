import { phoneOf, poway } from '@/modules/services/shared/stores';
import { callReport, StoreView } from '../shared/StoreView';
import { storeSections } from '../shared/storeSections';

const { number, display } = phoneOf(poway);

export class PowayView extends StoreView {
  sections = storeSections(poway);
  override callRequest = {
    ...callReport,
    name: 'Poway',
    page: 'poway',
    title: 'Give us a call at our Poway location',
    phone: number,
    displayPhone: display,
  };
}
