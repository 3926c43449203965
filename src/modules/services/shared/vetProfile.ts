import './vetProfile.scss';

/** A vet to get to know: `vetProfile({ name, picture, biography, honors, college })`, markup. */
export { default as vetProfile } from './vetProfile.html?template';
