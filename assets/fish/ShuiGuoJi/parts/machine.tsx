/*
 * Lays out the machine with its reels, the jackpot counter and the seats of other players as trees
 * of nodes. The moving parts are run by scripts, which are told their nodes by name, so a name in
 * a script's props has to match the node's own. Lists of names and the nodes themselves are
 * therefore mapped from the same ranges or arrays. Places derive from `CELL` and `WINDOW`, which
 * also shape the cabinet's picture.
 */
import { colors, Digits, Icon, LEFT, Outlined, Text } from '@game/assets/theme';
import { DIGIT_HEIGHT, JackpotCounter } from '@game/client/handle/fruitSlot/JackpotCounter';
import { Lamps } from '@game/client/handle/fruitSlot/Lamps';
import { OtherPlayer } from '@game/client/handle/fruitSlot/OtherPlayer';
import { OtherPlayers } from '@game/client/handle/fruitSlot/OtherPlayers';
import { EXIT_Y, Reel } from '@game/client/handle/fruitSlot/Reel';
import { Reels } from '@game/client/handle/fruitSlot/Reels';
import { JACKPOT_DIGITS, pictureOfKind } from '@game/client/handle/fruitSlot/rules';
import { SGJTargetNodeScript } from '@game/client/handle/fruitSlot/SGJTargetNodeScript';
import { FRUIT_KINDS, PAY_LINES, REELS, ROWS } from '@game/common/data/fruitSlot';
import { range } from '@game/common/range';
import { call, type NodeProps, type Pair } from '@game/engine';
import { around, CELL, RES, WINDOW } from './measures';
import { Board, Bulbs, everyOther, Hollow, PayLine } from './pieces';

/**
 * Height of the first strip inside a reel. Each reel is lowered by the same amount, so whatever
 * stands at `WINDOW_Y` in it appears in the middle of the window, whatever `EXIT_Y` is.
 */
const WINDOW_Y = EXIT_Y + WINDOW[1];
/**
 * The frame measures 790 by 370, so its corners lie at 395 and 185, and only they fail both tests.
 * That drops 4 of 44 places, where the cabinet is rounded. The 40 left are an even number, so
 * every other bulb still alternates all the way round.
 */
const BULBS = around([WINDOW[0] + 40, WINDOW[1] + 40], 15, 7).filter(
  ([x, y]) => Math.abs(x) < 390 || Math.abs(y) < 180,
);

/**
 * Template handed to `Reel` for the cells of its result. The ring comes before the icon so that it
 * is drawn behind it, and it starts hidden. Three cells of this size fill the column layout named
 * `target`.
 */
const resultCell = (
  <node name="cell" size={CELL}>
    <SGJTargetNodeScript iconSp="icon" circleNode="ring" />
    <sprite name="ring" spriteFrame={`${RES}/ring`} active={false} />
    <sprite name="icon" />
  </node>
);

/**
 * Columns count from 1, so column 1 sits at -300 and column 5 at 300, over the painted drums. The
 * strips are stacked upwards one window apart, with row 1 at the top of each; `target` starts one
 * window above the visible place, level with the second strip, and the mask hides it there. The
 * pictures are listed by kind from 1, so kind `k` is at index `k - 1`.
 */
const OneReel = ({ column }: { column: number }) => (
  <node name={`reel${column}`} at={[(column - 3) * CELL[0], -WINDOW_Y]}>
    <Reel
      column={column}
      rollZoneNodeArr={['strip1', 'strip2', 'strip3']}
      rollZoneSpFr={range(1, FRUIT_KINDS).map(pictureOfKind)}
      targetNode="target"
      targetPre={resultCell}
      glowNode="glow"
    />
    {range(1, 3).map(strip => (
      <node name={`strip${strip}`} at={[0, EXIT_Y + strip * WINDOW[1]]}>
        {range(1, ROWS).map(row => (
          <node name={`node_${row}`} at={[0, (2 - row) * CELL[1]]}>
            <sprite name="gui-lfj-icon-14" />
          </node>
        ))}
      </node>
    ))}
    <layout name="target" type="column" size={[CELL[0], WINDOW[1]]} at={[0, WINDOW_Y + WINDOW[1]]} />
    <sprite name="glow" spriteFrame={`${RES}/hope`} at={[0, WINDOW_Y]} opacity={0} />
  </node>
);

