/*
 * Supplies the exit dialog folder with two emoji icons and a glowing golden shark.
 */
import { adjust, emoji, under } from '@game/assets/art';
import { goldenShark } from '../../fish/drawings/hunters';

export default under('fish/game/exit/', {
  online: emoji('wrapped-gift', 96, { shadow: 3 }),
  relief: emoji('ring-buoy', 96, { shadow: 3 }),
  bigFish: adjust(goldenShark(), { glow: '#ffe066' }),
});
