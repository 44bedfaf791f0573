/*
 * Shows a winged banner with the head picture, name and badge of a player. The controller gets the
 * names of the two icons, and the clip animates the wings and the glow inside "bg".
 */
import { Glow, Icon, Outlined, Title } from '@game/assets/theme';
import { NobleOnLineGameNotify } from '@game/client/handle/layerScript/HonourNoble/NobleOnLineGameNotify';
import type { Clip } from '@game/engine';
import { Skeleton } from '@game/engine';

const ART = 'fish/HonourNoble/image/';

/**
 * The two wing tracks are mirror images: where the left turns by -50, the right turns by 50. Both
 * end at 0, and the glow starts and ends invisible. Track keys are node names, so they must match
 * the names under "bg".
 */
const SPREAD: Clip = {
  name: 'animation',
  seconds: 3.5,
  nodes: {
    leftWing: { angle: [-50, 10, -6, 8, -6, 8, 0] },
    rightWing: { angle: [50, -10, 6, -8, 6, -8, 0] },
    glow: { opacity: [0, 255, 150, 255, 0] },
  },
};

/**
 * The view starts at scale 0 and stays invisible until something enlarges it. Each wing picture is
 * offset inside its node, so turning the node swings the wing about its inner part.
 */
export default (
  <node name="noble_online_game" zIndex={1000}>
    <NobleOnLineGameNotify icon="badge" headImage="head" />
    <node name="view" at={[0, 88]} scale={0}>
      <node name="bg">
        <Skeleton clips={[SPREAD]} />
        <Glow size={[720, 200]} blend="add" />
        <node name="leftWing" at={[-210, 0]}>
          <sprite spriteFrame={`${ART}leftWing`} at={[-34, 14]} />
        </node>
        <node name="rightWing" at={[210, 0]}>
          <sprite spriteFrame={`${ART}rightWing`} at={[34, 14]} />
        </node>
        <sprite spriteFrame={`${ART}velvet`} size={[450, 88]} />
      </node>
      <mask shape="ellipse" size={[72, 72]} at={[-164, 0]}>
        <Icon name="head" side={72} />
      </mask>
      <sprite spriteFrame={`${ART}headRing`} at={[-164, 0]} />
      <Title name="playerName" fontSize={28} size={[230, 34]} at={[0, 14]} />
      <Outlined text="尊贵驾临，荣耀上线" fontSize={20} at={[0, -18]} />
      <Icon name="badge" side={80} at={[166, 0]} />
    </node>
  </node>
);
