/*
 * Lays out the monthly sign-in page, with a grid of 31 day cells on the right and the milestone
 * chests on the left. SignInView gets its nodes and pictures as parallel lists built from
 * MILESTONES and DAYS, and a cell passes its day number back to onBtnSignIn. Cells and chests
 * start hidden, so nothing of them appears until they are switched on at run time.
 */
import {
  Bar,
  ButtonFace,
  Card,
  colors,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Panel,
  Rays,
  Row,
  Text,
  TextButton,
} from '@game/assets/theme';
import { Host } from '@game/assets/widgets/parts/host';
import { SignInDayCell } from '@game/client/handle/layerScript/sign/SignInDayCell';
import { SignInView } from '@game/client/handle/layerScript/sign/SignInView';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { Animation, call, type Clip, ease } from '@game/engine';
import { RATTLE } from './parts/clips';

const RES = 'fish/sign/res/';
const CELL = [92, 112] as const;
const DAYS = Array.from({ length: 31 }, (_, index) => index + 1);
/**
 * Node names use the day count, as in mark7, but pictures use the index, as in logo0. Changing a
 * milestone therefore also means changing the matching art, which has its own list of days.
 */
const MILESTONES = [7, 15, 25];
const BAR = 170;
/**
 * Shared by the closed chests and the empty one, so swapping them does not change the size.
 */
const CHEST_SCALE = 0.68;

/**
 * Squashes the chest, throws it up and lights a flash behind the lid's movement. The last keys
 * leave the chest at y 10 and the flash partly visible, so the clip does not restore the starting
 * pose by itself.
 */
const BURST: Clip = {
  name: 'burst',
  seconds: 0.8,
  nodes: {
    chest: {
      scaleY: [
        [0, 1],
        [0.25, 0.75],
        [0.5, 1.2, ease.backOut],
      ],
      y: [0, -10, 24, 10],
    },
    flash: { opacity: [0, 0, 255, 160], scale: [0.3, 0.3, 1.2, 1.6] },
  },
};

/**
 * Places the days eight to a row, 95 apart across and 116 apart down. Day 8 lands at x 447 in the
 * first row, day 9 starts the second at (-218, 40), and day 31 ends at (352, -192). With cells of
 * 92 by 112 this leaves gaps of 3 and 4. The cover comes after the contents and before the tick,
 * so it dims the cell but not the tick.
 */
const Day = ({ day }: { day: number }) => (
  <button
    name={`item_${day}`}
    spriteFrame="theme/row"
    size={CELL}
    at={[-218 + ((day - 1) % 8) * 95, 156 - Math.floor((day - 1) / 8) * 116]}
    active={false}
    onClick={call(SignInView, 'onBtnSignIn', `${day}`)}
  >
    <SignInDayCell />
    <Row name="todayGround" look="chosen" size={CELL} />
    <node name="glow">
      <Rays size={[130, 130]} />
      <sprite spriteFrame="widgets/highlight" size={[CELL[0] + 20, CELL[1] + 20]} />
    </node>
    <Icon side={54} at={[0, 6]} />
    <Text name="day" text={`${day}`} fontSize={20} anchor={LEFT} at={[-38, 41]} />
    <Outlined name="count" fontSize={18} at={[0, -14]} />
    <Text name="awardName" fontSize={18} size={[84, 22]} at={[0, -38]} />
    <ButtonFace name="invitation" text="签到" size={[78, 28]} fontSize={18} at={[0, -42]} />
    <sprite name="ribbon" spriteFrame="theme/button-red" size={[84, 26]} at={[18, 29]} angle={-45} scale={0.8}>
      <Outlined name="vip" fontSize={18} at={[0, 2]} />
    </sprite>
    <sprite name="cover" spriteFrame="theme/row" size={CELL} opacity={176} />
    <sprite name="tick" spriteFrame="theme/tick" size={[56, 56]} />
  </button>
);

/**
 * The marks sit along the bar in proportion to 25 days, so the last one is at its end: days 7, 15
 * and 25 give x of about -47, 7 and 75. The division by 25 has to follow the last milestone.
 */
export default (
  <node name="sign">
    <SignInView
      lb_month_day="signedDays"
      progress_day="progressBar"
      spr_day_list={MILESTONES.map(days => `mark${days}`)}
      spr_frame_day_select="theme/disc-gold"
      spr_wz_list={MILESTONES.map(days => `days${days}`)}
      spr_frame_wz_list={MILESTONES.map((_, box) => `${RES}daysLit${box}`)}
      spr_day_logo="logo"
      spr_frame_day_logo_list={MILESTONES.map((_, box) => `${RES}logo${box}`)}
      node_box_list={MILESTONES.map(days => `box${days}`)}
      spr_box_open="emptyBox"
      days={DAYS.map(day => `item_${day}`)}
    />
    <DestroyUnLockPopViewList />
    <Panel title="每日签到" size={[1050, 560]} onClose={call(SignInView, 'onBtnClose')} />
    <Card tone="blue" size={[220, 462]} at={[-384, -18]}>
      <Outlined text="本月已签到" at={[-38, 194]} />
      <Outlined name="signedDays" fontSize={36} color={colors.gold} size={[76, 46]} at={[62, 196]} />
      <Bar dark tone="gold" progress={0} size={[BAR, 18]} at={[-8, 150]} />
      {MILESTONES.map((days, box) => (
        <sprite
          name={`mark${days}`}
          spriteFrame="theme/disc-grey"
          size={[44, 44]}
          at={[BAR * (days / 25 - 0.5) - 10, 150]}
        >
          <sprite name={`days${days}`} spriteFrame={`${RES}days${box}`} at={[0, 2]} />
        </sprite>
      ))}
      <Host layers="fish/host/otter" at={[-14, 24]} scale={0.72} />
      <button name="continueAwardBtn" size={[160, 150]} at={[34, -52]} onClick={call(SignInView, 'onBtnMonthAward')}>
        {MILESTONES.map((days, box) => (
          <node name={`box${days}`} scale={CHEST_SCALE} active={false}>
            <Animation clips={[RATTLE, BURST]} />
            <sprite name="chest" spriteFrame={`${RES}box${box}`} />
            <Glow name="flash" color="#ffffff" size={[260, 260]} opacity={0} />
          </node>
        ))}
        <sprite name="emptyBox" spriteFrame={`${RES}emptyBox`} scale={CHEST_SCALE} active={false} />
      </button>
      <sprite name="logo" at={[0, -114]} />
      <TextButton
        name="detail"
        tone="gold"
        text="VIP多倍领"
        size={[176, 54]}
        at={[0, -182]}
        onClick={call(SignInView, 'onBtnDetail')}
      />
    </Card>
    {DAYS.map(day => (
      <Day day={day} />
    ))}
  </node>
);
