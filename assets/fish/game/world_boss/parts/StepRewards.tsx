/*
 * Lays out the panel that shows the player's damage on a bar with two reward chests. The Steps
 * script finds its parts by the path strings given to it, and those strings repeat the names that
 * Chest makes from its index, so names and strings have to change together. Clicks on the chests
 * go back to the same script.
 */
import { colors, Glow, LEFT, Outlined, Text } from '@game/assets/theme';
import {
  WorldBossPopBoxLbScript,
  WorldBossStepRewardScript as Steps,
} from '@game/client/handle/Game/worldboss/WorldBossStepRewardScript';
import { Animation, call, type Clip, type HandlerCall, Sprite } from '@game/engine';
import { looping } from '../../boss/parts/overlay';
import { RES } from './places';

/**
 * Shared by the progress bar, the gleam over it and xAt, so the chests stay in line with the bar.
 */
const BAR = { size: [200, 20], at: [-14, -8] } as const;
/**
 * Turns a share of the bar into an x, counted from the bar's middle: 0.3 gives -14 - 0.2 * 200 =
 * -54, and 1 gives 86, the right end.
 */
const xAt = (share: number) => BAR.at[0] + (share - 0.5) * BAR.size[0];
const both = (name: string) => [`chest0/${name}`, `chest1/${name}`];

/**
 * The dot stands for the node that holds the Animation, here the button, so the whole chest shakes
 * with everything in it.
 */
const OPENING: Clip = {
  name: 'open',
  seconds: 0.5,
  nodes: { '.': { scale: [1, 1.3, 1.3, 1], angle: [0, -10, 10, -10, 10, 0] } },
};

/**
 * Not placed in the tree below but handed to Steps as pre_box_lb. Its own script is pointed at the
 * node itself.
 */
const line = (
  <Text name="line" fontSize={20} color={colors.white}>
    <WorldBossPopBoxLbScript lb_des="." />
  </Text>
);

/**
 * The need text and the box stand beside the button, not in it, so they keep still while the chest
 * shakes. The box is anchored at its top edge and grows downwards as lines are added. The lights
 * start at opacity 0 and the opened chest inactive, so a new chest looks closed and plain.
 */
const Chest = ({ index, share, onClick }: { index: number; share: number; onClick: HandlerCall }) => (
  <>
    <button name={`chest${index}`} size={[72, 72]} at={[xAt(share), -6]} onClick={onClick}>
      <Animation clips={[OPENING]} />
      <Glow name="glow" size={[130, 130]} opacity={0} />
      <sprite name="rays" spriteFrame="theme/rays" size={[130, 130]} color={colors.gold} opacity={0}>
        <Animation clips={[looping('step1_light', 6, { angle: [0, 360], opacity: [255] })]} />
      </sprite>
      <sprite name="closed" spriteFrame={`${RES}chest${index}`} scale={0.8}>
        <Animation clips={[looping('chestjump', 1, { y: [0, 12, 0, 4, 0, 0], angle: [0, -6, 6, 0, 0, 0] })]} />
      </sprite>
      <sprite name="opened" spriteFrame={`${RES}chest${index}Open`} scale={0.8} active={false}>
        <sprite spriteFrame="theme/tick" at={[16, -12]} />
      </sprite>
      <sprite name="glint" spriteFrame="theme/sparkle" size={[40, 40]} at={[20, 20]} opacity={0}>
        <Animation clips={[looping('step1_light2', 1, { opacity: [0, 255, 0], angle: [0, 90] })]} />
      </sprite>
    </button>
    <Outlined name={`need${index}`} fontSize={18} at={[xAt(share), -42]} />
    <layout name={`box${index}`} type="column" gap={4} padding={12} anchor={[0.5, 1]} at={[xAt(share), -60]}>
      <Sprite spriteFrame={`${RES}board`} />
    </layout>
  </>
);

/**
 * The chests come after both bars and so lie on top of them. Their shares, 0.3 and 1, are fixed
 * here and set only where they stand.
 */
export const StepRewards = () => (
  <node name="stepaward" at={[142, 572]}>
    <Steps
      lb_cur="damage"
      lb_one="need0"
      lb_two="need1"
      node_step_one="chest0"
      node_step_two="chest1"
      spr_step_one="chest0/closed"
      spr_step_two="chest1/closed"
      spr_step_open_one="chest0/opened"
      spr_step_open_two="chest1/opened"
      progress_score="progress"
      progress_light="gleam"
      spr_bar_light="gleam/bar"
      spr_light_1="chest0/glow"
      spr_light_2="chest1/glow"
      node_box_pop1="box0"
      node_box_pop2="box1"
      pre_box_lb={line}
      spr_light_list={both('rays')}
      spr_box_list={both('closed')}
      spr_box_light_list={both('glint')}
    />
    <sprite name="ground" spriteFrame={`${RES}board`} size={[260, 116]} />
    <Text text="我的伤害" fontSize={20} color={colors.foam} anchor={LEFT} at={[-116, 38]} />
    <Outlined name="damage" text="0" color={colors.gold} fontSize={26} anchor={LEFT} at={[-26, 38]} />
    <progressBar name="progress" spriteFrame="theme/track-dark" barFrame="theme/fill-gold" padding={2} {...BAR} />
    <progressBar name="gleam" {...BAR}>
      <sprite name="bar" spriteFrame={`${RES}gleam`} size={BAR.size} blend="add" active={false}>
        <Animation clips={[looping('bar_light', 1.2, { opacity: [20, 170, 20] })]} />
      </sprite>
    </progressBar>
    <Chest index={0} share={0.3} onClick={call(Steps, 'onClickBtnStepOne')} />
    <Chest index={1} share={1} onClick={call(Steps, 'onClickBtnStepTwo')} />
  </node>
);
