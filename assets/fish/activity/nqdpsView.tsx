/*
 * Lays out the view of an event with tasks: counters at the left, three tags above a row of task
 * cards that scrolls sideways, and a rules popup that starts inactive. The view's script receives
 * the card as a template in `taskItemPre` and the scroll's content node as `taskLay`, while each
 * card carries a script of its own for its texts and buttons. All binding is by node name or path,
 * so names have to change together with the props that quote them.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import {
  Bar,
  Card,
  CloseButton,
  colors,
  Dim,
  Glow,
  LEFT,
  Outlined,
  Panel,
  panelSizes,
  Rich,
  RIGHT,
} from '@game/assets/theme';
import { SignButton, Text, TextButton, Title, Well } from '@game/assets/theme';
import { LanYueDaPaiSongLayerScript as Script } from '@game/client/handle/layerScript/Activity/229/LanYueDaPaiSongLayerScript';
import { NQDPSTaskItemScript as Task } from '@game/client/handle/layerScript/Activity/229/NQDPSTaskItemScript';
import { call } from '@game/engine';

const RES = 'fish/activity/229/res/';
/**
 * The card's two other faces share this size, and the scroll view takes its height from it: 326
 * inside a well of 346.
 */
const CARD = [196, 326] as const;
const TAGS = [0, 1, 2];
/**
 * The keys are the node names that the script binds as its counters, and their order sets the
 * rows, at y 52, 0 and -52.
 */
const COUNTS = { tasksLeft: '剩余任务', points: '我的积分', players: '参与人数' };

/**
 * The gold and silver faces come before the texts, so they cover the paper but not what is written
 * on it. `go`, `commit` and `done` stand on the same spot and would overlap if more than one were
 * active. `progressBar` is the name that `Bar` gives itself, as none is set here.
 */
const task = (
  <Card name="task" tone="paper" size={CARD}>
    <Task
      titleRich="title"
      taskPro="progressBar"
      taskProgressLab="progressBar/label"
      taskContentLab="award"
      goTaskBtn="go"
      commitBtn="commit"
      archiveNode="done"
      bg2Node="finished"
      bg3Node="submitted"
    />
    <Card name="finished" tone="gold" size={CARD} />
    <Card name="submitted" tone="silver" size={CARD} />
    <Rich name="title" font="font/display" fontSize={22} lineHeight={32} align="center" size={[180, 0]} at={[0, 114]} />
    <Glow size={[150, 150]} color="#ffffff" at={[0, 32]} />
    <sprite spriteFrame={`${RES}parcel`} at={[0, 32]} />
    <Text name="award" fontSize={26} color={colors.bad} size={[176, 34]} at={[0, -30]} />
    <Bar size={[164, 24]} text="" at={[0, -68]} />
    <TextButton
      name="go"
      text="前往"
      tone="blue"
      size={[150, 54]}
      at={[0, -118]}
      onClick={call(Task, 'onClickGoTask')}
    />
    <TextButton name="commit" text="提交" size={[150, 54]} at={[0, -118]} onClick={call(Task, 'onClickCommit')} />
    <Text name="done" text="已完成" fontSize={30} color={colors.good} at={[0, -118]} />
  </Card>
);

/**
 * Tags stand 200 apart and are 190 wide, at x -142, 58 and 258, which leaves gaps of 10. The
 * floating sprite repeats its own y in `Float`, so the two numbers have to be changed together.
 * `rules` comes last so that its dimming and panel lie over everything else, the close button
 * included.
 */
export default (
  <node name="nqdpsView">
    <Script
      timeLab="time"
      taskCnt="tasksLeft"
      scoreLab="points"
      playerCnt="players"
      taskTitleBtnArr={TAGS.map(index => `tag${index}`)}
      taskScroll="tasks"
      taskLay="tasks/view/content"
      taskItemPre={task}
      ruleNode="rules"
      ruleRich="ruleText"
    />
    <blocker spriteFrame={`${RES}frame`} at={[0, -14]} />
    <sprite spriteFrame={`${RES}float`} at={[-372, 110]}>
      <Float y={110} />
    </sprite>
    <sprite spriteFrame={`${RES}title`} at={[-40, 250]} />
    <Well size={[226, 170]} at={[-368, -142]}>
      {Object.entries(COUNTS).map(([name, text], index) => (
        <node at={[0, 52 - 52 * index]}>
          <Outlined text={text} fontSize={24} anchor={LEFT} at={[-98, 0]} />
          <Title name={name} anchor={RIGHT} size={[86, 38]} at={[98, 0]} />
        </node>
      ))}
    </Well>
    {TAGS.map(index => (
      <button
        name={`tag${index}`}
        spriteFrame={`${RES}tag`}
        disabledSprite={`${RES}tagChosen`}
        autoGrey={false}
        size={[190, 60]}
        at={[-142 + 200 * index, 156]}
        onClick={call(Script, 'onClickTaskTitleBtn', `${index}`)}
      >
        <Text name="titleLab" fontSize={28} at={[0, 3]} />
      </button>
    ))}
    <SignButton sign="help" side={56} at={[440, 158]} onClick={call(Script, 'onClickRule')} />
    <Well size={[724, 346]} at={[118, -54]} />
    <scrollView name="tasks" direction="horizontal" size={[704, CARD[1]]} at={[118, -54]}>
      <layout name="content" gap={8} />
    </scrollView>
    <layout align="center" at={[0, -258]}>
      <Outlined text="活动时间:" color={colors.gold} />
      <Outlined name="time" />
    </layout>
    <CloseButton at={[488, 252]} onClick={call(Script, 'onClickClose')} />
    <node name="rules" active={false}>
      <Dim />
      <Panel title="活动规则" size={[panelSizes.medium[0], 340]} onClose={call(Script, 'onClickRuleClose')} />
      <Rich name="ruleText" align="left" fontSize={24} lineHeight={54} size={[640, 0]} at={[0, -18]} />
    </node>
  </node>
);
