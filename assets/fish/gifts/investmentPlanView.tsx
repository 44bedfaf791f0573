/*
 * Shows an investment plan: tabs for the tiers at the left, the rewards by level in the middle,
 * and cards for buying and adding to the investment at the right. Tabs and their names come from
 * INVESTMENT_TIERS, so a new tier gets its tab without a change here. The script is given the row
 * as a template for the scrolling column. The buttons "buy" and "append" have no click handler in
 * the layout and are passed to the script by name instead.
 */
import { Sheet, StagePanel } from '@game/assets/fish/activity/kit/parts/stage';
import { Card, Cell, colors, LEFT, Outlined, Row, Tab, Text, TextButton, Title } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { BuyButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { InvestmentPlanItemView } from '@game/client/handle/layerScript/gifts/investment/InvestmentPlanItemView';
import { InvestmentPlanScript as Script } from '@game/client/handle/layerScript/gifts/investment/InvestmentPlanScript';
import { INVESTMENT_TIERS } from '@game/common/data/investment';
import { call } from '@game/engine';

const LOOK = 'fish/activity/237';
const SIZE = [1000, 560] as const;
/**
 * The three states of a reward lie on this one point, so a row may show one at a time.
 */
const STATE_AT = [132, 0] as const;

/**
 * InvestmentPlanItemView gets the state nodes as a list, ordered from locked through claimable to
 * claimed. Keep the list's order when renaming or adding nodes. The row's own script also takes
 * the click on "claim".
 */
const row = (
  <Row size={[410, 80]}>
    <InvestmentPlanItemView
      icon="cell/icon"
      levelText="level"
      awardText="award"
      states={['waiting', 'claim', 'claimed']}
    />
    <Cell side={64} at={[-164, 0]} />
    <Text name="level" fontSize={20} color={colors.faded} anchor={LEFT} at={[-122, 17]} />
    <Text name="award" fontSize={24} size={[184, 32]} anchor={LEFT} at={[-122, -14]} />
    <Text name="waiting" text="未解锁" fontSize={24} color={colors.faded} at={STATE_AT} />
    <TextButton
      name="claim"
      text="领取"
      size={[126, 50]}
      at={STATE_AT}
      onClick={call(InvestmentPlanItemView, 'onClickClaim')}
    />
    <DoneMark name="claimed" text="已领取" at={STATE_AT} />
  </Row>
);

/**
 * The first tab starts as the chosen one, and each further tab lies 62 lower: 200, 138, 76. Both
 * buy buttons start hidden, and so does the card around "append", so that card and its button must
 * both be activated before it can be used. Five rows of 80 with gaps of 6 take 424 of the view's
 * 430.
 */
export default (
  <node name="investmentPlan">
    <Script
      tabs={INVESTMENT_TIERS.map((_, tier) => `tab${tier}`)}
      rows="content"
      rowPre={row}
      buyBtn="buy"
      appendBtn="append"
      appendCells={['award0', 'award1']}
      appendExp="exp/cnt"
      appendPrice="money"
      appendBeans="beans"
    />
    <StagePanel look={LOOK} size={SIZE} host={[-376, -104, 0.98]} onClose={call(Script, 'onClickClose')}>
      {INVESTMENT_TIERS.map(({ name }, tier) => (
        <Tab
          name={`tab${tier}`}
          text={`${name}投资`}
          spriteFrame={`${LOOK}/look/tab`}
          chosen={tier === 0}
          at={[-398, 200 - 62 * tier]}
          onClick={call(Script, 'onClickTab', String(tier))}
        />
      ))}
      <Sheet look={LOOK} size={[430, 446]} at={[-34, 0]}>
        <scrollView size={[414, 430]}>
          <layout name="content" type="column" gap={6} />
        </scrollView>
      </Sheet>
      <node at={[326, 0]}>
        <Card tone="orange" size={[252, 166]} at={[0, 140]}>
          <Title text="一次投资" fontSize={32} at={[0, 46]} />
          <Outlined text="升级就领幸运豆" fontSize={22} at={[0, 10]} />
          <node name="buyGroup" at={[0, -40]}>
            <BuyButton icon="theme/ticket" name="buy" tone="go" size={[200, 56]} active={false} />
          </node>
        </Card>
        <Card name="appendGroup" tone="purple" size={[252, 270]} at={[0, -88]} active={false}>
          <layout gap={6} at={[0, 96]}>
            <Title name="appendLevel" fontSize={28} />
            <Title text="追加投资" fontSize={28} />
          </layout>
          <layout gap={6} at={[0, 30]}>
            <AwardCell name="award0" side={70} />
            <AwardCell name="award1" side={70} />
            <Cell name="exp" icon="fish/gifts/packs/exp" side={70} />
          </layout>
          <layout at={[0, -30]}>
            <Outlined name="money" fontSize={22} />
            <Outlined text="元得" fontSize={22} />
            <Outlined name="beans" fontSize={22} />
          </layout>
          <BuyButton icon="theme/ticket" name="append" size={[200, 56]} at={[0, -86]} active={false} />
        </Card>
      </node>
    </StagePanel>
  </node>
);
