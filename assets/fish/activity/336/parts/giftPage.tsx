/*
 * Shows two packs side by side, with the current round in the head. Both come from one component
 * and have the same inner node names, so YouMingGift tells them apart by the first step of the
 * path, left or right. Each buy button calls its own method.
 */
import { colors, Glow, Icon, Outlined, PriceButton, Row } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { YouMingGift } from '@game/client/handle/layerScript/Activity/336/YouMingGift';
import { props } from '@game/common/props/activity336';
import { PackCurrency } from '@game/client/util/Components/buy/PackCurrency';
import { call, type HandlerCall } from '@game/engine';
import { BELOW_HEAD, PageHead } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Used for the paths and for the frames drawn, so the two stay equal in number. Four cells of 76
 * with gaps of 8 take 328 of the pack's 364.
 */
const MOST_AWARDS = 4;
const CELL = 76;
/**
 * cellsOf('left') gives left/awards/frame0/award up to left/awards/frame3/award. The last step is
 * not named in Pack, so it relies on AwardCell.
 */
const cellsOf = (side: string) =>
  Array.from({ length: MOST_AWARDS }, (_, index) => `${side}/awards/frame${index}/award`);

interface PackProps {
  /**
   * Becomes the first step of the paths given to YouMingGift, so it must be left or right.
   */
  name: string;
  title: string;
  propId: number;
  x: number;
  onBuy: HandlerCall;
}

/**
 * The sold mark and the price button share one spot, so only one of them can be shown at a time.
 */
const Pack = ({ name, title, propId, x, onBuy }: PackProps) => (
  <Row name={name} size={[364, 398]} at={[x, BELOW_HEAD.at[1]]}>
    <sprite spriteFrame={`${look}/look/band`} size={[350, 46]} at={[0, 168]} />
    <Outlined text={title} fontSize={26} at={[0, 170]} />
    <Glow color="#6affe0" size={[320, 200]} at={[0, 72]} />
    <Icon picture={`${look}/casket`} side={150} at={[0, 74]} />
    <Icon picture={`fish/bag/icon/${propId}`} side={76} at={[62, 34]} />
    <layout name="awards" gap={8} at={[0, -62]}>
      {Array.from({ length: MOST_AWARDS }, (_, index) => (
        <node name={`frame${index}`} size={[CELL, CELL]}>
          <AwardCell side={CELL} />
        </node>
      ))}
    </layout>
    <DoneMark text="已购买" at={[0, -152]} />
    <PriceButton name="buy" icon="theme/ticket" size={[200, 62]} at={[0, -152]} onClick={onBuy}>
      <PackCurrency sign="icon" />
    </PriceButton>
  </Row>
);

export const giftPage = (
  <node name="gift">
    <YouMingGift
      p_round="round"
      p_leftBtn="left/buy"
      p_rightBtn="right/buy"
      p_leftPrice="left/buy/price"
      p_rightPrice="right/buy/price"
      p_lAwardAry={cellsOf('left')}
      p_rAwardAry={cellsOf('right')}
    />
    <PageHead look={look} text="两个礼包全部购买后，开启下一轮补给">
      <Outlined text="当前轮次" fontSize={22} at={[232, 2]} />
      <Outlined name="round" fontSize={28} color={colors.gold} at={[314, 2]} />
    </PageHead>
    <Pack name="left" title="秘钥补给" propId={props.KEY.id} x={-190} onBuy={call(YouMingGift, 'onClickBuyL')} />
    <Pack name="right" title="灵火补给" propId={props.FLAME.id} x={190} onBuy={call(YouMingGift, 'onClickBuyR')} />
  </node>
);
