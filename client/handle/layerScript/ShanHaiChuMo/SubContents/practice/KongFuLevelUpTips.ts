/*
 * Announces a skill's new level with a sound and its gains, then closes after a short count-down.
 * Both the end of the count and a touch go through onClickOk.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Button, Label, Node } from '@game/engine';
import { ShanHaiViewConstantVals } from '../../ShanHaiConstanVals';
import { gainTexts, showLines } from './figures';

const SECONDS_SHOWN = 5;
/** A touch closes it once no more than these are left. */
const SECONDS_CLOSABLE = 3;

export class KongFuLevelUpTips extends ResourceKeepComponent {
  layout = bind(Node);
  level = bind(Label);
  timmer = bind(Label);

  override onLoad(): void {
    const { level, attack, defense, health } = PopDataLayer.of(
      this,
      ShanHaiViewConstantVals.Practice_KongFuLevelUp,
    ).data;
    MusicManger.playEffectById(Effect.SHANHAI_LEVELUP);
    this.level.string = `${level}j`;
    // Empty texts are left out, so the remaining gains follow one another without a gap.
    showLines(this.layout, gainTexts([attack, defense, health]).filter(Boolean));
    // Counts 5, 4, 3, 2, 1 and then closes the view.
    countDown(this, { from: SECONDS_SHOWN, to: 1, show: left => this.showTime(left), onEnd: () => this.onClickOk() });
  }

  onClickOk(): void {
    PopDataLayer.of(this).close();
  }

  private showTime(left: number): void {
    this.timmer.string = `${left}s `;
    // The button is dead at 5 and 4 and works from 3 on, which keeps a hasty touch from closing
    // the view unread.
    this.node.component(Button).interactable = left <= SECONDS_CLOSABLE;
  }
}
