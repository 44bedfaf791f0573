/*
 * Builds the 333 board's pictures from its title, colour and creature.
 */
import { greenTurtle } from '@game/assets/fish/fish/drawings/creatures';
import { boardArt } from '../centre/pageArt';

export default boardArt(333, ['捕鱼达人', '#1c7fb8', greenTurtle, 'fishing-pole', 'tropical-fish']);
