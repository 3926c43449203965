import './videoCover.scss';

/**
 * Returns the HTML of a picture that plays a video when people click it: `videoCover({ video, picture, about: title
 * })`.
 */
export { default as videoCover } from './videoCover.html?template';
