/*
 * Fills a box for a large win from the data it was opened with, lets the amount roll up from zero
 * and closes after a set time. The pictures load on their own and hold up neither the rolling
 * number nor the timer.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { QueueFlags } from '@game/client/util/views/DestroyUnLockPopViewList';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Label, Sprite } from '@game/engine';

export interface BigAward extends QueueFlags {
  /** "blue", "purple" or "red". */
  style: string;
  /** The path of the title's picture. */
  title: string;
  /** In the server's units. */
  score: number;
  /** Seconds until the box closes. */
  time?: number;
  /**
   * Runs when the box is destroyed, whether by its timer or in another way.
   */
  call?(): void;
}

const FOLDER = 'fish/common3/award1/texture/';
/**
 * The undefined in the type makes the reader handle a style that isn't listed.
 */
const STYLES: Record<string, { box: string; light: string } | undefined> = {
  red: { box: 'wfdjk', light: 'wfdjg' },
  blue: { box: 'wfxyjk', light: 'wfxyjg' },
  purple: { box: 'wfzjk', light: 'wfzjg' },
};

/** Announces a large win, and closes by itself. */
export class AwardType1 extends ResourceKeepComponent {
  p_lb = bind(Label);
  p_titleSp = bind(Sprite);
  p_boxSp = bind(Sprite);
  p_light = bind(Sprite);

  override onLoad(): void {
    const view = PopDataLayer.of(this, ViewConstantVals.AWARDTYPE1);
    // The 5 seconds stand in only for a missing time. A time of 0 is kept.
    const { style, title, score, time = 5, call } = view.data;
    const look = STYLES[style];
    // With an unknown style, the box and light keep the pictures they already have, and the rest
    // still shows.
    if (look) {
      void this.loadSpriteFrame(FOLDER + look.box, this.p_boxSp);
      void this.loadSpriteFrame(FOLDER + look.light, this.p_light);
    }
    void this.loadSpriteFrame(title, this.p_titleSp);
    // The score is converted to display units before it rolls.
    AnimationUtil.instance.playLabelRollingComplement(this.p_lb, 0, PropmultManager.convertNumberByMultRate(score), {
      animTime: 3.6,
      isSplit: true,
    });
    this.scheduleOnce(() => view.close(), time);
    if (call) this.whenDestroyed(call);
  }
}
