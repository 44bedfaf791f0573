import { activityOf, propRecordOf } from '@game/common/data/catalogue';
import { type Award, score } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal } from '../core/Refusal';
import type { World } from '../core/World';
import type { Kit } from '../feature';
import { awardName } from './awards';
import { ownBeansOf } from './goods';

/**
 * Tells that the event of a prop is over, unless the backpack can use the prop at any time. Props that it can use only
 * during the event, or that belong to a feature without a number, are declared by `servesOnly`.
 */
function eventOver({ calendar }: World, player: Player, id: number): string | undefined {
  const activity = activityOf(id);
  const event = calendar.activities.find(({ type }) => type === activity);
  return event && !event.isOpen(player) && !propRecordOf(id)?.canuse ? event.overText : undefined;
}

function useOf(world: World, player: Player, id: number): { obstacle?: string; isOver?: boolean } {
  const obstacle = eventOver(world, player, id);
  const answer = { obstacle, isOver: obstacle !== undefined };
  world.hooks.emit('oneMore', answer, player, id);
  return answer;
}

/** Why the player can't use the goods, if he can use none of them. */
export function obstacleTo(world: World, player: Player, goods: readonly Award[]): string | undefined {
  const obstacles = goods.map(({ id }) => useOf(world, player, id).obstacle);
  return obstacles.includes(undefined) ? undefined : obstacles[0];
}

export const areUseless = (world: World, player: Player, goods: readonly Award[]): boolean =>
  obstacleTo(world, player, goods) !== undefined;

/** Refuses a payment for goods of which the player can use none. */
export function checkUse(world: World, player: Player, goods: readonly Award[]): void {
  const obstacle = obstacleTo(world, player, goods);
  if (obstacle) throw new Refusal(obstacle);
}

function declareUse({ when, occasion }: Kit, props: readonly { id: number }[], isOver: boolean): void {
  when('oneMore', (answer, player, propId) => {
    if (props.some(({ id }) => id === propId) && occasion?.isOpen(player) === false)
      Object.assign(answer, { obstacle: occasion.overText, isOver });
  });
}

/** Declares props that are only spent in the kit's event or season. What is left of them is sold when that ends. */
export const servesOnly = (kit: Kit, ...props: readonly { id: number }[]): void => declareUse(kit, props, true);

/** Declares such props, too, but the player keeps what is left of them for the event's next run. */
export const servesEachRun = (kit: Kit, ...props: readonly { id: number }[]): void => declareUse(kit, props, false);

/** The title of the letter that pays for what is left of the props of an ended event or season. */
export const SALE = '活动道具折算';

/** Sells what a player has left of props whose event or season is over, and mails him the beans. */
export function sellUnused(world: World, player: Player): void {
  // A player who has chosen a season may still come back to the one that he has left.
  if (player.record.season) return;
  const unused = player.wallet.props.filter(({ id }) => {
    const prop = propRecordOf(id);
    return prop?.sell && prop.sellprice > 0 && useOf(world, player, id).isOver;
  });
  if (unused.length === 0) return;
  player.wallet.discard(...unused);
  player.pushBackpack();
  world.post.send(player, {
    title: SALE,
    content: ['活动已结束，剩余的道具已按售价折算为幸运豆：', `${unused.map(awardName).join('、')}。`],
    awards: [score(unused.reduce((sum, { id, count }) => sum + count * propRecordOf(id)!.sellprice, 0))],
  });
}

/** What awards are worth when they are opened: beans for props that served only an event or season that is over. */
export const paidOut = (world: World, player: Player, awards: readonly Award[]): Award[] =>
  awards.map(award => {
    const beans = ownBeansOf([award]);
    return beans > 0 && useOf(world, player, award.id).isOver ? score(beans) : award;
  });
