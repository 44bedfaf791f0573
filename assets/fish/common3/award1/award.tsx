/*
 * Celebrates a large award with a turning light, flying coins and a box that carries the title and
 * the score. The light, box and title have no picture here; AwardType1 gets those sprites by name
 * along with the digits.
 */
import { Digits } from '@game/assets/theme';
import { Spin } from '@game/assets/theme/Spin';
import { AwardType1 } from '@game/client/handle/layerScript/award/AwardType1';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { Particles } from '@game/engine';

/**
 * The order of the children is the order of drawing: the coins fly in front of the light but
 * behind the box, and the score comes last so that nothing covers it.
 */
export default (
  <node name="bigAward">
    <AwardType1 p_lb="score" p_titleSp="title" p_boxSp="box" p_light="light" />
    <DestroyUnLockPopViewList />
    <sprite name="light" scale={2.2} blend="add">
      <Spin degreesPerSecond={30} />
    </sprite>
    <node name="coins">
      <Particles
        spriteFrame="theme/coin"
        rate={18}
        life={[1, 1.5]}
        speed={[380, 700]}
        direction={[30, 150]}
        spin={[-300, 300]}
        diameter={[26, 46]}
        gravity={1000}
      />
    </node>
    <sprite name="box" at={[0, -40]} />
    <sprite name="title" at={[0, 100]} />
    <Digits name="score" tone="gold" fontSize={76} size={[450, 96]} at={[0, -38]} />
  </node>
);
