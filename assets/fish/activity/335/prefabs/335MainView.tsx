/*
 * Builds the activity's main view: a backdrop with title and period, three appearance times, a
 * paper with three reward rows, the rules, and buttons for ranking and tasks. The time and reward
 * nodes are generated from constants, and the same constants produce the names passed to the main
 * component. That shared source keeps the component's references and the tree in agreement. Clicks
 * on close, ranking and tasks return to the same component.
 */
import {
  BACKDROP_SIZE,
  buttonSizes,
  CloseButton,
  Icon,
  LEFT,
  Outlined,
  Paragraph,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity335Main } from '@game/client/handle/layerScript/Activity/335/Activity335Main';
import { range } from '@game/common/range';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';
import { Figure } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Drives both the names in p_outTimeAry and the boxes drawn for them, so changing it keeps the two
 * equal in number. The boxes are 166 apart and start at -120, so further ones also need room on
 * the right.
 */
const TIMES = 3;
/**
 * The order matters twice: it sets the rows from top to bottom at y 136, 64 and -8, and cellsOf
 * picks entries by position, 0 for ranking, 1 for the last shot and 2 for the displayed gifts.
 * Reordering here means changing those calls too.
 */
const ROWS = [
  { name: 'rankAwards', caption: '排行榜首', count: 3 },
  { name: 'lastShotAwards', caption: '最后一击', count: 3 },
  { name: 'showAwards', caption: '活动好礼', count: 4 },
];
/**
 * Builds the path of each reward cell in a row by putting the row's name before the cell's. The
 * count is the one AwardRow gets, so the list of paths and the row's cells stay the same length.
 */
const cellsOf = (row: number) => awardNames(ROWS[row].count).map(cell => `${ROWS[row].name}/${cell}`);

/**
 * The rule text is a sibling of the paper, not its child, so its position is measured from the
 * backdrop. It comes after the paper in order to be drawn over it, and it starts below the last
 * reward row, which lies at -32 in the same coordinates. The --:-- in the time boxes shows until a
 * real time is set.
 */
export default (
  <node name="NeZhaMainView">
    <Activity335Main
      p_timeStr="actTime"
      p_desc="rule"
      p_outTimeAry={range(0, TIMES - 1).map(index => `time${index}`)}
      p_rankAward={cellsOf(0)}
      p_lastAward={cellsOf(1)}
      p_awardShow={cellsOf(2)}
    />
    <DestroyUnLockPopViewList />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Icon name="title" picture={`${look}/look/title`} size={[470, 100]} at={[-250, 254]} />
      <Toast size={[400, 42]} at={[220, 262]}>
        <Outlined text="活动时间" fontSize={20} color="#ffe680" at={[-140, 0]} />
        <Outlined name="actTime" fontSize={20} size={[260, 30]} at={[46, 0]} />
      </Toast>
      <CloseButton at={[520, 264]} onClick={call(Activity335Main, 'onCloseClick')} />
      <Figure look={look} at={[-360, -20]} />
      <node name="times" at={[160, 186]}>
        <Outlined text="即将降临" fontSize={24} at={[-262, 0]} />
        {range(0, TIMES - 1).map(index => (
          <sprite spriteFrame={`${look}/look/band`} size={[150, 56]} at={[-120 + index * 166, 0]}>
            <Outlined name={`time${index}`} text="--:--" fontSize={28} color="#ffe680" at={[0, 2]} />
          </sprite>
        ))}
      </node>
      <sprite name="paper" spriteFrame={`${look}/look/paper`} size={[680, 356]} at={[170, -24]}>
        {ROWS.map(({ name, caption, count }, index) => (
          <node at={[0, 136 - index * 72]}>
            <sprite spriteFrame={`${look}/look/band`} size={[140, 48]} at={[-250, 0]}>
              <Outlined text={caption} fontSize={22} at={[0, 2]} />
            </sprite>
            <AwardRow name={name} count={count} side={64} anchor={[0, 0.5]} at={[-166, 0]} />
          </node>
        ))}
      </sprite>
      <Paragraph name="rule" fontSize={20} lineHeight={24} anchor={LEFT} size={[640, 0]} at={[-144, -133]} />
      <TextButton
        name="rank"
        tone="gold"
        text="排行榜"
        size={buttonSizes.large}
        at={[40, -254]}
        onClick={call(Activity335Main, 'onClickRank')}
      />
      <TextButton
        name="task"
        text="积分任务"
        size={buttonSizes.large}
        at={[300, -254]}
        onClick={call(Activity335Main, 'onClickTask')}
      />
    </blocker>
  </node>
);
