/*
 * Lays out a trial event: tasks on the left, and on the right a panel that shows the ways to take
 * on a task, the details of one, or a closing message. The layer script receives `task` and `way`
 * as templates along with the nodes `tasks` and `ways` that hold the copies. Each template has its
 * own script for its labels and click, while the other buttons call the layer script through `on`.
 * Nodes are bound by name or path, so a rename must reach the props as well.
 */
import { PropFrame } from '@game/assets/fish/common3/propFrame/parts/PropFrame';
import {
  BACKDROP_SIZE,
  Bar,
  buttonSizes,
  CloseButton,
  colors,
  Digits,
  Dim,
  Icon,
  LEFT,
  Outlined,
  panelSizes,
  Paragraph,
  pictureFont,
  Rich,
  RIGHT,
  Row,
  SignButton,
  Text,
  TextButton,
  Title,
} from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { TestTreasureLayerScript } from '@game/client/handle/layerScript/Activity/305/TestTreasureLayerScript';
import { TestTreasureTaskBtnScript } from '@game/client/handle/layerScript/Activity/305/TestTreasureTaskBtnScript';
import { TestTreasureTaskItemScript } from '@game/client/handle/layerScript/Activity/305/TestTreasureTaskItemScript';
import { range } from '@game/common/range';
import { call, type MethodName, type NodeProps, type Pair, type TagProps } from '@game/engine';
import { EventPanel, Figure, HubTime } from '../kit/parts/frames';
import { look } from './parts/look';

const RES = `${look}/res`;
/**
 * The paper, the frame and the `page` node share this centre. The frame is 34 larger each way, 750
 * by 512, which leaves a border of 17 on every side.
 */
const PANEL: { at: Pair; size: Pair } = { at: [34, -52], size: [716, 478] };
/**
 * The tasks stand at x -446, so their right edge is -446 + 98 = -348, just clear of the frame's
 * left edge at 34 - 375 = -341. A wider button would run into the frame.
 */
const TASK_SIZE: Pair = [196, 108];
/**
 * Three rows with gaps of 8 take 3 * 132 + 2 * 8 = 412 of the panel's 478, leaving room for the
 * heading above them.
 */
const WAY_SIZE: Pair = [684, 132];
/**
 * One list names the award cells and also feeds both scripts' props, so the number of cells is
 * changed here alone.
 */
const CELLS = range(1, 3).map(place => `award${place}`);

/**
 * Typed by `MethodName`, so a handler that the layer script does not have is caught by the type
 * check instead of at the click.
 */
const on = (method: MethodName<TestTreasureLayerScript>) => call(TestTreasureLayerScript, method);

/**
 * The same cell names occur in every way row and in the detail page. A row's script can use them
 * bare, but the layer script needs the full path `detail/awards/...` to reach the right ones. The
 * cells start hidden, so unused places take no part in the display.
 */
const Awards = (props: TagProps<'layout'>) => (
  <layout name="awards" gap={10} {...props}>
    {CELLS.map(name => (
      <PropFrame name={name} active={false} />
    ))}
  </layout>
);

/** What takes the whole panel when it shows. */
const Page = ({ children, ...props }: NodeProps) => (
  <node active={false} {...props}>
    <sprite name="paper" spriteFrame={`${look}/look/paper`} size={PANEL.size} />
    {children}
  </node>
);

/**
 * The path "." binds the script to the button's own node. The `chosen` plate is the button's
 * disabled picture, so it shows when the button is disabled, while `over` is handed to the script
 * separately. The status mark lies over the count and so starts hidden; its picture and the flag's
 * are just starting values.
 */
const task = (
  <button
    name="task"
    spriteFrame={`${RES}/task`}
    disabledSprite={`${RES}/chosen`}
    size={TASK_SIZE}
    onClick={call(TestTreasureTaskBtnScript, 'onClickBtn')}
  >
    <TestTreasureTaskBtnScript
      flagSp="flag"
      fishSp="fish"
      statusSp="status"
      taskBtn="."
      cntLab="count"
      disSpF={`${RES}/over`}
    />
    <Icon name="fish" side={76} at={[-46, 2]} />
    <sprite name="flag" spriteFrame={`${RES}/label_xsf1`} at={[44, 24]} />
    <Outlined text="x" fontSize={22} at={[22, -20]} />
    <Outlined name="count" fontSize={30} anchor={LEFT} at={[32, -18]} />
    <sprite name="status" spriteFrame={`${RES}/tip_ywc`} at={[24, -22]} active={false} />
  </button>
);

/**
 * The awards are anchored by their right end at 180, so more cells grow leftwards and never reach
 * the button centred on 262. The description does not wrap and shares that width, so a long text
 * can run under the awards.
 */
