/*
 * Shows the days of the sign-in as a grid of cards, with a single button in the heading that
 * collects. The list asks Activity431Sign to render its rows, and SignDayRow on the card switches
 * the marks. The card names two awards and draws two cells, so these counts must change together.
 */
import { colors, Icon, Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity431Sign } from '@game/client/handle/layerScript/Activity/431/Activity431Sign';
import { SignDayRow } from '@game/client/handle/layerScript/Activity/kit/rows/SignDayRow';
import { call } from '@game/engine';
import { BELOW_HEAD, PageHead } from '../kit/parts/frames';
import { PagePanel } from './parts/frames';
import { look } from './parts/look';

/**
 * Four cards and their three gaps take 4 * 178 + 3 * 8 = 736 across, before the padding.
 */
const DAY = [178, 192] as const;

/** One button on the page signs, so a day only tells its state. */
const DayCard = () => (
  <Row name="dayCard" size={DAY}>
    <SignDayRow awards={awardNames(2)} todayMark="today" signedMark="signed" />
    <Row name="today" look="chosen" size={DAY} active={false} />
    <sprite spriteFrame={`${look}/look/band`} size={[DAY[0] - 12, 42]} at={[0, 70]} />
    <Outlined name="day" fontSize={24} at={[0, 72]} />
    <AwardRow count={2} side={74} gap={4} at={[0, 0]} />
    <Icon name="signed" picture="theme/tick" side={56} at={[40, 26]} active={false} />
    <node name="state" at={[0, -66]}>
      <Text name="unget" text="待签到" color={colors.faded} active={false} />
      <Text name="get" text="今日可签" color={colors.bad} active={false} />
      <Text name="already" text="已签到" color={colors.good} active={false} />
    </node>
  </Row>
);

/**
 * The three state texts of a card lie on the same spot and all start hidden, so one at most should
 * be shown at a time. The button and the list both go to Activity431Sign.
 */
export default (
  <node name="sign">
    <Activity431Sign p_list="list" />
    <PagePanel title="每日签到">
      <PageHead look={look} text="每日签到领好礼">
        <TextButton text="签到" size={[146, 46]} at={[288, 1]} onClick={call(Activity431Sign, 'onGetAward')} />
      </PageHead>
      <list
        name="list"
        {...BELOW_HEAD}
        columns={4}
        gap={8}
        padding={3}
        row={<DayCard />}
        render={call(Activity431Sign, 'listCall')}
      />
    </PagePanel>
  </node>
);
