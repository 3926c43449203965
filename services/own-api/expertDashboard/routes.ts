import { DAY } from '../../clock.ts';
import { answer, field, isEmail, refuse, refuseAny, signedInRoutes } from '../../http.ts';

/** The statistics and earnings of experts. */
export const signedIn = signedInRoutes();

/** The profiles contain the number of consultations in this many days. `count` estimates it for other periods. */
const allDays = 1000;

signedIn.get('/api/stylers/me/stats', (c) => {
  const { account, world } = c.var;
  const { fromDate, toDate } = c.req.query();
  const days = fromDate && toDate ? (Date.parse(toDate) - Date.parse(fromDate)) / DAY : allDays;
  const count = (consultations: number) => Math.round((consultations * days) / allDays);
  const since = fromDate ? Date.parse(fromDate) / 1000 : 0;
  const answers = world.questions.list
    .flatMap((question) => question.answers)
    .filter((given) => given.created_at >= since);
  const own = answers.filter(({ expert }) => expert === account.id);
  const { stats, total_income, new_thread_price } = world.profiles.of(account.id).expert;
  return answer(c, {
    expert_stats: {
      ...stats,
      porc_response: 97,
      total_income,
      new_thread_price,
      balance: world.earnings.balance(account.id),
      num_consultations: count(stats.num_consultations),
      num_answers: own.length,
      feedback_rate: own.length && 87.9,
      satisfaction_rate: own.length && 96.2,
    },
    global_stats: {
      avg_rate: 4.1,
      avg_time_response: 5400,
      porc_response: 88,
      avg_new_thread_price: 22,
      num_consultations: count(6400),
      num_answers: answers.length,
      feedback_rate: 71.4,
      satisfaction_rate: 90.8,
    },
  });
});

signedIn.post('/api/stylers/me/balance/withdraw', (c) => {
  const { account, world } = c.var;
  const paypalAccount = field(c, 'paypalAccount').trim();
  refuseAny({ paypalAccount: !isEmail(paypalAccount) && 'Please enter the email address of your account.' });
  if (!world.earnings.balance(account.id)) refuse(400, 'There is nothing to withdraw yet.');
  world.earnings.withdraw(account.id, paypalAccount);
  if (field(c, 'remember') === 'true') world.profiles.of(account.id).expert.paypal_account = paypalAccount;
  return answer(c, {});
});
