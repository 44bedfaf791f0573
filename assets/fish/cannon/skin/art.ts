/*
 * Draws the pictures of each seat look from its skin recipe and gives each look a sheet of its
 * own. The sheets are then merged into one map, so the paths, which contain the look's id, must
 * stay distinct.
 */
import { type Art, numbered, ownSheet, trimmed, under } from '@game/assets/art';
import {
  _allCannonType,
  HouYiCannonType,
  type Look,
  netPath,
  SEAT_LOOKS,
  skinPath,
} from '@game/client/handle/Game/cannon/skinPaths';
import { aura, barrel, base, crest, flash, hub, plate, rail } from './recipe/body';
import { arrows, drawnBow } from './recipe/bow';
import { bullet, net } from './recipe/shots';
import { skinOf } from './recipe/skins';

/**
 * Appends the levels 0 to 2 to a prefix: barrel_ gives barrel_0, barrel_1 and barrel_2.
 */
const byLevel = (prefix: string, draw: Parameters<typeof numbered>[2]) => under(prefix, numbered(0, 2, draw));

function picturesOf(look: Look): Art {
  const skin = skinOf(look);
  const parts = Object.entries({ aura, flash, hub, plate, rail }).map(([name, draw]) => [name, draw(skin)]);
  // Later entries win, so the bow's barrels and arrows replace the ordinary ones drawn above them.
  // Where a condition is false, the spread adds nothing.
  const pictures = under(skinPath(look.id, ''), {
    ...Object.fromEntries(parts),
    base: trimmed(base(skin)),
    crest: trimmed(crest(skin)),
    ...byLevel('barrel_', level => trimmed(barrel(skin, level))),
    ...byLevel('bullet_', level => bullet(skin, level)),
    ...(look.kind === _allCannonType.HXCS && byLevel('base_', level => trimmed(base(skin, level)))),
    ...(look.kind === HouYiCannonType && { ...byLevel('barrel_', drawnBow), ...byLevel('bullet_', arrows) }),
  });
  // Other kinds share one net across their levels. The basic cannon gets one per level instead,
  // with sizes 120, 136 and 152.
  if (look.kind !== _allCannonType.PTP) return { ...pictures, [netPath(look.id)]: net(skin) };

  // The basic cannon's bullets tell the seats apart: gold under the id 0 for the own, blue for the other.
  return {
    ...pictures,
    ...byLevel(skinPath(0, 'bullet_'), level => bullet(skin, level)),
    ...byLevel(skinPath(look.id, 'bullet_'), level => bullet({ ...skin, light: '#7ad8ff' }, level)),
    ...byLevel(netPath(`${look.id}_`), level => net(skin, 120 + 16 * level)),
  };
}

export default Object.assign({}, ...SEAT_LOOKS.map(look => ownSheet(look.id, picturesOf(look)))) as Art;
