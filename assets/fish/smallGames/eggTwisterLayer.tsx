/*
 * Lays out a capsule machine beside a paged display of prizes, and computes the two clips that
 * make the machine run. A clip is built from a length, a number of crank turns and a list of
 * landing places, with separate helpers for the tossed heap and the prizes that come out. Clips
 * find their targets by node path, so names such as body/globe/heap3 and prizesOut/prize0 must
 * match the node tree at the end. The script gets node names, templates and frames as props, and
 * the buttons call its methods.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import {
  BACKDROP_SIZE,
  CloseButton,
  Digits,
  Glow,
  Icon,
  LEFT,
  Outlined,
  RIGHT,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import { EggTwisterLayerScript as Twister } from '@game/client/handle/layerScript/eggTwister/EggTwisterLayerScript';
import { range } from '@game/common/range';
import { Animation, call, type Clip, type Curves, ease, type Pair } from '@game/engine';

const look = 'fish/smallGames/eggTwister';
/**
 * Sets both how many capsule pictures the heap cycles through and how many prize sprites exist, so
 * landings past the fifth would be ignored.
 */
const COLOURS = 5;
/** The machine's own outline, which reads well on its light shop. */
const BERRY = '#861a55';
/**
 * Shared by the page view and its page template, so that one page fills the view exactly.
 */
const PAGE: Pair = [500, 280];
/** From the middle of the glass. */
const HEAP: Pair[] = [
  [-66, -88],
  [0, -96],
  [66, -88],
  [-104, -34],
  [-36, -32],
  [34, -34],
  [104, -34],
  [-70, 22],
  [0, 24],
  [70, 22],
];
/**
 * Measured from the machine's own origin, because prizesOut has no offset, whereas the heap places
 * are relative to the globe, which sits 84 higher.
 */
const CHUTE_Y = -200;

/** Each capsule is thrown about, and ends where it lay. */
function tumble(index: number, throws: number): Curves {
  const [x, y] = HEAP[index];
  // Successive throws are 2.1 radians apart and neighbouring capsules 2.4, which scatters them
  // without random numbers. Capsule 1 is first thrown to angle 2.4, about x -77 and y 68.
  const flights = range(0, throws - 1).map(turn => (index * 2.4 + turn * 2.1) % (2 * Math.PI));
  // The resting place comes twice at the end, so the capsule lies still before the clip stops. The
  // spin is half a turn per throw, so the number of throws must be even for a capsule to finish at
  // its starting angle: 4 throws give 720 degrees, with odd and even capsules turning opposite
  // ways.
  return {
    x: [x, ...flights.map(angle => 104 * Math.cos(angle)), x, x],
    y: [y, ...flights.map(angle => 100 * Math.sin(angle)), y, y],
    angle: [index * 70, index * 70 + 360 * throws * (index % 2 ? 0.5 : -0.5)],
  };
}

/** A capsule drops into the chute and hops out. */
function drop(from: number, x: number): Curves {
  // The sideways move waits until the capsule has reached the chute. With a start of 1.1 s, y goes
  // from -180 to -200 at 1.25 s, up to -130 at 1.45 s and down to -230 at 1.65 s, when x reaches
  // its landing place.
  return {
    opacity: [
      [from, 0],
      [from + 0.1, 255],
    ],
    x: [
      [from + 0.15, 0],
      [from + 0.55, x],
    ],
    y: [
      [from, CHUTE_Y + 20],
      [from + 0.15, CHUTE_Y],
      [from + 0.35, CHUTE_Y + 70, ease.quadOut],
      [from + 0.55, CHUTE_Y - 30, ease.quadIn],
    ],
    scale: [
      [from, 0.7],
      [from + 0.55, 1.3],
    ],
  };
}

/**
 * Prize 0 starts 0.7 s before the end, just as the crank stops, and each higher index starts 0.2 s
 * earlier. In the 2.8 s clip prize 4 therefore starts at 1.3 s and prize 0 at 2.1 s, landing 0.15
 * s before the end. Prizes without a landing are held at opacity 0.
 */
