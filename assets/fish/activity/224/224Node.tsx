/*
 * Builds the page of activity 224 as two faces of one poster. The front holds the rules, the
 * hammer count and the way into the game, and a sheet holds the tasks. The script gets both by
 * name as bg1 and bg2, and its methods for the task and back buttons lead between them. It fills
 * the task list from the row template it is given.
 */
import { Bar, Caption, colors, Icon, LEFT, Outlined, Rich, Row, Text, TextButton, Well } from '@game/assets/theme';
import { Activity224 } from '@game/client/handle/layerScript/Activity/224/Activity224';
import { Activity224TaskItem } from '@game/client/handle/layerScript/Activity/224/Activity224TaskItem';
import { PropId } from '@game/common/data/props';
import { Button, call } from '@game/engine';
import { COLUMN_WIDTH, COLUMN_X, Poster, Rows, Sheet } from '../centre/parts/pages';

const HAMMER = `fish/bag/icon/${PropId.HAMMER}`;
/**
 * Sizes the row and its cover, and gives the list its width, so the three stay in step.
 */
const TASK_SIZE = [670, 74] as const;

/**
 * The button sits directly on the row, so a tap anywhere on the row counts. The cover comes after
 * the row's contents and dims them, and the done label comes after the cover and stays bright.
 * That label shares the bar's place at 84, 0.
 */
const task = (
  <Row name="task" size={TASK_SIZE}>
    <Activity224TaskItem
      titleLab="title"
      taskProgress="progressBar"
      taskProgressLab="label"
      taskStatusNode="done"
      awardCnt="count"
      maskNode="cover"
    />
    <Button onClick={call(Activity224TaskItem, 'onClickItem')} />
    <Text name="title" fontSize={24} anchor={LEFT} size={[290, 36]} at={[-316, 0]} />
    <Bar size={[200, 24]} text="" at={[84, 0]} />
    <Icon picture={HAMMER} side={54} at={[232, 2]} />
    <Text name="count" fontSize={28} anchor={LEFT} at={[262, 0]} />
    <sprite name="cover" spriteFrame="theme/round" color={colors.ink} opacity={50} size={TASK_SIZE} />
    <Text name="done" text="已完成" fontSize={28} color={colors.good} at={[84, 0]} />
  </Row>
);

/**
 * Neither face is marked inactive here. The two front buttons are 190 wide and stand 104 to either
 * side of the column's middle, which leaves a gap of 18 between them. The rules are 24 narrower
 * than their well, a margin of 12 on each side.
 */
export default (
  <Poster type={224}>
    <Activity224
      timeLab="time"
      bg1="front"
      bg2="tasks"
      tipsLab1="rules"
      tipsLab2="taskTips"
      cntLab="hammers"
      hammerTipNode="hammerTip"
      taskLay="rows/view/content"
      taskItemPre={task}
    />
    <node name="front">
      <Well size={[COLUMN_WIDTH, 124]} at={[COLUMN_X, 46]}>
        <Rich
          name="rules"
          color={colors.white}
          fontSize={23}
          lineHeight={34}
          align="center"
          size={[COLUMN_WIDTH - 24, 0]}
        />
      </Well>
      <sprite spriteFrame="theme/pill" size={[150, 42]} at={[-250, -56]}>
        <Icon picture={HAMMER} side={58} at={[-54, 2]} />
        <Outlined name="hammers" fontSize={28} size={[92, 36]} at={[22, 0]} />
      </sprite>
      <sprite name="hammerTip" spriteFrame="theme/badge" size={[220, 36]} at={[-50, -56]}>
        <Caption tone="red" text="做任务，免费得锤子" fontSize={21} />
      </sprite>
      <TextButton
        name="showTasks"
        text="获取锤子"
        tone="gold"
        size={[190, 66]}
        at={[COLUMN_X - 104, -128]}
        onClick={call(Activity224, 'onClickTask')}
      />
      <TextButton
        name="play"
        text="开始敲打"
        size={[190, 66]}
        at={[COLUMN_X + 104, -128]}
        onClick={call(Activity224, 'onClickGoGame')}
      />
    </node>
    <Sheet name="tasks" title="锤子任务" onBack={call(Activity224, 'onClickBack')}>
      <Rows size={[TASK_SIZE[0], 316]} at={[0, 4]} />
      <Text name="taskTips" color={colors.faded} anchor={LEFT} size={[470, 34]} at={[-326, -192]} />
      <TextButton name="go" text="去完成" at={[246, -192]} onClick={call(Activity224, 'onClickGo')} />
    </Sheet>
  </Poster>
);
