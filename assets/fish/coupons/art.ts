/*
 * Draws the pictures of the coupon dialogs and the icon of the double card.
 */
import { canvas, emoji, lettering, path, sparkle, under } from '@game/assets/art';
import { card, propIcons } from '@game/assets/art/props/looks';
import { props } from '@game/common/props/coupons';

/**
 * Three of these with different offsets and angles make up the fan of tickets.
 */
const ticket = (x: number, y: number, rotate: number) =>
  emoji('admission-tickets', 84, { at: [x, y], rotate, outline: '#ffffff', shadow: 2 });

const pictures = under('/fish/coupons/res/', {
  tickets: canvas(
    140,
    ticket(-18, 14, 32),
    ticket(18, 10, -20),
    ticket(0, -16, 6),
    sparkle(30, '#fff', { at: [42, 42] }),
  ),
  arrow: path([64, 56], 'M4 18H32V4L60 28 32 52V38H4Z', ['#ffe680', '#f7a01c'], { stroke: '#a85a08', strokeWidth: 3 }),
  title: lettering('充值成功', 72, { tone: 'gold', shadow: 4 }),
});

/**
 * The icon is keyed by the prop's id, so it follows the props table if that id changes.
 */
export default { ...pictures, ...propIcons({ [props.DOUBLE_CARD.id]: card('red', 'coin', 'x2') }) };
