/*
 * Assembles the event's table of pictures, keyed by resource path. The shared eventLook set, the
 * prop icons, the event's own pictures and the shop packs are spread into one object. Prefabs
 * reach these pictures by the same paths written as strings, so a key renamed here must be renamed
 * there too.
 */
import { shrunk } from '@game/assets/fish/fish/drawings/figures/strokes';
import { BACKDROP_SIZE, captioned, eventLook, icon, oneByOne, plate, sliced, under, unplated } from '@game/assets/art';
import { propIcons } from '@game/assets/art/props/looks';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/activity345';
import * as draw from './drawings';
import { look } from './parts/look';

const cell = (top: string, bottom: string, rim: string) =>
  sliced(plate([90, 90], { top, bottom, rim, edge: bottom, ink: '#ffffff' }, { corner: 18, foot: 0 }), 24);

/**
 * Keys are partly computed. The layer coils becomes monster-coils under the look folder, and the
 * first pack, at index 0, becomes xiariazuozhan1, the name that the gift prefab also builds from
 * its slot index.
 */
export default {
  ...eventLook(look, {
    title: '远航大探险',
    letters: { fill: ['#ffffff', '#fff0b0', '#ffb42a'], edge: '#0c3a7a' },
    backdrop: draw.seaChart(BACKDROP_SIZE),
    frame: { top: '#c8803c', bottom: '#7a4018', rim: '#ffe2a4', edge: '#4a220a', ink: '#ffffff' },
    paper: '#fff2d4',
    figure: portrait(shrunk(draw.captain(), 0.94)),
    token: draw.compass(),
  }),
  ...propIcons({
    [props.MERIT.id]: icon(draw.compass()),
    [props.HARPOON.id]: icon(draw.harpoon()),
    [props.PERMIT.id]: icon(draw.permit()),
  }),
  ...under(`${look}/`, {
    ...draw.islands,
    ...Object.fromEntries(Object.entries(draw.monsterLayers).map(([layer, picture]) => [`monster-${layer}`, picture])),
    storm: draw.storm([904, 484]),
    harpoon: draw.harpoon(),
    notYet: unplated('未到', [120, 46]),
    grade1: captioned('普通', [74, 34], 'go'),
    grade2: captioned('稀有', [74, 34], 'purple'),
    grade3: captioned('传说', [74, 34], 'orange'),
    loot0: cell('#7ab8f0', '#3a78c8', '#c8e8ff'),
    loot1: cell('#c88af8', '#7a3ad0', '#ecd0ff'),
    loot2: cell('#ffd25a', '#f08a1c', '#fff4b8'),
  }),
  ...oneByOne(
    under(
      'fish/common3/mall/',
      Object.fromEntries(draw.packs.map((picture, index) => [`xiariazuozhan${index + 1}`, picture])),
    ),
  ),
};