const way = (
  <Row name="way" size={WAY_SIZE}>
    <TestTreasureTaskItemScript titleLab="title" descRich="description" awardNodeArr={CELLS} goBtn="go" />
    <Text name="title" fontSize={28} anchor={LEFT} at={[-320, 26]} />
    <Rich name="description" fontSize={22} wrap={false} anchor={LEFT} align="left" at={[-320, -22]} />
    <Awards scale={0.72} anchor={RIGHT} at={[180, 0]} />
    <TextButton
      name="go"
      text="接受"
      size={buttonSizes.small}
      at={[262, 0]}
      onClick={call(TestTreasureTaskItemScript, 'onClickGo')}
    />
  </Row>
);

/**
 * `goFishing` and `commit` occupy the same place, and `commit` is painted on top if both show; the
 * layer script holds both nodes so it can switch them. The Bar supplies the `progressBar` and
 * `label` names used in the script's paths.
 */
const detail = (
  <Page name="detail">
    <Text name="detailTitle" fontSize={36} at={[0, 190]} />
    <Rich name="detailDescription" fontSize={24} at={[0, 146]} />
    <Awards scale={0.9} at={[0, 70]} />
    <Bar text="" tone="gold" size={[480, 32]} at={[0, -26]} />
    <Rich name="timeLeft" fontSize={22} at={[0, -72]} />
    <Text name="lost" text="已超出限制，请放弃后选择其他试炼" color={colors.bad} at={[0, -110]} active={false} />
    <TextButton name="giveUp" text="放弃" tone="red" at={[-120, -172]} onClick={on('onClickGiveUp')} />
    <TextButton name="goFishing" text="前往捕鱼" tone="gold" at={[120, -172]} onClick={on('onClickGoBtn')} />
    <TextButton name="commit" text="提交" at={[120, -172]} onClick={on('onClickCommit')} />
  </Page>
);

/**
 * The hint to pick a task stays active underneath, and the three pages start hidden. Each page
 * brings its own paper, which covers the hint and the token, so showing a page needs no step to
 * hide them. `rules` comes last so that its dimming and panel lie over everything else.
 */
export default (
  <node name="testTreasure">
    <TestTreasureLayerScript
      timeLab="actTime"
      totalTaskCntLab="taskCount"
      tipLab="tips"
      leftBtnNode="tasks"
      leftBtnPre={task}
      rightTaskListNode="choice"
      taskLayNode="ways"
      rightTaskItemPre={way}
      rightTaskDetailNode="detail"
      detailTitleLab="detailTitle"
      detailDescLab="detailDescription"
      detailAwardNodeArr={CELLS.map(name => `detail/awards/${name}`)}
      detailTaskPro="detail/progressBar"
      detailTaskProLab="detail/progressBar/label"
      detailLeftTimeRich="timeLeft"
      goBtnNode="goFishing"
      commitBtnNode="commit"
      giveUpBtnNode="giveUp"
      detailTipNode="lost"
      ruleNode="rules"
      ruleRich="text"
      finishAllNode="finished"
    />
    <blocker name="bg" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Icon name="title" picture={`${look}/look/title`} size={[440, 96]} at={[-312, 264]} />
      <HubTime />
      <sprite
        name="frame"
        spriteFrame={`${look}/look/frame`}
        size={[PANEL.size[0] + 34, PANEL.size[1] + 34]}
        at={PANEL.at}
      />
      <sprite name="paper" spriteFrame={`${look}/look/paper`} {...PANEL} />
      <Figure look={look} at={[474, -100]} scale={0.72} />
      <layout name="tasks" type="column" gap={8} anchor={[0.5, 1]} at={[-446, 196]} />
      <layout gap={6} align="center" at={[-446, -284]}>
        <Outlined text="今日任务" />
        <Digits name="taskCount" font={pictureFont({ _: '/' }, 'gold')} fontSize={26} />
      </layout>
      <Outlined name="tips" fontSize={20} at={[474, -284]} />
      <node name="page" at={PANEL.at}>
        <Icon picture={`${look}/look/token`} side={120} at={[0, 50]} />
        <Text text="请在左侧选择一项试炼" fontSize={28} color={colors.faded} at={[0, -46]} />
        <Page name="choice">
          <Text text="选择一种方式，接受试炼" at={[0, 212]} />
          <layout name="ways" type="column" gap={8} at={[0, -20]} />
        </Page>
        {detail}
        <Page name="finished">
          <Icon picture={`${look}/look/token`} side={120} at={[0, 50]} />
          <Title text="今天的试炼都结束了" at={[0, -46]} />
          <Paragraph text="辛苦了，好好休息吧" fontSize={24} at={[0, -92]} />
        </Page>
      </node>
      <SignButton sign="help" at={[440, 272]} onClick={on('onClickRule')} />
      <CloseButton at={[520, 272]} onClick={on('onClickClose')} />
    </blocker>
    <node name="rules" active={false}>
      <Dim />
      <EventPanel look={look} title="活动规则" size={panelSizes.medium} onClose={on('onClickCloseRuleLayer')} />
      <RuleText panelSize={panelSizes.medium} />
    </node>
  </node>
);
