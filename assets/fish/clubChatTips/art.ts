/*
 * Paints the round chat button from a disc, a speech balloon, the club's crest at about a quarter
 * of its size and a caption.
 */
import { adjust, canvas, colors, disc, emoji, lettering } from '@game/assets/art';
import { crest } from '../club/drawings';

export default {
  'fish/clubChatTips/bubble': canvas(
    76,
    disc(60, 'bronze', { shadow: 2 }),
    emoji('speech-balloon', 42, { at: [0, 7] }),
    adjust(crest(), { scale: 0.26, at: [0, 9] }),
    lettering('群聊', 18, { fill: colors.white, edge: colors.night, at: [0, -21] }),
  ),
};
