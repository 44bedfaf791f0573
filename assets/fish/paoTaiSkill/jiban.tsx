/*
 * Announces an activated bond with the percentage it adds to the skill score. The clip grows the
 * pop-up from nothing in 0.3 seconds, holds it until 2.1, then shrinks it to a tenth while it
 * drops from y -70 to -290. JiBanBuffScript gets the number and the pop-up by name.
 */
import { Digits, Glow, Outlined, Rays, RIGHT, Title } from '@game/assets/theme';
import { JiBanBuffScript } from '@game/client/handle/Game/paoTaiSkill/JiBanBuffScript';
import { Animation, type Clip, ease } from '@game/engine';

/** Below the banners that announce a fish. */
const REST_Y = -70;

/** It opens in the middle of the room and sinks into the cannon. */
const POP_UP: Clip = {
  name: 'jiban',
  seconds: 2.6,
  nodes: {
    '.': {
      scale: [
        [0, 0],
        [0.3, 1, ease.backOut],
        [2.1, 1],
        [2.6, 0.1, ease.quadIn],
      ],
      y: [
        [0, REST_Y],
        [2.1, REST_Y],
        [2.6, -290, ease.quadIn],
      ],
    },
  },
};

/**
 * The clip sits inside `popUp`, so its dot moves that node and leaves the outer one still. The
 * digits have x 32 to 84 to themselves, between the text that ends at 30 and the percent sign at
 * 98.
 */
export default (
  <node name="jiban">
    <JiBanBuffScript lb_plus="gain" jiban_node="popUp" />
    <node name="popUp">
      <Animation clips={[POP_UP]} />
      <Rays size={[420, 420]} blend="add" />
      <Glow size={[420, 240]} />
      <sprite name="band" spriteFrame="fish/texiao/band" size={[620, 140]} />
      <Title text="羁绊激活" fontSize={50} at={[0, 28]} />
      <Outlined text="技能得分 +" fontSize={28} anchor={RIGHT} at={[30, -34]} />
      <Digits name="gain" tone="go" fontSize={38} size={[52, 44]} at={[58, -34]} />
      <Outlined text="%" fontSize={28} at={[98, -34]} />
    </node>
  </node>
);
