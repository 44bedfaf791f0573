/*
 * Builds the panel with a pager of gifts on the left and a list of tasks on the right.
 * `Activity344Main` receives its nodes and pictures as strings, so the names set in `gift` and
 * `chores` are what links the layout to the logic. Turning a page, the arrows, the crit button and
 * the list's rows all call back into that component, while the price button goes to its own
 * `BuyBtn`. The frames for names and chests share the index order of `GIFT_NAMES`.
 */
import {
  Badge,
  buttonSizes,
  colors,
  Glow,
  Icon,
  LEFT,
  Outlined,
  panelSizes,
  Rich,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import { DoneMark, PriceLine } from '@game/assets/widgets/parts/buy';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { TaskRow } from '@game/assets/widgets/parts/taskRows';
import { Activity344Main } from '@game/client/handle/layerScript/Activity/344/Activity344Main';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { Animation, call, type Clip, ease, type Pair } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { GIFT_NAMES, look } from '../parts/look';

/**
 * Only the width is particular to this panel; the height follows the theme's large panel.
 */
const SIZE: Pair = [1060, panelSizes.large[1]];
/**
 * Everything in `gift` is placed relative to this. The arrows at ±206 are 56 wide, so the column
 * covers -494 to -26.
 */
const GIFT_X = -260;
/**
 * With rows 480 wide the column covers 16 to 496, clear of the gift column and inside the panel's
 * half width of 530.
 */
const TASKS_X = 256;
/**
 * Also sets the band, the list and the badge, so the column keeps its proportions when it changes.
 */
const ROW_WIDTH = 480;
/**
 * These serve both as the names of the arrow nodes and as the list the component receives, in the
 * same order.
 */
const marks = ['up0', 'up1'];
/**
 * Repeats one picture path for each mark. `p_upSpfAry` therefore holds lit, lit, dark, dark: the
 * lit pair at 0 and 1, the dark pair at 2 and 3. Adding a mark moves where the dark ones begin.
 */
const frames = (mark: string) => marks.map(() => `${look}/textures/${mark}`);

/**
 * The `.` stands for the node that carries the animation, so the multiple and its arrows swell
 * together. The scale goes from 1 to 1.5 in 0.2 seconds and is back at 1 by 0.6, so a replay
 * starts from the size at which the last one ended.
 */
const RISE: Clip = {
  name: 'rise',
  seconds: 0.6,
  nodes: {
    '.': {
      scale: [
        [0, 1],
        [0.2, 1.5, ease.backOut],
        [0.6, 1],
      ],
    },
  },
};

/**
 * Has the same size as the pager and its view, so that one turn moves by exactly one gift.
 */
const page = (index: number) => (
  <node name={`page${index}`} size={[380, 210]}>
    <Glow color="#ffc21a" size={[360, 240]} />
    <Icon picture={`${look}/textures/baoxiang${index}`} side={200} />
  </node>
);

/**
 * `critGlow` comes before the crit button at the same spot, which puts the light behind it. The
 * price button and the sold mark also share a place, with the mark inactive at first. The title
 * starts on `name0` to match the first page. The crit button's own text is empty because two
 * labels inside it show the word and the multiple separately.
 */
const gift = (
  <node name="gift" at={[GIFT_X, 0]}>
    <sprite name="giftName" spriteFrame={`${look}/textures/name0`} at={[0, 176]} />
    <pageView name="pages" size={[380, 210]} at={[0, 62]} onTurn={call(Activity344Main, 'onPageEvent')}>
      <node name="view" size={[380, 210]}>
        <node name="content">{GIFT_NAMES.map((_, index) => page(index))}</node>
      </node>
    </pageView>
    <SignButton sign="left" side={56} at={[-206, 62]} onClick={call(Activity344Main, 'onClickLeft')} />
    <SignButton sign="right" side={56} at={[206, 62]} onClick={call(Activity344Main, 'onClickRight')} />
    <node name="rise" at={[120, 130]}>
      <Animation clips={[RISE]} />
      <Outlined name="multiple" fontSize={44} color="#ffe04a" at={[-24, 0]} />
      {marks.map((mark, index) => (
        <Icon name={mark} picture={`${look}/textures/dark`} side={30} at={[28, -14 + index * 28]} />
      ))}
    </node>
    <Text text="当前可得" fontSize={20} at={[-130, -62]} />
    <Text name="score" fontSize={28} color="#d2521b" anchor={LEFT} at={[-82, -62]} />
    <Text text="最高" fontSize={20} at={[72, -62]} />
    <Text name="maxScore" fontSize={24} color={colors.bad} anchor={LEFT} at={[100, -62]} />
    <Rich name="critsLeft" fontSize={20} at={[-20, -94]} size={[300, 30]} />
    <node name="critGlow" at={[-106, -148]}>
      <TurningLight side={120} color="#ffb400" />
    </node>
    <TextButton
      name="crit"
      text=""
      size={buttonSizes.medium}
      at={[-106, -148]}
      onClick={call(Activity344Main, 'onCritClick')}
    >
      <Outlined text="暴击" fontSize={26} at={[-26, 4]} />
      <Outlined name="critMultiple" fontSize={24} color="#ffe04a" at={[40, 4]} />
    </TextButton>
    <button
      name="price"
      spriteFrame="theme/button-gold"
      size={[178, 68]}
      at={[106, -148]}
      onClick={call(BuyBtn, 'onGetClick')}
    >
      <BuyBtn p_price="ly/lb" />
      <PriceLine tone="gold" text="" icon="theme/ticket" height={60} />
    </button>
    <DoneMark name="yigoumai" text="已购买" at={[106, -148]} active={false} />
    <Text name="tips" fontSize={20} color={colors.faded} at={[0, -200]} />
  </node>
);

/**
 * The row is a template that `taskListCall` fills for each entry. The list is 6 wider than its
 * rows, and the badge sits 16 in from the row's right edge, at x = 224.
 */
const chores = (
  <node name="chores" at={[TASKS_X, 0]}>
    <sprite spriteFrame={`${look}/look/band`} size={[ROW_WIDTH, 46]} at={[0, 206]} />
    <Outlined name="shots" fontSize={22} at={[0, 208]} />
    <list
      name="list"
      size={[ROW_WIDTH + 6, 396]}
      at={[0, -22]}
      gap={6}
      row={
        <TaskRow width={ROW_WIDTH} awards={1}>
          <Text name="label" fontSize={20} color={colors.faded} at={[49, -24]} />
          <Badge name="jiaobiao" at={[ROW_WIDTH / 2 - 16, 34]} />
        </TaskRow>
      }
      render={call(Activity344Main, 'taskListCall')}
    />
  </node>
);

/**
 * Each name given to the component must match a node above, so rename both together. The time and
 * the help button follow the panel in order to be drawn over it.
 */
export default (
  <node name="344Main">
    <Activity344Main
      p_time="actTime"
      p_maxBomScoreLb="maxScore"
      p_currentGiftScoreLb="score"
      p_upLb="multiple"
      p_upSpAry={marks}
      p_upSpfAry={[...frames('lit'), ...frames('dark')]}
      p_bomLb="critMultiple"
      p_dayBomCntLb="shots"
      p_dayBomCntRichLb="critsLeft"
      p_gfitNameSp="giftName"
      p_giftNameSpfAry={GIFT_NAMES.map((_, index) => `${look}/textures/name${index}`)}
      p_btnPrice="price"
      p_pageView="pages"
      p_taskList="list"
      p_critBtn="crit"
      p_upAnim="rise"
      p_critBtnAnimNode="critGlow"
      p_tipsLb="tips"
      p_font={['font/display', 'font/silver']}
    />
    <EventPanel look={look} title="幸运暴击" size={SIZE} onClose={call(Activity344Main, 'onClickClose')}>
      {gift}
      {chores}
    </EventPanel>
    <Outlined name="actTime" fontSize={20} anchor={LEFT} at={[-440, 250]} />
    <SignButton sign="help" side={48} at={[430, 250]} onClick={call(Activity344Main, 'onClickRule')} />
  </node>
);
