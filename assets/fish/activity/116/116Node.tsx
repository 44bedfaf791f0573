/*
 * Lays out a page of fish-catching tasks: room tabs on the left, a scrolling list of tasks, and a
 * bottom bar with collection progress and a box to open. The markup holds no game logic; it hands
 * node names to the page and item scripts as strings, and taps go to their handlers through call.
 * A renamed node therefore needs its matching string changed too. The row is a template given to
 * the page as itemPre, to be placed under the path in itemLay.
 */
import { Bar, LEFT, Outlined, RedDot, Tab, Text, TextButton, Toast, Well } from '@game/assets/theme';
import { Activity116 as Page } from '@game/client/handle/layerScript/Activity/116/Activity116';
import { Activity116Item as Item } from '@game/client/handle/layerScript/Activity/116/Activity116Item';
import { call, type NodeProps, type HandlerCall } from '@game/engine';
import { CLAIM_SIZE } from '../centre/measures';
import { Board, Rows } from '../centre/parts/pages';
import { BOTTOM_BAR, BOX_PICTURES, FishRow, TAB_SIZE, tabAt, TASK_AREA } from './parts/collection';

/**
 * One entry per progress bead; both the names handed to the page and the sprites come from this
 * list, so they stay in step.
 */
const DOTS = [0, 1, 2, 3];

/**
 * The name "getBtn" is a default that a caller may replace, as the box button does with "boxBtn";
 * size follows the spread, so a caller can't change it.
 */
const Claim = (props: NodeProps & { onClick: HandlerCall }) => (
  <TextButton name="getBtn" tone="gold" text="领取" {...props} size={CLAIM_SIZE} />
);

/**
 * The item's "fish" node comes from FishRow, while "award" and the bar are added here.
 */
const row = (
  <FishRow onTap={call(Item, 'onClickBG')}>
    <Item fishSp="fish" awardLab="award" progressLab="progressBar/label" />
    <Bar size={[150, 26]} text="" at={[-112, 0]} />
    <Text name="award" size={[160, 32]} at={[52, 0]} />
    <Claim at={[204, 0]} onClick={call(Item, 'onClickGet')} />
  </FishRow>
);

/**
 * Tab handlers receive the index as a string, "0" to "2". The beads mark the quarters of the bar:
 * 300 wide and centred on -56, it runs from -206 to 94, and steps of 75 put the beads at -131,
 * -56, 19 and 94. Moving or resizing the bar means reworking both numbers.
 */
export default (
  <Board type={116} tips="捕到指定的鱼，集齐再开宝箱" isUndated>
    <Page
      tabBtns={['tab0', 'tab1', 'tab2']}
      itemLay="rows/view/content"
      itemPre={row}
      boxProgress="finished"
      greenDots={DOTS.map(index => `dot${index}`)}
      boxAwardBtn="boxBtn"
      boxBtn="box"
      boxPictures={BOX_PICTURES}
      bubbleLab="boxTips"
    />
    {['百炮房', '千炮房', '万炮房'].map((text, index) => (
      <Tab
        name={`tab${index}`}
        text={text}
        size={TAB_SIZE}
        at={tabAt(index)}
        onClick={call(Page, 'onClickTab', `${index}`)}
      >
        <RedDot name="red_point" at={[60, 18]} active={false} />
      </Tab>
    ))}
    <Rows {...TASK_AREA} />
    <Well {...BOTTOM_BAR}>
      <Outlined text="收集进度" fontSize={26} anchor={LEFT} at={[-330, 0]} />
      <Bar name="finished" dark tone="gold" size={[300, 26]} at={[-56, 0]} />
      {DOTS.map(index => (
        <sprite name={`dot${index}`} spriteFrame="theme/bead" at={[-131 + 75 * index, 0]} />
      ))}
      <button name="box" spriteFrame={BOX_PICTURES[0]} at={[160, 0]} onClick={call(Page, 'onClickBox')} />
      <Claim name="boxBtn" at={[278, 0]} onClick={call(Page, 'onClickGetBoxAward')} />
      <Toast name="bubble" size={[380, 52]} at={[140, 68]} active={false}>
        <Outlined name="boxTips" size={[350, 36]} />
      </Toast>
    </Well>
  </Board>
);
