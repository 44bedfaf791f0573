/*
 * Lays out the page of activity 319: tabs on top, a list of staged tasks and a help button. The
 * scripts find their nodes by the names passed in `p_` props, so a node and its prop must be
 * renamed together. `BeastCompetitionMain` fills the list through `renderEvent`, with `StagedTask`
 * as the row, while each row's `BeastCompetitionItem` takes the stage clicks.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import { Bar, Icon, LEFT, Outlined, RedDot, Rich, RIGHT, Row, Text } from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { BeastCompetitionItem } from '@game/client/handle/layerScript/Activity/319/BeastCompetitionItem';
import { BeastCompetitionMain } from '@game/client/handle/layerScript/Activity/319/BeastCompetitionMain';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call, type Pair } from '@game/engine';
import { CLAIM_SIZE } from '../../centre/measures';
import { Board, BOARD_AREA, BoardHelp } from '../../centre/parts/pages';

const TAB_SIZE: Pair = [136, 46];
/**
 * Height of the progress bar within a row. Stages sit on it, their dots 24 above at -8, and the
 * arrow 26 below at -58, so the group moves as one.
 */
const TRACK_Y = -32;
/**
 * Each index ends up in a button name, a dot name and the click argument, which reaches the
 * handler as a string.
 */
const STAGES = [0, 1, 2, 3, 4];
const CELLS = ['award0', 'award1', 'award2'];

/**
 * Stages, dots and arrow are all laid at x 0, one on top of another; only their heights are
 * settled here. The script receives both plate pictures, the plain one first, and the buttons
 * start out with the plain one.
 */
const StagedTask = () => (
  <Row name="task" size={[692, 140]}>
    <BeastCompetitionItem
      p_title="title"
      p_progressLb="amount"
      p_stageBtnAry={STAGES.map(index => `stage${index}`)}
      p_stageBtnSpriteFrame={['fish/activity/319/stage', 'fish/activity/319/stageChosen']}
      p_progressBar="progressBar"
      p_stageBtnTipAry={STAGES.map(index => `dot${index}`)}
      p_arrow="arrow"
      p_getAwardBtn="claim"
      p_awardAry={CELLS}
    />
    <Text name="title" fontSize={23} anchor={LEFT} at={[-336, 46]} size={[330, 30]} />
    <Rich name="amount" font="font/display" fontSize={21} anchor={LEFT} at={[-330, 17]} />
    <layout name="awards" gap={6} anchor={RIGHT} at={[196, 33]}>
      {CELLS.map(name => (
        <PropFrame name={name} scale={0.6} active={false}>
          <Icon name="dNode" picture="theme/tick" side={72} />
        </PropFrame>
      ))}
    </layout>
    <button name="claim" size={CLAIM_SIZE} at={[270, 34]}>
      <TaskStateButton
        stateSpriteFrames={['widgets/goto', 'widgets/claim', 'widgets/claimed']}
        stateParentSpriteFrames={['theme/button-gold', 'theme/button-go']}
      />
      <sprite name="caption" spriteFrame="widgets/claim" at={[0, 3]} />
    </button>
    <Bar size={[570, 18]} at={[-5, TRACK_Y]} />
    {STAGES.map(index => (
      <button
        name={`stage${index}`}
        spriteFrame="fish/activity/319/stage"
        size={[74, 36]}
        at={[0, TRACK_Y]}
        onClick={call(BeastCompetitionItem, 'onProgressBtnClick', `${index}`)}
      >
        <Outlined name="lb" fontSize={20} at={[0, 1]} />
      </button>
    ))}
    {STAGES.map(index => (
      <RedDot name={`dot${index}`} at={[0, TRACK_Y + 24]} />
    ))}
    <sprite name="arrow" spriteFrame="fish/activity/319/arrow" at={[0, TRACK_Y - 26]} />
  </Row>
);

/**
 * Each tab carries a red dot named after the activity and its index, such as `319_0`. It sits just
 * inside the upper right corner: with a tab of 136 by 46 that is x 58, y 17.
 */
export default (
  <Board type={319} tips="">
    <BeastCompetitionMain p_tagList="tagList" p_list="list" p_timeLb="time" />
    <TabList
      kind="top"
      texts={['神兽', '青龙', '朱雀']}
      tabSize={TAB_SIZE}
      at={[-278, 143]}
      extra={index => (
        <RedDot name={`319_${index}`} at={[TAB_SIZE[0] / 2 - 10, TAB_SIZE[1] / 2 - 6]}>
          <RedPointScript />
        </RedDot>
      )}
    />
    <list {...BOARD_AREA} name="list" gap={6} row={<StagedTask />} render={call(BeastCompetitionMain, 'renderEvent')} />
    <BoardHelp onClick={call(BeastCompetitionMain, 'ruleOnClick')} />
  </Board>
);
