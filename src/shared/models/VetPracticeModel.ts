import { config } from '@/config';
import { api, send } from '@/lib/api';
import { ApiModel, type Attributes, type OnSaved } from '@/lib/framework';

type Change = 'connect' | 'disconnect';

/** A result of the search for vets and practices, or a vet whose data an owner has entered. */
export class VetPracticeModel extends ApiModel {
  static readonly status = { CONNECT: 'connect', DISCONNECT: 'disconnect' } as const;

  /** Asks the practice to link the owner's account with it. */
  connect = () => this.request('connect');

  disconnect = () => this.request('disconnect');

  async changeStatus(status: string) {
    const { CONNECT, DISCONNECT } = VetPracticeModel.status;
    if (status === CONNECT) return this.connect();
    if (status === DISCONNECT) return this.disconnect();
  }

  private request(change: Change) {
    return send<{ meta: { code: number; message: string } }>(
      api`/api/vetspractices/${this.id}/${change}.json`,
      {},
      { method: 'PUT', stale: [config.urls.users.profile] },
    );
  }

  /** Saves a vet whose data an owner has entered. */
  saveVet({ success, error }: { success?: OnSaved; error?(request: JQueryXHR): void } = {}) {
    return send<Attributes>(api`/api/practices/expertgoldenrecord.json`, this.attributes, { json: true })
      .done((answer) => success?.(answer))
      .fail((failed) => error?.(failed));
  }

  override for_template(): Attributes {
    const { company_name, contact_name } = this.attributes;
    return { ...super.for_template(), title: [company_name, contact_name].filter(Boolean).join(' - ') };
  }
}
