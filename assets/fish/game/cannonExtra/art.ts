/*
 * Paints the pictures of the boss event, files them under one resource folder and adds its
 * lettering and icons. Figure joins a boss code with "Weapon" or "Ring" to find them, so the key
 * pattern must stay.
 */
import { adjust, emoji, lettering, under } from '@game/assets/art';
import { axe, bullKing, fireChild, fireRing, spear } from './drawings';

export default under('/fish/game/cannonExtra/res/', {
  hhe: adjust(fireChild(), { glow: '#ffe066' }),
  hheWeapon: spear(),
  hheRing: fireRing(),
  nmw: adjust(bullKing(), { glow: '#ff9df0' }),
  nmwWeapon: axe(),
  nmwRing: adjust(fireRing(), { hue: 250, scale: 1.1 }),
  entry: lettering('首领来袭', 96, { tone: 'gold' }),
  victory: lettering('降伏牛魔王', 84, { tone: 'gold' }),
  clock: emoji('alarm-clock', 40, { shadow: 2 }),
  recharge: emoji('money-bag', 60, { shadow: 3 }),
});
