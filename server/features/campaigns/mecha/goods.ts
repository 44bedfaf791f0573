import { amountOf } from '@game/common/data/props';
import { tenSteps } from '@game/common/data/rooms';
import { GAME_TYPES } from '@game/common/ids';
import { props } from '@game/common/props/mecha';
import { range } from '@game/common/range';
import { type Award, buildProto } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';

export const fuel = amountOf(props.FUEL.id);
export const cores = amountOf(props.CORE.id);
export const parts = amountOf(props.PART.id);

export const MECHAS = range(1, 3);

export const MECHA_ROOM = {
  typeId: 12,
  serverId: 1201,
  name: '机甲霸主',
  minScore: 50_000,
  multiples: tenSteps(500),
  expRate: 3,
  keptUnder: GAME_TYPES.GAME_TYPE_MECHA,
};

export const Operation = buildProto.MechaOperation;

/** What a part of the campaign does at its operations, by their number. The client sends `params` along. */
export type Operations = Partial<Record<number, (player: Player, params: number) => readonly Award[]>>;
