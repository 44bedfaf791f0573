/*
 * Builds the two draw pages as node trees, each with a handler component near its root that is
 * told its nodes by name and path. Both pages share the head counter, the draw buttons and the
 * bindings in DRAW_NODES, so a node renamed here must be renamed in those paths too. Each button
 * sends its own id to `clickBtnsCb` of its page's component. The joker and the machine each carry
 * a Skeleton, which starts on a looping idle clip and also holds a second clip without a loop.
 */
import { pictureOf } from '@game/assets/fish/fish/species/puppet';
import { BACKDROP_SIZE, Icon, IconButton, LEFT, Outlined, TextButton, type ToneName } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity416Evil, EvilButton } from '@game/client/handle/layerScript/Activity/416/Activity416Evil';
import { Activity416Magic, MagicButton } from '@game/client/handle/layerScript/Activity/416/Activity416Magic';
import type { JokerDrawPage } from '@game/client/handle/layerScript/Activity/416/JokerDrawPage';
import { FigureRole } from '@game/client/util/Components/awards/FigureRole';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { call, type Clip, ease, type HandlerCall, type Node, type NodeProps, Skeleton } from '@game/engine';
import { PageHead, PageScene } from '../../kit/parts/frames';
import { look } from './look';

/** The bindings of either page: what is owned stands in the head, and the prices on the buttons. */
const DRAW_NODES = {
  propIcons: ['owned/icon', 'ten/icon', 'one/icon'],
  propCosts: ['owned/count', 'ten/price', 'one/price'],
  mask: 'mask',
} satisfies Partial<Record<keyof JokerDrawPage, unknown>>;

/**
 * DRAW_NODES reaches this pill through `owned/icon` and `owned/count`, so the node name has to
 * stay `owned` on both pages. Props are spread last, which lets a page give the position and
 * override any default.
 */
const Owned = (props: NodeProps) => (
  <sprite name="owned" spriteFrame="theme/pill" size={[130, 38]} {...props}>
    <Icon side={46} at={[-50, 0]} />
    <Outlined name="count" fontSize={24} anchor={LEFT} at={[-20, 0]} size={[76, 30]} />
  </sprite>
);

/**
 * `name` is also the first part of the binding paths: `one` and `ten` lead to `one/price` and
 * `ten/icon`.
 */
interface DrawButtonProps {
  name: string;
  text: string;
  tone: ToneName;
  x: number;
  onClick: HandlerCall;
}

/**
 * Only `x` is taken out, because the height is the same for both buttons; the rest goes to
 * TextButton unchanged. The price pill is centred 44 above the middle of a button 64 high, so it
 * spans 28 to 60 and overlaps the top edge by 4.
 */
const DrawButton = ({ x, ...props }: DrawButtonProps) => (
  <TextButton size={[176, 64]} at={[x, -192]} {...props}>
    <sprite spriteFrame="theme/pill" size={[104, 32]} at={[0, 44]} />
    <Icon side={40} at={[-32, 45]} />
    <Outlined name="price" fontSize={22} anchor={LEFT} at={[-6, 44]} />
  </TextButton>
);

/**
 * Column of the icon buttons at the right, shared by both pages so that they line up when the
 * player changes page.
 */
const SIDE_X = 316;

/**
 * The layer type is read from the second parameter of pictureOf, so a layer name it does not
 * accept fails at compile time.
 */
const puppet = (layer: Parameters<typeof pictureOf>[1]) => pictureOf(FISHNAMETYPE.JOKER, layer);

/**
 * Keys such as `figure/head` are paths below the node that holds the Skeleton, and pairs are time
 * and value. In `animation2` the arm swings to -38 at 0.55, the hat shakes by 9 degrees either way
 * until 1.05, and the cards fade in from 0.9 while they rise from -80 to 50 by 1.6. That clip ends
 * with the cards at opacity 255, which is why the idle clip holds them at 0.
 */
