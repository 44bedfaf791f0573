/*
 * Lays out the aiming layer of a skill: one group has five rays and a turning sight for picking a
 * beam's direction, the other asks for three points on the sea. Both groups stand in the tree
 * together and neither starts inactive here.
 */
import { Title } from '@game/assets/theme';
import { Spin } from '@game/assets/theme/Spin';
import { BACKDROP_SIZE } from '@game/assets/theme/tokens';
import { ShieldSkillLayerScript } from '@game/client/handle/Game/paoTaiSkill/ShieldSkillLayerScript';
import { RES } from './reels/themes';

const Hint = ({ text }: { text: string }) => (
  <sprite name="hint" spriteFrame="fish/texiao/band" size={[860, 72]} at={[0, 220]}>
    <Title text={text} fontSize={34} />
  </sprite>
);

/**
 * An anchor of -0.3 starts each 400-wide ray 120 units away from its pivot at the bottom centre.
 * The angles go from 40 to 140 in steps of 25, so the fan is even on both sides of 90, straight
 * up.
 */
export default (
  <node name="shieldSkillLayer" size={BACKDROP_SIZE}>
    <ShieldSkillLayerScript />
    <node name="miaoZhun">
      {[40, 65, 90, 115, 140].map(angle => (
        <sprite
          name="ray"
          spriteFrame={`${RES}large/beam`}
          size={[400, 14]}
          anchor={[-0.3, 0.5]}
          at={[0, -296]}
          angle={angle}
          color="#3fe0ff"
          opacity={130}
        />
      ))}
      <sprite name="sight" spriteFrame={`${RES}large/sight`} color="#3fe0ff">
        <Spin degreesPerSecond={60} />
      </sprite>
      <Hint text="点击海面，选定光束的方向" />
    </node>
    <node name="selectPos">
      <Hint text="点击海面三处，降下雷霆" />
    </node>
  </node>
);
