import { catConditions } from './cats.ts';
import type { Condition } from './condition.ts';
import { dogConditions } from './dogs.ts';

export type { Condition };

export const conditions: Condition[] = [...dogConditions, ...catConditions];
