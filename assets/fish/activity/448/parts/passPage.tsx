/*
 * Lays out the battle pass of activity 448: a track of levels, each with four awards in a column,
 * beside the headings of the free line and the two paid ones. The same list of heights places
 * awards and headings, so they stay level. Touches on awards, the plus sign and the purchase nodes
 * all go to one pass script.
 */
import { Icon, Row, SignButton, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { Activity448BattlePass } from '@game/client/handle/layerScript/Activity/448/Activity448BattlePass';
import { PassLineCell } from '@game/client/handle/layerScript/Activity/kit/rows/PassLineCell';
import { call } from '@game/engine';
import { LineTrack, PassHead, TOKEN_PASS_NODES } from '../../kit/parts/pass';
import { look } from './look';

const CELL_YS = [107, 19, -69, -157];
/**
 * The highlight and the touch area grow from this: 92 and 82. The touch area stays below the row
 * step of 88, so neighbouring buttons don't overlap.
 */
const SIDE = 74;

/** One award of a level. A touch claims all, or leads to what unlocks the award. */
const Cell = ({ y, zIndex }: { y: number; zIndex: number }) => (
  <node name="line" at={[0, y]} zIndex={zIndex}>
    <PassLineCell awards={['award']} selectEffects={['due']} collectMarks={['claimed']} suo1="lock" />
    <AwardCell side={SIDE} />
    <sprite name="due" spriteFrame="widgets/highlight" size={[SIDE + 18, SIDE + 18]} active={false} />
    <Icon name="claimed" picture="theme/tick" side={46} at={[10, -4]} active={false} />
    {/* The lock belongs to the line's second award, which is the cell below. */}
    <Icon name="lock" picture="theme/lock" side={26} at={[-SIDE / 2 + 6, -55]} active={false} />
    {/* The button lies above the award, which would else take the touch and describe itself. */}
    <button
      name="btn"
      size={[SIDE + 8, SIDE + 8]}
      dips={false}
      onClick={call(Activity448BattlePass, 'onItemBtnClick')}
    />
  </node>
);

const PaidLine = ({ line, text, y, height }: { line: number; text: string; y: number; height: number }) => (
  <Row look="chosen" size={[146, height]} at={[-298, y]}>
    <Text text={text} fontSize={22} at={[8, 20]} />
    <Icon name={`lock${line}`} picture="theme/lock" side={26} at={[-54, 20]} />
    <BuyButton name={`buy${line}`} icon="theme/ticket" size={[130, 44]} at={[0, -16]} />
  </Row>
);

/**
 * Cells get a falling zIndex, 4 down to 1, because a lock hangs 55 below its own cell's centre and
 * reaches into the next one, which would otherwise cover it. The second paid heading is centred
 * between rows three and four at -113, and its height of 172 spans both.
 */
export const passPage = (
  <node name="pass">
    <Activity448BattlePass {...TOKEN_PASS_NODES} buyBtns={['buy1', 'buy2']} />
    <PassHead look={look}>
      <SignButton sign="plus" side={38} at={[106, 1]} onClick={call(Activity448BattlePass, 'onAdd')} />
    </PassHead>
    <LineTrack
      look={look}
      cells={CELL_YS.map((y, index) => (
        <Cell y={y} zIndex={CELL_YS.length - index} />
      ))}
    >
      <Row size={[146, 84]} at={[-298, CELL_YS[0]]}>
        <Text text="免费奖励" fontSize={24} />
      </Row>
      <PaidLine line={1} text="花朝战令" y={CELL_YS[1]} height={84} />
      <PaidLine line={2} text="百花战令" y={(CELL_YS[2] + CELL_YS[3]) / 2} height={172} />
    </LineTrack>
  </node>
);
