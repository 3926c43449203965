import type { SceneName } from '../pictures/scenes.ts';
import type { Expert } from '../questions.ts';

/**
 * Everything that the page about a medication shows. Longer texts are in Markdown. They never name a dose, because only
 * a vet who knows the pet can choose it.
 */
export interface Medication {
  slug: string;
  name: string;
  technicalTerm: string;
  drugType: string;
  picture: SceneName;
  expert: Expert;
  keywords: string[];
  summary: string;
  /** The most important facts, in a few words each. */
  atAGlance: {
    usedFor: string;
    otherNames: string;
    species: string;
    pregnancy: string;
    sideEffects: string;
    prescription: boolean;
    /** Whether the FDA has approved the medication for animals. */
    approved: boolean;
  };
  description: string;
  uses: string;
  howItWorks: string;
  dosage: string;
  forms: string;
  storage: string;
  results: string;
  missedDose: string;
  overdose: string;
  sideEffects: string;
  contraindications: string;
  interactions: string;
  precautions: string;
  labTests: string;
  articles: string[];
  questions: number[];
  similar: string[];
}

/** These three texts appear at the end of the page about every medication. */
export const sources =
  'Written by vets of Brindlo from the package leaflets for animals and current textbooks of pharmacology.';
export const manufacturers =
  'Several makers sell it. Ask for it by the name of the substance, and tell your vet if the tablets look different from the last ones.';
export const disclaimer =
  'This page helps you to understand a medicine that your vet has prescribed. It doesn’t replace the visit. Never start, stop or change a medicine on your own, and never give your pet one that was meant for people or for another pet.';
