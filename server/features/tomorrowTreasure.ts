import { PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../feature';

const TREASURE = [
  score(50_000),
  { id: PropId.DIAMOND, count: 20 },
  { id: PropId.LOCK, count: 5 },
  { id: PropId.FREEZE, count: 5 },
  { id: PropId.BRASS_MISSILE, count: 1 },
];

/** What a newcomer is promised on the first day, and given at the first login of a later one. */
export const tomorrowTreasure = feature('tomorrowTreasure', ({ onPlayer, when, state, world }) => {
  const promiseOf = state(() => ({ day: world.today(), isKept: false }));

  when('login', player => {
    const promise = promiseOf(player);
    if (promise.isKept || promise.day === world.today()) return;
    promise.isKept = true;
    player.wallet.give(...TREASURE);
  });

  onPlayer(CmdCode.NEW_USER_TOMORROW_TREASURE, { reply: buildProto.NewUserTomorrowTreasure }, ({ player, reply }) =>
    reply({ awards: promiseOf(player).isKept ? [] : TREASURE }),
  );
});
