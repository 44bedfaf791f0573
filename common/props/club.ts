/*
 * Defines the stone for summoning beasts; its id comes from the summon costs, so the two cannot
 * differ.
 */
import { SummonCost } from '../data/clubs';
import { prop } from '../data/props';

export const props = { STONE: prop(SummonCost.STONE, '召唤石', 3, '成员每次签到为俱乐部积攒1块，可用于召唤圣兽') };
