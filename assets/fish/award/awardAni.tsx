/*
 * Lays out the layer on which awards appear and fly off, with a template for one award and a
 * button over the whole screen that reports clicks to AwardAniLayerScript.
 */
import { Icon, Outlined, Rays } from '@game/assets/theme';
import { AwardAniLayerScript } from '@game/client/handle/layerScript/award/AwardAniLayerScript';
import { AwardItemAniScript } from '@game/client/handle/layerScript/award/AwardItemAniScript';
import { Animation, call, type Clip, ease } from '@game/engine';
import { SCREEN } from './parts/festive';

const POP: Clip = {
  name: 'pop',
  seconds: 0.3,
  nodes: {
    prize: {
      scale: [
        [0, 0.2],
        [0.3, 1, ease.backOut],
      ],
    },
  },
};

/**
 * The clip scales the inner prize node, not the outer one, so the pop doesn't disturb a scale or
 * movement given to the whole award.
 */
const cell = (
  <node name="flyingAward">
    <AwardItemAniScript cntLab="count" iconSp="icon" />
    <Animation clips={[POP]} playOnLoad />
    <node name="prize">
      <Rays size={[190, 190]} />
      <Icon side={104} />
      <Outlined name="count" fontSize={30} at={[0, -64]} />
    </node>
  </node>
);

/**
 * The bag and cannon targets are empty nodes that merely mark positions, so moving one changes
 * where the script finds that spot.
 */
export default (
  <node name="awardAni">
    <AwardAniLayerScript itemNode="awards" itemPre={cell} bagNode="bagTarget" paoTaiNode="cannonTarget" />
    <button name="bg" size={SCREEN} dips={false} silent onClick={call(AwardAniLayerScript, 'onClickBG')} />
    <node name="awards" />
    <node name="bagTarget" at={[-222, -268]} />
    <node name="cannonTarget" at={[0, -280]} />
  </node>
);
