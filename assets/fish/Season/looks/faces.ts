/*
 * Holds, by season id, the colours, figures and scenery that give a season its look. The rows are
 * plain data apart from the functions that make the hero, and the season art module looks them up
 * to build the event look and the hall pictures. The Record type lets any number be used as an
 * index, so an id without a row compiles and yields undefined at run time. The ids have gaps, with
 * 1005 to 1007 set among 1 to 6, and walking over the object yields them in ascending order rather
 * than as written.
 */
import type { Mood, Ruin } from '@game/assets/art';
import * as ruins from '@game/assets/art/backgrounds/ruins';
import * as heaven from '@game/assets/fish/fish/drawings/figures/heaven';
import * as kingdoms from '@game/assets/fish/fish/drawings/figures/kingdoms';
import * as marsh from '@game/assets/fish/fish/drawings/figures/marsh';
import type { Figure } from '@game/assets/fish/fish/drawings/figures/strokes';

/**
 * A kind can serve several seasons under different colours: 159 appears in seasons 3, 5 and 1007.
 * In seasons 1, 4, 1005, 6 and 1007 the first door repeats the season's own colour as a separate
 * literal, so changing one leaves the other as it was.
 */
type Door = readonly [kind: number, color: string];

/**
 * No field is optional here, so a new season has to fill in all of them before it compiles.
 */
interface Face {
  /** The colour of its frames and letters. */
  color: string;
  /**
   * A pale tint that goes to the event look unchanged, whereas the frame's shades are worked out
   * from the colour above.
   */
  paper: string;
  /**
   * A function and not a finished figure: the rows name it without calling it, so loading this
   * table draws nothing. The season art calls it twice for a season, once for the event look and
   * once for the hall.
   */
  hero(): Figure;
  /** Of its junior and its senior room: a kind that is met there, other than the hero, and the colour. */
  doors: readonly [Door, Door];
  /**
   * The name of the picture on the gold medallion. It is set apart from the drift even where both
   * agree, as in seasons 1, 3 and 5, so either can change alone.
   */
  emblem: string;
  /** What drifts through its sea. */
  drift: string;
  /** What has sunk on the left of its sea, and on the right. */
  ruins: readonly [left: Ruin, right: Ruin];
  /**
   * Shared by the backdrop and the hall's tile, so a change shows in both. The water goes from its
   * palest colour to its darkest, the light may be left out as in season 1, and the coral's hue
   * may be negative, as -40 in season 3. Each row has its own seed, from 101 to 109 in the order
   * written.
   */
  mood: Mood;
}

/** By season: a snowy temple, a tavern below the ridge, a peach garden, the road to the throne … */
export const FACES: Record<number, Face> = {
  1: {
    color: '#3f86d8',
    paper: '#f3f9ff',
    hero: marsh.spearMaster,
    doors: [
      [117, '#3f86d8'],
      [116, '#6a4fd0'],
    ],
    emblem: 'snowflake',
    drift: 'snowflake',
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
    doors: [
      [133, '#e8922a'],
      [135, '#b8323a'],
    ],
    emblem: 'tiger-face',
    drift: 'fallen-leaf',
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
    doors: [
      [159, '#e85a8a'],
      [158, '#8a4ad0'],
    ],
    emblem: 'cherry-blossom',
    drift: 'cherry-blossom',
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
    doors: [
      [175, '#8a4fd8'],
      [76, '#c2365a'],
    ],
    emblem: 'crown',
    drift: 'glowing-star',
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
    doors: [
      [161, '#2f9a6a'],
      [157, '#c8761c'],
    ],
    emblem: 'world-map',
    drift: 'leaf-fluttering-in-wind',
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
    doors: [
      [159, '#e0562e'],
      [188, '#4a4ac0'],
    ],
    emblem: 'fire',
    drift: 'fire',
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
    doors: [
      [160, '#d8981c'],
      [157, '#b8402c'],
    ],
    emblem: 'crossed-swords',
    drift: 'maple-leaf',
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
    doors: [
      [196, '#1f9ab0'],
      [200, '#7a4ac8'],
    ],
    emblem: 'trophy',
    drift: 'maple-leaf',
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
    doors: [
      [161, '#5a6ee8'],
      [159, '#a04ad0'],
    ],
    emblem: 'cloud',
    drift: 'feather',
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
