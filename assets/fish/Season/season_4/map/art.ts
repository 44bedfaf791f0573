/*
 * Draws one land for each chapter, numbered from 1 as scene expects.
 */
import { numbered, oneByOne, under } from '@game/assets/art';
import { CHAPTERS } from '../parts/look';
import { scene } from './scenes';

export default oneByOne(under('/fish/Season/season_4/map/', numbered(1, CHAPTERS.length, scene)));
