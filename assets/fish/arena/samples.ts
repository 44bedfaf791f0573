/*
 * Gives sample data and settings for opening the arena views on their own, keyed by sample name.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { markedBeans } from '@game/common/markedBeans';

/**
 * The figures agree with each other: 6 and 6 and 0 make a bonus of 12 percent, and 400 plus 48 is
 * the 448 in markscore.
 */
const report = {
  lasthighscore: 300,
  basescore: 400,
  vipadd: 6,
  leveladd: 6,
  inoutadd: 0,
  markscore: 448,
  rank: 7,
  nextconsume: '初级参赛卡x1',
};
const prizes = JSON.stringify({
  第1名: `幸运豆x${markedBeans(200_000)}\n初级参赛卡x3`,
  '第2-10名': `幸运豆x${markedBeans(20_000)}`,
});

/**
 * The data of arenaEnding is a function that returns an empty function, because that view is
 * handed a callback rather than an object.
 */
export const samples: Samples = {
  arenaEntry: { scenario: 'arena', view: Views.ARENAVIEWMAIN },
  arenaAwards: { loggedIn: true, view: Views.ARENAAWARDVIE, data: () => ({ week: prizes, day: prizes }) },
  arenaUnlock: { view: Views.ARENAUNLOCKTIPSVIEW, data: () => ({ resp: null, type: 3 }) },
  arenaEnding: { view: Views.ARENAENDANIMVIEW, data: () => () => {} },
  arenaResult: { view: Views.ARENAGAMEENDVIEW, data: () => ({ resp: report }) },
};
