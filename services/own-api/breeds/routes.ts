import { answer, type Call, caller, found, routes } from '../../http.ts';
import { type Breed, breeds, characteristics, groups, votes } from '../../library/breeds/index.ts';
import { articleItems, bySlug, commonQuestions, detailFields } from '../content/details.ts';
import { breedItem, petTypeOf, scene } from '../content/records.ts';

export const open = routes();

open.get('/api/breeds/:slug', (c) =>
  answer(c, breedRecord(c, found(breeds.find(({ slug }) => slug === c.req.param('slug'))))),
);

open.get('/api/breeds/:id/behaviorfeature/:feature/vote/:vote{[01]}', (c) => {
  const { id, feature, vote } = c.req.param();
  const breed = found(breeds.find((one) => one.id === Number(id)));
  const name = found(features.find((one) => votes[one].id === Number(feature)));
  const { breedVotes } = c.var.world;
  breedVotes.vote(breed, name, vote === '1' ? 'yes' : 'no', caller(c)?.id);
  return answer(c, { percentage: breedVotes.percentage(breed, name) }, { meta: { code: 201 } });
});

const namesOf = <T extends object>(record: T) => Object.keys(record) as (keyof T)[];
const features = namesOf(votes);

function breedRecord(c: Call, breed: Breed) {
  const { id, name, summary, size, costs, questions } = breed;
  const { breed_image } = breedItem(c, breed);
  return {
    id,
    name,
    ...detailFields(c, breed, `${name}: character, care and cost`, summary),
    breed_image,
    type: petTypeOf(breed.petType),
    summary_group: {
      header_image: scene(c, breed.outdoors),
      description: breed.introduction,
      origin: breed.origin,
      other_names: breed.otherNames,
      group: { ...groups[breed.group], badge_image: breed_image },
    },
    general_appareance: {
      appearance_image: breed_image,
      description: breed.appearance,
      breed_colors: breed.colours.map((colour) => ({ name: colour.name, image: scene(c, colour.picture) })),
      size_weight_text: size.text,
      female_size: size.female[0],
      female_weight: size.female[1],
      male_size: size.male[0],
      male_weight: size.male[1],
    },
    cost_of_owning: {
      cost_text: costs.text,
      cost_regular_vet_care: costs.vet,
      cost_grooming_boarding: costs.grooming,
      cost_emergencies_disease_treatment: costs.emergencies,
      cost_others: costs.others,
      cost_food_and_treats: costs.food,
    },
    characteristics: { breed_characteristics: characteristicsOf(breed) },
    cross_breeds: {
      breed_mixes: breed.mixes.map((mix) => ({
        id: mix.id,
        name: mix.name,
        breed: mix.other,
        image: mix.picture ? [scene(c, mix.picture).file] : null,
      })),
    },
    must_read_articles: articleItems(c, breed.articles),
    temperament_behavior_barking: {
      temperament_behavior: breed.temperament,
      barking: breed.barking,
      breed_behavior_feature: features.map((feature) => ({
        id: votes[feature].id,
        name: votes[feature].name,
        image: scene(c, votes[feature].picture).file,
        percentage: c.var.world.breedVotes.percentage(breed, feature),
      })),
      questions: commonQuestions(c, questions.behavior),
    },
    training_habits_exercise: {
      training: breed.training,
      habits_exercise: breed.exercise,
      energy_level: breed.energy.level,
      energy_level_text: breed.energy.text,
    },
    nutrition: {
      nutrition: breed.nutrition,
      daily_consumption: breed.dailyConsumption,
      questions: commonQuestions(c, questions.nutrition),
    },
    preventive_care: { preventive_care: breed.preventiveCare },
    health_issues_conditions: {
      health_issues: breed.health,
      life_span: breed.lifeSpan,
      condition: breed.conditions.map(({ risk, cost, ...condition }) => ({
        breed_condition: condition,
        risk,
        cost,
      })),
      questions: commonQuestions(c, questions.health),
    },
    curiosities: { curiosities: breed.curiosities },
    coat_grooming_shedding: {
      coat_and_grooming: breed.coat,
      coat_length: breed.coatLength,
      grooming: breed.grooming,
      shedding: breed.shedding,
    },
    history: { history: breed.history },
    resources: {
      similar_breeds: bySlug(breeds, breed.similar).map((one) => ({
        slug: one.slug,
        name: one.name,
        image: scene(c, one.picture),
      })),
      qzzr: '',
      puppy_names: { female: toNames(breed.names.female), male: toNames(breed.names.male) },
      resources: breed.resources,
    },
  };
}

const toNames = (names: string[]) => names.map((name) => ({ name }));

const characteristicsOf = (breed: Breed) =>
  namesOf(characteristics).map((key) => {
    const { id, name, low, high } = characteristics[key];
    const { value, text } = breed.characteristics[key];
    return {
      breed_characteristic: { id, name, low_legend: low, high_legend: high },
      description: text,
      value,
    };
  });
