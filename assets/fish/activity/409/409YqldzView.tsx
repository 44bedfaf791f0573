/*
 * Lays out the fruit-knocking draw and animates its apple tree. The blow times are shared by the
 * mallet's swing, the crown's shake, the falling apples and the strike sounds, so changing them
 * moves all four together. The tree is built apart from the panel and handed to the controller by
 * name, next to the prize list, the held count and the two draw buttons.
 */
import { grown, Icon, LEFT, Outlined, SignButton } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity409YqldzView } from '@game/client/handle/layerScript/Activity/409/Activity409YqldzView';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { call, type Clip, ease, type Key, type Pair, Skeleton } from '@game/engine';
import { DrawButton } from '../kit/parts/draw';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

const SIZE: Pair = [940, 560];
const PAPER: Pair = [900, 484];

/**
 * Blows must stay at least 0.36 apart, the length of one shake, or the shake's keys fall out of
 * order. The first must come later than 0.16, the length of the backswing.
 */
const BLOWS = [0.4, 0.85, 1.3];
/**
 * Leaves room for the last apple, which drops at 1.3 and settles at 1.96.
 */
const SECONDS = 2.1;
/** Where the apples hang that fall. */
const FALLING = [-104, -52, 6, 58, 112];

/** The mallet swings back before each blow. */
const swing = (rest: number, raised: number, struck: number): Key[] => [
  [0, rest],
  ...BLOWS.flatMap((blow): [number, number, typeof ease.sineOut][] => [
    [blow - 0.16, raised, ease.sineOut],
    [blow, struck, ease.quadIn],
  ]),
  [SECONDS, rest, ease.sineInOut],
];

/** The crown shakes after each blow. */
const shake = (most: number): Key[] => [
  [0, 0],
  ...BLOWS.flatMap((blow): [number, number][] => [
    [blow, 0],
    [blow + 0.06, most],
    [blow + 0.16, -most * 0.7],
    [blow + 0.26, most * 0.4],
    [blow + 0.36, 0],
  ]),
];

/**
 * Tracks for one apple, relative to its holder, which keeps the hanging place. It drops, bounces
 * up by 34 and settles 0.66 after its blow.
 */
function fall(index: number): NonNullable<Clip['nodes']>[string] {
  // Apples take the blows in turn: 0 and 3 fall at 0.4, 1 and 4 at 0.85, and 2 at 1.3.
  const from = BLOWS[index % BLOWS.length];
  // Odd apples land 16 lower, so the fallen fruit does not lie in one straight line.
  const ground = -250 - (index % 2) * 16;
  // Apple 3 shows at 0.4, reaches -266 at 0.82, rebounds to -232 at 0.94 and rests at 1.06, turned
  // by -30. The key just before the drop keeps the fruit invisible until its blow.
  return {
    opacity: [
      [from - 0.01, 0],
      [from, 255],
      [SECONDS - 0.15, 255],
      [SECONDS, 0],
    ],
    y: [
      [from, 0],
      [from + 0.42, ground, ease.quadIn],
      [from + 0.54, ground + 34, ease.sineOut],
      [from + 0.66, ground, ease.sineIn],
    ],
    angle: [
      [from, 0],
      [from + 0.66, 150 - index * 60],
    ],
  };
}

/**
 * Node keys are paths inside the tree. The fruit is moved, not its holder, because the y track
 * starts from 0.
 */
const CLIPS: Clip[] = [
  {
    name: 'idle',
    seconds: 3.2,
    loop: true,
    easing: ease.sineInOut,
    nodes: { crown: { angle: [0, 1.6, 0, -1.6, 0] }, mallet: { angle: [0, 5, 0] } },
  },
  {
    name: 'animation',
    seconds: SECONDS,
    events: BLOWS.map(blow => [blow, 'playEffect', `${look}/strike`]),
    nodes: {
      crown: { angle: shake(5) },
      mallet: { angle: swing(0, 34, -42) },
      ...Object.fromEntries(FALLING.map((_, index) => [`falling${index}/fruit`, fall(index)])),
    },
  },
];

/**
 * Crown and mallet pictures are offset within their nodes, so they turn about the crown's foot and
 * the handle's end instead of their centres. The skeleton and the sound component share the tree's
 * node, which is the one the controller gets.
 */
const tree = (
  <node name="tree" at={[214, 16]} scale={0.86}>
    <ClipSound />
    <Skeleton clips={CLIPS} defaultAnimation="idle" loop />
    <sprite spriteFrame={`${look}/trunk`} at={[0, -68]} />
    <node name="crown" at={[0, 10]}>
      <sprite spriteFrame={`${look}/crown`} at={[0, 82]} />
    </node>
    {FALLING.map((x, index) => (
      <node name={`falling${index}`} at={[x, 70]}>
        <sprite name="fruit" spriteFrame={`${look}/fruit`} scale={0.8} opacity={0} />
      </node>
    ))}
    <node name="mallet" at={[-176, -136]}>
      <sprite spriteFrame={`${look}/mallet`} at={[38, 40]} />
    </node>
  </node>
);

/**
 * Order decides what covers what: the masked backdrop belongs to the panel, the tree stands over
 * it, and the list and buttons come last. The list is 20 smaller than its paper each way, which
 * leaves a margin of 10.
 */
export default (
  <node name="409YqldzView">
    <Activity409YqldzView
      p_list="list"
      p_myCount="held"
      p_oneCount="oneCost"
      p_tenCount="tenCost"
      p_specialSpf={`${look}/special`}
      p_normalSpf="theme/cell"
      p_propIconAry={['heldIcon', 'oneIcon', 'tenIcon']}
      p_treeSk="tree"
    />
    <EventPanel look={look} title="一起来打果" size={SIZE} onClose={call(Activity409YqldzView, 'onClose')}>
      <mask name="scene" size={grown(PAPER, -3)} radius={20}>
        <sprite spriteFrame={`${look}/look/backdrop`} scale={0.86} />
      </mask>
    </EventPanel>
    {tree}
    <sprite spriteFrame={`${look}/look/band`} size={[330, 54]} at={[-262, 188]}>
      <Outlined text="敲一敲，落下好彩头" fontSize={24} at={[0, 2]} />
    </sprite>
    <sprite spriteFrame={`${look}/look/paper`} size={[330, 404]} at={[-262, -46]} />
    <list
      name="list"
      size={[310, 384]}
      at={[-262, -46]}
      gap={6}
      row={
        <node name="row" size={[306, 90]}>
          <AwardRow name="ly" count={3} side={88} />
        </node>
      }
      render={call(Activity409YqldzView, 'listCall')}
    />
    <sprite spriteFrame="theme/pill" size={[170, 38]} at={[260, 196]}>
      <Icon name="heldIcon" side={46} at={[-68, 0]} />
      <Outlined name="held" anchor={LEFT} size={[110, 30]} at={[-38, 0]} />
    </sprite>
    <SignButton sign="plus" side={52} at={[372, 196]} onClick={call(Activity409YqldzView, 'onClickGetMore')} />
    <SignButton sign="help" side={52} at={[-52, 196]} onClick={call(Activity409YqldzView, 'onClickRule')} />
    <DrawButton name="one" text="敲1次" tone="go" at={[104, -214]} onClick={call(Activity409YqldzView, 'onClickOne')} />
    <DrawButton
      name="ten"
      text="敲10次"
      tone="gold"
      at={[324, -214]}
      onClick={call(Activity409YqldzView, 'onClickTen')}
    />
  </node>
);
