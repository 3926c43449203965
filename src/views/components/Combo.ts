import { type Attributes, View, type ViewOptions } from '@/lib/framework';

interface ComboboxOptions extends ViewOptions {
  /** The options, in order: records, or texts. A text is both the label and the value of its option. */
  values?: (Attributes | string)[];
  /** The field of a record that becomes the value of its option. */
  comboId?: string;
  /** The field of a record that becomes the label of its option. */
  comboValue?: string;
  defaultValue?: string | Attributes | null;
}

/** Fills a select element with options. */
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

  /** Selects the option that belongs to a record, or the option with this value. */
  setValue(value: ComboboxOptions['defaultValue']): void {
    const id = typeof value === 'object' ? value?.[this.comboId] : value;
    if (id) this.$el.val(String(id));
  }
}
