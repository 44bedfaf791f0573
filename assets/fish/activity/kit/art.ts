/*
 * Draws three bordered gradient plates and a blurred glow, sliced with borders wider than the
 * corner radius of 18 so that stretching keeps the corners intact.
 */
import { adjust, canvas, rect, sliced, under } from '@game/assets/art';

const row = (top: string, bottom: string, stroke: string) =>
  sliced(rect(96, [top, bottom], { corner: 18, stroke }), 20);

export default under('fish/activity/kit/', {
  first: row('#fff8cf', '#ffd65e', '#f0a020'),
  second: row('#ffffff', '#d3deee', '#9db1cc'),
  third: row('#fff0e0', '#f5c69c', '#d08a50'),
  halo: sliced(canvas(112, adjust(rect(56, '#ffb02e', { corner: 18 }), { blur: 9 })), 50),
});
