/*
 * Lays out the money tree screen: the tree and its falling coins on the left, the price and
 * remaining shakes on the right, and a hidden tip that offers the shop or a room. The tree's shake
 * and the coin fall are separate clips on separate nodes, both timed by SHAKE_SECONDS from the
 * script's module, so they last equally long when started together. The script finds its labels
 * and nodes by the names passed as props.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import {
  BACKDROP_SIZE,
  CloseButton,
  Digits,
  Dim,
  Icon,
  LEFT,
  Outlined,
  RIGHT,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import {
  MoneyTreeLayerScript as Tree,
  SHAKE_SECONDS,
} from '@game/client/handle/layerScript/moneyTree/MoneyTreeLayerScript';
import { range } from '@game/common/range';
import { Animation, call, type Clip, type Curves, ease, Skeleton } from '@game/engine';
import { AMOUNTS, look } from './parts/moneyTree';

const COINS = 44;
const FALL_SECONDS = 0.8;

/**
 * Alternates sides while a sine envelope swells and dies away. The factor runs from sin 0.15 to
 * sin 3.0, just short of pi, so sways(9) begins at about 1.3 degrees, nears 9 in the middle and is
 * back to about 1.3 before the closing 0.
 */
const sways = (degrees: number) => [
  0,
  ...range(0, 19).map(sway => (sway % 2 ? -degrees : degrees) * Math.sin((sway + 1) * 0.15)),
  0,
];

/**
 * The crown is a child of the trunk, so their angles add up: at the height of the shake it leans
 * about 12 degrees, 9 of its own and 3 from the trunk.
 */
const TREE: Clip[] = [
  {
    name: 'normal',
    seconds: 4,
    nodes: { 'trunk/crown': { angle: [0, 1.2, 0, -1.2, 0], scale: [1, 1.02, 1, 1.02, 1] } },
  },
  { name: 'shake', seconds: SHAKE_SECONDS, nodes: { 'trunk/crown': { angle: sways(9) }, trunk: { angle: sways(3) } } },
];

/** The coins fall one after another and stay on the ground. */
function fall(index: number): Curves {
  // Starts are spread so that even the last coin lands at least 0.2 s before the clip ends. This
  // needs SHAKE_SECONDS to exceed 1.3, or later coins would start before earlier ones.
  const from = 0.3 + (index / COINS) * (SHAKE_SECONDS - FALL_SECONDS - 0.5);
  const to = from + FALL_SECONDS;
  // Scatters the coins between -210 and 210 without random numbers. Coin 3 gets 481.2 % 420 - 210,
  // about -149, then drifts outwards from -119 to -201 as it falls.
  const x = ((index * 160.4) % 420) - 210;
  return {
    opacity: [
      [from, 0],
      [from + 0.05, 255],
    ],
    x: [
      [from, x * 0.8],
      [to, x * 1.35],
    ],
    y: [
      [from, 300 + ((index * 53) % 120)],
      [to - 0.2, -((index * 7) % 24), ease.quadIn],
      [to - 0.1, 26, ease.quadOut],
      [to, -((index * 7) % 24), ease.quadIn],
    ],
    angle: [
      [from, 0],
      [to, 540],
    ],
  };
}

/**
 * The paths are relative to the gold node that holds the animation, so the coin names must keep
 * the same numbering as the sprites there.
 */
const GOLD: Clip = {
  name: 'yqs_new',
  seconds: SHAKE_SECONDS,
  nodes: Object.fromEntries(range(0, COINS - 1).map(index => [`coins/coin${index}`, fall(index)])),
};

/**
 * One handler serves the tip's close button and both its choices, told apart by this argument.
 */
const answer = (way: 'close' | 'shop' | 'room') => call(Tree, 'onClickTipBtn', way);

export default (
  <blocker name="moneyTree" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <Tree
      tiemLab="time"
      letCnt="left"
      costCnt="price"
      maxAwardCnt="most"
      wobbleBtn="shake"
      treeNode="tree"
      goldAniTotalNode="gold"
      goldAniArrayNode={['coins']}
      tipNode="tip"
      tipLab="tipText"
    />
    <node name="tree" at={[-220, -290]}>
      <Skeleton clips={TREE} defaultAnimation="normal" />
      <sprite name="trunk" spriteFrame={`${look}/trunk`} anchor={[0.5, 0]}>
        <sprite name="crown" spriteFrame={`${look}/crown`} anchor={[0.5, 0.15]} at={[0, 270]} />
      </sprite>
    </node>
    <node name="gold" at={[-220, -272]}>
      <Animation clips={[GOLD]} />
      <node name="coins" active={false}>
        {range(0, COINS - 1).map(index => (
          <sprite name={`coin${index}`} spriteFrame={`${look}/coin`} opacity={0} />
        ))}
      </node>
    </node>
    <Icon name="title" picture={`${look}/look/title`} size={[400, 110]} at={[300, 200]} />
    <sprite spriteFrame={`${look}/look/frame`} size={[440, 430]} at={[300, -60]}>
      <Outlined name="time" fontSize={20} at={[0, 158]} />
      <sprite spriteFrame={`${look}/look/paper`} size={[350, 130]} at={[0, 66]} />
      <Text text="本次最高可得" fontSize={24} at={[0, 100]} />
      <Icon picture="theme/coin" side={54} at={[-116, 48]} />
      <Digits name="most" font={AMOUNTS} fontSize={60} size={[230, 70]} at={[30, 48]} />
      <Outlined text="今日剩余次数" fontSize={24} anchor={RIGHT} at={[54, -30]} />
      <Digits name="left" tone="gold" fontSize={34} anchor={LEFT} at={[66, -30]} />
      <TextButton name="shake" text="摇一摇" size={[240, 78]} at={[0, -98]} onClick={call(Tree, 'onClickWobble')} />
      <Outlined name="price" color="#ffe680" at={[0, -162]} />
    </sprite>
    <SignButton sign="help" at={[-520, 268]} onClick={call(Tree, 'onClickRule')} />
    <CloseButton at={[520, 268]} onClick={call(Tree, 'onClickClose')} />
    <node name="tip" active={false}>
      <Dim />
      <EventPanel look={look} title="提示" size={[620, 360]} onClose={answer('close')}>
        <Text name="tipText" fontSize={26} size={[520, 80]} at={[0, 46]} />
        <TextButton tone="gold" text="前往商城" at={[-110, -76]} onClick={answer('shop')} />
        <TextButton text="去捕鱼" at={[110, -76]} onClick={answer('room')} />
      </EventPanel>
    </node>
  </blocker>
);
