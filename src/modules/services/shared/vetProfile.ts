import './vetProfile.scss';

/** Returns the HTML that introduces a vet: `vetProfile({ name, picture, biography, honors, college })`. */
export { default as vetProfile } from './vetProfile.html?template';
