/*
 * Lays out a page with two gift packs in front of a delivery van, and holds the clips that move
 * both. The page script gets its nodes by name or path, so renaming a node means changing the
 * attributes of `Page` too. Two players work side by side: the skeleton on `car` moves the van and
 * its wheels, and the animation on `content` moves both packs at once through `packs`. `go` ends
 * with the van at x 580 and `stop` has no track for `van`, so it is `come` that takes it back to
 * 0.
 */
import { Glow, Icon, Outlined, Rich, Toast } from '@game/assets/theme';
import { DoneMark, TicketButton } from '@game/assets/widgets/parts/buy';
import { DongFengKuaiDi323 as Page } from '@game/client/handle/layerScript/Activity/323/DongFengKuaiDi323';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { props } from '@game/common/props/activity323';
import { Animation, call, type Clip, ease, type MethodName, type Pair, Skeleton } from '@game/engine';
import { PAGE_SIZE, PageScene } from '../kit/parts/frames';
import { look } from './parts/look';
import { PropCell } from './parts/PropCell';

/**
 * Four full turns, 1440 / 360, so a wheel ends at the angle it started from and the next clip can
 * begin at 0 without a jump.
 */
const TURN = [0, -1440];

/** The van leaves to the right, and comes back from the left. */
const VAN_CLIPS: Clip[] = [
  { name: 'stop', seconds: 1.2, loop: true, nodes: { 'van/body': { y: [14, 16, 14] } } },
  {
    name: 'go',
    seconds: 1.3,
    events: [[0, 'playEffect', `${look}/drive`]],
    nodes: {
      van: {
        x: [
          [0, 0],
          [0.2, -16],
          [1.3, 580, ease.quadIn],
        ],
      },
      'van/front': { angle: TURN },
      'van/rear': { angle: TURN },
    },
  },
  {
    name: 'come',
    seconds: 1.5,
    events: [[1.1, 'playEffect', `${look}/horn`]],
    nodes: {
      van: {
        x: [
          [0, -580],
          [1.3, 10, ease.quadOut],
          [1.5, 0],
        ],
      },
      'van/front': { angle: TURN },
      'van/rear': { angle: TURN },
    },
  },
];

/** The packs drop into the van, and jump out of it. */
const CONTENT_CLIPS: Clip[] = [
  {
    name: 'leave',
    seconds: 0.4,
    nodes: {
      packs: {
        scale: [
          [0, 1],
          [0.4, 0.1, ease.quadIn],
        ],
        y: [0, -170],
        opacity: [255, 255, 0],
      },
    },
  },
  {
    name: 'return',
    seconds: 0.5,
    nodes: {
      packs: {
        scale: [
          [0, 0.1],
          [0.5, 1, ease.backOut],
        ],
        y: [-170, 0],
        opacity: [0, 255, 255],
      },
    },
  },
];

interface OfferProps {
  /**
   * Starts the paths given to `Page`, such as `fireworks/buy`, although the card itself lies
   * deeper, inside `content/packs`.
   */
  name: string;
  title: string;
  /**
   * Id of a prop, appended to `fish/bag/icon/` to find the picture.
   */
  picture: number;
  x: number;
  onBuy: MethodName<Page>;
}

/**
 * Shared by the buy button and the done mark, so that one can take the place of the other; the
 * mark starts inactive.
 */
const BUTTON_AT: Pair = [0, -112];

/**
 * At x -182 and 182 the cards, 338 wide, leave a gap of 26 in the middle. `awards` is empty here;
 * the page gets it along with the `PropCell` in `pre_prop`.
 */
const Offer = ({ name, title, picture, x, onBuy }: OfferProps) => (
  <sprite name={name} spriteFrame="theme/row" size={[338, 296]} at={[x, 36]}>
    <sprite spriteFrame={`${look}/look/band`} size={[326, 48]} at={[0, 121]} />
    <Outlined text={title} fontSize={26} at={[0, 123]} />
    <Glow size={[210, 170]} at={[0, 46]} />
    <Icon picture={`fish/bag/icon/${picture}`} side={112} at={[0, 46]} />
    <layout name="awards" gap={8} at={[0, -46]} />
    <TicketButton name="buy" size={[196, 58]} at={BUTTON_AT} onClick={call(Page, onBuy)} />
    <DoneMark name="gone" text="已送达" at={BUTTON_AT} active={false} />
  </sprite>
);

/**
 * Order is depth: `content` follows `road`, so the packs pass in front of the van. The mask is 3
 * smaller than the page on each side and cuts the van off as it drives out.
 */
export default (
  <node name="dongfengkuaidi_323" size={PAGE_SIZE}>
    <Page
      richlb_title="wave"
      node_btn_yanhua="fireworks/buy"
      node_btn_xunzhang="medals/buy"
      node_gone_yanhua="fireworks/gone"
      node_gone_xunzhang="medals/gone"
      lay_yanhua="fireworks/awards"
      lay_xunzhang="medals/awards"
      pre_prop={<PropCell />}
      node_content="content"
      skeleton_che="car"
    />
    <PageScene picture={`${look}/street`} />
    <Toast size={[360, 44]} at={[0, 210]}>
      <Rich name="wave" font="font/display" fontSize={27} wrap={false} />
    </Toast>
    <mask name="road" size={[PAGE_SIZE[0] - 6, PAGE_SIZE[1] - 6]} radius={20}>
      <node name="car" at={[0, -184]}>
        <Skeleton clips={VAN_CLIPS} defaultAnimation="stop" />
        <ClipSound />
        <node name="van" scale={0.7}>
          <sprite name="body" spriteFrame={`${look}/van`} at={[0, 14]} />
          <sprite name="rear" spriteFrame={`${look}/tyre`} at={[-62, -44]} />
          <sprite name="front" spriteFrame={`${look}/tyre`} at={[62, -44]} />
        </node>
      </node>
    </mask>
    <node name="content">
      <Animation clips={CONTENT_CLIPS} />
      <node name="packs">
        <Offer name="fireworks" title="礼花礼包" picture={props.GRAND_FIREWORK.id} x={-182} onBuy="clickBtnYanHua" />
        <Offer name="medals" title="勋章礼包" picture={props.MEDAL.id} x={182} onBuy="clickBtnXunZhang" />
      </node>
    </node>
  </node>
);
