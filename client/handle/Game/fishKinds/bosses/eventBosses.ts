/*
 * Runs bosses that wait out of sight while a tips view is open, come in two seconds later and
 * leave after their stay. A subclass supplies its view, death command, depth and exit clip in a
 * role, and its entrance in enter(). The end of the stay, a catch and the server's death push all
 * lead to retire(). That marks the boss dead, so the stay's timer and the push do nothing
 * afterwards.
 */
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';
import { act, bind, Node, WORLD_CENTRE } from '@game/engine';
import { views } from '../views';
import { StandingBoss } from './StandingBoss';

const TIPS_SECONDS = 2;
const OFF_SCREEN_Y = 10_000;
const FADE = act.fadeOut(1);

interface Role {
  tips: ViewDescriptor;
  /** The push by which the server declares it dead for all rooms. */
  deathCommand: number;
  /** How far below the centre it stands. */
  depth: number;
  out: string;
}

/** A boss that its event's tips announce, and that stays for its live time. */
abstract class EventBoss extends StandingBoss {
  /**
   * It is first read in onLoad, because a subclass's fields are not yet set while the base
   * constructor runs.
   */
  protected abstract readonly role: Role;

  override onLoad(): void {
    super.onLoad();
    this.openTips();
    this.socket.listen(this.role.deathCommand, null, () => void this.fadeAway());
  }

  override start(): void {
    super.start();
    this.afterStay(() => this.leaveBy(this.role.out));
  }

  override onDestroy(): void {
    super.onDestroy();
    // A boss that goes during the first two seconds never reaches showFish(), so the tips are
    // closed here as well.
    closeViews(this.role.tips);
  }

  openTips(): void {
    this.node.opacity = 0;
    // Transparency alone would leave its body in the middle of the room.
    this.node.y = OFF_SCREEN_Y;
    open(this.role.tips);
    // retire() cancels this callback, so a boss declared dead during the tips does not come in.
    this.scheduleOnce(this.showFish, TIPS_SECONDS);
  }

  showFish(): void {
    closeViews(this.role.tips);
    this.node.y = WORLD_CENTRE.y - this.role.depth;
    this.node.opacity = 255;
    this.enter();
  }

  override die(): void {
    this.retire();
    // The base class gets the own player's chair, whichever chair the caller passes.
    super.die(GameUtil.userInfo.chairId);
  }

  protected abstract enter(): void;

  /** One that was caught here dies its own death. */
  private async fadeAway(): Promise<void> {
    if (this.isDie) return;
    // Without this, the stay could end during the one-second fade and start the exit clip.
    this.retire();
    await this.node.perform(FADE);
    this.deleteBossFish();
  }
}

export class Fish106 extends EventBoss {
  protected readonly role = { tips: views.NEZHATIPS, deathCommand: CmdCode.NE_ZHA_DEAD, depth: 0, out: 'fish106die2' };

  override onLoad(): void {
    super.onLoad();
    MusicManger.playEffectById(Effect.NEZHA);
  }

  protected enter(): void {
    this.playOnce('fish106run2', () => this.loop('fish106run'));
  }
}

/** The Nian beast carries its event's prize pool, behind a shield. */
export class Fish107 extends EventBoss {
  curPool = bind(Node);
  awardPool = bind(Node);

  protected readonly role = {
    tips: views.NIANSHOUTIPS,
    deathCommand: CmdCode.BFISH_DEAD,
    depth: 80,
    out: 'fish107chuchang',
  };

  override onLoad(): void {
    super.onLoad();
    this.setPoolScore(GameUtil.globalDataInfo.AwardPoolScore);
    this.socket.listen(CmdCode.ZHUI_JI_ZHAN_AWARD_POOL, buildProto.ZhuiJiZhanAwardPoolResp, ({ awardPool }) =>
      this.setPoolScore(awardPool),
    );
  }

  setPoolScore(score: number): void {
    this.curPool.active = true;
    this.awardPool.component(AwardPool).showBeans(score);
  }

  override die(): void {
    // It retires before the clip, because the inherited die() runs only when the clip has ended.
    this.retire();
    this.curPool.active = false;
    this.playOnce('fish107hundunpo', () => super.die());
  }

  protected enter(): void {
    // Each clip starts the next from its complete listener. A die() in between replaces that
    // listener and so breaks the chain.
    this.playOnce('fish107ruchang', () => this.playOnce('fish107hudun', () => this.loop('fish107hudunrun')));
  }
}
