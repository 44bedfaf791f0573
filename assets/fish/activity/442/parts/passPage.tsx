/*
 * Builds the battle pass page: a free line and two paid lines of rewards, with their captions in a
 * column on the left. LineTrack takes three cells, one for each line, and PassLineCell in a cell
 * is told the names of the nodes it works on. The battle pass component handles the plus sign and
 * the unlock button.
 */
import { Icon, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity442BattlePass } from '@game/client/handle/layerScript/Activity/442/Activity442BattlePass';
import { PassLineCell } from '@game/client/handle/layerScript/Activity/kit/rows/PassLineCell';
import { call, type Children } from '@game/engine';
import { LineTrack, PassHead, TOKEN_PASS_NODES } from '../../kit/parts/pass';
import { BonusPlate } from './BonusCell';
import { look } from './look';

/**
 * Cells and captions both take their height from here, which keeps them level. The pitch of 117
 * leaves 5 between captions that are 112 high.
 */
const CELL_YS = [92, -25, -142];
/**
 * The order matters: slot 0 goes with due0 and claimed0, slot 1 with due1 and claimed1.
 */
const SLOTS = ['award', 'award1'];
/** Two of them fill a cell. */
const SLOT_SIDE = 54;

/**
 * The highlight is larger than the slot by 12 and lies behind it through its negative zIndex, so
 * only a rim of 6 shows. Highlight and tick start hidden.
 */
const Slot = ({ index, children }: { index: number; children?: Children }) => (
  <AwardCell name={SLOTS[index]} side={SLOT_SIDE}>
    <sprite
      name={`due${index}`}
      spriteFrame="widgets/highlight"
      size={[SLOT_SIDE + 12, SLOT_SIDE + 12]}
      zIndex={-1}
      active={false}
    />
    <Icon name={`claimed${index}`} picture="theme/tick" side={32} at={[7, -3]} active={false} />
    {children}
  </AwardCell>
);

/**
 * The names given to PassLineCell must match those made by Slot and BonusPlate. Two slots of 54
 * and a gap of 2 make a column 110 high. Only the second slot carries a lock, which starts hidden.
 */
const Cell = ({ y }: { y: number }) => (
  <node name="line" at={[0, y]}>
    <PassLineCell
      awards={SLOTS}
      selectEffects={['due0', 'due1']}
      collectMarks={['claimed0', 'claimed1']}
      suo1="lock"
      ext="ext"
    />
    <BonusPlate side={84} />
    <layout name="slots" type="column" gap={2}>
      <Slot index={0} />
      <Slot index={1}>
        <Icon name="lock" picture="theme/lock" side={24} at={[-22, 20]} active={false} />
      </Slot>
    </layout>
  </node>
);

const PaidLine = ({ line, text }: { line: number; text: string }) => (
  <Row look="chosen" size={[146, 112]} at={[-298, CELL_YS[line]]}>
    <Text text={text} fontSize={24} at={[0, 2]} />
    <Icon name={`lock${line}`} picture="theme/lock" side={34} at={[0, 42]} />
  </Row>
);

/**
 * The shared node names are spread first, and unlockBtn adds the name of the button that stands
 * above the captions.
 */
export const passPage = (
  <node name="pass">
    <Activity442BattlePass {...TOKEN_PASS_NODES} unlockBtn="unlock" />
    <PassHead look={look}>
      <SignButton sign="plus" side={38} at={[106, 1]} onClick={call(Activity442BattlePass, 'onAdd')} />
    </PassHead>
    <LineTrack
      look={look}
      cells={CELL_YS.map(y => (
        <Cell y={y} />
      ))}
    >
      <Row size={[146, 112]} at={[-298, CELL_YS[0]]}>
        <Text text="免费奖励" fontSize={24} />
      </Row>
      <PaidLine line={1} text="破阵战令" />
      <PaidLine line={2} text="凌霄战令" />
      <TextButton
        name="unlock"
        tone="gold"
        text="解锁战令"
        size={[142, 46]}
        at={[-298, 177]}
        onClick={call(Activity442BattlePass, 'onBuy')}
      />
    </LineTrack>
  </node>
);
