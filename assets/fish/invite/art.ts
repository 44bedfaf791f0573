/*
 * Paints the card that the share view of the invitation screen shows and fills in, with two fish,
 * the slogan and a blank white square.
 */
import { adjust, canvas, emoji, lettering, rect, under } from '@game/assets/art';

/**
 * The white square must stay at (218, 20), where inviteGift.tsx lays its 188 wide code picture. At
 * 204 it leaves a white margin of 8 on each side.
 */
export default under('fish/invite/res/', {
  card: canvas(
    [693, 320],
    rect([693, 320], ['#56d3ea', '#1b8cc9', '#0d5597'], { corner: 20, stroke: '#ffe680', strokeWidth: 4 }),
    emoji('spouting-whale', 150, { at: [-240, -56], flip: true }),
    emoji('tropical-fish', 76, { at: [-110, -96] }),
    lettering('一起来深海捕鱼', 52, { tone: 'gold', shadow: 3, at: [-116, 96] }),
    adjust(rect(204, '#ffffff', { corner: 14 }), { at: [218, 20] }),
  ),
});
