/*
 * Builds the two parts that frame a barrel: the mount below it and the cap over its foot. Both
 * take their pictures from the look's id, while the look's kind decides on extras such as
 * lanterns, an ingot or buff glows; a kind without an entry gets none. The scripts among the
 * fittings find their nodes by relative name, which is why the plate is reached through the
 * parent.
 */
import { Glow } from '@game/assets/theme';
import { CannonBaseSkin10 } from '@game/client/handle/Game/cannon/skin/CannonBaseSkin10';
import { CannonBaseSkin11 } from '@game/client/handle/Game/cannon/skin/CannonBaseSkin11';
import { CannonBaseSkin12 } from '@game/client/handle/Game/cannon/skin/CannonBaseSkin12';
import { HeadSkin11 } from '@game/client/handle/Game/cannon/skin/HeadSkin11';
import { _allCannonType, checkCannonSpecial, type Look, skinPath } from '@game/client/handle/Game/cannon/skinPaths';
import { Animation, type Children, type Clip, ease, Skeleton } from '@game/engine';
import { bouncing } from './clips';

/**
 * Opacity and scale rise and fall together and end where they began, so the loop is seamless. The
 * aura node must remain a direct child of the node that carries the skeleton.
 */
const BREATHE: Clip = {
  name: 'animation',
  seconds: 2.6,
  loop: true,
  easing: ease.sineInOut,
  nodes: { aura: { opacity: [110, 220, 110], scale: [1.9, 2.3, 1.9] } },
};

/**
 * The anchor at 0.9 of the height puts the turning point near the lantern's top, so the sway of 5
 * degrees to either side looks like hanging. Left and right have separate skeletons, and the
 * base's script is given both by name.
 */
const Lantern = ({ name, x }: { name: string; x: number }) => (
  <node name={name} at={[x, 62]}>
    <Skeleton clips={bouncing('lamp', 'normal')} defaultAnimation="normal" />
    <sprite name="lamp" spriteFrame="fish/cannon/lantern" anchor={[0.5, 0.9]} />
  </node>
);

/**
 * Starts inactive, and its name is handed to the skin's script as a buff node. The negative zIndex
 * puts it behind its siblings, though it is added after the plate.
 */
const BuffGlow = ({ name, x }: { name: string; x: number }) => (
  <Glow name={name} size={[150, 150]} at={[x, 20]} blend="add" active={false} zIndex={-1} />
);

/** What some kinds have beside their picture. */
const FITTINGS: Partial<Record<number, Children>> = {
  [_allCannonType.HXCS]: (
    <node name="fittings">
      <CannonBaseSkin10 spr_dizuo="../plate" denglong1="left" denglong2="right" />
      <Animation clips={bouncing('ingot')} playOnLoad />
      <Lantern name="left" x={-70} />
      <Lantern name="right" x={70} />
      <sprite name="ingot" spriteFrame="fish/cannon/ingot" at={[42, 20]} />
    </node>
  ),
  [_allCannonType.ZSXT]: [<CannonBaseSkin11 jiban_buff="buff" />, <BuffGlow name="buff" x={0} />],
  [_allCannonType.DHTY]: [
    <CannonBaseSkin12 jiban_buff="buff" jiban_buff2="buff2" />,
    <BuffGlow name="buff" x={-50} />,
    <BuffGlow name="buff2" x={50} />,
  ],
};

/** The mount on which a barrel turns. It is a skeleton's figure too, which a custom-built cannon may borrow. */
export const Base = ({ look }: { look: Look }) => (
  <node name="dizuo">
    <Skeleton clips={[BREATHE]} defaultAnimation="animation" />
    <sprite name="aura" spriteFrame={skinPath(look.id, 'aura')} blend="add" />
    <sprite name="plate" spriteFrame={skinPath(look.id, 'base')} />
    {FITTINGS[look.kind]}
  </node>
);

/** The cap over the barrel's foot. */
export const Hub = ({ look }: { look: Look }) => (
  <node name="extNode">
    {checkCannonSpecial(look.kind, 'ZSXT') && [<HeadSkin11 />, <Animation clips={bouncing('cap')} playOnLoad />]}
    <sprite name="cap" spriteFrame={skinPath(look.id, 'hub')} />
  </node>
);
