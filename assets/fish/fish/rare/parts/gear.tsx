/** What hangs on a fish or goes off around it. */

import { CoinFountain, Flames, Glints, Rubble } from '@game/assets/fish/texiao/parts/sprays';
import { Bar, Glow, Outlined, Rays, Text } from '@game/assets/theme';
import { popAt } from '@game/assets/UI1/parts/show';
import { BlackHoleView } from '@game/client/handle/Game/fishKinds/blackHole/BlackHoleView';
import { BossExplosionView } from '@game/client/handle/Game/fishKinds/bosses/BossExplosionView';
import { WorldBossCircleScript } from '@game/client/handle/Game/fishKinds/bosses/WorldBossCircleScript';
import { FishTalkScript } from '@game/client/handle/Game/fishKinds/tips/FishTalkScript';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { OnStage } from '@game/client/util/views/stage';
import { Animation, type Clip, type Curves } from '@game/engine';
import { RARE_ART } from '../places';

/**
 * The path `.` means the node that holds the animation, so one helper serves any node. With a
 * sound, such as `blast`, the clip gets an event at second 0 for `fish/fish/rare/blast`; without
 * one the event list is empty.
 */
const once = (seconds: number, curves: Curves, sound?: string): Clip => ({
  name: 'once',
  seconds,
  nodes: { '.': curves },
  events: sound ? [[0, 'playEffect', `fish/fish/rare/${sound}`]] : [],
});
/**
 * Only the loop flag is added, so a looping clip is still named `once`.
 */
const round = (seconds: number, curves: Curves): Clip => ({ ...once(seconds, curves), loop: true });

/**
 * Each round ends at 90 degrees and starts again at 0, so the restart goes unseen only with a
 * picture that looks the same after a quarter turn.
 */
const THROB = round(1.6, { scale: [1, 0.85, 1, 0.85, 1], angle: [0, 90] });

/**
 * An anchor of -1 puts the bubble one full height above its node: 44 high, it reaches from y 44 to
 * 88. Its middle is at 66, which is why the text is placed there.
 */
export const FishTalk = () => (
  <node name="fishTalk">
    <FishTalkScript />
    <sprite name="midNode" spriteFrame={`${RARE_ART}bubble`} size={[190, 44]} anchor={[0.5, -1]}>
      <Text name="midLab" text="" fontSize={20} at={[0, 66]} />
    </sprite>
  </node>
);

/**
 * The label leaves 15 free at either side of the bubble and 5 above and below.
 */
export const BossTalk = () => (
  <sprite name="boxNode" spriteFrame={`${RARE_ART}bubble`} size={[270, 54]} at={[0, 170]}>
    <Text name="labelNode" text="" fontSize={22} size={[240, 44]} />
  </sprite>
);

/** It lies on the waves below the ship, since the marquee covers the masts. */
export const BloodBar = () => (
  <node name="bigBossHp">
    <Bar name="progress" tone="red" dark progress={1} size={[280, 28]} at={[70, -300]} />
    <Outlined name="hp" text="100%" fontSize={22} at={[70, -300]} />
  </node>
);

/**
 * This one plays by itself from load and needs no script.
 */
export const Marker = () => (
  <sprite name="circle" spriteFrame={`${RARE_ART}marker`} size={[84, 84]} opacity={220}>
    <Animation clips={[THROB]} playOnLoad />
  </sprite>
);

/**
 * The keys serve as node names and as the list for the script. `appearing` ends at scale 1, where
 * `running` and `vanishing` begin, so the sight does not jump between them.
 */
const SIGHTS = {
  appearing: once(0.3, { scale: [3, 1], opacity: [0, 255] }),
  // The script repeats it. It is short, since the sight finishes a round before it follows the weak spot.
  running: once(0.7, { scale: [1, 0.88, 1], angle: [0, 90] }),
  vanishing: once(0.25, { scale: [1, 2], opacity: [255, 0] }),
};

/**
 * The list and the sprites come from the same object, so their names and order agree. All start
 * inactive, and no clip plays on load.
 */
export const Sight = () => (
  <node name="miaozhun">
    <WorldBossCircleScript node_circle_list={Object.keys(SIGHTS)} />
    {Object.entries(SIGHTS).map(([name, clip]) => (
      <sprite name={name} spriteFrame={`${RARE_ART}marker`} active={false}>
        <Animation clips={[clip]} />
      </sprite>
    ))}
  </node>
);

/**
 * `ClipSound` stands beside the animation because this clip carries a `playEffect` event. Opacity
 * stays full until the last step of the curve.
 */
export const BossExplosion = () => (
  <node name="bossExplosion">
    <BossExplosionView />
    <OnStage />
    <ClipSound />
    <Animation clips={[once(2, { opacity: [255, 255, 255, 0] }, 'blast')]} />
    <Flames burst={12} rate={12} duration={1.2} node={{ size: [240, 100] }} />
    <Rubble burst={14} />
    <CoinFountain burst={20} />
  </node>
);

export const Blessing = () => (
  <node name="b5_1">
    <Rays size={[520, 520]} blend="add" color="#ffd75a" />
    <CoinFountain rate={16} duration={2.4} />
  </node>
);

/**
 * The directions from 50 to 130 lie evenly about 90, so the flames fan out around the vertical.
 */
export const Fire = () => (
  <node name="fire">
    <Glow size={[620, 620]} color="#ff6a1c" opacity={130} />
    <Flames rate={9} speed={[120, 300]} direction={[50, 130]} node={{ size: [320, 120] }} />
  </node>
);

/**
 * The name is also the file name of the picture, so renaming the node changes what is loaded.
 */
const Whirl = ({ name, seconds }: { name: string; seconds: number }) => (
  <sprite name={name} spriteFrame={RARE_ART + name} blend="add">
    <Animation clips={[round(seconds, { angle: [0, 360] })]} playOnLoad />
  </sprite>
);

/**
 * `opening` and `shake` both animate scale, so they are separate nodes; on one node the two clips
 * would fight over it. `gulp` lies outside `shake` and is not moved by it.
 */
export const BlackHole = () => (
  <node name="heidong2">
    <BlackHoleView p_shakeAnim="shake" p_bomAnim="gulp" />
    <node name="opening">
      <Animation clips={[once(0.35, { scale: popAt(0) })]} playOnLoad />
      <node name="shake">
        <Animation clips={[once(0.4, { scale: [1, 1.14, 0.94, 1] })]} />
        <sprite name="core" spriteFrame={`${RARE_ART}core`} scale={1.2} />
        <Whirl name="outerWhirl" seconds={2.2} />
        <Whirl name="innerWhirl" seconds={1.1} />
        <Glints rate={16} speed={[0, 30]} node={{ size: [340, 340] }} />
      </node>
      <sprite name="gulp" spriteFrame="fish/texiao/ring" color="#c89aff" blend="add" opacity={0}>
        <ClipSound />
        <Animation clips={[once(0.7, { scale: [4, 0.3], opacity: [0, 255, 0] }, 'suck')]} />
      </sprite>
    </node>
  </node>
);
