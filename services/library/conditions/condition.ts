import type { SceneName } from '../pictures/scenes.ts';
import type { Expert } from '../questions.ts';

/** Everything that the page about a disease shows. Longer texts are in Markdown. */
export interface Condition {
  slug: string;
  name: string;
  petType: 'dog' | 'cat';
  medicalTerm: string;
  picture: SceneName;
  expert: Expert;
  keywords: string[];
  summary: string;
  /** The most important facts, in a few words each. */
  atAGlance: {
    common: string;
    severity: string;
    diagnosis: string;
    timeToCure: string;
    treatment: string;
    prevention: string;
    contagious: string;
    labTests: string;
  };
  symptoms: string;
  diagnosis: string;
  causes: string;
  treatments: {
    atHome?: string;
    supportive?: string;
    medications?: string;
    procedures?: string;
    devices?: string;
    surgery?: string;
    specialists?: string;
  };
  cost: string;
  recovery: string;
  monitoring: string;
  prevention: string;
  questions: number[];
  articles: string[];
  /** Slugs of conditions of the same pet type. */
  similar: string[];
}
