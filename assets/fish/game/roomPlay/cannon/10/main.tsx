/*
 * Lays out the god of wealth game: a board of match-three cells that can be covered by cards, and
 * beside it a counter with the pot, the progress or hearts, and the buttons. `Cells` and `Cards`
 * fill the board from the prefabs given to them, while `Main` works the counter through node names
 * and takes the presses. Several groups share one place on the counter and start hidden, so which
 * of them is active decides what the player sees.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { cellFields, CellNodes } from '@game/assets/fish/miniGames/match3/parts/cell';
import {
  BACKDROP_SIZE,
  Bar,
  Caption,
  CloseButton,
  Digits,
  Icon,
  LEFT,
  Outlined,
  SignButton,
  TextButton,
} from '@game/assets/theme';
import { CannonPlayerCaiShenCard as Cards } from '@game/client/handle/Game/roomPlay/cannon/CannonPlayerCaiShenCard';
import { CannonPlayerCaiShenCellScript as Cell } from '@game/client/handle/Game/roomPlay/cannon/CannonPlayerCaiShenCellScript';
import { CannonPlayerCaiShenMain as Main } from '@game/client/handle/Game/roomPlay/cannon/CannonPlayerCaiShenMain';
import { CannonPlayerCaiShenMapScript as Cells } from '@game/client/handle/Game/roomPlay/cannon/CannonPlayerCaiShenMapScript';
import { range } from '@game/common/range';
import { Animation, call, type Clip } from '@game/engine';
import { Board } from '../../parts/frames';
import { look, res } from './parts/look';

/**
 * The lower left corner of a field of 461 by 369 centred on the board, at -230.5 and -184.5.
 */
const BOARD_CORNER = [-461 / 2, -369 / 2] as const;
/**
 * The end of the range that fills `heartRow`; raising it adds sprites to a row that has to fit a
 * well 236 wide.
 */
const MOST_HEARTS = 4;

/**
 * Fades from full to nearly clear and back, so the loop closes without a jump. The cells use 0.15
 * seconds for a quick flash, and the start button 1.2 for a slow glow.
 */
const flicker = (seconds: number): Clip => ({
  name: 'flicker',
  seconds,
  loop: true,
  nodes: { '.': { opacity: [255, 40, 255] } },
});

/**
 * The order is the layering: the box lies under the tile and `blink` over it. `cellFields` is
 * spread first, so the two props after it win if it has the same names.
 */
const cell = (
  <node name="cell">
    <Cell {...cellFields(res)} p_lineAnim="blink" p_bgBox="box" />
    <sprite name="box" spriteFrame={`${res}/box`} />
    <CellNodes folder={res} />
    <sprite name="blink" spriteFrame={`${res}/blink`} active={false}>
      <Animation clips={[flicker(0.15)]} playOnLoad />
    </sprite>
  </node>
);

/**
 * Cells and cards hang from the same corner, so equal coordinates meet in both. `cards` comes
 * second and so covers the tiles; swapped, the tiles would show on top of the card backs. The mask
 * is 12 larger than the field each way, which leaves 6 around it, and cuts off whatever lies
 * further out.
 */
const Table = () => (
  <Board look={look} size={[521, 429]} at={[-30, -46]}>
    <sprite spriteFrame={`${res}/well`} size={[485, 393]} />
    <mask size={[473, 381]}>
      <node name="cells" anchor={[0, 0]} at={BOARD_CORNER}>
        <Cells cellPrefab={cell} />
      </node>
      <node name="cards" at={BOARD_CORNER}>
        <Cards p_cellNode={<sprite name="card" spriteFrame={`${res}/back`} />} />
      </node>
    </mask>
  </Board>
);

/**
 * `progress` and `hearts` both sit at 18 and start hidden, so showing both would print one over
 * the other. The same holds for `start`, which spans -166 to -86, and the two buttons in
 * `collect`, which reach into that space. The `double` button has no text of its own: the caption,
 * ticket and price are laid out by hand, with the price anchored left so that it grows away from
 * the ticket.
 */
const Counter = () => (
  <Board look={look} name="counter" size={[270, 429]} at={[384, -46]}>
    <Icon picture={`${look}/look/token`} side={64} at={[-52, 170]} />
    <Outlined text="奖池" fontSize={34} color="#ffe680" outline="#34040f" at={[24, 170]} />
    <sprite spriteFrame={`${res}/well`} size={[236, 64]} at={[0, 106]}>
      <Digits name="pot" tone="gold" fontSize={42} size={[210, 50]} />
    </sprite>
    <node name="progress" at={[0, 18]} active={false}>
      <Outlined text="开炮积累进度" fontSize={22} outline="#34040f" at={[0, 24]} />
      <Bar tone="gold" dark text="" size={[226, 28]} at={[0, -14]} />
    </node>
    <node name="hearts" at={[0, 18]} active={false}>
      <Outlined text="剩余次数" fontSize={22} outline="#34040f" at={[0, 32]} />
      <sprite spriteFrame={`${res}/well`} size={[236, 60]} at={[0, -16]} />
      <layout name="heartRow" at={[0, -16]}>
        {range(1, MOST_HEARTS).map(() => (
          <sprite spriteFrame={`${res}/heart`} />
        ))}
      </layout>
    </node>
    <TextButton name="start" text="开始" size={[220, 80]} autoGrey at={[0, -126]} onClick={call(Main, 'onClickStart')}>
      <sprite name="glow" spriteFrame="widgets/highlight" size={[246, 106]} active={false}>
        <Animation clips={[flicker(1.2)]} playOnLoad />
      </sprite>
    </TextButton>
    <node name="collect" active={false}>
      <TextButton name="get" text="领取" size={[220, 62]} at={[0, -78]} onClick={call(Main, 'onClickGet')} />
      <TextButton name="double" tone="gold" size={[220, 70]} at={[0, -158]} onClick={call(Main, 'onClickGetDouble')}>
        <Caption tone="gold" text="双倍" fontSize={30} at={[-60, 3]} />
        <Icon picture="theme/ticket" side={38} at={[-4, 3]} />
        <Caption name="price" tone="gold" fontSize={28} size={[78, 36]} anchor={LEFT} at={[20, 3]} />
      </TextButton>
    </node>
  </Board>
);

/**
 * Plain names and paths are mixed here: `progress/progressBar/label` reaches into the bar, and
 * `start/glow` into the button. Moving one of those nodes to another parent breaks its path even
 * if its name stays.
 */
export default (
  <blocker name="godOfWealth" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
    <Main
      p_progressBar="progress/progressBar"
      p_progressLb="progress/progressBar/label"
      p_scoreLb="pot"
      p_getDoublePriceLb="price"
      p_heartLyNode="heartRow"
      p_progressNode="progress"
      p_heartNode="hearts"
      p_getNode="collect"
      p_openNode="start"
      openBtnAnim="start/glow"
    />
    <Figure look={look} at={[-428, -50]} scale={1.08} />
    <Table />
    <Counter />
    <sprite spriteFrame={`${look}/look/title`} at={[-30, 232]} />
    <SignButton sign="help" at={[440, 256]} onClick={call(Main, 'onClickRule')} />
    <CloseButton at={[520, 256]} onClick={call(Main, 'onClickClose')} />
  </blocker>
);
