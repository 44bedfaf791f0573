import { Icon, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { Activity442BattlePass } from '@game/client/handle/layerScript/Activity/442/Activity442BattlePass';
import { PassLineCell } from '@game/client/handle/layerScript/Activity/kit/rows/PassLineCell';
import { call } from '@game/engine';
import { LineTrack, PassHead, TOKEN_PASS_NODES } from '../../kit/parts/pass';
import { BonusCell } from './BonusCell';
import { look } from './look';

const CELL_YS = [94, -26, -146];
const SIDE = 84;

const Cell = ({ y }: { y: number }) => (
  <BonusCell side={SIDE} at={[0, y]}>
    <PassLineCell awards={['award']} selectEffects={['due']} collectMarks={['claimed']} suo1="lock" ext="ext" />
    <sprite name="due" spriteFrame="widgets/highlight" size={[SIDE + 18, SIDE + 18]} active={false} />
    <Icon name="claimed" picture="theme/tick" side={46} at={[10, -4]} active={false} />
    <node name="lock" />
  </BonusCell>
);

const PaidLine = ({ line, text }: { line: number; text: string }) => (
  <Row look="chosen" size={[146, 112]} at={[-298, CELL_YS[line]]}>
    <Text text={text} fontSize={24} at={[0, 2]} />
    <Icon name={`lock${line}`} picture="theme/lock" side={34} at={[0, 42]} />
  </Row>
);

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