const JOKER_CLIPS: Clip[] = [
  {
    name: 'animation',
    seconds: 2.4,
    loop: true,
    easing: ease.sineInOut,
    nodes: {
      'figure/head': { angle: [-3, 4, -3] },
      'figure/arm': { angle: [0, 10, 0] },
      'figure/back': { y: [0, 8, 0] },
      cards: { opacity: [0, 0] },
    },
  },
  {
    name: 'animation2',
    seconds: 2,
    nodes: {
      'figure/arm': {
        angle: [
          [0, 0],
          [0.3, 34, ease.sineOut],
          [0.55, -38, ease.sineIn],
          [0.8, 20, ease.backOut],
          [2, 0],
        ],
      },
      'figure/head': { angle: [0, -8, 9, 4, 0] },
      hat: {
        angle: [
          [0, 0],
          [0.55, 0],
          [0.65, -9],
          [0.75, 9],
          [0.85, -9],
          [0.95, 9],
          [1.05, 0],
        ],
      },
      cards: {
        opacity: [
          [0, 0],
          [0.9, 0],
          [1, 255],
          [2, 255],
        ],
        y: [
          [0, -80],
          [0.9, -80],
          [1.6, 50, ease.backOut],
          [2, 54],
        ],
        scale: [
          [0, 0.3],
          [0.9, 0.3],
          [1.6, 1, ease.backOut],
        ],
      },
      burst: {
        opacity: [
          [0, 0],
          [0.9, 0],
          [1.2, 255],
          [2, 120],
        ],
        angle: [0, 120],
      },
    },
  },
];

/**
 * Makes the HandlerCall for a button; nothing is run while the tree is built. The method is given
 * as a string, so it must match the component's method name.
 */
const magic = (button: string) => call(Activity416Magic, 'clickBtnsCb', button);

/**
 * Order matters among siblings, as later ones are drawn over earlier ones: the cards start at -80
 * behind the hat at -76 and so seem to come out of it. The `mask` blocker is last and as large as
 * the backdrop, so once active it lies over every button; it starts inactive.
 */
export const magicPage = (
  <node name="magic">
    <Activity416Magic {...DRAW_NODES} magicScore="score" />
    <PageScene picture={`${look}/stage`} />
    <PageHead look={look} text="抽奖必得奖励，每次10积分">
      <Owned at={[140, 2]} />
      <Outlined text="我的积分" fontSize={20} at={[258, 2]} />
      <Outlined name="score" fontSize={24} color="#ffe680" anchor={LEFT} at={[304, 2]} size={[60, 30]} />
    </PageHead>
    <node name="joker">
      <Skeleton clips={JOKER_CLIPS} defaultAnimation="animation" />
      <sprite name="burst" spriteFrame={`${look}/burst`} at={[90, 20]} opacity={0} />
      <node name="figure" at={[-160, 4]} scale={0.96}>
        <FigureRole />
        <sprite name="back" spriteFrame={puppet('back')} />
        <sprite name="body" spriteFrame={puppet('body')} />
        <sprite name="head" spriteFrame={puppet('head')} />
        <sprite name="arm" spriteFrame={puppet('arm')} />
      </node>
      <sprite name="cards" spriteFrame={`${look}/cards`} at={[90, -80]} opacity={0} />
      <sprite name="hat" spriteFrame={`${look}/magicHat`} at={[90, -76]} />
    </node>
    <AwardRow name="preAwards" count={3} side={76} at={[90, 60]} />
    <IconButton
      name="preview"
      icon="widgets/chest"
      text="奖励预览"
      at={[SIDE_X, 110]}
      onClick={magic(MagicButton.prizes)}
    />
    <IconButton
      name="odds"
      icon={`${look}/look/token`}
      text="概率公示"
      at={[SIDE_X, 16]}
      onClick={magic(MagicButton.odds)}
    />
    <IconButton
      name="tasks"
      icon="theme/plus"
      text="获取魔术牌"
      at={[SIDE_X, -78]}
      onClick={magic(MagicButton.tasks)}
    />
    <DrawButton name="one" text="抽1次" tone="go" x={-110} onClick={magic(MagicButton.one)} />
    <DrawButton name="ten" text="抽10次" tone="gold" x={110} onClick={magic(MagicButton.ten)} />
    <blocker name="mask" size={BACKDROP_SIZE} active={false} />
  </node>
);

/**
 * Serves both as the numbers of the reels and as the numbers of the signs on each strip.
 */
const REELS = [1, 2, 3];
/**
 * Two more than the window height of 66 in Reel, so a strip at rest shows one sign and nothing of
 * its neighbours.
 */
const SIGN_PITCH = 68;
/**
 * 3 * 68 = 204, the distance after which a strip shows the same sign again.
 */
const WHOLE_TURN = REELS.length * SIGN_PITCH;

