/*
 * Lays out the daily sign-in page as a centred row of balloons, one for each day. The row script
 * is given paths to the day number, the award and the two marks, so renaming or moving those nodes
 * means changing the paths too. Row filling and the sign button both go through handlers named on
 * the shared SignPage.
 */
import { ButtonFace, colors, Outlined, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity432Sign } from '@game/client/handle/layerScript/Activity/432/Activity432Sign';
import { SignDayRow } from '@game/client/handle/layerScript/Activity/kit/rows/SignDayRow';
import { SignPage } from '@game/client/handle/layerScript/Activity/kit/SignPage';
import { call } from '@game/engine';
import { BELOW_HEAD, PageHead, PageScene } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Space for one day. With the list's gap of 1 the days are 106 apart, so seven take 741. The
 * balloon picture, 104 wide at scale 1.15, is about 120 and reaches slightly past its own space.
 */
const SIZE = [105, 330] as const;

/** A day is a balloon with its award in front. */
const dayBalloon = (
  <node name="dayBalloon" size={SIZE}>
    <SignDayRow day="day/day" awards={['qiu1/award']} todayMark="today" signedMark="signed" />
    <node name="qiu1" at={[0, 50]}>
      <sprite spriteFrame={`${look}/balloon`} scale={1.15} />
      <sprite name="today" spriteFrame={`${look}/todayBalloon`} scale={1.15} active={false} />
      <AwardCell side={70} at={[0, 24]} />
      <sprite name="signed" spriteFrame="theme/tick" size={[44, 44]} at={[28, 4]} active={false} />
    </node>
    <sprite name="day" spriteFrame="theme/disc-gold" size={[44, 44]} at={[0, -62]}>
      <Text name="day" fontSize={24} at={[0, 2]} />
    </sprite>
    <button name="state" size={[102, 54]} at={[0, -116]} onClick={call(SignPage<unknown>, 'clickSignBtnCb')}>
      <Outlined name="unget" text="待签到" fontSize={22} active={false} />
      <ButtonFace size={[90, 42]} fontSize={22} name="get" text="签到" tone="go" />
      <Outlined name="already" text="已签到" fontSize={22} color={colors.gold} active={false} />
    </button>
  </node>
);

export const signPage = (
  <node name="sign">
    <Activity432Sign p_list="list" />
    <PageScene picture={`${look}/lake`} />
    <PageHead look={look} text="每日签到，乘着热气球出发" />
    <list
      name="list"
      direction="horizontal"
      {...BELOW_HEAD}
      gap={1}
      lackCenter
      row={dayBalloon}
      render={call(SignPage<unknown>, 'listCall')}
    />
  </node>
);
