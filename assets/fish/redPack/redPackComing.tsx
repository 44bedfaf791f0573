/*
 * Builds the page where phone cards are exchanged: a framed scene with a figure and a clock at the
 * left, and a paper at the right with the player's money, three cards and a line of tips. The Page
 * script gets the node names and hears the page's buttons. Cards start hidden, and so does the
 * help bubble. The pictures come from the folder in look, except the bubble, which is borrowed
 * from the gift shop.
 */
import { tones } from '@game/assets/art';
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import {
  Card,
  CloseButton,
  colors,
  Glow,
  grown,
  Icon,
  Outlined,
  Paragraph,
  Rich,
  SignButton,
  Text,
  TextButton,
  Title,
  Toast,
} from '@game/assets/theme';
import { RedPackComingLayer as Page } from '@game/client/handle/layerScript/redPack/phoneBill/RedPackComingLayer';
import { call, type Pair } from '@game/engine';
import { look } from './parts/look';

/**
 * The mask is cut to this size and the frame is grown from it, and half of it gives the close
 * button's place at the top right corner, [490, 270].
 */
const SIZE: Pair = [980, 540];
/**
 * Both the card names given to the Page script and the cards themselves come from this list, so
 * card0 to card2 agree. A fourth slot would also need new spacing in CardSlot.
 */
const SLOTS = [0, 1, 2];

/**
 * Slot 1 is in the middle: indexes 0, 1 and 2 give x = -208, 0 and 208, which leaves 12 between
 * cards 196 wide. The buy button hands its index to buyClick as a string, so slot 2 sends "2".
 */
const CardSlot = ({ index }: { index: number }) => (
  <Card name={`card${index}`} tone="gold" size={[196, 270]} at={[(index - 1) * 208, -28]} active={false}>
    <Glow color={colors.white} size={[190, 170]} at={[0, 28]} />
    <Icon side={124} at={[0, 28]} />
    <Text name="name" fontSize={26} size={[176, 34]} at={[0, 106]} />
    <Text name="price" color={colors.bad} at={[0, -48]} />
    <TextButton name="buy" text="兑换" size={[150, 52]} at={[0, -94]} onClick={call(Page, 'buyClick', `${index}`)} />
  </Card>
);

export default (
  <node name="redPackComing">
    <Page moneyLab="money" tipsRich="tips" timeLab="time" cards={SLOTS.map(index => `card${index}`)} />
    <blocker name="frame" spriteFrame={`${look}/look/frame`} size={grown(SIZE, 32)} />
    <mask size={SIZE} radius={24}>
      <sprite spriteFrame={`${look}/look/backdrop`} scale={[-0.85, 0.85]} />
    </mask>
    <Figure look={look} scale={0.95} at={[-340, -20]} />
    <Toast size={[270, 36]} at={[-340, -228]}>
      <Outlined name="time" fontSize={20} size={[246, 30]} />
    </Toast>
    <Icon name="title" picture={`${look}/look/title`} size={[440, 100]} at={[136, 214]} />
    <TextButton
      name="rule"
      text="活动规则"
      tone="gold"
      size={[140, 48]}
      at={[-400, 226]}
      onClick={call(Page, 'ruleClick')}
    />
    <sprite spriteFrame={`${look}/look/paper`} size={[660, 416]} at={[140, -44]}>
      <sprite spriteFrame={`${look}/look/band`} size={[612, 68]} at={[0, 156]}>
        <Icon picture={`${look}/look/token`} side={56} at={[-262, 2]} angle={10} />
        <layout type="row" gap={10} at={[0, 3]}>
          <Outlined text="我的话费" fontSize={26} outline={tones.red.edge} />
          <Title name="money" text="0.00" fontSize={42} />
          <Outlined text="元" fontSize={26} outline={tones.red.edge} />
        </layout>
        <SignButton sign="help" side={52} at={[266, 2]} onClick={call(Page, 'helpClick')} />
      </sprite>
      {SLOTS.map(index => (
        <CardSlot index={index} />
      ))}
      <Rich name="tips" wrap={false} at={[0, -184]} />
      <button
        name="helpTip"
        spriteFrame="fish/giftShop/res/bubble"
        size={[420, 100]}
        at={[96, 66]}
        active={false}
        onClick={call(Page, 'tipClick')}
      >
        <Paragraph text="兑换的话费卡会放入背包，使用后填写手机号码即可充值。" color={colors.white} size={[384, 76]} />
      </button>
    </sprite>
    <CloseButton at={[SIZE[0] / 2, SIZE[1] / 2]} onClick={call(Page, 'closeClick')} />
  </node>
);
