/*
 * Lays out a window with a row of tabs above two packs, left and right. Activity349Main gets its
 * parts as strings that match node names further down, so a name and its prop must change
 * together. The tabs are rows of the list, made from Tier and filled through listCall, while the
 * two packs are fixed nodes that differ in suffix, picture and place.
 */
import { Icon, Outlined, Row, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton, PackCoupon, Strike } from '@game/assets/widgets/parts/buy';
import { Activity349Main } from '@game/client/handle/layerScript/Activity/349/Activity349Main';
import { call, type Pair } from '@game/engine';
import { Figure } from '../../kit/parts/frames';
import { OfferWindow } from '../../kit/parts/offer';
import { look } from '../parts/look';

const SIZE: Pair = [1010, 530];
/**
 * Five tabs with gaps of 12 take 5 × 132 + 4 × 12 = 708, which just fits the list's width of 716.
 */
const TAB: Pair = [132, 66];
const PACK: Pair = [300, 350];

/**
 * The strip is 132 - 14 = 118 wide and reaches 27 above the tab's middle, inside its half-height
 * of 33.
 */
const Sheen = ({ name, color }: { name: string; color: string }) => (
  <sprite name={name} spriteFrame="theme/round" color={color} opacity={60} size={[TAB[0] - 14, 24]} at={[0, 15]} />
);

const Tier = () => (
  <button name="tier" spriteFrame={`${look}/tabOff`} size={TAB}>
    <Sheen name="mask_blue" color="#ffffff" />
    <Sheen name="mask_yellow" color="#fffbd0" />
    <layout name="ly" gap={6} at={[0, 2]}>
      <PackCoupon name="yuan" side={34} />
      <Text name="label" fontSize={28} />
    </layout>
  </button>
);

/**
 * The side ends the node names, as in rebateLeft or buyRight, and also picks parcel1 or parcel2.
 * Renaming a node here breaks the matching string in the export below.
 */
const Pack = ({ side, x }: { side: 'Left' | 'Right'; x: number }) => (
  <Row name={`pack${side}`} size={PACK} at={[x, -70]}>
    <Icon picture={`${look}/parcel${side === 'Left' ? 1 : 2}`} side={136} at={[0, 94]} />
    <sprite spriteFrame={`${look}/look/band`} size={[96, 60]} at={[96, 134]} angle={-8}>
      <Outlined text="返利" fontSize={18} at={[0, 15]} />
      <Outlined name={`rebate${side}`} fontSize={25} color="#ffe680" at={[0, -8]} />
    </sprite>
    <AwardRow name={`awards${side}`} count={3} side={76} gap={8} at={[0, -24]} />
    <Text name={`oldPrice${side}`} fontSize={20} at={[0, -84]}>
      <Strike />
    </Text>
    <BuyButton name={`buy${side}`} icon="theme/ticket" size={[180, 60]} at={[0, -132]} />
  </Row>
);

/**
 * The packs, 300 wide and centred on -30 and 290, leave a gap of 20 between them. The lock notice
 * sits on the right pack's lower edge and starts hidden.
 */
export default (
  <node name="act349">
    <Activity349Main
      p_list="tiers"
      p_fanliLeft="rebateLeft"
      p_fanliRight="rebateRight"
      p_lyLeft="awardsLeft"
      p_lyRight="awardsRight"
      p_buyBtnLeft="buyLeft"
      p_buyBtnRight="buyRight"
      p_unlockTips="unlockTips"
      p_oldPriceLeft="oldPriceLeft"
      p_oldPriceRight="oldPriceRight"
      p_btnSpf={[`${look}/tabOn`, `${look}/tabOff`]}
      p_ySpf={['theme/ticket', 'theme/ticket']}
    />
    <OfferWindow look={look} size={SIZE} titleAt={[-230, 222]} onClose={call(Activity349Main, 'onClickClose')}>
      <Figure look={look} at={[-380, -70]} scale={0.74} />
      <list
        name="tiers"
        direction="horizontal"
        size={[716, 74]}
        at={[126, 146]}
        gap={12}
        row={<Tier />}
        render={call(Activity349Main, 'listCall')}
      />
      <Pack side="Left" x={-30} />
      <Pack side="Right" x={290} />
      <sprite name="unlockTips" spriteFrame="theme/pill" size={[250, 34]} at={[290, -246]} active={false}>
        <Icon picture="theme/lock" side={26} at={[-104, 0]} />
        <Outlined text="购买左侧礼包后解锁" fontSize={20} at={[12, 0]} />
      </sprite>
    </OfferWindow>
  </node>
);
