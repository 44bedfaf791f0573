/*
 * Builds activity 225's poster art; the host goes in as a function, the scene as a finished
 * picture.
 */
import { PAGE_SIZE } from '../centre/measures';
import { livingPosterArt } from '../centre/pageArt';
import * as draw from './drawings';

export default livingPosterArt(225, {
  title: '道具狂欢',
  color: '#ef8a1c',
  thing: 'rocket',
  host: draw.juggler,
  scene: draw.circus(PAGE_SIZE),
});
