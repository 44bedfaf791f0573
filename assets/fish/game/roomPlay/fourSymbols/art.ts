/*
 * Draws the shared pictures of the four symbols rooms: the doors and heroes, the orbs, elixirs and
 * furnace, and the notices in gold letters. Many names end in an index or a room name, so the
 * order of the lists here settles which picture is which. The item icons are keyed by prop id
 * instead.
 */
import {
  adjust,
  canvas,
  clip,
  glow,
  layers,
  lettering,
  ownSheet,
  type Picture,
  plate,
  rays,
  rect,
  tones,
  under,
} from '@game/assets/art';
import { propIcons, shiny } from '@game/assets/art/props/looks';
import { pearlDragon } from '@game/assets/fish/fish/drawings/figures/dragons';
import { roseFinch } from '@game/assets/fish/fish/drawings/figures/monsters';
import { flame } from '@game/assets/fish/fish/drawings/figures/strokes';
import { surf } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import { at, drawing, times } from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { props } from '@game/common/props/fourSymbols';
import { medal } from './azureDragon/drawings';
import { ELEMENTS, elixir, furnace, furnaceLid, orb, seal } from './drawings';
import { DOOR_SIZE, RES, type RoomName, ROOMS } from './parts/look';

/** By the kind of elixir, from 1. */
const ELIXIR_COLOURS = ['#b08ad8', '#3cc0e8', '#4ad06a', '#ffc21a', '#ff5a7a'];

/**
 * Three crests 140 apart, with the middle one 14 lower so that the row doesn't look level.
 */
const waves = drawing(
  [400, 160],
  times(3, i => at([-140 + i * 140, -70 + (i % 2) * 14, 0.95], surf('#35c8e8'))),
);
/**
 * Nine flames 45 apart, from -180 to 180. The size switches between 1.9 and 2.5, and the turn goes
 * from -16 at the left through 0 in the middle to 16 at the right.
 */
const flames = drawing(
  [400, 160],
  times(9, i => flame(-180 + i * 45, 62, 1.9 + (i % 2) * 0.6, (i - 4) * 4)),
);

/**
 * `sky` serves twice, as the lowest layer and as the clip, so the rays, the seal and the ground
 * all end at the door's rounded corners. The colours come from the room's own entry in `ROOMS`.
 */
function door(room: RoomName, ground: Picture): Picture {
  const { tone, light } = ROOMS[room];
  const { bottom, edge } = tones[tone];
  const sky = rect(DOOR_SIZE, [edge, bottom, edge], { corner: 34 });
  const scene = layers(
    sky,
    rays(520, light, { at: [0, 70], opacity: 0.5 }),
    adjust(seal(), { at: [0, 60], tint: light, opacity: 0.5 }),
    adjust(ground, { at: [0, -135] }),
  );
  // The gold border is laid on after the clip, which therefore can't cut into it, and the 12 added
  // to the canvas leaves 6 on each side for the stroke.
  return canvas(
    [DOOR_SIZE[0] + 12, DOOR_SIZE[1] + 12],
    clip(scene, sky),
    rect(DOOR_SIZE, 'none', { corner: 34, stroke: '#ffd86a', strokeWidth: 6 }),
  );
}

/**
 * Numbers the pictures from 0 in the order of `ELEMENTS`: the name `on` gives `on0`, `on1` and so
 * on. Reordering the elements renumbers the three sets together.
 */
const perElement = (name: string, draw: (element: (typeof ELEMENTS)[number]) => Picture) =>
  Object.fromEntries(ELEMENTS.map((element, index) => [name + index, draw(element)]));

const notice = (text: string) => lettering(text, 46, { tone: 'gold' });

/**
 * The four orb props are matched to `ELEMENTS` by position, so both lists must keep the same order
 * or an item gets another element's orb. The elixirs count from 1, unlike the orbs: the first
 * colour is `elixir1` and the fifth `elixir5`. The `off` orbs are the same drawings as the `on`
 * ones, brightened and drained of colour.
 */
export default {
  ...propIcons({
    [props.MEDAL.id]: shiny(medal()),
    ...Object.fromEntries(
      [props.JIN, props.MU, props.SHUI, props.HUO].map(({ id }, index) => [id, shiny(orb(ELEMENTS[index]))]),
    ),
  }),
  ...under(RES, {
    doorAzureDragon: door('AzureDragon', waves),
    doorRoseFinch: door('RoseFinch', flames),
    heroAzureDragon: portrait(pearlDragon()),
    heroRoseFinch: portrait(roseFinch()),
    ...ownSheet('room', {
      ...perElement('on', element => adjust(orb(element), { scale: 0.66 })),
      ...perElement('off', element => adjust(orb(element), { scale: 0.66, brightness: 2.2, saturate: 0.3 })),
      ...perElement('light', ([, colour]) => glow(84, colour)),
      tray: plate([120, 60], { ...tones.navy, rim: '#ffd86a' }, { corner: 26, gloss: 0, foot: 0, rim: 2.5 }),
      ribbon: rect([320, 44], { across: ['#04204a00', '#04204add 0.2', '#04204add 0.8', '#04204a00'] }),
      lid: furnaceLid(),
      ...Object.fromEntries(ELIXIR_COLOURS.map((colour, index) => [`elixir${index + 1}`, elixir(colour)])),
      status0: lettering('距离降临', 21, { fill: '#ffffff', edge: '#04204a' }),
      status1: lettering('距离离开', 21, { fill: '#ffe680', edge: '#8a1214' }),
    }),
    furnace: furnace(),
    seal: seal(),
    ...ownSheet('notices', {
      notice0: notice('BOSS即将离开'),
      notice1: notice('BOSS已经离开'),
      notice2: notice('提高炮倍奖励更多'),
    }),
  }),
};
