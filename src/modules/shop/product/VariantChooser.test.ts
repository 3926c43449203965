import { expect, test } from 'vitest';
import { Product } from '@/models/product';
import { VariantChooser } from './VariantChooser';

/** A pet bed with three variants. The value "5" is both a size and a filling weight. */
const bed = {
  labels: ['Size', 'Filling weight'],
  values: [
    { variant_id: 1, values: { Size: '5', 'Filling weight': '5' } },
    { variant_id: 2, values: { Size: '5', 'Filling weight': '6' } },
    { variant_id: 3, values: { Size: '9', 'Filling weight': '6' } },
  ],
};

function open(id: number, variants: object): VariantChooser {
  const chooser = new VariantChooser();
  chooser.show(new Product({ id, variants }));
  return chooser;
}

/**
 * Returns the options as text: `[5]` is selected, `(5)` doesn't exist together with the selected options, and `5` can
 * be selected.
 */
const look = (chooser: VariantChooser): string =>
  chooser
    .getDefaultVariantsAndValues()
    .map(([label, values]) =>
      values
        .map((value) => {
          if (chooser.isChosen(label, value)) return `[${value}]`;
          return chooser.isAvailable(label, value) ? value : `(${value})`;
        })
        .join(' '),
    )
    .join(' | ');

test('a customer who selects another size selects the filling weight again, among those that exist in this size', () => {
  const chooser = open(1, bed);
  expect(look(chooser)).toBe('[5] 9 | [5] 6');
  chooser.selectVariantType('Size', '9');
  expect(look(chooser)).toBe('5 [9] | (5) 6');
  expect(chooser.getMissingLabels()).toEqual(['Filling weight']);

  chooser.selectVariantType('Filling weight', '6');
  expect(chooser.getSelectedMixedVariant()?.variant_id).toBe(3);
  chooser.show(new Product({ id: 3, variants: bed }));
  expect(look(chooser)).toBe('5 [9] | (5) [6]');

  // This filling weight doesn't exist in the selected size, so the size is cleared.
  chooser.selectVariantType('Filling weight', '5');
  expect(look(chooser)).toBe('5 (9) | [5] 6');
  chooser.reset(new Product({ id: 3, variants: bed }));
  expect(look(chooser)).toBe('5 [9] | 5 [6]');
});

test('a product with a single label needs only one selection', () => {
  const chooser = open(1, {
    labels: ['Weight'],
    values: [
      { variant_id: 1, values: { Weight: '6 LB' } },
      { variant_id: 2, values: { Weight: '9 LB' } },
    ],
  });
  chooser.selectVariantType('Weight', '9 LB');
  expect(chooser.hasSelectedAllVariants()).toBe(true);
  expect(chooser.getSelectedMixedVariant()?.variant_id).toBe(2);
});

test('a variant can lack a label, and a selection can match no variant', () => {
  const chooser = open(1, {
    labels: ['Size', 'Color'],
    values: [
      { variant_id: 1, values: { Size: 'S' } },
      { variant_id: 2, values: { Size: 'M', Color: 'Pine' } },
    ],
  });
  expect(look(chooser)).toBe('[S] M | Pine');
  expect(chooser.getMissingLabels()).toEqual(['Color']);
  chooser.selectVariantType('Color', 'Pine');
  expect(chooser.hasSelectedAllVariants()).toBe(true);
  expect(chooser.isImpossible()).toBe(true);
});

test.each([[[{ variant_id: 1, values: { Size: 'S' } }]], [[]], [undefined]])(
  'a product without labels has no options to select: %j',
  (variants) => {
    const chooser = open(1, variants as object);
    expect(chooser.getDefaultVariantsAndValues()).toEqual([]);
    expect(chooser.isImpossible()).toBe(false);
  },
);
