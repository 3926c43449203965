import { ViewWith } from '@/lib/framework';
import { t } from '@/lib/phrases';
import { TextareaInputView } from '@/views/textareaInputView';
import { FileUploaderComponent } from '../shared/components/fileUploaderComponent/FileUploaderComponent';
import type { WellnessPetModel } from '../shared/WellnessPetModel';
import template from './claimForm.html?template';
import { ServiceTableItemComponent } from './ServiceTableItemComponent';

interface Options {
  model: WellnessPetModel;
  /** Called after a change that may complete the claim. */
  onChange(): void;
}

/** The form for what was done for one pet, with its cost and the receipts. Each pet has its own form. */
export class ClaimFormComponent extends ViewWith<Options, WellnessPetModel> {
  photos!: FileUploaderComponent;
  private services: ServiceTableItemComponent[] = [];
  /** The number of changes to the services. The first change ticks a service, and shows no error for its missing amount. */
  private changes = 0;

  override render(): this {
    this.$el.html(template({ name: this.model.get('name') }));
    const onServiceChange = () => {
      this.changes += 1;
      if (this.changes > 1) this.showServiceError();
      this.options.onChange();
    };
    this.services = this.model
      .get('plan')!
      .services.map((service) =>
        this.own(new ServiceTableItemComponent({ service, onChange: onServiceChange })),
      );
    this.$('.claimForm__services').append(this.services.map((row) => row.render().el));
    const { onChange } = this.options;
    this.photos = this.own(
      new FileUploaderComponent({ el: this.$('.claimForm__photos'), onChange }),
    ).render();
    this.own(new TextareaInputView({ element: this.$('.e-message-el') }));
    return this;
  }

  private hasServices(): boolean {
    return this.services.some((row) => row.isFilled()) && !this.services.some((row) => row.isIncomplete());
  }

  isValid(): boolean {
    return this.hasServices() && this.photos.isValid();
  }

  /** Shows errors for everything that is missing. */
  explain(): void {
    this.showServiceError();
    this.photos.showError();
  }

  private showServiceError(): void {
    const text = this.hasServices() ? '' : t('wellnessPlan.submitclaim.service.error.message');
    this.$('.e-service-error').text(text);
  }

  getDescription(): string {
    return String(this.$('.e-message-textarea').val());
  }

  getSelectedServices(): { plan_service: number; cost: string }[] {
    return this.services
      .filter((row) => row.getValue())
      .map((row) => ({ plan_service: row.service.id, cost: row.getValue() }));
  }
}
