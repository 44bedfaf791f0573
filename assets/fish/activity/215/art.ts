import { PAGE_SIZE } from '../centre/measures';
import { livingPosterArt } from '../centre/pageArt';
import * as draw from './drawings';

export default livingPosterArt(215, {
  title: '私人房卡',
  color: '#c9782e',
  thing: 'house',
  host: draw.bellhop,
  scene: draw.lobby(PAGE_SIZE),
});
