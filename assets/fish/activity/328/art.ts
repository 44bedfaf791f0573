/*
 * Draws the board's art and the three pictures for the button in a row.
 */
import { type Art, captioned, type Size, type ToneName, under, unplated } from '@game/assets/art';
import { lobster } from '@game/assets/fish/fish/drawings/creatures';
import { boardArt } from '../centre/pageArt';

/**
 * The three pictures share this size, so the button keeps its shape when its frame changes between
 * claim, toCome and over.
 */
const SIZE: Size = [132, 56];
const button = (text: string, tone: ToneName) => captioned(text, SIZE, tone);

export default {
  ...boardArt(328, ['航海补给站', '#1f8fb8', lobster, 'package', 'anchor']),
  ...under('/fish/activity/328/', {
    claim: button('领取', 'go'),
    toCome: unplated('未到站', SIZE),
    over: unplated('已离站', SIZE),
  }),
} satisfies Art;
