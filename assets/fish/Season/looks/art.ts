import {
  adjust,
  canvas,
  clip,
  eventLook,
  glow,
  icon,
  type Layer,
  lettering,
  medallion,
  type Mood,
  ownSheet,
  type Picture,
  plate,
  rays,
  rect,
  type Ruin,
  seascape,
  type Size,
  sunken,
  toneFrom,
} from '@game/assets/art';
import * as ruins from '@game/assets/art/backgrounds/ruins';
import { propIcons } from '@game/assets/art/props/looks';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';
import * as heaven from '@game/assets/fish/fish/drawings/figures/heaven';
import * as kingdoms from '@game/assets/fish/fish/drawings/figures/kingdoms';
import * as marsh from '@game/assets/fish/fish/drawings/figures/marsh';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { seasonLook, SEASONS } from '@game/common/data/seasons';
import { props } from '@game/common/props/seasons';

interface Face {
  /** The colour of its frames and letters. */
  color: string;
  paper: string;
  hero(): Figure;
  emblem: string;
  /** What has sunk on the left of its sea, and on the right. */
  ruins: readonly [left: Ruin, right: Ruin];
  mood: Mood;
}

/** By season: a snowy temple, a tavern below the ridge, a peach garden, the road to the throne … */
const FACES: Record<number, Face> = {
  1: {
    color: '#3f86d8',
    paper: '#f3f9ff',
    hero: marsh.spearMaster,
    emblem: 'snowflake',
    ruins: [ruins.frozenKeep, ruins.dragonPalace],
    mood: {
      water: ['#eaf8ff', '#8fc4ea', '#3f6fae', '#172c5c'],
      weed: '#bfe8ff',
      coralHue: 170,
      seed: 101,
    },
  },
  2: {
    color: '#d9772a',
    paper: '#fff6e6',
    hero: marsh.tigerSlayer,
    emblem: 'tiger-face',
    ruins: [ruins.waterTown, ruins.waterTown],
    mood: {
      water: ['#ffe3a0', '#e89a4a', '#96502e', '#3c1e22'],
      light: '#fff3c0',
      weed: '#c8d048',
      coralHue: 20,
      seed: 102,
    },
  },
  3: {
    color: '#d64f7a',
    paper: '#fff4f4',
    hero: kingdoms.guanYu,
    emblem: 'cherry-blossom',
    ruins: [ruins.dragonPalace, ruins.waterTown],
    mood: {
      water: ['#ffe2ea', '#f29ab8', '#a04a8a', '#3c1c58'],
      light: '#fff6dc',
      weed: '#ff9ec7',
      coralHue: -40,
      seed: 103,
    },
  },
  4: {
    color: '#8a4fd8',
    paper: '#f9f3ff',
    hero: kingdoms.caoCao,
    emblem: 'crown',
    ruins: [ruins.mermaidPalace, ruins.arena],
    mood: {
      water: ['#f0d8ff', '#a878e8', '#5634a8', '#1e124e'],
      light: '#ffe9a8',
      weed: '#c89aff',
      coralHue: 230,
      seed: 104,
    },
  },
  1005: {
    color: '#2f9a6a',
    paper: '#f2fbee',
    hero: kingdoms.liuBei,
    emblem: 'world-map',
    ruins: [ruins.dragonPalace, ruins.arena],
    mood: {
      water: ['#dcf8d0', '#6cc898', '#26787a', '#0c3446'],
      light: '#fffbd0',
      weed: '#8fe07a',
      coralHue: -30,
      seed: 105,
    },
  },
  5: {
    color: '#d2402e',
    paper: '#fff5ea',
    hero: kingdoms.zhouYu,
    emblem: 'fire',
    ruins: [ruins.galleonWreck, ruins.longship],
    mood: {
      water: ['#ffcf8a', '#ee6a3c', '#8a2440', '#2c1038'],
      light: '#ffe28a',
      weed: '#ff8a3c',
      coralHue: 10,
      seed: 106,
    },
  },
  1006: {
    color: '#c8901c',
    paper: '#fffaea',
    hero: kingdoms.zhangFei,
    emblem: 'crossed-swords',
    ruins: [ruins.pyramid, ruins.arena],
    mood: {
      water: ['#fff0b0', '#d8b04a', '#7a6a3a', '#2c2a30'],
      light: '#fffbe0',
      weed: '#d8d060',
      coralHue: 35,
      seed: 107,
    },
  },
  6: {
    color: '#1f9ab0',
    paper: '#effbfb',
    hero: kingdoms.luBu,
    emblem: 'trophy',
    ruins: [ruins.waterTown, ruins.dragonPalace],
    mood: {
      water: ['#c8fff2', '#3cc0c8', '#1a6a94', '#0c2850'],
      light: '#ffeeb0',
      weed: '#7af0d0',
      coralHue: 140,
      seed: 108,
    },
  },
  1007: {
    color: '#5a6ee8',
    paper: '#f4f5ff',
    hero: heaven.monkeyKing,
    emblem: 'cloud',
    ruins: [ruins.skyGate, ruins.skyGate],
    mood: {
      water: ['#fff0c8', '#b8b0f8', '#5a5ad0', '#1c1c68'],
      light: '#fff6c8',
      weed: '#d0c8ff',
      coralHue: 210,
      seed: 109,
    },
  },
};

