import { LEFT, Paragraph, Rich } from '@game/assets/theme';
import type { Activity_316 } from '@game/client/handle/layerScript/Activity/316/Activity_316';
import { GOAL_NODES, GoalFoot, GoalList } from '../../centre/parts/goals';
import { Board } from '../../centre/parts/pages';

/** The page of either activity that pays for spending tickets. */
export const ticketCostPage = (type: number, Script: typeof Activity_316) => (
  <Board type={type} isUndated>
    <Script {...GOAL_NODES} ruleLabel="ruleText" tipsLabel="tips" />
    <GoalList go={`fish/activity/${type}/go`}>
      <Rich name="label" font="font/display" wrap={false} anchor={LEFT} size={[290, 40]} at={[-334, 0]} />
    </GoalList>
    <GoalFoot
      rule={
        <Paragraph name="ruleText" fontSize={24} lineHeight={42} size={[620, 0]} anchor={[0, 1]} at={[-310, 140]} />
      }
    />
  </Board>
);
