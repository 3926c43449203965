import { type Attributes, View, type ViewOptions } from '@/lib/framework';

interface ComboboxOptions extends ViewOptions {
  /** What to offer, in order: records, or texts that are their own values. */
  values?: (Attributes | string)[];
  /** The record's field that becomes the option's value. */
  comboId?: string;
  /** The record's field that people read. */
  comboValue?: string;
  defaultValue?: string | Attributes | null;
}

/** Fills a select element with one option per record. */
export class Combobox extends View {
  private comboId: string;
  private comboValue: string;

  constructor({
    values = [],
    comboId = 'id',
    comboValue = 'name',
    defaultValue,
    ...options
  }: ComboboxOptions) {
    super(options);
    this.comboId = comboId;
    this.comboValue = comboValue;
    this.$el.empty();
    for (const record of values) this.addModel(record);
    this.setValue(defaultValue);
  }

  addModel(record: Attributes | string): void {
    const [name, id] =
      typeof record === 'string' ? [record, record] : [record[this.comboValue], record[this.comboId]];
    this.el.append(new Option(String(name), String(id)));
  }

  /** Selects the option of a record, or the one with this value. */
  setValue(value: ComboboxOptions['defaultValue']): void {
    const id = typeof value === 'object' ? value?.[this.comboId] : value;
    if (id) this.$el.val(String(id));
  }
}
