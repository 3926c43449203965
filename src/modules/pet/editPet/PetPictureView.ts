import { api } from '@/lib/api';
import { t } from '@/lib/phrases';
import type { PetModel } from '@/shared/models/PetModel';
import { PetManager } from '@/util/PetManager';
import { PictureView } from '@/views/PictureView';

export class PetPictureView extends PictureView<PetModel> {
  protected override label = t('pet-profile-edit.picture');

  protected override get address(): string {
    return api`/api/pets/${this.model.id}/avatar.json`;
  }

  protected override async follow(): Promise<void> {
    await PetManager.refreshAfterChange(this.model.id);
    if (!this.isRemoved) await this.model.fetch();
  }
}
