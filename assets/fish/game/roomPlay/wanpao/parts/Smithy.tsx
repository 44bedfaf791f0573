/*
 * Draws the bow forge and defines its two animations. A Forge component beside the page receives
 * the node names in FORGE_NODES. Under "carrier", the clips fire0 to fire4 bring a spark from the
 * fire purse to a bowl; under "making", one clip gathers the fires, hammers them and sends the bow
 * to its purse. Both animations share their positions with the still scene, so the moving parts
 * start and end where the fixed ones stand.
 */
import { PageScene } from '@game/assets/fish/activity/kit/parts/frames';
import { Glow, Icon, LEFT, Outlined, Rays, SignButton, TextButton, Title, Toast } from '@game/assets/theme';
import { RoomPlayType } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { BOW_SECONDS, Forge } from '@game/client/handle/Game/roomPlay/wanpao/Forge';
import { range } from '@game/common/range';
import { Animation, call, type Children, type Clip, ease, type Key, MotionStreak, type Pair } from '@game/engine';
import { GiftButton } from '../../parts/rewards';
import { BLOWS, REVEAL } from './forgeTimes';
import { RES } from './look';

/**
 * Also the spark's start and the reference for the buy button, 80 to its right, so the purse can
 * be moved here alone.
 */
export const FIRE_PURSE: Pair = [-262, 208];
/**
 * The finished bow ends 60 to the left of this, at x 222.
 */
export const BOW_PURSE: Pair = [282, 208];
/**
 * The centre of the whirl and the place where the bow appears. The whirling fires are children of
 * a node here, so HEART is subtracted from their bowls' positions, with 10 added to y as for a lit
 * bowl's flame. At scale 1 they thus cover the lit flames exactly.
 */
const HEART: Pair = [0, 10];
const ANVIL: Pair = [0, -66];
/** The five fire nodes lie on an arc over the anvil. */
const NODES = range(0, 4).map((index): Pair => {
  // Runs from pi at index 0 to zero at index 4, so the bowls go from left to right.
  const angle = Math.PI * (1 - index / 4);
  // The five points are (-196, -34), (-139, 79), (0, 126), (139, 79) and (196, -34).
  return [Math.round(196 * Math.cos(angle)), Math.round(-34 + 160 * Math.sin(angle))];
});

/** The fields of a `Forge` beside a `Smithy`. */
export const FORGE_NODES = {
  tipsLabel: 'tips',
  firePreCostLabel: 'cost',
  freeFirePropLabel: 'freeRate',
  fireToNodeAnimation: 'carrier',
  nodeLightAnimations: NODES.map((_, index) => `fireNode${index}`),
  nodeToBowAnimation: 'making',
  surGiftNode: 'surpriseGift',
};

/**
 * Moving x evenly while y speeds up bends the flight: the spark leaves sideways and then drops.
 * Towards the middle bowl it is at about (-131, 188) after half the time. It vanishes in the last
 * hundredth of a second, on arrival.
 */
const FLIGHTS = NODES.map(([x, y], index): Clip => ({
  name: `fire${index}`,
  seconds: 0.45,
  nodes: {
    spark: {
      x: [FIRE_PURSE[0], x],
      y: [
        [0, FIRE_PURSE[1]],
        [0.45, y, ease.quadIn],
      ],
      opacity: [
        [0, 255],
        [0.44, 255],
        [0.45, 0],
      ],
    },
  },
}));

/**
 * The clip runs a tenth of a second past the time that Forge knows for the bow.
 */
const END = BOW_SECONDS + 0.1;
/**
 * The flight to the purse takes the last 0.6 s. It has to start after REVEAL + 0.4, which is 5 s,
 * because the bow and the glory have keys there; BOW_SECONDS must therefore exceed 5.5.
 */
const LEAVES_AT = END - 0.6;
/**
 * Joins the keys of the four blows into one track, with blow counting from 0. Keys must stay in
 * time order: the hammer uses 0.15 s before a blow to 0.4 s after it, which fits the spacing of
 * 0.7, so 2.05, 2.2 and 2.6 are followed by 2.75. The ember's peak grows from 2 at the first blow
 * to 2.9 at the last.
 */
const eachBlow = (keys: (second: number, blow: number) => Key[]) => BLOWS.flatMap(keys);