function twist(name: string, seconds: number, turns: number, landings: number[]): Clip {
  const prizes = range(0, COLOURS - 1).map(index =>
    index < landings.length ? drop(seconds - 0.7 - 0.2 * index, landings[index]) : { opacity: [0, 0] },
  );
  // The body sways four times per crank turn, as often as the heap is thrown, by one degree for
  // each turn in the clip, and ends upright.
  return {
    name,
    seconds,
    nodes: {
      'body/crank': {
        angle: [
          [0, 0],
          [seconds - 0.7, -360 * turns, ease.quadOut],
        ],
      },
      body: { angle: [0, ...range(0, 4 * turns - 1).map(sway => (sway % 2 ? -turns : turns)), 0, 0] },
      ...Object.fromEntries(HEAP.map((_, index) => [`body/globe/heap${index}`, tumble(index, 4 * turns)])),
      ...Object.fromEntries(prizes.map((curves, index) => [`prizesOut/prize${index}`, curves])),
    },
  };
}

/**
 * Landings are x offsets from the chute: the single prize stays in the middle, and five spread out
 * to both sides.
 */
const CLIPS = [twist('eggTwister_once', 1.8, 1, [0]), twist('eggTwister_all', 2.8, 3, [0, -84, 84, -160, 160])];

const Page = () => (
  <node size={PAGE}>
    <layout name="prizes" type="grid" size={[480, 0]} autoHeight />
  </node>
);

const Prize = () => (
  <node size={[120, 130]}>
    <PropFrame />
  </node>
);

/**
 * The group prizesOut and the two page arrows start inactive, so they stay hidden until something
 * activates them.
 */
export default (
  <blocker name="eggTwisterLayer" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <Twister
      p_pageView="pages"
      p_windowPre={<Page />}
      p_awardItemPre={<Prize />}
      p_twisterOneBtn="one"
      p_twisterAllBtn="all"
      p_lastTswiterLb="times"
      p_anim="machine"
      p_resetNodeAry={['prizesOut']}
      p_vipSp="vip"
      p_vipSpriteFrame={range(0, 10).map(level => `fish/common2/vip_new/${level}`)}
      p_leftBtn="left"
      p_rightBtn="right"
    />
    <node name="machine" at={[-340, -22]}>
      <Animation clips={CLIPS} />
      <Glow color="#ffffff" size={[560, 620]} />
      <sprite name="body" spriteFrame={`${look}/machine`}>
        <node name="globe" at={[0, 84]}>
          {HEAP.map((place, index) => (
            <sprite
              name={`heap${index}`}
              spriteFrame={`${look}/capsule${index % COLOURS}`}
              at={place}
              angle={index * 70}
            />
          ))}
          <sprite spriteFrame={`${look}/glass`} />
        </node>
        <sprite name="crank" spriteFrame={`${look}/crank`} at={[0, -118]} />
      </sprite>
      <node name="prizesOut" active={false}>
        {range(0, COLOURS - 1).map(index => (
          <sprite name={`prize${index}`} spriteFrame={`${look}/capsule${index}`} opacity={0} />
        ))}
      </node>
    </node>
    <node at={[210, 20]}>
      <sprite spriteFrame={`${look}/look/frame`} size={[600, 420]} at={[0, 12]} />
      <sprite spriteFrame={`${look}/look/paper`} size={[520, 290]} at={[0, -14]} />
      <Icon name="vip" size={[130, 56]} at={[-66, 162]} />
      <Outlined text="专属奖励" fontSize={30} anchor={LEFT} at={[6, 162]} />
      <pageView name="pages" size={PAGE} at={[0, -14]} onTurn={call(Twister, 'pageViewCallBack')} />
      <SignButton sign="left" at={[-286, -14]} active={false} onClick={call(Twister, 'leftClick')} />
      <SignButton sign="right" at={[286, -14]} active={false} onClick={call(Twister, 'rightClick')} />
    </node>
    <Icon name="title" picture={`${look}/look/title`} size={[460, 96]} at={[210, 262]} />
    <Text text="今日剩余次数" color={BERRY} fontSize={24} anchor={RIGHT} at={[96, -184]} />
    <Digits name="times" tone="gold" fontSize={34} anchor={LEFT} at={[104, -184]} />
    <Text text="VIP等级越高，次数越多" color={BERRY} fontSize={20} anchor={RIGHT} at={[480, -184]} />
    <TextButton name="one" text="扭一次" size={[220, 72]} at={[80, -252]} onClick={call(Twister, 'twisterOneClick')} />
    <TextButton
      name="all"
      tone="gold"
      text="全部扭完"
      size={[220, 72]}
      at={[340, -252]}
      onClick={call(Twister, 'twisterAllClick')}
    />
    <SignButton sign="help" at={[-520, 268]} onClick={call(Twister, 'lotteryProbability')} />
    <CloseButton at={[520, 268]} onClick={call(Twister, 'closeClick')} />
  </blocker>
);
