/*
 * Builds the boss activity's page on the shared board: a horizontal strip of bosses, the list of
 * goals below it, a button for the ranking, and a foot with the rules. `Activity_317` takes the
 * common goal nodes plus its own `bosses` and `ruleText`, and fills the strip through
 * `renderEvent_fish`.
 */
import { Digits, Icon, LEFT, Outlined, Rich, TextButton } from '@game/assets/theme';
import { Activity_317 } from '@game/client/handle/layerScript/Activity/317/Activity_317';
import { call } from '@game/engine';
import { GOAL_NODES, GoalFoot, GoalList } from '../centre/parts/goals';
import { Board } from '../centre/parts/pages';
import { look } from './parts/look';

/**
 * Template for one boss in the strip. At 100 wide with gaps of 6, six take 630 of the strip's 700,
 * and a seventh needs 736 and so has to be scrolled to.
 */
const boss = (
  <sprite name="boss" spriteFrame={`${look}/boss`} size={[100, 96]}>
    <Icon side={66} at={[0, 12]} />
    <Outlined name="name" fontSize={20} size={[94, 24]} at={[0, -34]} />
  </sprite>
);

/**
 * The strip spans y = 18 to 118 and the goal list -187 to 13, which leaves 5 between them.
 */
export default (
  <Board type={317} tips="捕获这些首领，赢得的幸运豆折算积分" isUndated>
    <Activity_317 {...GOAL_NODES} fishList="bosses" ruleLabel="ruleText" />
    <list
      name="bosses"
      direction="horizontal"
      size={[700, 100]}
      at={[0, 68]}
      gap={6}
      row={boss}
      render={call(Activity_317, 'renderEvent_fish')}
    />
    <GoalList go={`${look}/go`} at={[0, -87]} size={[700, 200]}>
      <Icon name="medal" picture={`${look}/look/token`} side={48} at={[-306, 0]} />
      <Digits name="score" fontSize={26} anchor={LEFT} size={[210, 36]} at={[-272, 0]} />
    </GoalList>
    <TextButton
      name="rank"
      text="排行榜"
      size={[124, 46]}
      at={[-286, -215]}
      onClick={call(Activity_317, 'onClickRank')}
    />
    <GoalFoot
      rule={
        <Rich
          name="ruleText"
          fontSize={24}
          lineHeight={42}
          align="left"
          size={[620, 0]}
          anchor={[0, 1]}
          at={[-310, 140]}
        />
      }
    />
  </Board>
);
