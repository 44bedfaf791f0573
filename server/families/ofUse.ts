import { activityOf, propRecordOf } from '@game/common/data/catalogue';
import { type Award, score } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import { Refusal } from '../core/Refusal';
import type { World } from '../core/World';
import type { Kit } from '../feature';
import { ownBeansOf } from './goods';

/** An event's own props that can't be opened. Those of features without a number are declared by `servesOnly`. */
function eventOver({ calendar }: World, player: Player, id: number): string | undefined {
  const activity = activityOf(id);
  const event = calendar.activities.find(({ type }) => type === activity);
  return event && !event.isOpen(player) && !propRecordOf(id)?.canuse ? event.overText : undefined;
}

/** Why the player could do nothing with the goods, if that is so for each of them. */
export function obstacleTo(world: World, player: Player, goods: readonly Award[]): string | undefined {
  const obstacles = goods.map(({ id }) => {
    const answer = { obstacle: eventOver(world, player, id) };
    world.hooks.emit('oneMore', answer, player, id);
    return answer.obstacle;
  });
  return obstacles.includes(undefined) ? undefined : obstacles[0];
}

export const areUseless = (world: World, player: Player, goods: readonly Award[]): boolean =>
  obstacleTo(world, player, goods) !== undefined;

/** Before a payment: refuses what he could do nothing with. */
export function checkUse(world: World, player: Player, goods: readonly Award[]): void {
  const obstacle = obstacleTo(world, player, goods);
  if (obstacle) throw new Refusal(obstacle);
}

/** Declares props that are only spent in the kit's event or season. */
export function servesOnly({ when, occasion }: Kit, ...props: readonly { id: number }[]): void {
  when('oneMore', (answer, player, propId) => {
    if (props.some(({ id }) => id === propId) && occasion?.isOpen(player) === false)
      answer.obstacle = occasion.overText;
  });
}

/** What awards are worth by the time he opens them: beans for whatever served only an event or season that is over. */
export const paidOut = (world: World, player: Player, awards: readonly Award[]): Award[] =>
  awards.map(award => {
    const beans = ownBeansOf([award]);
    return beans > 0 && !propRecordOf(award.id)?.canuse && areUseless(world, player, [award]) ? score(beans) : award;
  });
