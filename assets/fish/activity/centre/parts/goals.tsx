import { RewardCell } from '@game/assets/fish/game/roomPlay/parts/rewards';
import { buttonSizes, grown, Outlined, RIGHT, Row } from '@game/assets/theme';
import { GoalPage } from '@game/client/handle/layerScript/Activity/centre/GoalPage';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { range } from '@game/common/range';
import { call, type Children, type Pair } from '@game/engine';
import { BOARD_AREA, BoardHelp, Sheet } from './pages';

const CELLS = 3;
const MIDDLE_OF_BUTTON = 268;

/** The bindings of any `GoalPage` that is made of these pieces. */
export const GOAL_NODES = { taskList: 'goals', timeLabel: 'actTime', ruleNode: 'rules' };

interface GoalListProps {
  at?: Pair;
  size?: Pair;
  /** The picture of the button that leads to where the amount grows. */
  go: string;
  /** How a row shows its progress, at its left. */
  children: Children;
}

export const GoalList = ({ go, children, at = BOARD_AREA.at, size = BOARD_AREA.size }: GoalListProps) => (
  <list
    name="goals"
    at={at}
    size={size}
    gap={6}
    render={call(GoalPage, 'renderEvent_task')}
    row={
      <Row name="goal" size={[size[0] - 4, 84]}>
        {children}
        <layout name="layout" gap={6} anchor={RIGHT} at={[MIDDLE_OF_BUTTON - 76, 0]}>
          {range(1, CELLS).map(() => (
            <RewardCell side={66} active={false} />
          ))}
        </layout>
        <button
          name="taskStateButton"
          spriteFrame="theme/button-go"
          size={grown(buttonSizes.small, 4)}
          at={[MIDDLE_OF_BUTTON, 0]}
        >
          <TaskStateButton stateSpriteFrames={[go, 'widgets/claim', 'widgets/claimed']} />
          <sprite name="caption" spriteFrame="widgets/claim" at={[0, 3]} />
        </button>
      </Row>
    }
  />
);

/** The dates and the rules, along the lower edge. */
export const GoalFoot = ({ rule }: { rule: Children }) => (
  <>
    <Outlined name="actTime" at={[0, -218]} />
    <BoardHelp onClick={call(GoalPage, 'onClickRule')} />
    <Sheet name="rules" title="活动规则" onBack={call(GoalPage, 'onClickCloseRule')}>
      {rule}
    </Sheet>
  </>
);
