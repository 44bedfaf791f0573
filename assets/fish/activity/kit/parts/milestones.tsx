/*
 * Lays out a progress bar with its stages, and the task list that belongs to the same
 * `MilestonePage`. The stage names are made once, in `MILESTONE_NODES`, and `Milestones` draws its
 * buttons from that same array, so bindings and nodes can't differ. Each stage starts inactive at
 * the same spot, [0, 18], and its click hands its index to the page as a string. The page's
 * `listCall` renders the rows of `StageTasks`.
 */
import { Bar, colors, Icon, Outlined, Row, Text, type ToneName } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { MilestonePage, type Track } from '@game/client/handle/layerScript/Activity/kit/MilestonePage';
import { Milestone } from '@game/client/handle/layerScript/Activity/kit/rows/Milestone';
import { StageTaskRow } from '@game/client/handle/layerScript/Activity/kit/rows/StageTaskRow';
import { Animation, call, type Children, type Clip, type NodeProps, type TagProps } from '@game/engine';

/**
 * The highlight is 24 larger than this, and the tick is 0.6 of it, about 32.
 */
const SIDE = 54;
/**
 * Five gives "stage0" to "stage4".
 */
const COUNT = 5;

/** The bindings of any `MilestonePage` to a `Milestones` and a `StageTasks`. */
export const MILESTONE_NODES = {
  p_list: 'list',
  p_progressBar: 'progressBar',
  p_rightAwardNode: Array.from({ length: COUNT }, (_, index) => `stage${index}`),
};

/**
 * The opacity ends on the value it began with, 255, so the loop repeats without a jump.
 */
const BREATHE: Clip = { name: 'breathe', seconds: 1.4, loop: true, nodes: { '.': { opacity: [255, 110, 255] } } };

interface MilestonesProps extends NodeProps {
  /**
   * `start` is the bar's left end. With a start of -200 and a length of 500 the bar's middle is at
   * 50, and it ends at 300.
   */
  track: Track;
  tone?: ToneName;
  /** What else each stage holds. */
  inStage?: Children;
}

/** A bar with "stage0" … above it, where the page's `track` says. */
export const Milestones = ({ track, tone = 'gold', inStage, ...props }: MilestonesProps) => (
  <node name="milestones" {...props}>
    <Bar tone={tone} size={[track.length, 20]} at={[track.start + track.length / 2, 0]} />
    {MILESTONE_NODES.p_rightAwardNode.map((name, index) => (
      <button
        name={name}
        size={[60, 84]}
        at={[0, 18]}
        active={false}
        onClick={call(MilestonePage<never>, 'onSchAwardClick', String(index))}
      >
        <Milestone />
        <sprite name="selectEffect" spriteFrame="widgets/highlight" size={[SIDE + 24, SIDE + 24]} at={[0, 22]}>
          <Animation clips={[BREATHE]} playOnLoad />
        </sprite>
        <AwardCell side={SIDE} at={[0, 22]} />
        <node name="collectMark" at={[0, 22]}>
          <sprite spriteFrame="theme/round" color="#6b3d14" opacity={105} size={[SIDE, SIDE]} />
          <Icon picture="theme/tick" side={SIDE * 0.6} />
        </node>
        <Outlined name="lb" fontSize={18} at={[0, -18]} />
        {inStage}
      </button>
    ))}
  </node>
);

interface StageTasksProps extends TagProps<'list'> {
  /** The row's button, at its right end. */
  button: Children;
  /**
   * "info" is 240 wide and starts 14 from the left edge, while the button's middle is 60 from the
   * right. At 364 the text ends at 72 and the button's middle is at 122; a row of 314 would bring
   * the two together.
   */
  rowWidth?: number;
}

/** The narrow "list" of a `MilestonePage`. The button is called "btn". */
export const StageTasks = ({ button, rowWidth = 364, ...props }: StageTasksProps) => (
  <list
    name="list"
    gap={5}
    row={
      <Row name="task" size={[rowWidth, 72]}>
        <StageTaskRow info="info" button="btn" />
        <layout gap={4} anchor={[0, 0.5]} at={[14 - rowWidth / 2, 16]}>
          <Text name="title" fontSize={20} />
          <Text name="progress" fontSize={20} color={colors.faded} />
        </layout>
        <Text
          name="info"
          fontSize={20}
          color={colors.good}
          size={[240, 26]}
          anchor={[0, 0.5]}
          at={[14 - rowWidth / 2, -15]}
        />
        <node at={[rowWidth / 2 - 60, 0]}>{button}</node>
      </Row>
    }
    render={call(MilestonePage<never>, 'listCall')}
    {...props}
  />
);
