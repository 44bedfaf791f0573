/*
 * Gathers the mecha campaign's pictures into one table from picture path to picture, which the
 * views then ask for by string. Drawings come from the sibling modules, are scaled or put on
 * canvases here, and get their path prefix from under. Keys must match the strings in the views:
 * bay becomes the image folder's bay, which the selection card names. Since the parts are spread
 * in turn, a later entry replaces an earlier one with the same key.
 */
import { adjust, canvas, lettering, medallion, under } from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { packLook } from '@game/assets/fish/activity/kit/packLook';
import { flameMecha, frostMecha, thunderMecha } from '@game/assets/fish/fish/drawings/figures/monsters';
import { shrunk } from '@game/assets/fish/fish/drawings/figures/strokes';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/mecha';
import { spark } from '@game/assets/fish/activity/kit/place';
import * as draw from './drawings';
import { monsterPictures } from './monsters';
import { image, look } from './parts/look';
import { worldMap } from './worldMap';

/**
 * The order is relied on by position: index 0 is paired with hong, 1 with lan and 2 with huang,
 * and union puts index 1 in the middle. Reordering would swap the portraits but leave the
 * nameplates where they are.
 */
const mechas = [flameMecha(), frostMecha(), thunderMecha()].map(mecha => portrait(shrunk(mecha, 0.96)));

/** Two looks of each name: over the portrait, and in the factory's rows. */
const nameplates = (key: string, colour: string, text: string, fill: string[], edge: string) => ({
  [`name_${key}`]: lettering(text, 34, { fill, edge, outline: '#ffffff' }),
  [`name_${colour}`]: lettering(text, 28, { fill, edge }),
});

/**
 * Monster keys count from 1 while the array counts from 0, so the first monster gives m1 for its
 * head and body1 for its whole figure.
 */
export default {
  ...packLook(look, {
    title: '机甲霸主',
    letters: { fill: ['#ffffff', '#8af0ff', '#2a9af0'], edge: '#0c1f4a' },
    backdrop: draw.hangar(),
    ground: draw.gangway(),
    drift: spark('#7af0ff'),
    frame: { top: '#4a6ac0', bottom: '#1c2c66', rim: '#7af0ff', edge: '#0c1638', ink: '#ffffff' },
    paper: '#eef4ff',
    figure: mechas[0],
    token: draw.emblem(),
  }),
  ...propIcons({
    [props.FUEL.id]: shiny(draw.fuelCan()),
    [props.CORE.id]: shiny(draw.core()),
    [props.PART.id]: shiny(draw.part()),
  }),
  ...under(`${image}/`, {
    ...Object.fromEntries(
      ['hong', 'lan', 'huang'].map((key, index) => [
        key,
        canvas(186, adjust(mechas[index], { scale: 0.6, at: [0, 4] })),
      ]),
    ),
    ...nameplates('hong', 'red', '烈焰战神', ['#ffe0c0', '#ff6a3c'], '#7a1408'),
    ...nameplates('lan', 'blue', '寒霜守卫', ['#e8fcff', '#3aa8ff'], '#0c2c6a'),
    ...nameplates('huang', 'yellow', '雷霆先锋', ['#fffbd0', '#ffb81c'], '#7a4208'),
    bay: draw.bay(396, 100),
    berth: draw.bay(240, 92),
    battleground: draw.battleground(),
    worldMap: worldMap(),
    wheel: draw.wheel(),
    pointer: draw.pointer(),
    darkPad: draw.darkPad(),
    litPad: draw.litPad(),
    impact: draw.impact(),
    union: draw.union(mechas),
    emblem: canvas(76, adjust(draw.emblem(), { scale: 0.8 })),
    exp: medallion(lettering('经验', 30), 80, 'teal'),
  }),
  ...under(
    `${look}/monster/`,
    Object.fromEntries(
      monsterPictures.flatMap(({ whole, head }, index) => [
        [`m${index + 1}`, head],
        [`body${index + 1}`, whole],
      ]),
    ),
  ),
};
