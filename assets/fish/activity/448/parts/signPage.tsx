/*
 * Shows seven sign-in days as cards in a horizontal list. One card serves as the template for the
 * rows, and the list calls the sign script to render them. Each card holds all its states at once,
 * as marks and as three faces of one button, and starts with the face that offers to sign.
 */
import { ButtonFace, colors, Icon, Outlined, Row, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { SignDayRow } from '@game/client/handle/layerScript/Activity/kit/rows/SignDayRow';
import { Activity448Sign } from '@game/client/handle/layerScript/Activity/448/Activity448Sign';
import { call, type Pair } from '@game/engine';
import { BELOW_HEAD, PageHead } from '../../kit/parts/frames';
import { look } from './look';

const GAP = 4;
const DAYS = 7;
/**
 * Seven cards and six gaps fill the list exactly. With a width of 738, a card is 742 / 7 - 4 =
 * 102, and 7 * 102 + 6 * 4 = 738 again.
 */
const WIDTH = (BELOW_HEAD.size[0] + GAP) / DAYS - GAP;
/**
 * The bank under a card starts 12 above the card's lower edge, which hides the joint. It is also
 * one gap wider than the card, so neighbouring banks touch.
 */
const CARD: Pair = [WIDTH, 204];
/** The bank under a card reaches below the list's end, which cuts it off. */
const BANK = 260;

/** The script lifts "step" by its day. */
const Day = () => (
  <node name="dayCard" size={[WIDTH, BELOW_HEAD.size[1]]}>
    <SignDayRow awards={['award']} todayMark="today" signedMark="signed" />
    <node name="step">
      <sprite spriteFrame={`${look}/bank`} size={[WIDTH + GAP, BANK]} at={[0, -CARD[1] / 2 - BANK / 2 + 12]} />
      <Icon picture={`${look}/look/token`} side={52} at={[0, -CARD[1] / 2 - 38]} />
      <Row size={CARD}>
        <Row name="today" look="chosen" size={CARD} active={false} />
        <sprite spriteFrame={`${look}/look/band`} size={[WIDTH - 10, 42]} at={[0, 76]} />
        <Outlined name="day" fontSize={24} at={[0, 78]} />
        <AwardCell side={82} at={[0, 6]} />
        <Icon name="signed" picture="theme/tick" side={50} at={[24, -10]} active={false} />
        <button name="state" size={[WIDTH, 72]} at={[0, -68]} onClick={call(Activity448Sign, 'clickSignBtnCb')}>
          <Text name="unget" text="待签到" color={colors.faded} active={false} />
          <ButtonFace name="get" tone="go" text="签到" size={[WIDTH - 10, 46]} />
          <Text name="already" text="已签到" color={colors.good} active={false} />
        </button>
      </Row>
    </node>
  </node>
);

/** The last day comes first, so the week climbs a hill from the right to the left. */
export const signPage = (
  <node name="sign">
    <Activity448Sign p_list="list" />
    <PageHead look={look} text="花朝七日，天天有礼" />
    <list
      name="list"
      {...BELOW_HEAD}
      direction="horizontal"
      gap={GAP}
      row={<Day />}
      render={call(Activity448Sign, 'listCall')}
    />
  </node>
);
