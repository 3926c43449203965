import type { Product } from './state.ts';

function product(id: number, name: string, price: number, more: Partial<Product> = {}): Product {
  return {
    id,
    name,
    slug: name.toLowerCase().replaceAll(' ', '-'),
    thumbnail_image: '',
    unit_price: price,
    list_price: price,
    is_rx: false,
    is_rx_food: false,
    is_rx_pharma: false,
    repeat_delivery_eligible_ind: false,
    repeat_delivery_available_intervals: [],
    ...more,
  };
}

const sizes = {
  values: [
    { variant_id: 902, values: { Size: '4 lb' } },
    { variant_id: 903, values: { Size: '12 lb' } },
  ],
};
const everyMonth = {
  repeat_delivery_eligible_ind: true,
  repeat_delivery_available_intervals: [
    { value: 2, unit: 'weeks' as const },
    { value: 1, unit: 'months' as const },
  ],
};

export const seeds = (): Product[] => [
  product(901, 'Squeaky Hedgehog', 8.5),
  product(902, 'Salmon Kibble', 19, { ...everyMonth, variants: sizes }),
  product(903, 'Salmon Kibble', 46, { ...everyMonth, variants: sizes }),
  product(904, 'Kidney Care Diet', 38, { ...everyMonth, is_rx: true, is_rx_food: true }),
  product(905, 'Thyroid Tablets', 27, { is_rx: true, is_rx_pharma: true }),
];
