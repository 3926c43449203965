import $ from 'jquery';
import type { PageParams } from '@/lib/PageView';
import { NotFoundView } from '@/views/notFound/NotFoundView';

export default {
  /** Fills the content region that it is given; the router, which gives page parameters, gets a whole page. */
  onCreate: (target?: JQuery | PageParams) =>
    new NotFoundView().renderPage(target instanceof $ ? (target as JQuery) : undefined),
};
