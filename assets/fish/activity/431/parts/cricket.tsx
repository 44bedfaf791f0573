/*
 * Builds the cricket figure and the cell that shows it with name, level and grade plate. The
 * figure is four sprites under one "bug" node, and the clips address them by path, so renaming a
 * sprite breaks its movement. Legs and body come from the skin's folder, while feelers and jaws
 * are common to all skins. HeroCell wraps a figure and tells Activity431HeroItem the names of the
 * parts to fill in.
 */
import { Outlined } from '@game/assets/theme';
import { Activity431HeroItem } from '@game/client/handle/layerScript/Activity/431/Activity431HeroItem';
import { CricketFigure } from '@game/client/handle/layerScript/Activity/431/CricketFigure';
import { type Clip, type NodeProps, Skeleton } from '@game/engine';
import { look } from './look';

/**
 * Begins and ends at 0, so the looping idle clip repeats without a jump.
 */
const FEELERS = { angle: [0, 4, -3, 0] };

/** All within "bug", since the figure itself is moved and turned by its view. */
const MOVES: Clip[] = [
  {
    name: 'idle',
    seconds: 1.6,
    loop: true,
    nodes: { bug: { scaleY: [1, 1.03, 1] }, 'bug/feelers': FEELERS },
  },
  {
    name: 'run',
    seconds: 0.3,
    nodes: { 'bug/legs': { scaleY: [1, 0.86, 1.05, 0.86, 1] }, bug: { angle: [0, 4, -4, 0] } },
  },
  { name: 'jump', seconds: 0.2, nodes: { bug: { scale: [1, 1.22, 1] }, 'bug/legs': { scaleY: [1, 1.15, 1] } } },
  { name: 'attack', seconds: 0.3, nodes: { bug: { y: [0, 24, 0] }, 'bug/jaws': { scaleX: [1, 1.9, 1] } } },
  {
    name: 'anti',
    seconds: 0.35,
    nodes: { bug: { angle: [0, -28, 22, 0], y: [0, 20, 0] }, 'bug/jaws': { scaleX: [1, 1.9, 1] } },
  },
  { name: 'hit', seconds: 0.3, nodes: { bug: { y: [0, -18, 0], x: [0, 7, -7, 4, 0], opacity: [255, 130, 255] } } },
  {
    name: 'die',
    seconds: 0.5,
    nodes: { bug: { angle: [0, 200], opacity: [255, 130], scale: [1, 0.9] }, 'bug/legs': { scaleX: [1, 0.7] } },
  },
];

/**
 * The "." is the sprite that holds the skeleton, not the cricket. It ends at opacity 0, so nothing
 * of the burst stays in sight once it has played, and it lies outside "bug", so the moves above do
 * not carry it along.
 */
const STRIKE: Clip = {
  name: 'animation',
  seconds: 0.3,
  nodes: { '.': { scale: [0.3, 1.5], opacity: [255, 0], angle: [0, 60] } },
};

/** A `CricketFigure`, a shadow until it is given a skin. */
export const Cricket = ({ skin = 'default', ...props }: NodeProps & { skin?: string }) => (
  <node name="ququ" {...props}>
    <CricketFigure skeleton="." body="bug/body" legs="bug/legs" />
    <Skeleton clips={MOVES} defaultAnimation="idle" />
    <node name="bug">
      <sprite name="legs" spriteFrame={`${look}/ququ/${skin}/legs`} />
      <sprite name="feelers" spriteFrame={`${look}/ququ/feelers`} />
      <sprite name="jaws" spriteFrame={`${look}/ququ/jaws`} />
      <sprite name="body" spriteFrame={`${look}/ququ/${skin}/body`} />
    </node>
    <sprite name="effect" spriteFrame="theme/sparkle" size={[110, 110]} at={[0, 92]} active={false}>
      <Skeleton clips={[STRIKE]} />
    </sprite>
  </node>
);

/**
 * Nine plates handed over as one list and picked by position, so inserting or reordering a tone
 * changes the plate of every grade after it.
 */
const GRADE_PLATES = ['gold', 'orange', 'purple', 'pink', 'blue', 'teal', 'go', 'bronze', 'grey'].map(
  tone => `theme/button-${tone}`,
);

/**
 * The slot flag does two things at once: it adds the plus sprite and gives the script its name.
 * Without it both are left out, so the script is never pointed at a node that does not exist. The
 * figure value is a scale for the cricket alone.
 */
interface HeroCellProps extends NodeProps {
  /** The figure of the cricket in it. */
  figure?: number;
  /** An empty one shows a plus. */
  slot?: boolean;
}

/** An `Activity431HeroItem`, some 170 wide and 150 high. */
export const HeroCell = ({ figure = 0.5, slot, children, ...props }: HeroCellProps) => (
  <node name="hero" size={[170, 150]} {...props}>
    <Activity431HeroItem
      p_itemBgSpf={GRADE_PLATES}
      p_sk="ququ"
      p_lv="lv"
      p_name="name"
      jia={slot ? 'jia' : undefined}
    />
    <Cricket scale={figure} at={[0, 12]} />
    {slot && <sprite name="jia" spriteFrame="theme/plus" size={[46, 46]} at={[0, 14]} />}
    <sprite name="namebg" size={[170, 34]} at={[0, -56]} />
    <Outlined name="name" fontSize={20} size={[156, 26]} at={[0, -54]} />
    <Outlined name="lv" fontSize={20} size={[80, 24]} anchor={[0, 0.5]} at={[-80, 60]} />
    {children}
  </node>
);
