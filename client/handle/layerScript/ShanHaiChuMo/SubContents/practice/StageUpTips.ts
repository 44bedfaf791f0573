import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Animation, bind, Label, Node } from '@game/engine';
import { ShanHaiViewConstantVals } from '../../ShanHaiConstanVals';
import { showAwards } from './figures';

/** For each line: its word, the labels of before and after, and the ending of its two fields. */
export const RAISE_LINES = [
  ['等级', 'level', 'newLevel', 'Level'],
  ['生命', 'hp', 'newHp', 'Health'],
  ['攻击', 'attack', 'newAttack', 'Attack'],
  ['防御', 'defence', 'newDefence', 'Defense'],
] as const;

const SECONDS_SHOWN = 3;

/** The hunter before and after a new level. */
export class StageUpTips extends ResourceKeepComponent {
  /** The parent of the labels that `RAISE_LINES` names. */
  lines = bind(Node);
  levelAwardLayout = bind(Node);
  timmer = bind(Label);

  override async onLoad(): Promise<void> {
    const raise = PopDataLayer.of(this, ShanHaiViewConstantVals.Practice_LevelUp).data;
    MusicManger.playEffectById(Effect.SHANHAI_LEVELUP);
    for (const [word, before, after, field] of RAISE_LINES) {
      this.lines.get(before, Label).string = `${word}:  ${raise[`before${field}`]}`;
      this.lines.get(after, Label).string = `${word}:  ${raise[`after${field}`]}`;
    }
    showAwards(this.levelAwardLayout, raise.rewards, count => `${count} `);

    await this.node.component(Animation).perform(0);
    if (!this.isValid) return;
    const show = (left: number) => (this.timmer.string = `${left}s `);
    countDown(this, { from: SECONDS_SHOWN, to: 1, show, onEnd: () => this.onClickOk() });
  }

  onClickOk(): void {
    PopDataLayer.of(this).close();
  }
}
