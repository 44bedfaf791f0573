import { amountOf, score } from '@game/common/data/props';
import { range } from '@game/common/range';
import { props } from '@game/common/props/seasonSix';
import { SEASON_ROOM_IDS } from '../../../families/season';
import type { Task } from '../../../families/tasks';
import { LAST_CITY } from './Roads';

const [provisions, horses] = [props.PROVISIONS.id, props.WAR_HORSE.id].map(amountOf);

/** What a city gives to the camp that stands there. `type` chooses the picture. */
interface Buff {
  type: number;
  desc: string;
  /** By how much a march there brings more beans, and leads further. */
  beans?: number;
  steps?: number;
}

export const BUFFS: Partial<Record<number, Buff>> = {
  3: { type: 1, desc: '府库充盈：进军所得的幸运豆增加20%', beans: 1.2 },
  5: { type: 11, desc: '良马成群：每次进军的进度增加20%', steps: 1.2 },
  7: { type: 12, desc: '沃野千里：进军所得的幸运豆增加50%', beans: 1.5 },
  8: { type: 13, desc: '士气如虹：每次进军的进度增加50%', steps: 1.5 },
};

/** Each city has tasks of its own, which grow along the road. The first digit of their numbers is the city's. */
export const CITY_TASKS = range(1, LAST_CITY).map(city => {
  const list: Task[] = [
    {
      name: `在赛季渔场捕获${30 + city * 10}条鱼`,
      measure: 'catches',
      rooms: SEASON_ROOM_IDS,
      need: 30 + city * 10,
      awards: [provisions(5), score(2000)],
    },
    {
      name: `在赛季渔场开炮${300 + city * 50}次`,
      measure: 'shots',
      rooms: SEASON_ROOM_IDS,
      need: 300 + city * 50,
      awards: [horses(1), score(3000)],
    },
    { name: `进军${4 + city}次`, measure: 'campMarch.marches', need: 4 + city, awards: [horses(2)] },
  ];
  return { city, firstId: city * 10 + 1, list };
});

/** What a camp does together in a day. `lead` is how far a finished task takes it. */
export const CAMP_TASKS = [
  { taskId: 101, name: '阵营今日捕获8000条鱼', measure: 'catches', need: 8000, lead: 200 },
  { taskId: 102, name: '阵营今日进军600次', measure: 'campMarch.marches', need: 600, lead: 300 },
] as const;
