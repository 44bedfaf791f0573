import { FIGURE_SPECIES } from './figures';
import { BLUE_FISH, GREEN_FISH, ONE_ALL_FISH, RED_FISH, type KindTable } from './kinds';
import { RARE_SPECIES } from './rarities';

/** What the designers say about one kind of fish. */
export interface Species {
  readonly kind: number;
  readonly name: string;
  /** The measure word by which it is counted, unless that is a fish's 条. */
  readonly measure?: string;
  /** A catch pays this many times the cannon's multiple. */
  readonly worth: number;
  /** Room units per second. */
  readonly speed: number;
  /** Length and height of the body, the head pointing right. */
  readonly size: readonly [number, number];
  /** The most that swim together. */
  readonly school: number;
}

type Row = [
  kind: number,
  name: string,
  worth: number,
  speed: number,
  length: number,
  height: number,
  school: number,
  measure?: string,
];

const toSpecies = ([kind, name, worth, speed, length, height, school, measure]: Row): Species => ({
  kind,
  name,
  measure,
  worth,
  speed,
  size: [length, height],
  school,
});

const LEAST_WORTH_OF_STARS = 35;
/** How long the fish are that stay near, and those that go all the way down. */
const [SMALL, GIANT] = [130, 250];

/** Whether it may be the one creature in the sea that wears a rim of light. */
export const canBeStar = ({ worth }: Species): boolean => worth >= LEAST_WORTH_OF_STARS;

/** How far it swims below the star of the sea, from 0 to 1. */
export const sinkOf = ({ size }: Species): number =>
  Math.min(1, Math.max(0, (Math.max(...size) - SMALL) / (GIANT - SMALL)));

const ORDINARY_ROWS: Row[] = [
  [1, '小黄鱼', 2, 125, 48, 30, 7],
  [2, '小蓝鱼', 2, 135, 52, 32, 7],
  [3, '小丑鱼', 3, 115, 60, 42, 6],
  [4, '小红虾', 4, 120, 62, 48, 5, '只'],
  [5, '热带鱼', 5, 105, 72, 54, 5],
  [6, '河豚', 6, 90, 76, 66, 3],
  [7, '蝴蝶鱼', 7, 100, 84, 64, 3],
  [8, '水母', 8, 72, 84, 76, 3, '只'],
  [9, '乌贼', 9, 98, 96, 76, 3, '只'],
  [10, '螃蟹', 10, 76, 96, 80, 2, '只'],
  [11, '龙虾', 12, 84, 116, 84, 2, '只'],
  [12, '海龟', 15, 66, 128, 92, 2, '只'],
  [13, '灯笼鱼', 18, 78, 128, 104, 1],
  [14, '海豹', 20, 86, 152, 100, 1, '只'],
  [15, '海豚', 25, 108, 176, 112, 2, '只'],
  [16, '蓝鲨', 30, 76, 216, 124, 1],
  [18, '银鲨', 40, 70, 248, 136, 1],
  [19, '金鲨', 60, 66, 272, 148, 1],
  [21, '蓝鲸', 80, 54, 360, 170, 1, '头'],
  [23, '美人鱼', 100, 62, 440, 160, 1],
  [24, '金龙', 120, 62, 460, 160, 1],
  [27, '黄金海龟', 50, 56, 190, 140, 1, '只'],
  [68, '嫦娥', 150, 58, 240, 220, 1, '位'],
  [72, '黄金河豚', 45, 64, 160, 140, 1],
  [74, '黄金鳄鱼', 90, 56, 300, 130, 1],
  [75, '黄金鲸', 110, 52, 330, 180, 1, '头'],
  [77, '水晶贝壳', 35, 50, 140, 130, 1, '只'],
];

const BOSS_ROWS: Row[] = [
  [69, '海盗船长', 200, 62, 260, 240, 1, '名'],
  [70, '深海章鱼', 260, 56, 300, 280, 1, '只'],
  [73, '金蟾', 320, 52, 280, 250, 1, '只'],
];

