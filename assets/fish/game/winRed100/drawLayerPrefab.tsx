/*
 * Lays out the draw screen: five packets on a table, the progress towards a draw, the balance and
 * the draws left. The layer script receives node names and paths, and clicks return to it through
 * the handlers. One clip on the root shuffles all the packets, while each packet carries its own
 * opening clip. Names therefore have to agree between the clips, the script's properties and the
 * nodes.
 */
import {
  CloseButton,
  colors,
  Digits,
  Glow,
  LEFT,
  Outlined,
  pictureFont,
  Rays,
  RIGHT,
  SignButton,
  TextButton,
} from '@game/assets/theme';
import { winRed100DrawLayer as DrawLayer } from '@game/client/handle/Game/winRed100/winRed100DrawLayer';
import { range } from '@game/common/range';
import { Animation, call, type Clip, ease } from '@game/engine';
import { CLOSE, Lacquer, RES } from './parts/look';

/**
 * The shuffle's % 5 and the centring on slot 2 both rely on the slots being 0 to 4.
 */
const SLOTS = range(0, 4);
/**
 * Lets the amount's text write the letter y and show the currency sign in its place.
 */
const YUAN = pictureFont({ y: '元' }, 'gold');
/**
 * Slot 0 stands at -324, slot 2 at 0 and slot 4 at 324. The shuffle starts and ends on these
 * places, so the row looks unchanged afterwards. For slot 1 the x keys run -162, 0, 97.2, 0,
 * -194.4, 0, -162.
 */
const xOf = (slot: number) => (slot - 2) * 162;

/** The packets gather, change places twice and spread out again. */
const SHUFFLE: Clip = {
  name: 'choujiang',
  seconds: 1.5,
  nodes: Object.fromEntries(
    SLOTS.map(slot => [
      `packets/packet${slot}`,
      {
        x: [xOf(slot), 0, xOf((slot + 2) % 5) * 0.6, 0, xOf((slot + 4) % 5) * 0.6, 0, xOf(slot)],
        angle: [0, 0, 8, 0, -8, 0, 0],
      },
    ]),
  ),
};

/**
 * Paths here are relative to a single packet, with the dot meaning the packet itself. The flap's
 * scale passes through zero to -0.6, which turns it upwards over its hinge, and the coins rise and
 * fade in from 0.3 seconds, while it is still turning. The last scale key is 1.12, so the clip
 * ends with the packet enlarged.
 */
const OPEN: Clip = {
  name: 'open',
  seconds: 0.6,
  nodes: {
    '.': {
      scale: [
        [0, 1],
        [0.3, 1.12, ease.backOut],
      ],
    },
    flap: {
      scaleY: [
        [0.15, 1],
        [0.45, -0.6],
      ],
    },
    coins: {
      y: [
        [0.3, 50],
        [0.6, 84, ease.backOut],
      ],
      opacity: [
        [0.3, 0],
        [0.4, 255],
      ],
    },
  },
};

/**
 * The slot number goes into the node name, which the shuffle and the amount labels look up, and as
 * a string into onClickDraw. The flap is anchored at its top edge and placed at 88, half the
 * pouch's height, so scaling folds it about the pouch's upper rim. The coins start transparent and
 * are revealed by the opening clip.
 */
const Packet = ({ slot }: { slot: number }) => (
  <button
    name={`packet${slot}`}
    size={[132, 180]}
    at={[xOf(slot), 0]}
    autoGrey={false}
    onClick={call(DrawLayer, 'onClickDraw', `${slot}`)}
  >
    <Animation clips={[OPEN]} />
    <node name="hongbao_gx1" active={false}>
      <Glow color="#ffd84a" size={[280, 320]} />
      <Rays name="particle" size={[300, 300]} />
    </node>
    <sprite name="pouch" spriteFrame={`${RES}pouch`} />
    <sprite name="flap" spriteFrame={`${RES}flap`} anchor={[0.5, 1]} at={[0, 88]} />
    <sprite name="coins" spriteFrame={`${RES}coins`} opacity={0} />
    <Digits name="amount" font={YUAN} fontSize={38} size={[116, 46]} at={[0, -44]} />
  </button>
);

/**
 * Some nodes share a place and take turns: canDraw with need at the top, and the draw button with
 * the pick hint at the bottom. The shield comes last so that, once active, it lies over the lower
 * part of the layer, from y 0 down to -300, and covers the buttons there.
 */
export default (
  <node name="winRedDrawLayer">
    <DrawLayer
      drawLeftLabel="drawsLeft"
      redPackListNode="packets"
      redPackMoneyLabelList={SLOTS.map(slot => `packet${slot}/amount`)}
      moneyLabel="money"
      needToDrawLabel="need/shots"
      canDrawNode="canDraw"
      drawButtonNode="draw"
      drawTipsNode="pick"
      activityOverTimeLabel="time"
      backgroundNode="jubilee"
    />
    <Animation clips={[SHUFFLE]} />
    <node name="back">
      <Lacquer size={[930, 550]} />
      <CloseButton name="closeBtn" at={[440, 228]} onClick={CLOSE} />
    </node>
    <Outlined name="time" at={[-320, 166]} />
    <SignButton name="rule" sign="help" side={50} at={[376, 168]} onClick={call(DrawLayer, 'onClickRule')} />
    <Outlined name="canDraw" text="可以抽红包啦！" fontSize={28} color={colors.gold} at={[0, 162]} />
    <node name="need" at={[0, 162]}>
      <Outlined text="再开" fontSize={26} anchor={RIGHT} at={[-84, 0]} />
      <Digits name="shots" tone="gold" fontSize={32} size={[90, 38]} at={[-34, 0]} />
      <Outlined text="炮可抽取" fontSize={26} anchor={LEFT} at={[16, 0]} />
    </node>
    <sprite spriteFrame={`${RES}table`} size={[846, 272]} at={[0, -4]} />
    <sprite name="jubilee" spriteFrame={`${RES}jubilee`} size={[840, 268]} at={[0, -4]} active={false} />
    <node name="packets" at={[0, -14]}>
      {SLOTS.map(slot => (
        <Packet slot={slot} />
      ))}
    </node>
    <Outlined text="红包余额(元)" at={[-340, -178]} />
    <Digits name="money" tone="gold" fontSize={40} size={[130, 46]} at={[-340, -220]} />
    <TextButton
      name="exchange"
      text="兑换"
      tone="gold"
      size={[126, 54]}
      at={[-200, -206]}
      onClick={call(DrawLayer, 'onClickExchange')}
    />
    <TextButton name="draw" text="抽红包" size={[220, 72]} at={[0, -202]} onClick={call(DrawLayer, 'onClickShuffle')} />
    <Outlined name="pick" text="请选择一个红包" fontSize={30} color={colors.gold} at={[0, -202]} active={false} />
    <Outlined text="本场剩余次数" at={[320, -178]} />
    <Digits name="drawsLeft" tone="gold" fontSize={40} at={[320, -220]} />
    <blocker name="shield" size={[930, 300]} at={[0, -150]} active={false} />
  </node>
);
