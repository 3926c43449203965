import characteristics from './characteristics.html?template';
import coatGroomingShedding from './coatGroomingShedding.html?template';
import costOfOwning from './costOfOwning.html?template';
import crossBreeds from './crossBreeds.html?template';
import generalAppareance from './generalAppareance.html?template';
import healthIssuesCondition from './healthIssuesCondition.html?template';
import nutrition from './nutrition.html?template';
import puppyNames from './puppyNames.html?template';
import summaryGroup from './summaryGroup.html?template';
import temperamentBehaviorBarking from './temperamentBehaviorBarking.html?template';
import trainingHabitsExercise from './trainingHabitsExercise.html?template';

/** The templates of the sections on a breed's page that contain more than a heading and a text. */
export const BreedPartials = {
  summaryGroup,
  generalAppareance,
  costOfOwning,
  characteristics,
  crossBreeds,
  temperamentBehaviorBarking,
  trainingHabitsExercise,
  nutrition,
  healthIssuesCondition,
  coatGroomingShedding,
  puppyNames,
};
