/*
 * Lays out the shop for the season's pass: a panel with a figure on the left and four packs in a
 * row beside it. `ZhanLingVip` is given the names `pack0` to `pack3` and receives the clicks, each
 * buy button passing its own index as a string. The buy button, the not-for-sale text and the
 * bought mark lie on one spot under `state` and start inactive, so a pack shows none of them until
 * one is switched on.
 */
import { colors, Glow, Outlined, Row, Text } from '@game/assets/theme';
import { EventPanel, Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { DoneMark, PackCoupon } from '@game/assets/widgets/parts/buy';
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { ZhanLingVip } from '@game/client/handle/Season/season_1/ZhanLingVip';
import { SeasonDress } from '@game/client/handle/Season/SeasonDress';
import { call } from '@game/engine';
import { look } from './parts/look';

const WIDTH = 152;
/**
 * Position is identity here: it names the pack's node, selects its chest from `CHESTS` and is what
 * a click reports. Reorder or extend both lists together.
 */
const PACKS = [
  ['精英战令', '解锁精英奖励'],
  ['至尊战令', '解锁至尊奖励'],
  ['精英进阶', ''],
  ['至尊进阶', ''],
];

/** The dearer the pack, the more precious its chest. */
const CHESTS = [1, 2, 0, 1];

/**
 * Packs stand 159 apart, the width plus a gap of 7, so their centres run -128, 31, 190, 349 and
 * the last one ends at 425, inside the panel's half width of 460.
 */
const Pack = ({ title, desc, index }: { title: string; desc: string; index: number }) => (
  <Row name={`pack${index}`} size={[WIDTH, 330]} at={[-128 + index * (WIDTH + 7), -12]}>
    <Glow size={[WIDTH, 190]} at={[0, 44]} />
    <sprite spriteFrame={`${look}/look/band`} size={[WIDTH - 10, 46]} at={[0, 134]} />
    <Outlined text={title} fontSize={24} at={[0, 136]} />
    <Chest picture={chestOf(CHESTS[index])} side={122} at={[0, 36]} />
    <Text name="desc" text={desc} fontSize={20} color={colors.bad} size={[WIDTH - 14, 30]} at={[0, -54]} />
    <node name="state" at={[0, -122]}>
      <button
        name="buy"
        size={[WIDTH - 20, 56]}
        active={false}
        onClick={call(ZhanLingVip, 'clickStateBtnCb', String(index))}
      >
        <sprite spriteFrame="theme/button-gold" size={[WIDTH - 20, 58]} />
        <PackCoupon side={32} at={[-34, 3]} />
        <Text name="price" fontSize={26} at={[18, 3]} />
      </button>
      <Text name="cannot_buy" text="暂不可购" fontSize={22} color={colors.faded} active={false} />
      <DoneMark name="already_buy" text="已购买" active={false} />
    </node>
  </Row>
);

export default (
  <node name="season_ZhanLing_Vip">
    <SeasonDress />
    <ZhanLingVip gifts={PACKS.map((_, index) => `pack${index}`)} />
    <EventPanel look={look} title="解锁赛季战令" size={[920, 500]} onClose={call(ZhanLingVip, 'clickCloseCb')}>
      <Figure look={look} at={[-314, -10]} scale={0.82} />
      <Text name="actTime" fontSize={20} color={colors.faded} at={[130, 176]} />
      {PACKS.map(([title, desc], index) => (
        <Pack title={title} desc={desc} index={index} />
      ))}
    </EventPanel>
  </node>
);
