/*
 * Builds one hero's cell around Season4HeroItem, which gets the nodes it works on as paths; these
 * must match the names in the tree below. The same cell serves both sides: with own it dips,
 * sounds, answers clicks and has a red dot, and without it the button is silent and has no click
 * handler. The ring starts with opacity 0 and becomes visible through the clips.
 */
import { Bar, Icon, Outlined, RedDot } from '@game/assets/theme';
import { Season4HeroItem } from '@game/client/handle/Season/season_4/Season4HeroItem';
import { call, type Clip, type Pair, Skeleton } from '@game/engine';

const SIZE: Pair = [112, 148];
/**
 * The well and the hero's picture share this size and place, so they cover each other exactly.
 * Centred at y 16 the portrait ends at -40, just above the health bar, whose top is at -45.
 */
const PORTRAIT: Pair = [104, 112];

/** "animation2" while its strike is prepared, and "animation1" when it leaves. */
const READY: Clip[] = [
  { name: 'animation1', seconds: 0.2, nodes: { ring: { opacity: [255, 0] } } },
  { name: 'animation2', seconds: 0.7, loop: true, nodes: { ring: { opacity: [120, 255, 120], scale: [1, 1.05, 1] } } },
];

/** A `Season4HeroItem`. The player's own has a red dot. */
export const HeroCell = ({ own }: { own?: boolean }) => (
  <button
    name="heroCell"
    size={SIZE}
    dips={Boolean(own)}
    silent={!own}
    onClick={own ? call(Season4HeroItem, 'clickIconCb') : undefined}
  >
    <Season4HeroItem
      hero="view/hero"
      icon="view/hero/icon"
      heroName="view/hero/name"
      lv="view/hero/lv"
      add="view/add"
      hpPro="hp/bar"
      hpNode="hp"
      hpValue="hp/value"
      death="hp/death"
    />
    <node name="view">
      <sprite spriteFrame="theme/well" size={PORTRAIT} opacity={190} at={[0, 16]} />
      <node name="hero">
        <sprite name="icon" sizeMode="custom" size={PORTRAIT} at={[0, 16]} />
        <Outlined name="name" fontSize={21} color="#ffe680" size={[112, 28]} at={[0, -28]} />
        <Outlined name="lv" fontSize={20} size={[60, 24]} at={[-20, 60]} />
      </node>
      <Icon name="add" picture="theme/plus" side={46} at={[0, 16]} active={false} />
      <node name="eff" at={[0, 16]}>
        <Skeleton clips={READY} />
        <sprite name="ring" spriteFrame="widgets/highlight" size={[124, 132]} opacity={0} />
      </node>
    </node>
    <node name="hp" at={[0, -56]}>
      <Bar name="bar" tone="red" size={[104, 22]} />
      <Outlined name="value" fontSize={20} size={[100, 24]} />
      <Outlined name="death" text="阵亡" fontSize={32} color="#ff8a7a" outline="#3a0a0a" at={[0, 74]} active={false} />
    </node>
    {own && <RedDot name="rp" at={[46, 64]} active={false} />}
  </button>
);
