import { readPendingQuestion } from '@/shared/utils/pendingQuestion';
import { CovendaRegisterView } from '@/views/register/CovendaRegisterView';

export default () => {
  const { email = '', source } = readPendingQuestion();
  return new CovendaRegisterView({ email, source: source || 'covenda' });
};
