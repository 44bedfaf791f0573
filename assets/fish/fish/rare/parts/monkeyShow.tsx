/** The steps of the monkey king's skill. */

import { Digits, Outlined, Rays } from '@game/assets/theme';
import { entrance, popAt, SHOW_ART, Spotlight, STAMPED } from '@game/assets/UI1/parts/show';
import { MONKEY_CLIPS } from '@game/client/handle/Game/fishKinds/monkeyKing/SunWuKongSkillControl';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, type Clip, type Curves, ease, Skeleton, SwimMesh } from '@game/engine';
import { RARE_ART } from '../places';

/**
 * `at` is in seconds. The prefix stops one folder above `rare`, since the wheel takes its sound
 * from `species`.
 */
const sounding = (sound: string, at = 0): Clip['events'] => [[at, 'playEffect', `fish/fish/${sound}`]];
/**
 * The sign's curves come after those of `entrance` and win if both name `body/sign`. That path has
 * to match the nodes in `Sign`.
 */
const stamp = (name: string, seconds: number): Clip => ({
  name,
  seconds,
  nodes: { ...entrance(seconds), 'body/sign': STAMPED },
  events: sounding('rare/spell', 0.3),
});

/**
 * It is a fragment, so its parts land directly on the caller's node, beside the animation. That
 * lets the path `body/sign` hold and puts `ClipSound` on the same node as the clip.
 */
const Sign = ({ picture }: { picture: string }) => (
  <>
    <ClipSound />
    <Spotlight />
    <node name="body">
      <sprite name="sign" spriteFrame={RARE_ART + picture} at={[0, 30]} />
    </node>
  </>
);

/**
 * The clip sits on the inner node, so the outer one stays free of its curves.
 */
export const SkillTitle = () => (
  <node name="skill_dzsf_wz">
    <node name="skill_dzsf_wz1">
      <Animation clips={[stamp('title', 1.4)]} />
      <Sign picture="monkeyTitle" />
    </node>
  </node>
);

/**
 * The same stamp as the title, held longer and placed directly on the outer node.
 */
export const Spell = () => (
  <node name="stop">
    <Skeleton clips={[stamp('ding', 1.8)]} />
    <Sign picture="ding" />
  </node>
);

/**
 * The cloth goes right across to the opposite side: from -1300 it ends at 1300, and the other way
 * round for `disappear`.
 */
const sweep = (name: string, from: number): Clip => ({
  name,
  seconds: 0.9,
  nodes: { cloth: { x: [from, -from], angle: [12, -12] } },
  events: sounding('rare/cloak'),
});

/**
 * The cloth waits at -1300, the first x of `appear`, so it does not jump when the clip starts.
 */
export const Cloak = () => (
  <node name="cloak">
    <ClipSound />
    <Skeleton clips={[sweep('appear', -1300), sweep('disappear', 1300)]} />
    <node name="cloth" scale={3.6} at={[-1300, 0]}>
      <SwimMesh spriteFrame={`${RARE_ART}cloak`} rate={3} sway={0.1} />
    </node>
  </node>
);

/**
 * Matched to MONKEY_CLIPS by position, so a name added there needs curves at the same index here,
 * and reordering either list changes which antic a name plays. The fourth stays mirrored
 * throughout, while the fifth turns over and back.
 */
const ANTICS: Curves[] = [
  { y: [0, 40, 0], angle: [-8, 8, -8] },
  { angle: [0, -360], y: [0, 50, 0] },
  { x: [-20, 20, -20], angle: [14, -14, 14] },
  { scaleX: [-1, -1], y: [0, 30, 0, 30, 0] },
  { scaleX: [1, -1, 1], y: [0, 20, 0] },
];
/**
 * It ends at opacity 60, so the clip alone does not hide the smoke.
 */
const PUFF: Clip = { name: 'puff', seconds: 0.45, nodes: { '.': { scale: [0.3, 1.1, 1.3], opacity: [255, 255, 60] } } };

/**
 * `eff` starts inactive and the smoke lies outside it, so the puff can play while the monkey is
 * hidden.
 */
export const Monkey = () => (
  <node name="smallMonkey">
    <node name="eff" active={false}>
      <node name="monkey">
        <Skeleton
          clips={MONKEY_CLIPS.map((name, i) => ({
            name,
            seconds: 0.7,
            easing: ease.sineInOut,
            nodes: { figure: ANTICS[i] },
          }))}
        />
        <sprite name="figure" spriteFrame={`${RARE_ART}monkey`} />
      </node>
    </node>
    <node name="smoke">
      <sprite name="TX_yan_0030" spriteFrame={`${RARE_ART}smoke`}>
        <Animation clips={[PUFF]} />
      </sprite>
    </node>
  </node>
);

/**
 * `comboNode` is scaled to 0.6, so the digits of size 130 appear as 78, and their offset of -80 as
 * -48.
 */
export const Combo = () => (
  <node name="monkey_lianji">
    <node name="monkey_lianji1">
      <sprite name="plate" spriteFrame={`${SHOW_ART}scorePlate`} size={[340, 90]} at={[0, -30]} />
      <Digits name="num_move" tone="gold" fontSize={54} size={[280, 64]} at={[0, -26]} />
      <node name="comboNode" at={[0, 60]} scale={0.6}>
        <node name="num_lianji">
          <node name="New Node">
            <Digits name="num" text="0" tone="red" fontSize={130} at={[-80, 0]} />
          </node>
          <Outlined name="caption" text="连击" fontSize={72} at={[70, 0]} />
        </node>
      </node>
    </node>
  </node>
);

/**
 * The node bears the same name as the score digits in `Combo`.
 */
export const Flyer = () => <Digits name="num_move" tone="gold" fontSize={44} />;

/**
 * `leave` has its first key at 1.9 seconds and shrinks to nothing by 2.2, so the wheel is put away
 * in the last 0.3 seconds.
 */
const WHEEL: Clip[] = [
  { name: 'monkey_zhuanpan', seconds: 1.2, nodes: { node: { scale: popAt(0) } }, events: sounding('species/result') },
  {
    name: 'leave',
    seconds: 2.2,
    nodes: {
      node: {
        scale: [
          [1.9, 1],
          [2.2, 0, ease.backIn],
        ],
      },
    },
  },
];

/**
 * Both clips scale only `node`, so whatever should pop in and leave with the wheel has to be
 * inside it.
 */
export const Wheel = () => (
  <node name="monkey_zhuanpan">
    <node name="monkey_zhuanpan1">
      <ClipSound />
      <Animation clips={WHEEL} />
      <node name="node">
        <Rays size={[560, 560]} color="#ffd75a" blend="add" at={[0, 40]} />
        <sprite name="medal" spriteFrame={`${SHOW_ART}medal`} scale={1.4} at={[0, 60]} />
        <sprite name="king" spriteFrame={`${RARE_ART}monkey`} scale={1.2} at={[0, 70]} />
        <sprite name="bg" spriteFrame={`${SHOW_ART}scorePlate`} size={[380, 100]} at={[0, -80]}>
          <Digits name="num" tone="gold" fontSize={60} size={[310, 70]} at={[0, 5]} />
        </sprite>
      </node>
    </node>
  </node>
);
