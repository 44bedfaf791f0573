/*
 * The welcome window for returning players: one daily gift and two goals, recharging and fishing.
 * The three rows share one set of node names, so the script receives parallel lists of paths in
 * which the same index means the same row. Each row stacks its possible buttons on one spot, all
 * hidden at first, and a click tells the script the row's award type.
 */
import { tones } from '@game/assets/art';
import {
  Bar,
  buttonSizes,
  colors,
  Digits,
  LEFT,
  Outlined,
  Panel,
  pictureFont,
  Rays,
  Row,
  Text,
  TextButton,
} from '@game/assets/theme';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { PlayerReturnView as View } from '@game/client/handle/layerScript/playerReturn/PlayerReturnView';
import { ReturnAward } from '@game/common/data/welcomeGifts';
import type { Children } from '@game/engine';
import { call } from '@game/engine';

const ART = 'fish/activity/11/';
const FRACTION = pictureFont({ _: '/' }, 'white');
const ROW_WIDTH = 696;
/**
 * The order matters twice: it sets the index in the script's lists, and `Goal` picks its name by
 * award type minus one. Type 2 must therefore be recharging and type 3 fishing.
 */
const ROWS = ['daily', 'recharge', 'fishing'];
/**
 * For example, `title` becomes `daily/title`, `recharge/title` and `fishing/title`.
 */
const inEach = (name: string) => ROWS.map(row => `${row}/${name}`);

/** The three faces of an award's button. `type` is the number that its claim sends. */
const Faces = ({ type, children }: { type: number; children?: Children }) => (
  <node name="faces" at={[268, 0]}>
    {children}
    <TextButton
      name="claim"
      text="领取"
      size={buttonSizes.small}
      active={false}
      onClick={call(View, 'onBtnLq', `${type}`)}
    />
    <DoneMark name="claimed" text="已领取" active={false} />
  </node>
);

/**
 * The bar is 260 wide and centred at -196, so its left edge falls on -326, in line with the title.
 * It starts hidden, as do the buttons, until the script decides what the row shows.
 */
const Goal = ({ type, text, y }: { type: number; text: string; y: number }) => (
  <Row name={ROWS[type - 1]} size={[ROW_WIDTH, 116]} at={[0, y]}>
    <Text name="title" fontSize={24} anchor={LEFT} size={[270, 32]} at={[-326, 22]} />
    <Bar size={[260, 26]} at={[-196, -20]} active={false}>
      <Digits name="fraction" font={FRACTION} fontSize={19} />
    </Bar>
    <layout name="awards" gap={8} at={[72, 0]} />
    <Faces type={type}>
      <TextButton
        name="go"
        text={text}
        tone="gold"
        size={buttonSizes.small}
        active={false}
        onClick={call(View, 'onBtnGo', `${type}`)}
      />
    </Faces>
  </Row>
);

/**
 * The daily row has nowhere to send the player, so the first place in `btn_go_list` holds its
 * "come back tomorrow" text instead of a button. The rows leave equal gaps of 8: the daily one
 * ends at 16, the next runs from 8 to -108 and the last starts at -116. The window is shifted
 * right by 120, which puts its left edge at -260 and leaves room for the fisher, painted last so
 * that he overlaps it.
 */
export default (
  <node name="playerReturn">
    <View
      lb_time="time"
      lb_title_list={inEach('title')}
      spr_times="daysLeft"
      lb_left_times="days"
      lay_item_list={inEach('awards')}
      progress_cz="recharge/progressBar"
      lb_progress_cz="recharge/progressBar/fraction"
      progress_yf="fishing/progressBar"
      lb_progress_yf="fishing/progressBar/fraction"
      btn_go_list={['btn_mrlq', 'recharge/faces/go', 'fishing/faces/go']}
      btn_lq_list={inEach('faces/claim')}
      btn_ylq_list={inEach('faces/claimed')}
      itemIcon="/fish/activity/11/item_icon"
      itemInfo="/fish/compose/ItemInfo"
    />
    <node name="window" at={[120, -14]}>
      <Panel size={[760, 530]} onClose={call(View, 'onBtnClose')} />
      <sprite spriteFrame={`${ART}title`} at={[0, 262]} />
      <Text name="time" fontSize={20} color={colors.faded} at={[0, 186]} />
      <Row name="daily" look="chosen" size={[ROW_WIDTH, 148]} at={[0, 90]}>
        <Text name="title" text="每日回归礼" fontSize={28} anchor={LEFT} at={[-326, 22]} />
        <sprite name="daysLeft" spriteFrame={`${ART}tag`} at={[-256, -24]} active={false}>
          <layout gap={3} at={[0, 1]}>
            <Outlined text="还可领" fontSize={20} outline={tones.red.edge} />
            <Outlined name="days" color={colors.gold} outline={tones.red.edge} />
            <Outlined text="天" fontSize={20} outline={tones.red.edge} />
          </layout>
        </sprite>
        <layout name="awards" gap={8} at={[22, 0]} />
        <Faces type={ReturnAward.DAILY}>
          <Text name="btn_mrlq" text="明日领取" color={colors.faded} active={false} />
        </Faces>
      </Row>
      <Goal type={ReturnAward.RECHARGE} text="去充值" y={-50} />
      <Goal type={ReturnAward.FISHING} text="去捕鱼" y={-174} />
    </node>
    <Rays size={[460, 460]} at={[-390, -40]} opacity={150} />
    <sprite spriteFrame={`${ART}fisher`} at={[-390, -60]} />
  </node>
);
