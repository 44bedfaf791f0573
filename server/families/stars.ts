import { amountOf, type Award } from '@game/common/data/props';
import { props } from '@game/common/props/gear';
import type { Player } from '../accounts/Player';
import { diamonds } from './goods';

export const stones = amountOf(props.STAR_STONE.id);
export const dust = amountOf(props.STARDUST.id);
export const cores = amountOf(props.STAR_CORE.id);

/** The steps from each star of a cannon to the next. A step that fails costs only its first material. */
export const STAR_STEPS: readonly { chance: number; costs: Award[] }[] = [
  { chance: 0.9, costs: [stones(10)] },
  { chance: 0.75, costs: [stones(20), dust(2)] },
  { chance: 0.6, costs: [stones(30), dust(5), diamonds(20)] },
  { chance: 0.45, costs: [stones(40), dust(8), cores(1)] },
  { chance: 0.3, costs: [stones(60), dust(12), cores(3), diamonds(50)] },
];

/** What the step from that star costs, and how much of it the player has. */
export const starCosts = ({ wallet }: Player, star: number) =>
  STAR_STEPS.at(star)?.costs.map(cost => ({ ...cost, myCount: wallet.count(cost.id) }));
