/*
 * Lays out the supply page as a table: levels run sideways through a horizontal list, and each
 * level stacks one free and two paid tiers. The fixed column at the left labels those tiers and
 * sells the paid ones. Both halves take their heights from the same constants, so a tier's label
 * stays level with its awards. The page starts hidden, and its clicks and row rendering go to
 * `Tickets`.
 */
import { Bar, Caption, Icon, LEFT, Outlined, Row, SignButton, TextButton, Title } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { PackCoupon } from '@game/assets/widgets/parts/buy';
import { leagueTickets as Tickets } from '@game/client/handle/layerScript/league/supply/leagueTickets';
import { call, type Children } from '@game/engine';
import { Band, Claimed, Night, Shade } from './pieces';

const CELL = [138, 98] as const;
/**
 * Centres of the free, luxury and extreme rows inside a level. They are 102 apart for cells 98
 * high, which leaves gaps of 4; the lowest ends at -118 - 49 = -167, just inside the 340-high
 * item.
 */
const TIER_YS = [86, -16, -118];
/**
 * Height of the list on the page. A label outside the list must add it to line up with its row:
 * the extreme one lies at -118 - 3 = -121.
 */
const TRACK_Y = -3;

/**
 * `tip` is a second shade nested in the lighter one. Both start hidden, so the tick shows only
 * when its parent is shown too.
 */
const TierCell = ({ name, tier, children }: { name: string; tier: number; children?: Children }) => (
  <Row name={name} look={tier ? 'chosen' : undefined} size={CELL} at={[0, TIER_YS[tier]]}>
    <AwardRow name="pack" count={2} side={62} gap={3} />
    <Shade size={CELL} over={false}>
      <Claimed name="tip" size={CELL} />
    </Shade>
    <Icon name="lock" picture="theme/lock" side={30} at={[-52, 34]} active={false} />
    {children}
  </Row>
);

/**
 * The low tier's title is lifted out of its cell onto the band: 86 + 70 = 156, against the band's
 * 154.
 */
const level = (
  <node name="item" size={[CELL[0], 340]}>
    <Band size={[CELL[0], 32]} at={[0, 154]} />
    <TierCell name="lowItem" tier={0}>
      <Outlined name="title" fontSize={20} at={[0, 70]} />
    </TierCell>
    <TierCell name="midItem" tier={1} />
    <TierCell name="highItem" tier={2} />
  </node>
);

/**
 * The two names in use are also the `tiers` given to `Tickets`, so keep them in step.
 */
const PaidTier = ({ name, text, tier }: { name: string; text: string; tier: number }) => (
  <Night name={name} size={[166, CELL[1]]} at={[-289, TIER_YS[tier] + TRACK_Y]}>
    <Title text={text} fontSize={24} at={[0, 27]} />
    <node name="stamps" at={[-48, -20]}>
      <PackCoupon side={28} at={[0, 11]} />
      <Outlined name="count" fontSize={18} at={[0, -12]} />
    </node>
    <TextButton tone="gold" text="激活" size={[94, 44]} at={[29, -19]} onClick={call(Tickets, 'onBtnBuy')}>
      <Shade size={[94, 44]} />
    </TextButton>
  </Night>
);

export const ticketsPage = (
  <node name="tickets" active={false}>
    <Tickets tiers={['luxury', 'extreme']} p_list="list" claimAll="foot/btn" />
    <Band name="banner" size={[744, 62]} at={[0, 203]}>
      <sprite spriteFrame="theme/disc-gold" size={[56, 56]} at={[-336, 2]} />
      <Caption name="level" tone="gold" fontSize={28} at={[-336, 5]} />
      <Bar dark size={[270, 26]} at={[-160, 2]} />
      <Outlined name="count" fontSize={18} at={[-160, 2]} />
      <TextButton
        name="experience"
        tone="blue"
        text="获取经验"
        size={[140, 46]}
        at={[72, 2]}
        onClick={call(Tickets, 'onBtnExperience')}
      />
      <TextButton
        name="rapid"
        tone="gold"
        text="快速升级"
        size={[140, 46]}
        at={[224, 2]}
        onClick={call(Tickets, 'onBtnRapidUpgrade')}
      />
      <SignButton sign="help" side={50} at={[338, 2]} onClick={call(Tickets, 'onBtnHelp')} />
    </Band>
    <Night size={[166, 133]} at={[-289, 100]}>
      <Outlined text="免费补给" fontSize={24} anchor={LEFT} at={[-48, -17]} />
      <Outlined text="补给等级" fontSize={20} color="#c8b8ff" at={[0, 50]} />
    </Night>
    <PaidTier name="luxury" text="豪华补给" tier={1} />
    <PaidTier name="extreme" text="至尊补给" tier={2} />
    <list
      name="list"
      direction="horizontal"
      size={[572, 340]}
      at={[86, TRACK_Y]}
      gap={4}
      row={level}
      render={call(Tickets, 'showLevel')}
    />
    <node name="foot" at={[0, -206]}>
      <TextButton
        name="packs"
        tone="gold"
        text="礼包直升"
        size={[166, 52]}
        at={[-289, 0]}
        onClick={call(Tickets, 'onBtnGetAll')}
      />
      <TextButton text="一键领取" size={[200, 54]} at={[86, 0]} onClick={call(Tickets, 'onBtnProceed')}>
        <Shade size={[200, 54]} />
      </TextButton>
    </node>
  </node>
);
