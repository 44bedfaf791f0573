import { awardsUntilShown } from '@game/client/util/untilShown';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Award, PropId } from '@game/common/data/props';
import type { Component } from '@game/engine';
import { layers } from '../../layers';
import { landGain, leaveToCoins } from './pendingGains';

/** Enough for a few shows that wait for each other. */
const LONGEST_PLAY = 60;

/**
 * Holds back what a play has won: the server pays it at once, and its show comes later. Until the function that this
 * gives is called, the own seat leaves the beans out, and a player who leaves the room is told of everything.
 */
export function winUntilShown(room: Component, awards: readonly Award[]): () => void {
  const [id, { chairId }] = [GameUtil.getAddScoreAnimId(), GameUtil.userInfo];
  const beans = awards.find(award => award.id === PropId.SCORE)?.count ?? 0;
  layers.coins()?.expectGain(id, chairId, beans, LONGEST_PLAY);
  leaveToCoins(id, chairId);
  const noteShown = awardsUntilShown(room, awards);
  return () => {
    noteShown();
    landGain(id, chairId);
  };
}
