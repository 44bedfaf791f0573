/** The announcements of fish that come and of bosses that fall. */

import { colors, Digits, LEFT, Outlined, RIGHT, Title } from '@game/assets/theme';
import { FishBossDieTipsView } from '@game/client/handle/Game/fishKinds/bosses/FishBossDieTipsView';
import { NeZhaTips, NianShouTips } from '@game/client/handle/Game/fishKinds/bosses/showTimes';
import { Fish86EffectView } from '@game/client/handle/Game/fishKinds/effects/Fish86EffectView';
import { _bigTipsFish, _godWarBossTipsFish, _newFishTips } from '@game/client/handle/Game/fishKinds/tips/tipKinds';
import * as views from '@game/client/handle/Game/fishKinds/tips/tipViews';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { bodyNameOf, FISH_PICTURES } from '@game/common/fish/prefabs';
import { Animation, type Children, type Clip, type Pair } from '@game/engine';
import { LOOKS } from '../../species/looks';
import { adrift } from '../../species/parts/dances';
import { Puppet } from '../../species/parts/Puppet';
import { Banner, nameOf } from './Banner';

/**
 * The room for a figure in the banners whose script is told of a `fish` node.
 */
const HOLDER: Pair = [260, 190];
const [CRIMSON, ROYAL, SEA] = ['#a0121e', '#4a1c9a', '#0c4a9a'];
/**
 * The light peaks at 60 of 255 and is back at 0 when the loop restarts, so the gleam stays faint
 * and has no seam.
 */
const GLEAM: Clip = { name: 'gleam', seconds: 0.9, loop: true, nodes: { '.': { opacity: [0, 60, 0] } } };

/**
 * It uses the puppet directly with a single clip, so a portrait has no death to play.
 */
const Portrait = ({ kind }: { kind: number }) => (
  <node name="portrait">
    <Puppet kind={kind} clips={[adrift('run')]} scale={0.8} />
  </node>
);

/**
 * The same picture lies on itself with additive blending, so the gleam brightens the letters and
 * not the space around them. Without a picture both sprites start empty, and each tip tells its
 * script the names to use.
 */
const Name = ({ picture }: { picture?: string }) => (
  <sprite name="name" spriteFrame={picture} at={[0, 16]}>
    <sprite name="nameLight" spriteFrame={picture} blend="add">
      <Animation clips={[GLEAM]} playOnLoad />
    </sprite>
  </sprite>
);

/**
 * The node name `line` matters in `GoddessTip`, whose script is given this label.
 */
const Line = ({ text }: { text: string }) => <Outlined name="line" text={text} fontSize={26} at={[0, -38]} />;

/**
 * The number is anchored at its right edge, x -14, and the caption at its left edge, x -8. More
 * digits therefore grow to the left, and the gap of 6 stays the same.
 */
export const Warning = () => (
  <node name="boss_lx_small">
    <views.BossWarningView p_fishNodeAry={['fish']} p_multipeLb="multiple" p_fishNameLb="name" />
    <Banner colour={CRIMSON} figure={<node name="fish" size={HOLDER} />}>
      <Title name="name" text="" fontSize={54} at={[0, 24]} />
      <Digits name="multiple" tone="gold" fontSize={40} anchor={RIGHT} at={[-14, -34]} />
      <Outlined name="line" text="倍 来袭" fontSize={28} anchor={LEFT} at={[-8, -34]} />
    </Banner>
  </node>
);

/**
 * Each kind in the set gets its own holder, named as in `fish${kind}`, and all of them lie at the
 * same place. `block` groups the name with the line of tips, so the script can handle them as one.
 */
export const BonusTip = () => (
  <node name="bonusWaringTips">
    <views.BonusFishTipsView p_fishNode="holders" p_name="name" p_nameLight="nameLight" p_tips="tips" p_ly="block" />
    <Banner
      colour={CRIMSON}
      figure={
        <node name="holders">
          {[..._newFishTips].map(kind => (
            <node name={`fish${kind}`} size={[260, 220]} />
          ))}
        </node>
      }
    >
      <node name="block">
        <Name />
        <sprite name="tips" at={[0, -42]} />
      </node>
    </Banner>
  </node>
);

/**
 * The script gets one name picture per kind, in the order of `_bigTipsFish`, while the `name`
 * sprite itself starts empty.
 */
export const BigTip = () => (
  <node name="boss_lx">
    <views.FishTipsBigView p_fishNode="fish" p_fishNameSp="name" p_fishNameSpfAry={[..._bigTipsFish].map(nameOf)} />
    <Banner colour={ROYAL} scale={1.25} y={50} figure={<node name="fish" size={HOLDER} />}>
      <Name />
      <Line text="BOSS 来袭" />
    </Banner>
  </node>
);

