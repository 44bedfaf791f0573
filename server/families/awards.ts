import type { Award } from '@game/common/data/props';
import { buildProto } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { Refusal, type Kit } from '../feature';

const MOST_AT_ONCE = 999;

/** The amounts for doing something `times` times, a number that comes from the client. */
export function multiplied(awards: readonly Award[], times: number): Award[] {
  if (times < 1 || times > MOST_AT_ONCE) throw new Refusal('数量有误');
  return awards.map(({ id, count }) => ({ id, count: count * times }));
}

/** Declares the commonest cycle: one number in, a list of awards out. */
export function answerWithAwards(
  kit: Kit,
  command: number | undefined,
  act: (player: Player, param: number) => readonly Award[],
): void {
  if (command === undefined) return;
  const messages = { request: buildProto.CmOneIntParamReq, reply: buildProto.CmGetAwardsResp };
  kit.onPlayer(command, messages, ({ player, request, reply }) => reply({ awards: act(player, request.param) }));
}

/** What the declarations of all families share. */
export interface Family {
  /** Tells two of a family apart within one feature. */
  key?: string;
  /** Answered with the common messages. Leave it out to call the family from a handler with messages of its own. */
  command?: number;
}
