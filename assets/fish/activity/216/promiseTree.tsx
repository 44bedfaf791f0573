/*
 * Lays out the wishing screen of activity 216, with a tree of four pouches to choose from and a
 * panel for the wish already made. Both start inactive, so nothing of either shows until one is
 * activated; PromiseTreeLayerScript receives them as treeNode and giftNode. The script finds its
 * nodes by the names given as props, and a separate script on the ticker handles the messages at
 * the foot of the screen.
 */
import { EventPanel, Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { Float } from '@game/assets/fish/room/parts/motion';
import {
  BACKDROP_SIZE,
  Bar,
  buttonSizes,
  CloseButton,
  colors,
  Icon,
  Outlined,
  Rays,
  Rich,
  SignButton,
  Text,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { PromiseTreeLayerScript } from '@game/client/handle/layerScript/Activity/216/PromiseTreeLayerScript';
import { PromiseTreeMsgNotice } from '@game/client/handle/layerScript/Activity/216/PromiseTreeMsgNotice';
import { PropId } from '@game/common/data/props';
import { call, type MethodName, Particles } from '@game/engine';
import { look } from './parts/look';

/**
 * The data is optional: the pouches share one handler and send their index as a string, and the
 * other buttons send none.
 */
const on = (method: MethodName<PromiseTreeLayerScript>, data?: string) => call(PromiseTreeLayerScript, method, data);

/**
 * The position in this array is the identity of a wish. The third entry becomes the node wish2,
 * stands third in wishNodeArr and sends '2' to onClickWish, so reordering the list changes which
 * prop the script's index stands for.
 */
const WISHES = [
  { prop: PropId.SPAR, x: -282, y: -30 },
  { prop: PropId.GOLD_MISSILE, x: -100, y: 10 },
  { prop: PropId.SCORE, x: 100, y: 10 },
  { prop: PropId.DIAMOND, x: 282, y: -30 },
];

/**
 * Each pouch sits at the origin of an outer node that holds the position and the Float, so the
 * button needs no offset of its own. The periods run 2.6, 2.9, 3.2 and 3.5 seconds, which keeps
 * the four from bobbing in step.
 */
const tree = (
  <node name="tree" active={false}>
    {WISHES.map(({ prop, x, y }, index) => (
      <node at={[x, y]}>
        <Float y={y} seconds={2.6 + index * 0.3} />
        <button name={`wish${index}`} spriteFrame={`${look}/tree_wish`} onClick={on('onClickWish', `${index}`)}>
          <Icon picture={`fish/bag/icon/${prop}`} side={58} at={[0, 7]} />
          <Text name="wishLab" fontSize={26} at={[0, -53]} />
        </button>
      </node>
    ))}
    <Outlined text="点击福袋，许下一个愿望" fontSize={26} at={[0, -232]} />
  </node>
);

/**
 * The bar and the claim button start with empty text because the script is given their labels as
 * progressBar/label and getAward/label. The name progressBar comes from Bar, as no name is set on
 * it here. The time left is split into a number and a unit with fixed words around them, and the
 * layout keeps the line together when their widths change.
 */
const gift = (
  <EventPanel name="gift" look={look} title="我的愿望" size={[660, 390]} at={[0, -30]} active={false}>
    <node at={[-204, 50]}>
      <Rays size={[210, 210]} />
      <Icon name="prize" side={116} />
      <Text name="count" fontSize={30} at={[0, -66]} />
    </node>
    <Rich name="task" font="font/display" wrap={false} size={[400, 40]} at={[96, 100]} />
    <Bar text="" size={[350, 28]} at={[96, 48]} />
    <layout gap={4} align="center" at={[96, -4]}>
      <Text text="奖励在" />
      <Text name="expiry" fontSize={28} color={colors.bad} />
      <Text name="unit" color={colors.bad} />
      <Text text="后过期" />
    </layout>
    <TextButton name="giveUp" text="放弃愿望" tone="red" at={[-130, -100]} onClick={on('onClickGiveUp')} />
    <TextButton name="getAward" text="" size={buttonSizes.large} at={[110, -100]} onClick={on('onClickGetAward')} />
  </EventPanel>
);

/**
 * The backdrop comes first so that everything else is drawn over it. In the ticker, the mask is
 * 678 wide on a ground of 710, so text is cut off 16 before either end. The message is anchored at
 * its left edge, so its x marks where the text begins whatever its length.
 */
export default (
  <node name="promiseTree">
    <PromiseTreeLayerScript
      timeLab="actTime"
      wishNodeArr={WISHES.map((_, index) => `wish${index}`)}
      treeNode="tree"
      giftNode="gift"
      giftSp="prize"
      giftCnt="count"
      giftTaskRich="task"
      giftTaskPro="progressBar"
      giftTaskLab="progressBar/label"
      giftTimeLab="expiry"
      giftTimeFlag="unit"
      getAwardLab="getAward/label"
      msgNoticeNode="ticker"
    />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <node size={[700, 200]} at={[0, 100]}>
      <Particles spriteFrame="theme/sparkle" rate={5} life={[2, 4]} speed={[10, 30]} gravity={14} spin={[-60, 60]} />
    </node>
    <Figure look={look} at={[452, -120]} scale={0.7} />
    <Icon name="title" picture={`${look}/look/title`} size={[380, 100]} at={[0, 266]} />
    <Toast size={[330, 34]} at={[0, 202]}>
      <Outlined name="actTime" fontSize={20} size={[306, 28]} />
    </Toast>
    {tree}
    {gift}
    <node name="ticker" at={[0, -280]}>
      <PromiseTreeMsgNotice msgLab="message" bgSp="ground" />
      <Toast name="ground" size={[710, 42]} active={false} />
      <mask size={[678, 42]}>
        <richText name="message" font="font/body" fontSize={20} anchor={[0, 0.5]} />
      </mask>
    </node>
    <SignButton sign="help" at={[440, 272]} onClick={on('onClickRule')} />
    <CloseButton name="tree_close" at={[520, 272]} onClick={on('onClickClose')} />
  </node>
);
