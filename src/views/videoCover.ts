import './videoCover.scss';

/** Returns the HTML of a picture that plays a video on a click: `videoCover({ video, picture, about: title })`. */
export { default as videoCover } from './videoCover.html?template';