/** The cabinet with its "lamps", and the reels in its "window". */
export const Machine = (props: NodeProps) => (
  <sprite name="machine" spriteFrame={`${RES}/cabinet`} {...props}>
    <Bulbs picture="socket" places={BULBS} />
    <node name="lamps">
      <Lamps lightNodeArr={['lamp1', 'lamp2', 'lamp3', 'lamp4']} />
      <Bulbs name="lamp1" picture="bulbGold" places={BULBS} />
      <Bulbs name="lamp2" picture="bulbBlue" places={everyOther(BULBS, 0)} active={false} />
      <Bulbs name="lamp3" picture="bulbBlue" places={everyOther(BULBS, 1)} active={false} />
      <Bulbs name="lamp4" picture="bulbPink" places={BULBS} active={false} />
    </node>
    <mask name="window" size={WINDOW}>
      <Reels reels={range(1, REELS).map(column => `reel${column}`)} lineNode="lines" />
      {range(1, REELS).map(column => (
        <OneReel column={column} />
      ))}
      <node name="lines" opacity={215}>
        {PAY_LINES.map((_, index) => (
          <PayLine index={index} active={false} />
        ))}
      </node>
    </mask>
  </sprite>
);

/**
 * The fifth digit stands at 0, which centres the row when there are nine digits. The step of 43
 * also sets the width of the mask below, so the two must change together.
 */
const DRUM_XS = range(0, JACKPOT_DIGITS - 1).map(place => (place - 4) * 43);

/**
 * Each `digit` node is a column of 0 to 9 running downwards, behind a mask one digit high. Raising
 * the column by 7 times `DIGIT_HEIGHT` brings the 7 into view. The drums are separate sprites, so
 * they stay still while the columns move.
 */
export const Jackpot = (props: NodeProps) => (
  <Board name="jackpot" size={[540, 92]} {...props}>
    <JackpotCounter goldPoolLabNode={DRUM_XS.map((_, place) => `digit${place}`)} />
    <sprite spriteFrame={`${RES}/jackpot`} at={[-206, 3]} />
    <mask size={[JACKPOT_DIGITS * 43, DIGIT_HEIGHT]} at={[52, 3]}>
      {DRUM_XS.map(x => (
        <sprite spriteFrame={`${RES}/drum`} at={[x, 0]} />
      ))}
      {DRUM_XS.map((x, place) => (
        <node name={`digit${place}`} at={[x, 0]}>
          {range(0, 9).map(digit => (
            <Digits name={`num${digit}`} text={`${digit}`} tone="gold" fontSize={46} at={[0, -digit * DIGIT_HEIGHT]} />
          ))}
        </node>
      ))}
    </mask>
  </Board>
);

/**
 * Left and right alternate from the top down: index 0 is at -490 and index 1 at 490, both at
 * height 150. Four heights give eight places, and the slice drops the last, at the lower right.
 */
const PLACES: Pair[] = [150, 55, -40, -135].flatMap(y => [-490, 490].map((x): Pair => [x, y])).slice(0, 7);

/**
 * A seat starts hidden, and so does its panel of details. The panel's offset takes the opposite
 * sign of the seat's `x`: a seat at -490 opens it 150 to the right, one at 490 to the left, so it
 * always opens towards the middle.
 */
function Place({ index }: { index: number }) {
  const at = PLACES[index];
  return (
    <node name={`player${index}`} at={at} active={false}>
      <OtherPlayer />
      <button name={`head${index}`} spriteFrame={`${RES}/seat`} onClick={call(OtherPlayer, 'onClickOtherFace')}>
        <mask shape="ellipse" size={[66, 66]}>
          <sprite name="face" size={[68, 68]} />
        </mask>
      </button>
      <Hollow name="detailbg" size={[210, 100]} at={[-Math.sign(at[0]) * 150, 0]} active={false}>
        <Outlined name="nameLab" anchor={LEFT} size={[180, 28]} at={[-90, 28]} />
        <Text text="ID" fontSize={20} color={colors.foam} at={[-78, 0]} />
        <Text name="idLab" fontSize={20} color={colors.foam} anchor={LEFT} at={[-56, 0]} />
        <Icon picture="theme/coin" side={26} at={[-78, -27]} />
        <Digits name="scoreLab" tone="gold" anchor={LEFT} size={[150, 28]} at={[-58, -27]} />
      </Hollow>
    </node>
  );
}

/**
 * The script gets the seats' names in the order of `PLACES`, so its index and the seat's index
 * agree.
 */
export const Company = () => (
  <node name="others">
    <OtherPlayers otherPlayerArr={PLACES.map((_, index) => `player${index}`)} />
    {PLACES.map((_, index) => (
      <Place index={index} />
    ))}
  </node>
);
