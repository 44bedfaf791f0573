/*
 * Makes the board pictures of activity 443 from a title, a colour and drawings.
 */
import { butterflyfish } from '@game/assets/fish/fish/drawings/reefFish';
import { boardArt } from '../centre/pageArt';

export default boardArt(443, ['连环挑战', '#c2571a', butterflyfish, 'old-key', 'chains']);
