/*
 * Builds the page of activity 325 inside the activity centre's board: a list of tasks with
 * progress, rewards and a claim button, plus a sheet with the rules. Activity325 renders the list
 * and handles the help and back clicks, while each row carries its own script.
 */
import { Bar, Cell, Digits, LEFT, pictureFont, Rich, RIGHT, Row } from '@game/assets/theme';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { Activity325 } from '@game/client/handle/layerScript/Activity/325/Activity325';
import { TaskItemScript325 } from '@game/client/handle/layerScript/Activity/325/TaskItemScript325';
import { call } from '@game/engine';
import { CLAIM_SIZE } from '../centre/measures';
import { Board, BOARD_AREA, BoardHelp, Sheet } from '../centre/parts/pages';

/**
 * These names serve both as the cells' node names and as the start of the script's paths, such as
 * award0/icon.
 */
const CELLS = ['award0', 'award1', 'award2'];

/**
 * Bar gets no name here, so the path progressBar/amount relies on the name Bar gives itself, just
 * as icon and cnt rely on the children inside Cell. The amount font draws "~" as a slash, so
 * progress text has to use "~" as its separator. The cells are anchored on the right, so they stay
 * beside the button when fewer are shown.
 */
const TaskRow = () => (
  <Row name="task" size={[692, 92]}>
    <TaskItemScript325
      richlb_desc="desc"
      progress_jindu="progressBar"
      lb_jindu="progressBar/amount"
      spr_list={CELLS}
      spr_icon_list={CELLS.map(name => `${name}/icon`)}
      lb_count_list={CELLS.map(name => `${name}/cnt`)}
      node_btn="claim"
    />
    <Rich name="desc" font="font/display" fontSize={23} anchor={LEFT} at={[-328, 18]} size={[280, 32]} />
    <Bar size={[240, 22]} at={[-208, -22]}>
      <Digits name="amount" font={pictureFont({ '~': '/' }, 'white')} fontSize={18} />
    </Bar>
    <layout name="layout" gap={8} anchor={RIGHT} at={[196, 0]}>
      {CELLS.map(name => (
        <Cell name={name} />
      ))}
    </layout>
    <button name="claim" spriteFrame="theme/button-go" size={CLAIM_SIZE} at={[268, 0]}>
      <TaskStateButton stateSpriteFrames={['fish/activity/325/goOn', 'widgets/claim', 'widgets/claimed']} />
      <sprite name="caption" spriteFrame="widgets/claim" at={[0, 3]} />
    </button>
  </Row>
);

export default (
  <Board type={325}>
    <Activity325 taskList="list" timeLabel="time" tipsLabel="tips" ruleNode="rule" richlb_rule="rule/text" />
    <list name="list" {...BOARD_AREA} gap={6} row={<TaskRow />} render={call(Activity325, 'renderEvent_task')} />
    <BoardHelp onClick={call(Activity325, 'onClickRule')} />
    <Sheet name="rule" title="活动规则" onBack={call(Activity325, 'onClickCloseRule')}>
      <Rich name="text" fontSize={24} lineHeight={38} anchor={[0, 1]} size={[620, 0]} at={[-310, 150]} />
    </Sheet>
  </Board>
);
