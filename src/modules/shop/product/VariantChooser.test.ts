import { expect, test } from 'vitest';
import { Product } from '@/models/product';
import { VariantChooser } from './VariantChooser';

/** 1: Small 5, 2: Small 6, 3: Large 6; what a size and a weight are called may be the same. */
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

/** The options as people see them: [chosen], (not with the other choices), or plain. */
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

test('a change clears the other choice, and leaves what exists with it', () => {
  const chooser = open(1, bed);
  expect(look(chooser)).toBe('[5] 9 | [5] 6');
  chooser.selectVariantType('Size', '9');
  expect(look(chooser)).toBe('5 [9] | (5) 6');
  expect(chooser.getMissingLabels()).toEqual(['Filling weight']);

  chooser.selectVariantType('Filling weight', '6');
  expect(chooser.getSelectedMixedVariant()?.variant_id).toBe(3);
  chooser.show(new Product({ id: 3, variants: bed }));
  expect(look(chooser)).toBe('5 [9] | (5) [6]');

  // What doesn't exist with the size begins anew.
  chooser.selectVariantType('Filling weight', '5');
  expect(look(chooser)).toBe('5 (9) | [5] 6');
  chooser.reset(new Product({ id: 3, variants: bed }));
  expect(look(chooser)).toBe('5 [9] | 5 [6]');
});

test('one label chooses at once', () => {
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

test('a variant may lack a label, and a combination its variant', () => {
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
  'without labels nothing is asked: %j',
  (variants) => {
    const chooser = open(1, variants as object);
    expect(chooser.getDefaultVariantsAndValues()).toEqual([]);
    expect(chooser.isImpossible()).toBe(false);
  },
);
