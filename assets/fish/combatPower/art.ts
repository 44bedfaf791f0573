/*
 * Draws the pictures of the combat power views. Those of the strip go on a sheet of their own,
 * apart from the emblem and the icons of the five sources.
 */
import { emoji, icon, lettering, medallion, ownSheet, under } from '@game/assets/art';

export default under('fish/combatPower/res/', {
  // The hall shows these without the view.
  ...ownSheet('strip', {
    power: lettering('战力', 28, { tone: 'gold' }),
    ownPower: lettering('当前战力', 28, { tone: 'gold' }),
    fire: emoji('fire', 56),
    monster: emoji('squid', 52),
  }),
  emblem: medallion(emoji('crossed-swords', 96), 150, 'red'),
  wing: icon('wing'),
  artifact: icon('crystal-ball'),
  cannon: icon('bomb'),
  task: icon('trophy'),
  title: icon('military-medal'),
});
