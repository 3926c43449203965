import bar from './steps.html?template';

export type BookingStep = 'location' | 'service' | 'provider' | 'date';

const steps: BookingStep[] = ['location', 'service', 'provider', 'date'];

export const stepAfter = (step: BookingStep): BookingStep => steps[steps.indexOf(step) + 1]!;

/** Returns the HTML of the progress bar, with the present step marked. */
export const stepsBar = (step: BookingStep): string => bar({ steps, step });

type PetId = string | number | undefined;

const withPet = (address: string, pet: PetId): string =>
  pet ? `${address}?id=${encodeURIComponent(pet)}` : address;

export const stepAddress = (step: BookingStep, pet: PetId): string => withPet(`/appointment/${step}/`, pet);

/** Returns the address of the page that opens after owners have booked or requested an appointment. */
export const addressAfterBooking = (pet: PetId): string => (pet ? withPet('/pet/profile/', pet) : '/');

/** Opens the first step of a booking. Needed when owners open a later step without the choices of the earlier ones. */
export function startOver(pet: PetId): undefined {
  app.navigate(stepAddress('location', pet), { replace: true });
}
