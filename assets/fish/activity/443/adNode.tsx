/*
 * Builds the board of activity 443: a list of tasks, a progress bar with digits, and a chest with
 * a button for its reward. Activity443 gets the names of the list and the bar as props and handles
 * the clicks on the rules, the chest and the button.
 */
import { Bar, ButtonFace, colors, Digits, Icon, Outlined, pictureFont } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { Activity443 } from '@game/client/handle/layerScript/Activity/443/Activity443';
import { call, type Pair } from '@game/engine';
import { Board, BOARD_AREA, BoardHelp } from '../centre/parts/pages';
import { TaskList } from '../kit/parts/tasks';

/**
 * The panel with the chest's contents takes its x from here, so it stays centred below the chest
 * when the chest is moved sideways.
 */
const BOX_AT: Pair = [-56, 166];
/**
 * The button and its "get" face share this, so the picture fills the area that takes the click.
 */
const BUTTON_SIZE: Pair = [108, 46];

/**
 * The three children of taskState start inactive, so no state shows until one is switched on. The
 * contents panel is hidden by an opacity of 0 instead and stays active.
 */
export default (
  <Board type={443} isUndated>
    <Activity443 taskList="list" taskProgress="progressBar" />
    <Bar tone="gold" dark size={[230, 26]} at={[-226, 143]}>
      <Digits name="taskPro" font={pictureFont({ '~': '/' }, 'white')} fontSize={20} />
    </Bar>
    <TaskList {...BOARD_AREA} width={BOARD_AREA.size[0] - 8} awards={2} todo="去完成" />
    <Outlined name="actTime" at={[0, -221]} />
    <BoardHelp onClick={call(Activity443, 'clickRuleCb')} />
    <button name="box" size={[84, 84]} at={BOX_AT} onClick={call(Activity443, 'clickAwardBoxCb')}>
      <Icon picture="widgets/chest" side={84} />
    </button>
    <button size={BUTTON_SIZE} at={[44, 150]} onClick={call(Activity443, 'clickAwardBoxStateBtnCb')}>
      <node name="taskState">
        <Outlined name="unget" text="未达成" fontSize={24} color={colors.foam} active={false} />
        <ButtonFace name="get" tone="go" text="领取" size={BUTTON_SIZE} active={false} />
        <DoneMark name="already" text="已领取" dark active={false} />
      </node>
    </button>
    <sprite name="boxContents" spriteFrame="theme/row-dark" size={[336, 92]} at={[BOX_AT[0], 76]} opacity={0}>
      <AwardRow name="extAward" count={4} side={70} />
    </sprite>
  </Board>
);
