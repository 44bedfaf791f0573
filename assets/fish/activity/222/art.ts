/*
 * Hands the shared poster builder this page's title, colour, frog and pond.
 */
import { PAGE_SIZE } from '../centre/measures';
import { livingPosterArt } from '../centre/pageArt';
import * as draw from './drawings';

export default livingPosterArt(222, {
  title: '绿钻雨',
  color: '#14a085',
  thing: 'gem-stone',
  host: draw.frog,
  scene: draw.pond(PAGE_SIZE),
});
