import bar from './steps.html?template';

export type BookingStep = 'location' | 'service' | 'provider' | 'date';

const steps: BookingStep[] = ['location', 'service', 'provider', 'date'];

export const stepAfter = (step: BookingStep): BookingStep => steps[steps.indexOf(step) + 1]!;

/** Shows how far people are. */
export const stepsBar = (step: BookingStep): string => bar({ steps, step });

type PetId = string | number | undefined;

const withPet = (address: string, pet: PetId): string =>
  pet ? `${address}?id=${encodeURIComponent(pet)}` : address;

export const stepAddress = (step: BookingStep, pet: PetId): string => withPet(`/appointment/${step}/`, pet);

/** Where people come out once they have an appointment, or asked for one. */
export const addressAfterBooking = (pet: PetId): string => (pet ? withPet('/pet/profile/', pet) : '/');

/** Whoever opens a later step without what the earlier ones ask begins with the first. */
export function startOver(pet: PetId): undefined {
  app.navigate(stepAddress('location', pet), { replace: true });
}
