import { PageView } from '@/lib/PageView';
import { WellnessPetSelectorComponent } from '../shared/components/wellnessPetSelectorComponent/WellnessPetSelectorComponent';
import logo from '../shared/logo.html?template';
import { WellnessPetCollection } from '../shared/WellnessPetCollection';
import { countPrefix, isUsedUp, type WellnessPetModel } from '../shared/WellnessPetModel';
import benefits from './benefits.html?template';
import page from './dashboard.html?template';
import './dashboard.scss';

/** Shows what the wellness plan still pays for each covered pet. */
export class DashboardView extends PageView {
  private pets = new WellnessPetCollection();

  override preinitialize(): void {
    this.className = 'wellnessDashboard';
  }

  override async load(): Promise<void> {
    if (!(await this.hasLoaded(this.pets.fetch()))) return;
    this.fill(page({ logo, hasPets: this.pets.length > 0 }));
    if (!this.pets.length) return;
    this.own(
      new WellnessPetSelectorComponent({
        el: this.$('.petBadges'),
        collection: this.pets,
        onPetSelect: (pet) => this.showBenefits(pet),
      }),
    ).render();
  }

  private showBenefits(pet: WellnessPetModel): void {
    this.$('.wellnessDashboard__benefits').html(benefits({ pet: pet.attributes, countPrefix, isUsedUp }));
    this.$('.e-edit-pet').attr('href', `/pet/profile/edit/?id=${pet.id}`);
  }
}
