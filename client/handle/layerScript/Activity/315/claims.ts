import { playTurn } from '@game/client/util/Components/turn/playTurn';
import type { Request } from '@game/client/util/Components/turn/request';
import { VirtualProp } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { AwardItem } from '@game/client/util/records/sessionShapes';
import type { Award, ShangJinActivityAwardResp, ShangJinTaskAwardResp } from '@game/common/proto';
import type { Component } from '@game/engine';
import { BountyHunterMainView } from './BountyHunterMainView';

/** Plays a claim. The home and the page that is on show are asked for again afterwards. */
export function claimBounty<Reply>(
  owner: Component,
  claim: Request<Reply>,
  present: (reply: NoInfer<Reply>) => void,
): void {
  void playTurn(owner, claim, {
    present: (_awards, reply) => present(reply),
    refresh: () => owner.node.getComponentInParents(BountyHunterMainView)?.refresh(),
  });
}

export function taskAwardResp({ awards, addActivity }: ShangJinTaskAwardResp): void {
  showBounty(awards, [{ id: VirtualProp.Active, cnt: addActivity }]);
}

export function activeAwardResp({ awards }: ShangJinActivityAwardResp): void {
  showBounty(awards);
}

/** Activity points are shown among the awards, but no backpack holds them. */
function showBounty(awards: readonly Award[], points: AwardItem[] = []): void {
  GameUtil.creditAwards(awards);
  GameUtil.onShowAwardLayer([...awards.map(({ id, count }) => ({ id, cnt: count })), ...points]);
}
