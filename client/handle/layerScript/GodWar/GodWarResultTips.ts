/*
 * Shows the winning or the losing half of a result tip and writes its text, with the beans gained
 * or lost.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { Role } from '@game/common/data/godWar';
import type { GodFightStartFightResponse } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { GodWarDataConfig } from './GodWarData';

/** How a fight went for the player's camp. */
export class GodWarResultTips extends ResourceKeepComponent {
  success = bind(Node);
  failed = bind(Node);

  initView(fight: GodFightStartFightResponse): void {
    this.success.active = fight.rs;
    this.failed.active = !fight.rs;
    (fight.rs ? this.success : this.failed).get('tips', Label).string = textOf(fight);
  }
}

/**
 * `rs` means success for the role in `type`. Only two outcomes name an amount: with a converted
 * loot of 300, a won attack ends in `+300` and a failed defence in `-300`.
 */
function textOf({ type, rs, awards }: GodFightStartFightResponse): string {
  const { ATTACK_SUCCESS, ATTACK_FAILED, DEFENSE_SUCCESS, DEFENSE_FAILED } = GodWarDataConfig.fightTipConfig;
  const loot = PropmultManager.convertNumberByMultRate(GameUtil.getAwardAllScore(awards));
  if (type === Role.ATTACKER) return rs ? `${ATTACK_SUCCESS}+${loot}` : ATTACK_FAILED;
  if (type === Role.DEFENDER) return rs ? DEFENSE_SUCCESS : `${DEFENSE_FAILED}-${loot}`;
  // A role that is neither attacker nor defender gets no text.
  return '';
}
