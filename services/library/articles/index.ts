/*
 * Joins the nine topic lists into one array and passes the Article type on, so that importers can
 * take both from here.
 */
import type { Article } from './article.ts';
import { behaviorArticles } from './behavior.ts';
import { careArticles } from './care.ts';
import { healthArticles } from './health.ts';
import { newsArticles } from './news.ts';
import { nutritionArticles } from './nutrition.ts';
import { popularArticles } from './popular.ts';
import { preventionArticles } from './prevention.ts';
import { symptomArticles } from './symptoms.ts';
import { weightArticles } from './weight.ts';

/**
 * The word type matters: Article has no value at run time, and tools that compile one file at a
 * time can't tell that from a plain re-export.
 */
export type { Article };

/**
 * Spreading copies references, so these are the same record objects as in the nine lists, and a
 * change to one shows in both places. Order is list by list, then as written within each: ids 618
 * and 619 from the news come first, then 606. Nothing here sorts by daysAgo or drops a repeated id
 * or slug. A new topic list has to be imported and spread here to be part of the array.
 */
export const articles: Article[] = [
  ...newsArticles,
  ...healthArticles,
  ...preventionArticles,
  ...nutritionArticles,
  ...behaviorArticles,
  ...careArticles,
  ...symptomArticles,
  ...weightArticles,
  ...popularArticles,
];