/**
 * Name and figure are both optional. The script is told of the same three nodes either way, so
 * they exist even when they are empty.
 */
const EnterTip = ({ name, figure }: { name?: string; figure?: Children }) => (
  <node name="enterRoomTips">
    <views.FishEnterRoomTips fishIcon="fish" fishName="name" fishNameLight="nameLight" />
    <Banner
      colour={SEA}
      scale={0.75}
      y={84}
      seconds={2.4}
      figure={
        <node name="fish" size={HOLDER}>
          {figure}
        </node>
      }
    >
      <Name picture={name} />
      <Line text="游进了渔场" />
    </Banner>
  </node>
);

/**
 * Nothing is filled in beforehand: the holder has no figure and the name no picture.
 */
export const SimpleTip = () => <EnterTip />;

/**
 * Here the fish is known, so its figure and name are built in.
 */
export const LanternTip = () => (
  <EnterTip name={nameOf(FISHNAMETYPE.TangYuan)} figure={<Portrait kind={FISHNAMETYPE.TangYuan} />} />
);

/**
 * The node is named by the bare number, which is also the last part of its path in the series. The
 * kind needs an entry in LOOKS, since reading the motto of a missing one would throw.
 */
export function HeroTip({ kind }: { kind: number }) {
  // This one test picks both the script and the colour, so the two cannot disagree.
  const isGod = _godWarBossTipsFish.has(kind);
  return (
    <node name={String(kind)}>
      {isGod ? <views.FishTipsGodWar /> : <views.FishTipsSeason />}
      <Banner colour={isGod ? ROYAL : '#7a3c10'} figure={<Portrait kind={kind} />}>
        <Name picture={nameOf(kind)} />
        <Line text={LOOKS[kind].motto} />
      </Banner>
    </node>
  );
}

/**
 * The label made by `Line` is handed to the script as `p_scoreLb`, so the text written here is
 * only what it starts with.
 */
export const GoddessTip = () => (
  <node name="change">
    <Fish86EffectView p_sAnim="banner" p_scoreLb="line" />
    <Banner
      colour="#8a3c9a"
      figure={<sprite name="goddess" spriteFrame={FISH_PICTURES + bodyNameOf(FISHNAMETYPE.CHANGE)} scale={0.85} />}
    >
      <Title name="name" text="嫦娥驾到" fontSize={54} at={[0, 16]} />
      <Line text="月宫仙子携宝而来" />
    </Banner>
  </node>
);

/**
 * The scripts and the labels both take their names from this list, so they agree in name and
 * order.
 */
const TIMES = ['time0', 'time1', 'time2'];

/**
 * The times stand 86 apart, at x -30, 56 and 142, and show dashes until they are given a text. The
 * script comes in as an element because the two users need different components with different
 * props.
 */
const TimesTip = ({ kind, script }: { kind: number; script: Children }) => (
  <node name="showTimes">
    {script}
    <node name="dismiss" size={[640, 160]} at={[0, 30]} />
    <Banner colour={CRIMSON} scale={1.2} y={30} seconds={2.2} figure={<Portrait kind={kind} />}>
      <Name picture={nameOf(kind)} />
      <Outlined name="line" text="即将现身" fontSize={22} color={colors.gold} at={[-130, -40]} />
      {TIMES.map((name, i) => (
        <Outlined name={name} text="--:--" fontSize={24} at={[i * 86 - 30, -40]} />
      ))}
    </Banner>
  </node>
);

/**
 * This script takes the label names as `p_lbAry`, the next one as `timeArray`.
 */
export const NeZhaTimes = () => <TimesTip kind={106} script={<NeZhaTips p_lbAry={TIMES} />} />;

export const NianTimes = () => <TimesTip kind={107} script={<NianShouTips timeArray={TIMES} />} />;

/**
 * `name` is a text label here, not the picture used in most other tips. Both it and the `boss`
 * sprite start empty and are named to the script.
 */
export const KillTip = () => (
  <node name="fishBossDieTipsView">
    <FishBossDieTipsView p_name="name" p_fishSp="boss" />
    <Banner colour={CRIMSON} scale={0.7} y={86} figure={<sprite name="boss" scale={1.4} />}>
      <Outlined name="name" text="" fontSize={44} color="#a4f56f" size={[360, 56]} at={[0, 22]} />
      <Title name="line" text="击败了 BOSS" fontSize={36} at={[0, -30]} />
    </Banner>
  </node>
);
