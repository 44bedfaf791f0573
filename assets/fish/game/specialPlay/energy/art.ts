/*
 * Draws everything the energy events need, from one table of looks with an entry per event type.
 * For each type the figure is drawn once, and its layers then serve the portrait, the badge and
 * the separate body parts that the eating clip moves. The pictures go to two folders, one for the
 * event's own pages and one for the widget and the meal, and are merged into a single map at the
 * end.
 */
import {
  adjust,
  type Art,
  canvas,
  circle,
  emoji,
  type EventLook,
  layers,
  medallion,
  mix,
  ownSheet,
  type Picture,
  plate,
  star,
  toneFrom,
  under,
} from '@game/assets/art';
import { packLook } from '@game/assets/fish/activity/kit/packLook';
import { type Figure, shrunk, whenCaught } from '@game/assets/fish/fish/drawings/figures/strokes';
import { drawing } from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import * as bazaar from '@game/assets/fish/activity/bazaar/scenes';
import { bamboo, ice, leaf, meadow, petal, snow, snowflake, timber, wood } from '@game/assets/fish/activity/kit/place';
import { boomFolderOf, ENERGY_PLAYS, ENERGY_TYPES, type EnergyType } from '@game/common/data/energyPlays';
import { bananaPeel, hamster, littleSnowman, melonRind, monkey, peachSprite, snowMonster } from './eaters';

/**
 * The centres lie about 42 from the middle and 120 degrees apart, on the drawn circle of diameter
 * 84, so the group stays balanced while it spins round its centre.
 */
const stars = canvas(
  120,
  circle(84, '#ffffff00', { stroke: '#fff3a0', strokeWidth: 3 }),
  ...(
    [
      [0, 42],
      [-36, -21],
      [36, -21],
    ] as const
  ).map(at => star(34, ['#fff6b0', '#ffb41c'], { stroke: '#a85a08', strokeWidth: 2, at })),
);

interface Look extends Pick<EventLook, 'ground' | 'drift' | 'stuff'> {
  /**
   * The layers must share one origin, since they are drawn apart and stacked again on the stage.
   */
  draw(): Figure;
  /** The name on its icon, where the whole is too long for that. */
  short?: string;
  /**
   * An emoji name, used for the token, the meal, the energy segments and the food in the portrait.
   */
  food: string;
  /**
   * The source of both the frame's tone and the paper's tint.
   */
  colour: string;
  /** The letters of the title, from top to bottom. */
  letters: string[];
  scene(): Picture;
  stall(): Picture;
  /**
   * Each key becomes a file name beside the meal's pictures. `piece` is what the eater leaves
   * behind and `stars` is for the dizziness, so a type without them can't use those parts.
   */
  more?: Record<string, Picture>;
}

/**
 * The record type makes the compiler demand a look for each energy type. Scenes, stalls and
 * figures are given as functions, which `playArt` calls.
 */
const LOOKS: Record<EnergyType, Look> = {
  401: {
    draw: hamster,
    short: '寻瓜大战',
    food: 'watermelon',
    colour: '#2fa85a',
    letters: ['#ffffff', '#ffb0b4', '#ff4a5c'],
    scene: bazaar.melonField,
    ground: meadow('#6cb848', ['#ffffff'], [emoji('watermelon', 90), 84, 70]),
    drift: leaf('#6cc048'),
    stuff: timber,
    stall: bazaar.melonStall,
    more: { piece: drawing([110, 84], melonRind()), stars },
  },
  406: {
    draw: monkey,
    food: 'banana',
    colour: '#d98a1c',
    letters: ['#fffbd0', '#ffe83a', '#ffb414'],
    scene: bazaar.jungle,
    ground: meadow('#a8b83c', ['#ffd23c', '#ff7a5a'], [emoji('banana', 90), 84, 70]),
    drift: leaf('#d8c83c'),
    stuff: bamboo,
    stall: bazaar.bananaStall,
    more: { piece: drawing([116, 96], bananaPeel()) },
  },
  411: {
    draw: () => shrunk(snowMonster(), 0.9),
    food: 'shaved-ice',
    colour: '#4a90e0',
    letters: ['#ffffff', '#d0f4ff', '#74c4ff'],
    scene: bazaar.blizzardCave,
    ground: snow(bazaar.crystals(0, 14, 0.34), [drawing([200, 210], littleSnowman()), 78, 54]),
    drift: snowflake(),
    stuff: ice,
    stall: bazaar.snowStall,
    more: { piece: drawing([200, 210], littleSnowman()) },
  },
  413: {
    draw: peachSprite,
    food: 'peach',
    colour: '#e8608a',
    letters: ['#fffbe0', '#ffd8c0', '#ff9cc0'],
    scene: bazaar.peachGrove,
    ground: meadow('#8cc860', ['#ff8fb8', '#ffffff'], [emoji('peach', 90), 84, 62]),
    drift: petal('#ff9cc0'),
    stuff: wood,
    stall: bazaar.peachStall,
  },
};

function playArt(type: EnergyType): Art {
  // What is left in `place` is `ground`, `drift` and `stuff`, which pass to `packLook` untouched.
  // A new field in `Look` would end up there too unless it is named here.
  const { draw, short, food, colour, letters, scene, stall, more, ...place } = LOOKS[type];
  const [figure, frame] = [draw(), toneFrom(colour)];
  // All body layers get the same 300 by 300 canvas, so head, body and paws line up without offsets
  // of their own.
  const layer = (...inks: string[]) => drawing([300, 300], ...inks);
  // At 0.33 the 300 square is 99 wide, more than the canvas of 76, but mostly its empty margin
  // falls outside: the hamster's whiskers at 110 come to about 36, within the half width of 38.
  const head = canvas(76, adjust(layer(figure.head), { scale: 0.33, at: [0, -15] }));
  return {
    ...packLook(`fish/activity/${type}`, {
      title: ENERGY_PLAYS[type].name,
      short,
      letters: { fill: letters, edge: frame.edge },
      backdrop: scene(),
      ...place,
      frame,
      paper: mix(colour, '#fffdf4', 0.92),
      figure: layers(portrait(figure), emoji(food, 100, { at: [0, -60] })),
      token: emoji(food, 96),
      sideType: type,
    }),
    ...under(`fish/activity/${type}/`, { stall: stall() }),
    ...under(`${boomFolderOf(type)}/res/`, {
      ...ownSheet('widget', {
        badge: medallion(head, 80, frame),
        panel: plate([80, 56], frame, { corner: 22 }),
        segment: emoji(food, 38),
      }),
      body: layer(figure.back, figure.body),
      head: layer(figure.head),
      sated: layer(whenCaught(figure.head)),
      paws: layer(figure.arm),
      food: emoji(food, 124, { shadow: 3 }),
      ...more,
    }),
  };
}

/**
 * With equal keys the later type would win, so paths have to differ between types.
 */
export default Object.assign({}, ...ENERGY_TYPES.map(playArt)) as Art;