/** The fires whirl together, four blows shape them, and the bow flies to its purse. */
const MAKING: Clip = {
  name: 'making',
  seconds: END,
  nodes: {
    shade: {
      opacity: [
        [0, 0],
        [0.8, 190],
        [LEAVES_AT, 190],
        [END, 0],
      ],
    },
    fires: {
      angle: [
        [0, 0],
        [1.7, -540, ease.quadIn],
      ],
      scale: [
        [0, 1],
        [1.7, 0.05, ease.quadIn],
      ],
      opacity: [
        [0, 255],
        [1.65, 255],
        [1.7, 0],
      ],
    },
    ember: {
      scale: [
        [0, 0],
        [1.4, 0],
        [1.8, 1, ease.backOut],
        ...eachBlow((second, blow) => [
          [second, 1 + blow * 0.2],
          [second + 0.1, 2 + blow * 0.3],
          [second + 0.25, 1.2 + blow * 0.2],
        ]),
        [REVEAL + 0.2, 0],
      ],
    },
    hammer: {
      angle: [
        [0, -60],
        ...eachBlow(second => [
          [second - 0.15, -60],
          [second, 4, ease.quadIn],
          [second + 0.4, -55, ease.quadOut],
        ]),
      ],
      opacity: [
        [0, 0],
        [1.6, 0],
        [1.9, 255],
        [REVEAL - 0.1, 255],
        [REVEAL, 0],
      ],
    },
    bow: {
      opacity: [
        [0, 0],
        [BLOWS[0], 0],
        [REVEAL, 255],
        [END - 0.05, 255],
        [END, 0],
      ],
      scale: [
        [0, 0.7],
        [REVEAL, 0.7],
        [REVEAL + 0.4, 1.5, ease.backOut],
        [LEAVES_AT, 1.6],
        [END, 0.25],
      ],
      x: [
        [0, HEART[0]],
        [LEAVES_AT, HEART[0]],
        [END, BOW_PURSE[0] - 60, ease.quadIn],
      ],
      y: [
        [0, HEART[1]],
        [LEAVES_AT, HEART[1] + 16],
        [END, BOW_PURSE[1]],
      ],
    },
    glory: {
      scale: [
        [0, 0],
        [REVEAL, 0],
        [REVEAL + 0.4, 1, ease.backOut],
        [LEAVES_AT, 1],
        [LEAVES_AT + 0.2, 0],
      ],
    },
  },
};

/**
 * The dot addresses the node that carries the animation. Width and height change in opposite
 * directions, so the flame seems to stretch rather than grow. First and last values are equal,
 * which lets the loop repeat without a jump.
 */
const FLICKER: Clip = {
  name: 'flicker',
  seconds: 0.7,
  loop: true,
  nodes: { '.': { scaleX: [1, 0.92, 1.04, 1], scaleY: [1, 1.1, 0.96, 1] } },
};

/** The light and the flame of a lit node. */
export const Lit = ({ active }: { active?: boolean }) => (
  <>
    <Glow name="ball" color="#ff9a2a" size={[190, 190]} blend="add" active={active} />
    <sprite name="ball_fire" spriteFrame={`${RES}fire`} at={[0, 10]} active={active}>
      <Animation clips={[FLICKER]} playOnLoad />
    </sprite>
  </>
);

/** A page's forge. `inNode` is what each fire node holds, and the children are its two purses. */
export const Smithy = ({ inNode, children }: { inNode: Children; children: Children }) => (
  <>
    <PageScene picture={`${RES}smithy`} />
    <Glow color="#ff6a1c" size={[420, 300]} at={HEART} opacity={130} />
    <Icon picture={`${RES}bow`} side={124} at={[HEART[0], HEART[1] + 14]} color="#200a1c" opacity={130} />
    <sprite spriteFrame={`${RES}anvil`} at={ANVIL} />
    {NODES.map((at, index) => (
      <sprite name={`fireNode${index}`} spriteFrame={`${RES}brazier`} at={at}>
        {inNode}
      </sprite>
    ))}
    <Outlined name="tips" fontSize={22} color="#ffe680" size={[700, 30]} at={[0, -140]} />
    <Toast size={[270, 64]} at={[-226, -196]}>
      <Outlined text="每次消耗精火" fontSize={20} anchor={LEFT} at={[-112, 14]} />
      <Outlined name="cost" fontSize={22} color="#ffe680" anchor={LEFT} at={[30, 14]} />
      <Outlined text="免费锻造几率" fontSize={20} anchor={LEFT} at={[-112, -14]} />
      <Outlined name="freeRate" fontSize={22} color="#8be95a" anchor={LEFT} at={[30, -14]} />
    </Toast>
    <TextButton name="once" text="锻造一次" size={[190, 66]} at={[42, -196]} onClick={call(Forge, 'clickSingle')} />
    <TextButton
      name="all"
      text="全部锻造"
      tone="gold"
      size={[190, 66]}
      at={[256, -196]}
      onClick={call(Forge, 'clickAll')}
    />
    <GiftButton play={RoomPlayType.WANPAO} at={[312, -70]} />
    {children}
    <SignButton
      name="buyFire"
      sign="plus"
      side={44}
      at={[FIRE_PURSE[0] + 80, FIRE_PURSE[1]]}
      onClick={call(Forge, 'clickMall')}
    />
    <node name="carrier">
      <Animation clips={FLIGHTS} />
      <node name="spark" at={FIRE_PURSE} opacity={0}>
        <node name="trail">
          <MotionStreak spriteFrame={`${RES}streak`} seconds={0.2} />
        </node>
        <sprite spriteFrame={`${RES}fire`} scale={0.7} />
      </node>
    </node>
    <node name="making">
      <Animation clips={[MAKING]} />
      <sprite name="shade" spriteFrame="theme/round" color="#180410" size={[756, 480]} opacity={0} />
      <node name="fires" at={HEART} opacity={0}>
        {NODES.map(([x, y]) => (
          <sprite spriteFrame={`${RES}fire`} at={[x - HEART[0], y - HEART[1] + 10]} />
        ))}
      </node>
      <Glow name="ember" color="#ffc23c" size={[200, 200]} at={HEART} blend="add" scale={0} />
      <node name="glory" at={HEART} scale={0}>
        <Rays size={[460, 460]} />
        <Title text="神弓出世" fontSize={52} at={[0, -160]} />
      </node>
      <sprite name="bow" spriteFrame={`${RES}bow`} at={HEART} opacity={0} />
      <sprite name="hammer" spriteFrame={`${RES}hammer`} anchor={[0.95, 0.5]} at={[160, 84]} opacity={0} />
    </node>
  </>
);
