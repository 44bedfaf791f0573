/** What the overlays of both bosses' rooms are made of. `look` is the folder of the boss's pictures. */

import type { Looks } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Digits, LEFT, Outlined, RIGHT, Text, tones } from '@game/assets/theme';
import type { FontName } from '@game/assets/theme/fonts';
import { GivesWayToMenu } from '@game/client/handle/Game/btn/exit/GivesWayToMenu';
import { range } from '@game/common/range';
import {
  Animation,
  type Children,
  type Clip,
  type Curves,
  type HandlerCall,
  type NodeProps,
  type Pair,
} from '@game/engine';

const ROWS = range(0, 4);
const BOARD: Pair = [250, 236];
const ROW_HEIGHT = 24;

/** The names of the board's labels, by column. */
export const [RANKS, NAMES, SCORES] = ['rank', 'name', 'score'].map(column => ROWS.map(row => `${column}${row}`));

export const looping = (name: string, seconds: number, curves: Curves): Clip => ({
  name,
  seconds,
  loop: true,
  nodes: { '.': curves },
});

/** Keeps the node around it in motion. */
export const Loop = ({ seconds, ...curves }: Curves & { seconds: number }) => (
  <Animation clips={[looping('loop', seconds, curves)]} playOnLoad />
);

function Line({ names: [rank, name, score], y, color }: { names: string[]; y: number; color?: string }) {
  const style = { fontSize: 18, color };
  return (
    <>
      <Text name={rank} {...style} size={[48, 22]} at={[-94, y]} />
      <Text name={name} {...style} size={[94, 22]} anchor={LEFT} at={[-66, y]} />
      <Text name={score} {...style} size={[84, 22]} anchor={RIGHT} at={[116, y]} />
    </>
  );
}

interface BoardProps extends Looks {
  /** Where the panel lies when it is open. */
  x: number;
  onSlide: HandlerCall;
  children: Children;
}

/** The sliding "panel" with its lines, "time" and handle. Its children are its heading and its button. */
export const Board = ({ look, x, onSlide, children }: BoardProps) => (
  <node name="panel" at={[x, 0]}>
    <GivesWayToMenu />
    <button name="handle" spriteFrame={`${look}/res/tab`} size={[40, 72]} at={[-141, 0]} onClick={onSlide}>
      <sprite name="tuck" spriteFrame={`${look}/res/tuck`} at={[-2, 0]} />
      <sprite name="pull" spriteFrame={`${look}/res/pull`} at={[-2, 0]} active={false} />
    </button>
    <sprite name="ground" spriteFrame={`${look}/res/board`} size={BOARD} />
    <Outlined text="剩余" fontSize={20} color={colors.gold} at={[-92, 96]} />
    <Outlined name="time" text="--:--" fontSize={28} anchor={LEFT} at={[-64, 96]} />
    {ROWS.map(row => (
      <Line names={[RANKS[row], NAMES[row], SCORES[row]]} y={26 - row * ROW_HEIGHT} />
    ))}
    <Text name="more" text="…" fontSize={20} color={colors.foam} at={[0, -80]} active={false} />
    <sprite name="own" spriteFrame={`${look}/res/tab`} size={[242, 28]} at={[0, -101]} />
    <Line names={['myRank', 'myName', 'myScore']} y={-100} color={colors.white} />
    {children}
  </node>
);

/** The face of a toggle or a button that is chosen while its "checkmark" shows. */
export const TabFace = ({ look, text, size, isChosen }: Looks & { text: string; size: Pair; isChosen?: boolean }) => {
  const fontSize = Math.round(size[1] / 2) + 2;
  return (
    <>
      <sprite spriteFrame={`${look}/res/tab`} size={size} />
      <Text text={text} fontSize={fontSize} color={colors.white} />
      <sprite name="checkmark" spriteFrame={`${look}/res/tabChosen`} size={size} active={Boolean(isChosen)}>
        <Text text={text} fontSize={fontSize} color={tones.gold.ink} />
      </sprite>
    </>
  );
};

interface HurtProps extends NodeProps {
  tone: FontName;
  fontSize: number;
  /** A picture of the word that names the blow. */
  word?: string;
}

/** A damage number, whose label is "hurt". */
export const Hurt = ({ tone, fontSize, word, children }: HurtProps) => (
  <node name="number">
    {word !== undefined && <sprite name="word" spriteFrame={word} anchor={RIGHT} at={[-50, 0]} />}
    <Digits name="hurt" tone={tone} fontSize={fontSize} anchor={LEFT} at={[-50, 0]} />
    {children}
  </node>
);