/** They live in the room of their play. */
const PLAY_ROWS: Row[] = [
  [100, '深蓝海豹', 25, 78, 190, 130, 1, '只'],
  [101, '黄金海豹', 50, 70, 210, 144, 1, '只'],
  [102, '天火凤凰', 60, 68, 270, 190, 1, '只'],
  [203, '锐金老虎', 40, 70, 230, 150, 1, '只'],
  [204, '青木野猪', 40, 76, 230, 150, 1, '头'],
  [205, '玄水犀牛', 40, 60, 230, 150, 1, '头'],
  [206, '烈火狮子', 40, 72, 230, 160, 1, '只'],
];

export const PLAY_SPECIES: readonly Species[] = PLAY_ROWS.map(toSpecies);
export const ORDINARY_SPECIES: readonly Species[] = ORDINARY_ROWS.map(toSpecies);
export const BOSS_SPECIES: readonly Species[] = BOSS_ROWS.map(toSpecies);
/** They come with the room, before any is announced. */
export const SMALL_FRY = ORDINARY_SPECIES.filter(({ worth }) => worth <= 10);
const BOMB = toSpecies([28, '全屏炸弹', 20, 55, 290, 260, 1]);
const PRIZE_FISH = toSpecies([89, '大奖鱼', 180, 58, 230, 150, 1]);

/** Composite kinds follow from the small fish that they are made of. */
function composites(table: KindTable, derive: (child: Species) => Partial<Species>): Species[] {
  return [...table].map(([kind, childKind]) => {
    const child = ORDINARY_SPECIES[childKind - 1];
    return { ...child, kind, school: 1, ...derive(child) };
  });
}

const BUBBLE_WIDTH = 199;
/** How much of that the bubble of each small fish has, the first kind's first. */
const BUBBLE_SCALES = [0.48, 0.38, 102 / 199, 105 / 199, 0.52, 140 / 199, 0.65, 142 / 199, 155 / 199, 145 / 199];

const inBubble = (colour: string) => (child: Species) => {
  const diameter = Math.round(BUBBLE_WIDTH * BUBBLE_SCALES[child.kind - 1]);
  return { name: colour + child.name, worth: child.worth * 2, speed: 80, size: [diameter, diameter] as const };
};

const ALL_SPECIES: Species[] = [
  ...ORDINARY_SPECIES,
  ...BOSS_SPECIES,
  ...PLAY_SPECIES,
  ...FIGURE_SPECIES,
  ...RARE_SPECIES,
  BOMB,
  PRIZE_FISH,
  ...composites(ONE_ALL_FISH, ({ name, worth }) => ({
    name: `一网打尽·${name}`,
    worth: worth * 3,
    speed: 70,
    size: [160, 160],
  })),
  ...composites(BLUE_FISH, inBubble('蓝泡')),
  ...composites(GREEN_FISH, inBubble('绿泡')),
  ...composites(RED_FISH, ({ name, worth }) => ({ name: `${name}王`, worth: worth * 3 })),
];

/** Every kind that swims in the ordinary rooms. */
export const SPECIES: ReadonlyMap<number, Species> = new Map(ALL_SPECIES.map(species => [species.kind, species]));

export function speciesOf(kind: number): Species {
  const species = SPECIES.get(kind);
  if (!species) throw new Error(`No species is described for fish kind ${kind}`);
  return species;
}

/** A task that asks for 海龟 counts every fish with this in its name: the plain one first, the golden one, that in a bubble. */
export const kindsNamed = (...names: string[]): number[] =>
  [...SPECIES.values()].filter(({ name }) => names.some(each => name.includes(each))).map(({ kind }) => kind);

/** The ordinary fish of such a worth, for tasks that choose one, each with the kinds that count for it. */
export const taskFish = (leastWorth: number, mostWorth: number) =>
  ORDINARY_SPECIES.filter(({ worth }) => worth >= leastWorth && worth <= mostWorth).map(species => ({
    ...species,
    kinds: kindsNamed(species.name),
  }));

/** What a task asks for, as in “15只螃蟹” or “20条蝴蝶鱼”, and the kinds that count for it. */
export function quarry(need: number, kind: number): { words: string; kinds: number[] } {
  const { measure = '条', name } = speciesOf(kind);
  return { words: `${need}${measure}${name}`, kinds: kindsNamed(name) };
}
