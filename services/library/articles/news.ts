/*
 * Holds the two news articles as plain data, in the same record shape as the advice lists, so that
 * index.ts can put them in front of the others without converting anything. They lead on to advice
 * through related: the record on owners' questions names two slugs from health.ts. The module does
 * no work beyond building the array when it loads.
 */
import type { Article } from './article.ts';

/**
 * Both records set asked to an empty array rather than leaving it out, so code that loops over it
 * simply finds nothing. daysAgo is a plain number, not a date, and nothing here moves it on as
 * time passes. The waiting times in the first body, one day for a cat that doesn't eat and half a
 * day for a rabbit, also stand in the warning signs article in popular.ts, so change them
 * together. Its intro promises five worries, which ties it to the length of the numbered list.
 */
export const newsArticles: Article[] = [
  {
    id: 618,
    slug: 'what-owners-asked-most',
    title: 'What owners asked us most this year',
    summary: 'Chocolate, itching ears and the question whether it can wait until tomorrow.',
    picture: 'news-questions',
    category: 'News',
    topic: 'Brindlo',
    specialty: 2,
    petTypes: ['dog', 'cat'],
    keywords: ['questions', 'emergency'],
    expert: 'hannah',
    daysAgo: 1,
    helpful: 61,
    related: ['when-it-is-too-hot', 'when-spring-itches'],
    questions: [225, 238, 237],
    asked: [],
    body: `Behind nearly every question stands the same one: **does this have to be now?** Our vets picked the five worries that they read most often.

1. “He ate something.” *Call at once, and keep the wrapping.*
2. “He scratches his ears.” *This week.*
3. “She doesn’t eat.” *A cat after one day, a rabbit after half a day.*
4. “He limps.” *Today if he can’t put weight on it.*
5. “She goes to her box all the time.” *If nothing comes, now.*

## What helps us to help you

Write how old your pet is, since when it has been like this, and whether he eats and drinks. Add a photo in daylight. With that, most answers come without another question.`,
  },
  {
    id: 619,
    slug: 'foster-homes-for-summer',
    title: 'Shelters look for foster homes this summer',
    summary:
      'Six weeks, a quiet corner and a little patience: what it takes to give a pet a holiday from the shelter.',
    picture: 'news-foster',
    category: 'News',
    topic: 'Community',
    specialty: 5,
    petTypes: ['dog', 'cat'],
    keywords: ['shelter', 'foster', 'adoption'],
    expert: 'tomas',
    daysAgo: 5,
    helpful: 48,
    related: ['when-cat-meets-dog', 'your-puppys-first-night'],
    questions: [234, 222],
    asked: [],
    body: `In summer more pets arrive at shelters, and fewer people come to adopt. A foster home takes one of them in for a few weeks. He learns how a family lives, and somebody finds out whether he likes cats.

## What you need

- A room that can be closed, for the first days
- Time: an old cat needs less of it than a young dog
- Vaccinated pets, if you have some

The shelter mostly pays for food and the vet. Ask beforehand who decides in an emergency, and write down the number.

[lighttip]
**And if you can’t let him go?** That happens so often that shelters have a name for it: a foster failure. It’s the nicest way to fail.
[endtip]`,
  },
];
