import { score } from '@game/common/data/props';
import type { World } from '../../../core/World';
import type { Member } from './Club';

/** What a week's activity pays. A member gets the highest tier that he has reached. */
export const DIVIDENDS = [
  { activity: 100, score: 5000, contribution: 20 },
  { activity: 300, score: 15_000, contribution: 50 },
  { activity: 800, score: 40_000, contribution: 120 },
  { activity: 2000, score: 100_000, contribution: 300 },
  { activity: 5000, score: 250_000, contribution: 800 },
];

/** Pays a member for his week's activity. Made-up members get nothing. */
export function payDividend(world: World, { userId, week }: Member, weekName = '上周'): void {
  const player = world.accounts.withId(userId);
  const tier = DIVIDENDS.findLast(({ activity }) => week >= activity);
  if (!player || !tier) return;
  world.clubs.purseOf(userId).contribution += tier.contribution;
  const content = [`您${weekName}的活跃度为${week}，${tier.contribution}点贡献度已到账。`];
  world.post.send(player, { title: '俱乐部红利', content, awards: [score(tier.score)] });
}
