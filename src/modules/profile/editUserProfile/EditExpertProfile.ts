import { EditProfileView } from '../shared/views/EditProfileView';
import form from './editExpertProfile.html?template';

export class EditExpertProfile extends EditProfileView {
  override preinitialize(): void {
    super.preinitialize();
    this.template = form;
  }
}
