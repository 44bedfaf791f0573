/*
 * Shows a small button that opens a panel with one percentage per bonus source. The panel starts
 * inactive; the small button calls `onClickInfo`, and the panel is itself a button that calls
 * `onClickHidePanel`. The script gets the labels as an array of node names.
 */
import { LEFT, Outlined, RIGHT } from '@game/assets/theme';
import { ShenQiBonusInfoViewV2 as Badge } from '@game/client/handle/layerScript/shenQi/ShenQiBonusInfoViewV2';
import { call, type NodeProps } from '@game/engine';
import { RES } from './look';

/**
 * The position decides everything: the index gives the label's name (`gain0` is the first), its
 * place in the script's array and its row, at y = 32, 2 and -28.
 */
const SOURCES = ['神器', '炮台', '翅膀'];

/** What artifacts, cannons and wings add to a pack, in a panel that a touch opens. */
export const BonusBadge = (props: NodeProps) => (
  <node {...props}>
    <Badge p_bonusInfoLbs={SOURCES.map((_, index) => `gain${index}`)} p_panelNode="gains" />
    <button name="info" spriteFrame={`${RES}badge`} size={[84, 36]} onClick={call(Badge, 'onClickInfo')}>
      <sprite spriteFrame={`${RES}emblem`} scale={0.8} at={[-28, 3]} />
      <Outlined text="加成" fontSize={18} color="#ffe680" at={[12, 2]} />
    </button>
    <button
      name="gains"
      spriteFrame={`${RES}badge`}
      size={[150, 110]}
      at={[0, -76]}
      active={false}
      onClick={call(Badge, 'onClickHidePanel')}
    >
      {SOURCES.map((text, index) => (
        <node at={[0, 32 - 30 * index]}>
          <Outlined text={text} fontSize={20} anchor={LEFT} at={[-58, 0]} />
          <Outlined name={`gain${index}`} text="0%" fontSize={20} color="#8be95a" anchor={RIGHT} at={[58, 0]} />
        </node>
      ))}
    </button>
  </node>
);
