/*
 * Lays out the welfare page: an allowance panel on the left and, on the right, a sheet with the
 * daily tasks above a row of stages. `Act450MainView` gets the names of both lists, the big award
 * and the locked panel. The lists hold one row template apiece and call the view back to fill the
 * rows. Buttons bound in this layout share one click method and are told apart by a `Button450`
 * code.
 */
import {
  BACKDROP_SIZE,
  Bar,
  ButtonFace,
  CloseButton,
  colors,
  Digits,
  Glow,
  Icon,
  Outlined,
  RIGHT,
  SignButton,
  Text,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { NewTaskRow } from '@game/assets/widgets/parts/taskRows';
import { Act450MainView, Button450 } from '@game/client/handle/layerScript/Activity/450/Act450MainView';
import { FREE_DAYS } from '@game/common/data/activity450';
import { call, type NodeProps, type Pair } from '@game/engine';
import { Figure, PageHead, Purse } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Binds a button to `clickBtnCb` with its code. The stages' `getBtn` is not bound this way and has
 * no click handler in this layout.
 */
const press = (code: string) => call(Act450MainView, 'clickBtnCb', code);
/**
 * With its frame the sheet is 794 by 534, as tall as the allowance frame and at the same y. Its
 * left edge is at 156 - 397 = -241, which leaves 15 to the allowance frame ending at -256.
 */
const PAPER: { size: Pair; at: Pair } = { size: [760, 500], at: [156, -46] };
/**
 * Width of one stage row, on which the connecting bars depend. The list is 4 * 140 + 40 = 600
 * wide, so four stages fit and a strip of a fifth can show.
 */
const STAGE_PITCH = 140;

/**
 * Serves both as the row of the `stages` list and, with `big`, as the single grand award; the
 * child names are the same, but the big one has no `ProgressBar`. `props` is spread last, so a
 * caller's `size` would win over the default.
 */
const Stage = ({ name = 'stage', big, ...props }: NodeProps & { big?: boolean }) => {
  // The bar, glow and button are measured from this side. For a small cell the bar is 140 - 66 =
  // 74 long around x 70, so it spans 33 to 107: from the edge of this cell to the edge of the
  // next.
  const side = big ? 84 : 66;
  return (
    <node name={name} size={[STAGE_PITCH, 118]} {...props}>
      {!big && <Bar name="ProgressBar" tone="gold" size={[STAGE_PITCH - side, 14]} at={[STAGE_PITCH / 2, 10]} />}
      <Glow name="getEff" color="#ffb400" size={[side + 50, side + 50]} at={[0, 10]} active={false} />
      <AwardCell side={side} at={[0, 10]} />
      <Icon name="already" picture="theme/tick" side={46} at={[14, 2]} active={false} />
      <button name="getBtn" size={[side + 10, 104]} active={false}>
        <ButtonFace active tone="go" text="领取" size={[72, 30]} fontSize={18} at={[0, -42]} />
      </button>
      <Text name="mult" fontSize={20} at={[0, big ? 62 : 56]} />
    </node>
  );
};

/**
 * `y` is the line of the digits and the caption goes 30 above it. `name` belongs to the digits,
 * the part whose value changes.
 */
const Coins = ({ name, text, y }: { name: string; text: string; y: number }) => (
  <>
    <Text text={text} fontSize={20} color={colors.faded} at={[0, y + 30]} />
    <Digits name={name} tone="gold" fontSize={32} at={[0, y]} />
  </>
);

/**
 * Two claims are stacked here, each an amount with its button a little below. The amounts have
 * separate names because the two claims are filled independently of their fixed captions.
 */
const Allowance = () => (
  <node name="allowance" at={[-404, -46]}>
    <sprite spriteFrame={`${look}/look/frame`} size={[296, 534]} />
    <sprite spriteFrame={`${look}/look/paper`} size={[264, 500]} />
    <Figure look={look} scale={0.46} at={[0, 158]} />
    <Text text="基础福利" fontSize={20} at={[-62, 62]} />
    <Text name="baseScore" fontSize={24} at={[-62, 34]} />
    <Text text="今日加成" fontSize={20} at={[62, 62]} />
    <Text name="multLabel" fontSize={24} color={colors.good} at={[62, 34]} />
    <Coins name="totalCoinA" text="今日可领" y={-36} />
    <TextButton
      name="oneKeyBtn"
      text="一键领取"
      autoGrey
      size={[170, 52]}
      at={[0, -84]}
      onClick={press(Button450.CLAIM)}
    />
    <Coins name="totalCoinB" text="再领一份" y={-168} />
    <TextButton
      name="doubleBtn"
      tone="gold"
      text="双倍领取"
      autoGrey
      size={[170, 52]}
      at={[0, -214]}
      onClick={press(Button450.DOUBLE)}
    />
  </node>
);

/**
 * Row template for `tasks`, 736 wide in a list of 742. `times` is anchored at its right, so a
 * longer count grows to the left and keeps its end at x 106.
 */
const Chore = () => (
  <NewTaskRow width={736} awards={1}>
    <Text name="multDesc" fontSize={20} color={colors.good} at={[26, -24]} />
    <Text name="times" fontSize={20} color={colors.faded} anchor={RIGHT} at={[106, 16]} />
  </NewTaskRow>
);

/**
 * Nodes inside `page` are placed from the centre of the sheet, so the big award at [286, -190]
 * stands at [442, -236] on the whole page. `locked` has the same centre as the task list, is
 * slightly larger (748 by 300 against 742 by 296) and comes after it, so it covers the tasks
 * completely when shown; the stages below stay visible. The notice about free days takes its
 * number from `FREE_DAYS`, so text and shared data cannot drift apart.
 */
export default (
  <node name="act450MainView">
    <Act450MainView taskList="tasks" proList="stages" bigAward="big" resetView="locked" />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <Allowance />
    <sprite spriteFrame={`${look}/look/frame`} size={[PAPER.size[0] + 34, PAPER.size[1] + 34]} at={PAPER.at} />
    <node name="page" at={PAPER.at}>
      <sprite spriteFrame={`${look}/look/paper`} size={PAPER.size} />
      <PageHead look={look} text="完成任务提升加成，累计加成领大奖" at={[0, 211]}>
        <Outlined text="累计加成" fontSize={20} at={[236, 2]} />
        <Outlined name="totalMult" fontSize={28} color="#ffe680" at={[322, 2]} />
      </PageHead>
      <list
        name="tasks"
        size={[742, 296]}
        at={[0, 30]}
        gap={4}
        row={<Chore />}
        render={call(Act450MainView, 'listCall')}
      />
      <node name="locked" active={false}>
        <blocker spriteFrame={`${look}/look/paper`} size={[748, 300]} at={[0, 30]} />
        <Text text="免费福利期已结束，续开后可继续领取" fontSize={26} at={[0, 96]} />
        <Purse name="cost" width={176} at={[0, 40]} />
        <TextButton name="unlock" tone="gold" text="立即续开" at={[0, -32]} onClick={press(Button450.UNLOCK)} />
      </node>
      <list
        name="stages"
        direction="horizontal"
        size={[STAGE_PITCH * 4 + 40, 132]}
        at={[-58, -186]}
        row={<Stage />}
        render={call(Act450MainView, 'listCallProgress')}
      />
      <Stage name="big" big at={[286, -190]} />
    </node>
    <Icon picture={`${look}/look/title`} size={[420, 90]} at={[-60, 264]} />
    <Toast size={[270, 40]} at={[282, 252]}>
      <Outlined name="actTime" fontSize={20} size={[250, 32]} />
    </Toast>
    <Outlined text={`前${FREE_DAYS}天免费，之后须续开`} fontSize={18} at={[282, 220]} />
    <SignButton sign="help" at={[458, 272]} onClick={press(Button450.RULE)} />
    <CloseButton at={[524, 272]} onClick={press(Button450.CLOSE)} />
  </node>
);
