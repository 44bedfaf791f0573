/*
 * Builds the node tree that clips, `Depth` and `Performer` address by name. The channels in
 * `moves.ts` use paths such as `stance/swell/figure/arm`, so a node renamed or moved here no
 * longer answers to its channel. Lights, stage and spare faces start inactive, transparent or at
 * scale zero, and stay unseen until something drives them. It returns a fragment, so the caller
 * has to supply the node around it.
 */
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Glow, Rays } from '@game/assets/theme';
import { STARLIGHT } from '@game/assets/fish/fish/parts/starlight';
import { Depth } from '@game/client/handle/Game/fish/looks/Depth';
import { HitGlow } from '@game/client/handle/Game/fish/looks/HitGlow';
import { Performer } from '@game/client/handle/Game/fishKinds/species/Performer';
import { SHADOW_OPACITY } from '@game/common/fish/prefabs';
import { type Clip, type Pair, Particles, Skeleton, SwimMesh } from '@game/engine';
import { LETTERED } from '../looks';
import { FIGURE_PICTURES, pictureOf, PUPPET_GLOW_SIDE, PUPPET_SIDE, type PuppetPicture, soundOf } from '../puppet';

const SQUARE: Pair = [PUPPET_SIDE, PUPPET_SIDE];
/**
 * The glow picture has a side of its own. `rim` and `flush` both take it, so that the two lie
 * exactly over each other.
 */
const LIT: Pair = [PUPPET_GLOW_SIDE, PUPPET_GLOW_SIDE];
/**
 * The point about which the arm turns. The sprite is placed here and its anchor is moved by the
 * same amount, so the two cancel at angle 0 and the arm's picture lines up with the body's. With a
 * side of 300, say, the anchor would be 0.6 across and about 0.467 up.
 */
const SHOULDER: Pair = [30, -10];

/**
 * `clips` must not be empty, because the name of its first entry is read for the default
 * animation.
 */
interface PuppetProps {
  kind: number;
  /** The first plays by itself, round and round. */
  clips: Clip[];
  /**
   * Set on `stance`, so shadow, lights and tokens grow with the figure, and so do the distances of
   * its moves: at 1.15 a step of 70 covers 80.5.
   */
  scale?: number;
  /**
   * Without it the shadow is still there at opacity 0, so `fish_0s` can be found either way.
   */
  hasShadow?: boolean;
}

/** Makes the node around it a figure of the kind: its layers as bones, with the lights and tokens of its dances. */
export function Puppet({ kind, clips, scale = 1, hasShadow = false }: PuppetProps) {
  const picture = (name: PuppetPicture) => pictureOf(kind, name);
  return (
    <>
      <Skeleton clips={clips} defaultAnimation={clips[0].name} />
      <Depth parts={['stance']} rim="stance/swell/figure/rim" />
      <Performer shaken="swell" caughtFace="caught" cry={soundOf(kind)} isLettered={LETTERED.has(kind)} />
      <node name="stance" scale={scale}>
        <sprite
          name="fish_0s"
          spriteFrame={picture('shadow')}
          size={SQUARE}
          scale={0.9}
          at={[0, -64]}
          opacity={hasShadow ? SHADOW_OPACITY : 0}
        />
        <node name="stage" active={false}>
          <sprite name="shade" spriteFrame="fish/texiao/shade" size={[900, 760]} opacity={140} />
          <Rays size={[620, 620]} blend="add" degreesPerSecond={50} />
          <Glow size={[440, 440]} opacity={200} />
          <Glints rate={14} speed={[200, 560]} />
        </node>
        <sprite name="sigil" spriteFrame={`${FIGURE_PICTURES}sigil`} blend="add" scale={0} />
        <sprite name="wave" spriteFrame="fish/texiao/ring" blend="add" opacity={0} />
        <node name="tokens">
          <Particles
            spriteFrame={picture('token')}
            playOnLoad={false}
            burst={12}
            life={[0.9, 1.4]}
            speed={[380, 760]}
            spin={[-200, 200]}
            diameter={[40, 64]}
            gravity={260}
            drag={0.6}
          />
        </node>
        <node name="swell">
          <node name="figure">
            <sprite name="rim" spriteFrame={picture('glow')} size={LIT} color={STARLIGHT} active={false} />
            <node name="back">
              <SwimMesh spriteFrame={picture('back')} rate={0.8} sway={0.022} pulse={0.012} />
            </node>
            <sprite name="body" spriteFrame={picture('body')} />
            <sprite name="head" spriteFrame={picture('head')}>
              <sprite name="asleep" spriteFrame={picture('asleep')} active={false} />
              <sprite name="caught" spriteFrame={picture('caught')} active={false} />
            </sprite>
            <sprite
              name="arm"
              spriteFrame={picture('arm')}
              at={SHOULDER}
              anchor={[0.5 + SHOULDER[0] / PUPPET_SIDE, 0.5 + SHOULDER[1] / PUPPET_SIDE]}
            />
            <node name="flush" size={LIT}>
              <SwimMesh sway={0} pulse={0} />
              <HitGlow picture={picture('glow')} />
            </node>
          </node>
        </node>
        <sprite name="arc" spriteFrame={`${FIGURE_PICTURES}arc`} blend="add" opacity={0} />
      </node>
    </>
  );
}
