/*
 * Lays out three gift cards side by side for Activity329Gift, which gets their row by the name
 * gifts. One Slot template serves the three tiers: the index picks the card's name, title and
 * chest picture, and marks the last card as the dearest. Texts such as the price and the discount
 * have no words here and wait for their values at run time.
 */
import { Caption, colors, Glow, Outlined, Text } from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { DoneMark, PackCoupon } from '@game/assets/widgets/parts/buy';
import { Activity329Gift } from '@game/client/handle/layerScript/Activity/329/Activity329Gift';
import { PageHead } from '../../kit/parts/frames';
import { CARD_ROW, CARD_SIZE, PackCard } from '../../kit/parts/packs';
import { look } from './look';

const SLOTS = [0, 1, 2];
const [WIDTH] = CARD_SIZE;
/**
 * Needs an entry for each index in SLOTS; a fourth slot would also need a picture named chest3.
 */
const TITLES = ['一重豪礼', '二重豪礼', '三重豪礼'];

/**
 * Offsets count from the card's middle, with y upwards. The two award rows take 56 + 4 + 56 = 116
 * and fill 10 to -106, between the old price at 26 and the remaining count at -120. The state
 * button holds both of its faces, the price and the sold-out mark.
 */
const Slot = ({ index }: { index: number }) => (
  <PackCard name={`gift${index}`} isDearest={index === 2} size={CARD_SIZE}>
    <Glow size={[WIDTH, 170]} at={[0, 90]} />
    <sprite spriteFrame={`${look}/look/band`} size={[WIDTH - 12, 44]} at={[0, 171]} />
    <Outlined text={TITLES[index]} fontSize={26} at={[0, 173]} />
    <Chest picture={`${look}/look/chest${index}`} side={108} at={[0, 94]} />
    <sprite name="hot" spriteFrame="theme/button-red" size={[70, 38]} at={[-78, 128]} angle={12}>
      <Outlined text="热卖" fontSize={20} at={[0, 2]} />
    </sprite>
    <sprite name="discount" spriteFrame="theme/dot" size={[68, 68]} at={[82, 118]}>
      <Outlined name="count" fontSize={24} at={[0, 1]} />
    </sprite>
    <layout name="awards" type="column" gap={4} at={[0, -48]}>
      <AwardRow name="1" count={3} side={56} gap={6} />
      <AwardRow name="2" count={3} side={56} gap={6} />
    </layout>
    <Text name="last_price" fontSize={20} color={colors.faded} at={[0, 26]} />
    <node name="leftCount" at={[0, -120]}>
      <Text name="times" fontSize={20} color={colors.good} />
    </node>
    <button name="state" size={[180, 62]} at={[0, -162]}>
      <node name="price">
        <sprite spriteFrame="theme/button-gold" size={[178, 62]} />
        <PackCoupon side={38} at={[-42, 3]} />
        <Caption name="price" tone="gold" fontSize={28} at={[20, 3]} />
      </node>
      <DoneMark name="over" text="已售罄" />
    </button>
  </PackCard>
);

export const giftPage = (
  <node name="gift">
    <Activity329Gift giftNode="gifts" />
    <PageHead look={look} text="三重好礼，限量特惠" />
    <layout name="gifts" {...CARD_ROW}>
      {SLOTS.map(index => (
        <Slot index={index} />
      ))}
    </layout>
  </node>
);
