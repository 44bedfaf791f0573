/*
 * Lays out the daily sign-in page as a horizontal list, with `dayBall` as the template of a row
 * and `listCall` of the page's component as its renderer. Each row carries a SignDayRow that knows
 * its award cell and marks by name. The labels for the three states share one button node, and
 * only the `get` face starts active.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import { ButtonFace, Icon, Outlined } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity416Sign } from '@game/client/handle/layerScript/Activity/416/Activity416Sign';
import { SignDayRow } from '@game/client/handle/layerScript/Activity/kit/rows/SignDayRow';
import { call, type Pair } from '@game/engine';
import { Figure, PageHead, PageScene } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Seven rows with gaps of 3 take 7 * 102 + 6 * 3 = 732, which fits the list's width of 744. The
 * height of 250 plus 20 above and below gives its 290.
 */
const DAY: Pair = [102, 250];
/**
 * Kept narrower than the row's 102. `as const` keeps the size a pair rather than a number array.
 */
const FACE = { size: [96, 44], fontSize: 21 } as const;

/** A ball in the air, with what the day brings inside. */
const dayBall = (
  <node name="dayBall" size={DAY}>
    <SignDayRow awards={['award']} todayMark="today" signedMark="signed" />
    <sprite name="today" spriteFrame={`${look}/burst`} size={[168, 168]} at={[0, 18]} active={false} />
    <node name="qiu1" at={[0, 18]}>
      <Float y={18} />
      <sprite spriteFrame={`${look}/ball`} />
      <AwardCell spriteFrame="" side={82} />
      <Icon name="signed" picture="theme/tick" side={50} at={[26, 26]} active={false} />
    </node>
    <Outlined name="day" fontSize={22} at={[0, 92]} />
    <button name="state" size={[100, 60]} at={[0, -66]} onClick={call(Activity416Sign, 'clickSignBtnCb')}>
      <Outlined name="unget" text="待签到" fontSize={20} active={false} />
      <ButtonFace name="get" tone="go" text="签到" {...FACE} />
      <Outlined name="already" text="已签到" fontSize={20} color="#b8f79a" active={false} />
    </button>
  </node>
);

export const signPage = (
  <node name="sign">
    <Activity416Sign dayList="list" />
    <PageScene picture={`${look}/arena`} />
    <Figure look={look} at={[0, -156]} scale={0.44} />
    <PageHead look={look} text="每日签到，接住小丑抛来的礼物" />
    <list
      name="list"
      direction="horizontal"
      size={[744, 290]}
      at={[0, 28]}
      gap={3}
      padding={[3, 20]}
      lackCenter
      row={dayBall}
      render={call(Activity416Sign, 'listCall')}
    />
  </node>
);
