import { Profile } from '@/models/profile';
import { UserManager } from '@/util/UserManager';
import { EditExpertProfile } from './EditExpertProfile';
import { EditUserProfile } from './EditUserProfile';

export default () => {
  const kind = UserManager.getKind();
  const model = new Profile({ kind });
  return new (kind === 'users' ? EditUserProfile : EditExpertProfile)({ model });
};
