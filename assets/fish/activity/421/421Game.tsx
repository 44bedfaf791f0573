/*
 * Lays out the battle of event 421: a hero and a monster on an arena, a chute and a conveyor for
 * the blocks, and a button to attack. The script gets the nodes by name, and the block and the
 * falling icon as elements to make copies from. The price stands beside the button, and the
 * monster's health above the field beside its portrait.
 */
import { fallIcon } from '@game/assets/scenes/parts/room/fallIcon';
import {
  BACKDROP_SIZE,
  Bar,
  buttonSizes,
  Glow,
  Icon,
  LEFT,
  Outlined,
  TextButton,
  Title,
  Toast,
} from '@game/assets/theme';
import { Target } from '@game/assets/widgets/parts/blow';
import { Act421Game } from '@game/client/handle/layerScript/Activity/421/Act421Game';
import { AnimationProgressBar } from '@game/client/util/Components/animation/AnimationProgressBar';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Clip, ease, Skeleton } from '@game/engine';
import { fighter } from './parts/Fighter';
import { BEAD_KINDS, look } from './parts/look';

/**
 * The block swells to 1.3 within 0.2 seconds and is gone at 0.5, while the sound is asked for at
 * 0.1. `.` is the block itself and `light` its child, so that name must match the `Glow` below.
 * The clip ends at scale 0, so a block that is used again needs its scale set back.
 */
const BURST: Clip = {
  name: 'burst',
  seconds: 0.5,
  events: [[0.1, 'playEffect', `${look}/burst`]],
  nodes: {
    '.': {
      scale: [
        [0, 1],
        [0.2, 1.3, ease.quadOut],
        [0.5, 0, ease.quadIn],
      ],
      angle: [0, 0, 120],
    },
    light: { opacity: [0, 255, 0] },
  },
};

/**
 * `ClipSound` stands on the same node as the `Animation`, for the clip's `playEffect` event. The
 * glow starts at opacity 0 and shows during the burst. The `unknown` picture stands in until the
 * block gets its kind.
 */
const block = (
  <sprite name="block" spriteFrame={`${look}/bead/unknown`}>
    <ClipSound />
    <Animation clips={[BURST]} />
    <Glow name="light" size={[110, 110]} opacity={0} />
  </sprite>
);

/**
 * Start and stop share size and place, so one can take the other's place without a jump. `as
 * const` keeps `at` a pair when it is spread into the buttons.
 */
const buttonAt = { size: buttonSizes.large, at: [0, -244] } as const;

/**
 * The bead pictures are numbered from 0 to `BEAD_KINDS` - 1, and their place in the array is their
 * kind. `light` here is the glow behind the attack button; the block has a `light` of its own
 * inside its element. The hero comes with its skeleton data, while the monster and its portrait
 * have none yet and need it from the script. Monster, damage, glow and stop button start hidden.
 */
export default (
  <node name="421Game">
    <Act421Game
      p_costSp="cost"
      p_costLb="price"
      p_startBtn="start"
      p_stopBtn="stop"
      p_autoUseLight="light"
      p_blockNode="blocks"
      p_blockSpfAry={Array.from({ length: BEAD_KINDS }, (_, kind) => `${look}/bead/${kind}`)}
      p_progressBar="hp"
      p_blockPre={block}
      p_iconPre={fallIcon}
      p_heroNode="hero"
      p_mosterNode="monster"
      p_mosterHead="portrait"
      p_reduceHpNode="damage"
      p_dropNode="drops"
    />
    <blocker spriteFrame={`${look}/arena`} size={BACKDROP_SIZE} />
    <sprite spriteFrame={`${look}/chute`} at={[-332.7, 58]} />
    <sprite spriteFrame={`${look}/conveyor`} at={[7, -149]} />
    <node name="blocks" />
    <Target width={220} ground={120} at={[212, 26]}>
      <node name="monster" scale={0.86} active={false}>
        <Skeleton />
      </node>
    </Target>
    <node name="hero" at={[-251, 14]} scale={0.75}>
      <Skeleton skeletonData={fighter({ folder: `${look}/hero`, at: [44, 0] })} />
    </node>
    <Title name="damage" fontSize={46} active={false} />
    <Bar name="hp" dark tone="red" text="" size={[310, 34]} at={[46, 240]}>
      <AnimationProgressBar p_lb="label" />
    </Bar>
    <node at={[-136, 240]}>
      <sprite spriteFrame={`${look}/ring`} />
      <mask size={[88, 88]} shape="ellipse">
        <node name="portrait" at={[0, -20]} scale={0.46}>
          <Skeleton />
        </node>
      </mask>
    </node>
    <node name="drops" at={[325, 125]} />
    <Glow name="light" color="#8affc8" size={[380, 190]} at={[0, -244]} active={false} />
    <TextButton name="start" text="攻击" {...buttonAt} />
    <TextButton
      name="stop"
      text="停止"
      tone="red"
      {...buttonAt}
      active={false}
      onClick={call(Act421Game, 'stopAutoUse')}
    />
    <Toast size={[116, 40]} at={[-190, -242]}>
      <Icon name="cost" side={46} at={[-34, 0]} />
      <Outlined name="price" anchor={LEFT} at={[-4, 0]} />
    </Toast>
    <Outlined text="长按自动攻击" fontSize={20} at={[206, -242]} />
  </node>
);