function faceOf(id: number, title: string) {
  const { color, paper, hero, emblem, ruins: sides, mood } = FACES[id];
  const frame = toneFrom(color);
  return eventLook(seasonLook(id), {
    title,
    letters: { fill: ['#ffffff', '#fff3c0 0.45', '#ffc93c'], edge: frame.edge },
    backdrop: seascape({ ...mood, ruin: ruins.aside(...sides) }),
    frame,
    paper,
    figure: portrait(hero()),
    token: medallion(emblem, 92, 'gold'),
  });
}

/** The season's scene behind the hall's tile, framed in its colour. */
function tile(id: number, [width, height]: Size, ...more: Layer[]): Picture {
  const {
    color,
    mood,
    ruins: [ruin],
  } = FACES[id];
  const frame = toneFrom(color);
  const scene = [
    rect([width, height], mood.water),
    rays(height * 1.2, mood.light ?? '#ffffff', { opacity: 0.35 }),
    glow(height * 0.8, '#ffffff', { opacity: 0.5 }),
    adjust(sunken(ruin, mood), { scale: height / 640, at: [0, height * 0.1] }),
  ];
  const face: Size = [width - 6, height - 8];
  return canvas(
    [width + 12, height + 20],
    plate([width, height], frame, { corner: 24, rim: 3, foot: 5, gloss: 0, shadow: 3 }),
    clip(canvas([width, height], ...scene, ...more), rect(face, '#fff', { corner: 22, at: [0, 2] })),
    rect([width, height - 5], 'none', { corner: 24, stroke: frame.rim, strokeWidth: 3.5, at: [0, 2.5] }),
  );
}

/** Those seasons whose tile isn't the usual one. Each loads by itself, with the hall. */
const tiles = [1005, 5, 6, 1007].map(id => {
  const hero = portrait(FACES[id].hero());
  return ownSheet(`tile${id}`, {
    [`fish/Season/tiles/${id}min`]: tile(id, [196, 108], adjust(hero, { scale: 0.42, at: [-56, 0] })),
    [`fish/Season/tiles/${id}max`]: tile(id, [188, 344]),
    [`fish/Season/tiles/${id}hero`]: adjust(hero, { scale: 0.7 }),
  });
});

const coin: Picture = medallion(lettering('通宝', 30), 84, 'gold');

export default {
  ...Object.assign({}, ...SEASONS.map(({ id, name }) => faceOf(id, name)), ...tiles),
  ...propIcons({
    [props.COIN.id]: icon(coin),
    [props.HORN.id]: icon('postal-horn'),
    [props.DRUM.id]: icon('drum'),
    [props.WEEK_KEY.id]: icon('scroll'),
  }),
};
