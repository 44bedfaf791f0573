/*
 * Names the pictures shared by the season's plays: an experience medal, a lantern and one icon for
 * each group.
 */
import { emoji, lettering, medallion, numbered, under } from '@game/assets/art';

/**
 * The position is the picture's number, counted from 0 with the last one included: the fishing
 * pole is 0 and the money bag 3. Add new ones at the end, or the others are renumbered.
 */
const GROUPS = ['fishing-pole', 'bomb', 'crossed-swords', 'money-bag'];

export default under('fish/Season/public/', {
  exp: medallion(lettering('经验', 30), 80, 'teal'),
  lantern: emoji('red-paper-lantern', 60),
  ...under(
    'group',
    numbered(0, GROUPS.length - 1, index => emoji(GROUPS[index], 110, { shadow: true })),
  ),
});