/** The later a reel stands, the longer it turns. Each ends where it began. */
function spinReels(machine: Node, share: number): void {
  // Reel n makes n + 2 whole turns, so the three make 3, 4 and 5. A whole number of turns is what
  // brings the remainder back to 0 at the end.
  for (const reel of REELS) {
    // The divisor is 2 + n/3, so reel 1 is done at a share of 2.333/3 = 0.78, reel 2 at 0.89 and
    // reel 3 at exactly 1. Math.min holds a finished reel still while the others go on.
    const done = ease.sineInOut(Math.min(1, (share * REELS.length) / (REELS.length - 1 + reel / REELS.length)));
    // The strip only moves between 0 and -204. The jump back to 0 cannot be seen, because the
    // fourth sign on the strip repeats the first.
    machine.get(`reel${reel}/strip`).y = -((done * (reel + 2) * WHOLE_TURN) % WHOLE_TURN);
  }
}

/**
 * The first and last lever angles equal the -12 set on the sprite, and the head's resting height
 * equals its 184, so the clips join without a jump. In `animation2` the burst waits until 1.7 of
 * 2.2 seconds, about when the first reel stops (0.78 * 2.2 = 1.71).
 */
const MACHINE_CLIPS: Clip[] = [
  {
    name: 'animation1',
    seconds: 2.6,
    loop: true,
    easing: ease.sineInOut,
    nodes: { head: { angle: [-4, 4, -4], y: [184, 190, 184] } },
  },
  {
    name: 'animation2',
    seconds: 2.2,
    drive: spinReels,
    nodes: {
      lever: {
        angle: [
          [0, -12],
          [0.25, -112, ease.sineIn],
          [0.7, -12, ease.backOut],
        ],
      },
      head: { angle: [0, -9, 9, -9, 9, -9, 9, 0], scale: [1, 1.06, 1.1, 1.14, 1] },
      burst: {
        opacity: [
          [0, 0],
          [1.7, 0],
          [1.9, 255],
          [2.2, 160],
        ],
        angle: [0, 140],
      },
    },
  },
];

/**
 * The same as `magic`, but bound to the component of the evil page.
 */
const evil = (button: string) => call(Activity416Evil, 'clickBtnsCb', button);

/**
 * The mask clips the strip to one sign. Reels stand at x -64, 0 and 64, and signs at 0, 68, 136
 * and 204, the last being a copy of the first for the wrap in spinReels. The names `reel1` to
 * `reel3` and `strip` are looked up there.
 */
const Reel = ({ reel }: { reel: number }) => (
  <mask name={`reel${reel}`} size={[58, 66]} at={[(reel - 2) * 64, 28]}>
    <node name="strip">
      {[...REELS, REELS[0]].map((sign, place) => (
        <sprite spriteFrame={`${look}/reel${sign}`} at={[0, place * SIGN_PITCH]} />
      ))}
    </node>
  </mask>
);

/**
 * The machine body comes after the lever and the head, so it covers their lower ends, and the
 * reels come after the body so that they are seen on it. Positions inside `machine` are scaled by
 * 0.78.
 */
export const evilPage = (
  <node name="evil">
    <Activity416Evil {...DRAW_NODES} />
    <PageScene picture={`${look}/arena`} />
    <PageHead look={look} text="拉动恶作剧机，赢取黄金弹头">
      <Owned at={[286, 2]} />
    </PageHead>
    <node name="machine" at={[-20, -54]} scale={0.78}>
      <Skeleton clips={MACHINE_CLIPS} defaultAnimation="animation1" />
      <sprite name="burst" spriteFrame={`${look}/burst`} at={[0, 60]} scale={1.5} opacity={0} />
      <sprite name="lever" spriteFrame={`${look}/lever`} anchor={[0.5, 0.1]} at={[134, -10]} angle={-12} />
      <sprite name="head" spriteFrame={`${look}/machineHead`} at={[0, 184]} />
      <sprite spriteFrame={`${look}/machine`} />
      {REELS.map(reel => (
        <Reel reel={reel} />
      ))}
    </node>
    <IconButton
      name="odds"
      icon={`${look}/look/token`}
      text="概率公示"
      at={[SIDE_X, 60]}
      onClick={evil(EvilButton.odds)}
    />
    <IconButton name="tasks" icon="theme/plus" text="获取小丑币" at={[SIDE_X, -40]} onClick={evil(EvilButton.tasks)} />
    <DrawButton name="one" text="启动1次" tone="go" x={-130} onClick={evil(EvilButton.one)} />
    <DrawButton name="ten" text="启动10次" tone="gold" x={90} onClick={evil(EvilButton.ten)} />
    <blocker name="mask" size={BACKDROP_SIZE} active={false} />
  </node>
);
