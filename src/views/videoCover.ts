import './videoCover.scss';

/** A picture that plays a video when pressed: `videoCover({ video, picture, about: title })`, markup. */
export { default as videoCover } from './videoCover.html?template';
