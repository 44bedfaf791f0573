/*
 * Lays out the big win view: a trophy, a board with the count, four searchlights and a row of
 * coins over a dimmed stage. `SGJBaoJiangScript` receives the nodes by name and drives them.
 */
import { Digits, Dim, Icon, Rays } from '@game/assets/theme';
import { BOBBING, SGJBaoJiangScript } from '@game/client/handle/fruitSlot/SGJBaoJiangScript';
import { range } from '@game/common/range';
import type { Pair } from '@game/engine';
import { RES } from './parts/measures';
import { Board, Hollow } from './parts/pieces';

/**
 * Object keys are strings, so they are turned back into numbers to serve as heights. Each coin
 * thus starts at a height that `BOBBING` has an entry for.
 */
const HEIGHTS = Object.keys(BOBBING).map(Number);
/**
 * Sixteen coins, 66 apart, reach from -495 to 495; another number of coins needs a new offset to
 * stay centred.
 */
const BEANS = range(0, 15);

const GOLD_LIGHT = '#ffb02e';
const ROSE_LIGHT = '#ff5ca8';

/**
 * `turn` belongs to the outer node and stays put, while `angle` is the sprite's own starting
 * angle; the two add up on screen. The lower left light has -90 and 180, so it starts at 90, as
 * does the lower right one with 0 and 90.
 */
interface SearchlightProps {
  name: string;
  at: Pair;
  turn: number;
  angle?: number;
  color: string;
}

/** It swings in a node of its own, which turns the swing towards the middle. */
const Searchlight = ({ name, at, turn, angle = 0, color }: SearchlightProps) => (
  <node at={at} angle={turn}>
    <sprite
      name={name}
      spriteFrame={`${RES}/searchlight`}
      anchor={[0, 0.5]}
      scale={2}
      angle={angle}
      color={color}
      opacity={200}
      blend="add"
    />
  </node>
);

/**
 * The board is given no name here: `bottomSp` finds it by the default name that `Board` sets. The
 * coins stand outside `show` and after it, so they are drawn over the dimming and do not move or
 * fade with that node.
 */
export default (
  <node name="sgjBjResult">
    <SGJBaoJiangScript
      node1="show"
      baoJiangSp="trophy"
      bottomSp="board"
      countLab="count"
      leftTopLight="leftTop"
      rightTopLight="rightTop"
      leftBotLight="leftBottom"
      rightBotLight="rightBottom"
      beanNodeArr={BEANS.map(bean => `bean${bean}`)}
    />
    <node name="show">
      <Dim />
      <Searchlight name="leftTop" at={[-568, 320]} turn={0} color={GOLD_LIGHT} />
      <Searchlight name="rightTop" at={[568, 320]} turn={180} color={ROSE_LIGHT} />
      <Searchlight name="leftBottom" at={[-568, -320]} turn={-90} angle={180} color={ROSE_LIGHT} />
      <Searchlight name="rightBottom" at={[568, -320]} turn={0} angle={90} color={GOLD_LIGHT} />
      <Rays size={[620, 620]} at={[0, 50]} />
      <Board size={[420, 100]} at={[0, -420]}>
        <Hollow size={[380, 62]} at={[0, 2]} />
        <Digits name="count" tone="gold" fontSize={54} size={[350, 62]} at={[0, 2]} />
      </Board>
      <sprite name="trophy" at={[0, 420]} />
    </node>
    {BEANS.map(bean => (
      <Icon
        name={`bean${bean}`}
        picture="theme/coin"
        side={54}
        at={[bean * 66 - 495, HEIGHTS[bean % HEIGHTS.length]]}
      />
    ))}
  </node>
);
