const picture = (name: string) => ({
  thumbnails: { normal: `${assets_url}images/healthypetweightcalculator/${name}` },
});

export const relatedArticles = [
  {
    title: '8 Pet Obesity Facts You Should Know',
    slug: '8-pet-obesity-facts-you-should-know',
    specialty: { name: 'Health' },
    helpful: 269,
    image_path: picture('dog_bcs_9.jpg'),
  },
  {
    title: '5 Ways Changing Your Pet’s Diet Can Improve its Health',
    slug: '5-ways-changing-your-pet-s-diet-can-improve-his-health',
    specialty: { name: 'Nutrition' },
    helpful: 374,
    image_path: picture('cat_bcs_5.jpg'),
  },
];
