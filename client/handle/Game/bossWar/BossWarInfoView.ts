/*
 * Shows and sounds the boss's weak spells, and hands the end of the war to the base class. The
 * weak event comes from BossWarHpView with each blood push that has a known status, so
 * notifyBossWeak has to cope with the same status many times over. The award push ends the fight
 * and, after a victory, plays the boss's death.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode, type GameOverResp } from '@game/common/proto';
import { act, bind, events, Skeleton, Sprite } from '@game/engine';
import { FightEnd } from './shared/FightEnd';

const GUIDE = 11801;
/**
 * One second in all: half to fade in, half to sink to 5 percent opacity, after which runReadLight
 * hides the node.
 */
const FLASH = act.sequence(act.fadeIn(0.5), act.fadeTo(0.5, 0.05 * 255));
const { LION } = FISHNAMETYPE;

/** The club boss's weak spells, and the end of the war. */
export class BossWarInfoView extends FightEnd {
  p_weakTips = bind(Sprite);
  p_weakStart = bind(Sprite);
  p_readLight = bind(Sprite);

  /** The cheer of this weak spell has sounded. */
  private _isPlayerEffect = false;

  override onLoad(): void {
    this.listen(CmdCode.LABOUR_UNION_BOSS_PUSH_AWARD, buildProto.GameOverResp, this.reciveBossPushAward);
    events.on(ConstantVals.GAME_BOSS_WEAK_NOTIFY, this.notifyBossWeak, this);
  }

  override start(): void {
    LoginManger.onDealModuleGuide(GUIDE);
  }

  notifyBossWeak({ status }: { status: boolean }): void {
    this.p_weakTips.node.active = this.p_weakStart.node.active = status;
    // Cheers only on the change from not weak to weak. The statuses true, true, false, true give
    // two cheers, not three.
    if (status && !this._isPlayerEffect) MusicManger.playEffectById(Effect.BOSSWAROH);
    this._isPlayerEffect = status;
    if (status) this.runReadLight();
    else this.clearReadLight();
  }

  runReadLight(): void {
    const { node } = this.p_readLight;
    const hide = act.call(() => this.clearReadLight());
    node.active = true;
    node.run(act.sequence(FLASH, hide), 'flash');
  }

  clearReadLight(): void {
    this.p_readLight.node.active = false;
  }

  reciveBossPushAward(resp: GameOverResp): void {
    // The war can end in the middle of a weak spell, when the light may still be flashing.
    this.clearReadLight();
    void this.endFight(resp, () => resp.success === 1 && fellLion());
  }
}

/**
 * Does nothing if there is no such fish in the room or its node has no skeleton.
 */
function fellLion(): void {
  GameUtil.getFishByType(LION)?.node.getComponent(Skeleton)?.setAnimation(0, `fish${LION}die`);
}
