import { type Attributes, View, type ViewOptions } from '@/lib/framework';

interface ComboboxOptions extends ViewOptions {
  /** The records to offer, in order. */
  values?: Attributes[];
  /** The record's field that becomes the option's value. */
  comboId?: string;
  /** The record's field that people read. */
  comboValue?: string;
  defaultValue?: string | Attributes;
}

/** Fills a select element with one option per record. */
export class Combobox extends View {
  comboId!: string;
  comboValue!: string;
  value!: string | Attributes | undefined;

  override initialize(options: ComboboxOptions): void {
    this.comboId = options.comboId ?? 'id';
    this.comboValue = options.comboValue ?? 'name';
    this.$el.empty();
    this.setValue(options.defaultValue);
    for (const record of options.values ?? []) this.addModel(record);
    this.setValue(this.value);
  }

  addModel(record: Attributes): void {
    this.el.append(new Option(String(record[this.comboValue]), String(record[this.comboId])));
  }

  /** Selects the option of a record, or the one with this value. */
  setValue(value?: string | Attributes): void {
    this.value = value;
    const id = typeof value === 'object' ? value[this.comboId] : value;
    if (id) this.$el.val(String(id));
  }
}
