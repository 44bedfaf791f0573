/*
 * Builds the bosses from their pictures, in the three forms the game needs: a moving fish, a small
 * portrait and a prize wheel. LOOKS turns a boss id into picture names and positions, and each
 * component starts from it. Figure is the shared body, and the clips reach into it by node path,
 * so its node names are part of the contract. The wheel reuses Portrait for its face.
 */
import { Digits, Glow } from '@game/assets/theme';
import { Spin } from '@game/assets/theme/Spin';
import { CannonExtraBossTurntable } from '@game/client/handle/Game/cannonExtra/CannonExtraBossTurntable';
import { CannonExtraUtil } from '@game/client/handle/Game/cannonExtra/CannonExtraData';
import { Fish9001 } from '@game/client/handle/Game/fishKinds/Fish9001';
import { Fish9002 } from '@game/client/handle/Game/fishKinds/Fish9002';
import { Animation, type Clip, ease, type NodeProps, type Pair, registerComponents, Skeleton } from '@game/engine';

// The fish factory adds these by name, so that a prize wheel can show the bare figure.
registerComponents(Fish9001, Fish9002);

export const RES = 'fish/game/cannonExtra/res/';
const WHEEL = 'Neweff/res/zhuanpan/';

/**
 * A new boss needs an entry here, since the components read it without a check. The code must
 * match the picture keys in art.ts. The hand is the weapon's place within the body, and faceY is
 * the height of the face above the middle of the picture.
 */
const LOOKS: Readonly<Record<number, { code: string; hand: Pair; faceY: number; light: string; wheel: string }>> = {
  1: { code: 'hhe', hand: [84, -26], faceY: 52, light: '#ff8a1c', wheel: 'red' },
  2: { code: 'nmw', hand: [124, -66], faceY: 56, light: '#b45aff', wheel: 'purple' },
};

type BossProps = { bossId: number };

/**
 * Each track ends on the value it starts with, so repeats join without a jump.
 */
const standing = (code: string): Clip => ({
  name: `fish_${code}_run1`,
  seconds: 2.4,
  easing: ease.sineInOut,
  nodes: {
    'figure/body': { y: [-8, 10, -8], angle: [0, 2.5, 0, -2.5, 0], scaleY: [1, 1.03, 1] },
    'figure/body/weapon': { angle: [-8, -26, -8] },
    'figure/ring': { scale: [1, 1.06, 1, 1.06, 1] },
  },
});

/**
 * Scale and opacity of the figure have five values each that pair up: it stays opaque while it
 * swells, and both drop to 0 on the last one.
 */
const dying = (code: string): Clip => ({
  name: `fish_${code}_die`,
  seconds: 1.6,
  nodes: {
    figure: { scale: [1, 1.1, 1.15, 1.2, 0], opacity: [255, 255, 255, 255, 0] },
    'figure/body': { angle: [0, 12, -12, 14, -14, 16, -16, 120, 360] },
    'figure/ring': { scale: [1, 1.8], opacity: [255, 0, 0] },
  },
});

/** A boss in his ring of fire. */
export function Figure({ bossId, ...props }: BossProps & NodeProps) {
  // The ring stays outside "body", so the boss can sway or tumble without dragging his ring along.
  // The weapon is inside it and follows, and it is listed before the picture, so the body is
  // painted over it.
  const { code, hand, light } = LOOKS[bossId];
  return (
    <node name="figure" {...props}>
      <Glow size={[520, 520]} color={light} opacity={170} />
      <sprite name="ring" spriteFrame={`${RES}${code}Ring`}>
        <Spin degreesPerSecond={30} />
      </sprite>
      <node name="body">
        <sprite name="weapon" spriteFrame={`${RES}${code}Weapon`} at={hand} angle={-14} />
        <sprite name="picture" spriteFrame={RES + code} />
      </node>
    </node>
  );
}

export function BossFish({ bossId }: BossProps) {
  // Kept in a variable because its name is needed again as the default animation.
  const idle = standing(LOOKS[bossId].code);
  return (
    <node name={`fish${CannonExtraUtil.getBossConfigByID(bossId).fishType}`} size={[300, 300]}>
      <Skeleton clips={[idle, dying(LOOKS[bossId].code)]} defaultAnimation={idle.name} />
      <Figure bossId={bossId} scale={0.92} />
    </node>
  );
}

/** His head around the origin, for a round frame about 70 across. */
export function Portrait({ bossId }: BossProps) {
  // Lowering the sprite by faceY at the same scale brings the face to the origin: for boss 1 that
  // is 52 * 0.38, or 19.76.
  const { code, faceY } = LOOKS[bossId];
  return <sprite name="portrait" spriteFrame={RES + code} scale={0.38} at={[0, -faceY * 0.38]} />;
}

/**
 * The wheel springs up within 0.25 s, holds until 1.3 s and has shrunk to nothing at 1.5 s. Teeth
 * and rim turn in opposite directions meanwhile.
 */
const POP: Clip = {
  name: 'pop',
  seconds: 1.5,
  nodes: {
    '.': {
      scale: [
        [0, 0.5],
        [0.25, 1, ease.backOut],
        [1.3, 1],
        [1.5, 0, ease.backIn],
      ],
    },
    'disc/teeth': { angle: [0, -240] },
    'disc/rim': { angle: [0, 160] },
  },
};

/**
 * Portrait and score are outside "disc", so neither its 0.72 scale nor the turning parts affect
 * them. The portrait is meant for a frame of about 70, and 70 * 1.4 = 98 fills the mask of 100.
 */
export const HitWheel = ({ bossId }: BossProps) => (
  <node name="wheel">
    <CannonExtraBossTurntable />
    <Animation clips={[POP]} />
    <node name="disc" scale={0.72}>
      <sprite name="teeth" spriteFrame={`${WHEEL}teeth`} />
      <sprite name="rim" spriteFrame={`${WHEEL}rim`} />
      <sprite name="face" spriteFrame={`${WHEEL}face-${LOOKS[bossId].wheel}`} />
    </node>
    <mask shape="ellipse" size={[100, 100]} at={[0, 4]}>
      <node scale={1.4}>
        <Portrait bossId={bossId} />
      </node>
    </mask>
    <sprite name="band" spriteFrame="fish/texiao/band" size={[200, 38]} at={[0, -52]} />
    <Digits name="score" tone="gold" fontSize={42} size={[180, 50]} at={[0, -52]} />
  </node>
);
