/*
 * Makes the poster art for this event around a blue whale.
 */
import { blueWhale } from '@game/assets/fish/fish/drawings/hunters';
import { posterArt } from '../centre/pageArt';

export default posterArt(430, ['reef', '扫一扫', '#2f7fd0', blueWhale, 'mobile-phone', 'speech-balloon']);
