/*
 * Plays a beam whose claims follow its bodies, or a barrage that claims the whole sea. The beam's
 * angle comes from the skill's parameter and is mirrored for the other player, whose cannon is
 * told to turn along. The beam's show lasts as long as its clip, the barrage a fixed time.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { events } from '@game/engine';
import { otherChair } from '../../skill/skillPushes';
import { LingGuangJiJiaScript } from './bodies';
import { PlayCannonSkillStageScript } from './PlayCannonSkillStageScript';
import { beats, perform, within } from './SkillShow';

const _bodyR = 120;

/** A beam along the aimed direction; at the higher stages, a barrage. */
export class PlayCannonSkillScript112 extends PlayCannonSkillStageScript {
  protected _skillId = 112;

  protected play1StageAnimation(): Promise<void> {
    const beam = this.place(this.seen(ConstantVals.CANNON_BASEPOS));
    // Text that isn't a number gives 0. For "30" the beam stands at -30 for the own player and at
    // 30 for the other.
    beam.angle = (parseInt(this._parmData, 10) || 0) * (this._isMe ? -1 : 1);
    if (!this._isMe) events.emit(ConstantVals.CALL_CANNON_ROTATION_ANGL, { angl: beam.angle, chairId: otherChair() });
    MusicManger.playEffectById(Effect.LINGGUANGJIJIA);
    this.tickAround(beam.component(LingGuangJiJiaScript).BodyArray, _bodyR);
    return perform(beam);
  }

  protected async play2StageAnimation(): Promise<void> {
    void perform(await this.stagePicture('lingguangjijia/lingguangjijia_2'));
    this.claimWholeSea();
    MusicManger.playEffectById(Effect.LINGGUANGJIJIA);
    // A second claim, one second after the first.
    this.at([1], () => this.claimWholeSea());
    this.at(beats(0, 1, 6), () => this.flourish('lingguangjijia/lgjj2_bombeff', within()));
    // The last of the six bursts starts at 5 seconds, which leaves it 2 before the show ends.
    await this.wait(7);
  }
}
