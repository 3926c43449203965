import { EditProfileView } from '../shared/views/EditProfileView';
import form from './editUserProfile.html?template';

export class EditUserProfile extends EditProfileView {
  override preinitialize(): void {
    super.preinitialize();
    this.template = form;
  }
}
