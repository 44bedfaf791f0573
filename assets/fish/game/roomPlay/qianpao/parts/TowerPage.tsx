/*
 * Lays out the tower page: three storeys on the left, the arena in the middle, the awards for
 * passing on the right and the action buttons below. QianPaoNewCoveWar drives it through the node
 * names it is given, and the buttons report back to it. Several states are built in advance and
 * hidden, so moving between them means switching nodes on and off.
 */
import { Purse } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Outlined, SignButton, TextButton, Title, Toast } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import {
  ADD_STAMINA,
  QianPaoNewCoveWar,
  TowerButton,
} from '@game/client/handle/Game/roomPlay/qianpao/QianPaoNewCoveWar';
import { call } from '@game/engine';
import { Board } from '../../parts/frames';
import { Arena } from './arena';
import { look, texture } from './look';

/**
 * Numbers both the storeys and the award cells, which is why the two name lists have the same
 * length.
 */
const FLOORS = [0, 1, 2];
/**
 * The key is checked against TowerButton when compiling, and its value is what clickBtnCb
 * receives.
 */
const press = (button: keyof typeof TowerButton) => call(QianPaoNewCoveWar, 'clickBtnCb', TowerButton[button]);

/**
 * Row 0 is the top storey, at 116 with scale 1.06; row 2 stands at -172 with 1.18, so the tower
 * widens towards its foot. It starts as not passed: the unlit picture and "nopass" show, while
 * "ta2" and "pass" are hidden. Both signs have a label "lv", so it must be looked up through its
 * parent.
 */
const Floor = ({ row }: { row: number }) => (
  <node name={`floor${row}`} at={[-340, 116 - row * 144]} scale={1.06 + row * 0.06}>
    <node name="ta">
      <sprite name="ta1" spriteFrame={texture('storey')} />
      <sprite name="ta2" spriteFrame={texture('litStorey')} active={false} />
    </node>
    <node name="state" at={[0, -40]}>
      <Toast name="pass" size={[104, 32]} active={false}>
        <Title name="lv" fontSize={24} />
      </Toast>
      <Toast name="nopass" size={[96, 30]}>
        <Outlined name="lv" fontSize={20} color={colors.foam} />
      </Toast>
    </node>
  </node>
);

/**
 * The text in adds tells clickAddPropCb which of the two goods to add. The plus sign at 70 sits on
 * the right edge of the purse, which is 140 wide.
 */
const Holding = ({ name, text, x, adds }: { name: string; text: string; x: number; adds: string }) => (
  <Purse name={name} at={[x, 194]} width={140}>
    <Outlined text={text} fontSize={18} at={[0, -32]} />
    <SignButton sign="plus" side={48} at={[70, 0]} onClick={call(QianPaoNewCoveWar, 'clickAddPropCb', adds)} />
  </Purse>
);

/**
 * The names go to the script from row 0 up, but the storeys are built from the bottom one, so an
 * upper storey comes later and lies over the roof below it. toReversed copies the list; reversing
 * FLOORS in place would also turn round the names and awards at the next build. "challengeBtn" and
 * "attack" share the same spot and both start hidden, so they should not be shown together.
 */
export const TowerPage = () => (
  <>
    <QianPaoNewCoveWar
      floorNode={FLOORS.map(row => `floor${row}`)}
      passAward={FLOORS.map(cell => `passAward${cell}`)}
      assets1="swordsHeld"
      assets2="staminaHeld"
      btnsNode="btns"
      bossNode="arena/boss"
      swords="arena/swords"
    />
    {FLOORS.toReversed().map(row => (
      <Floor row={row} />
    ))}
    <Arena at={[30, -14]} />
    <Holding name="swordsHeld" text="诛邪剑" x={-74} adds="0" />
    <Holding name="staminaHeld" text="体力" x={124} adds={ADD_STAMINA} />
    <Board look={look} size={[190, 494]} at={[372, -22]}>
      <Title text="通关奖励" at={[0, 210]} />
      <layout type="column" gap={14} anchor={[0.5, 1]} at={[0, 176]}>
        {FLOORS.map(cell => (
          <AwardCell name={`passAward${cell}`} side={124} dark />
        ))}
      </layout>
    </Board>
    <node name="btns" at={[30, -232]}>
      <node name="challengeBtn" active={false}>
        <Purse name="challengeCost" width={110} at={[-130, 0]} />
        <TextButton text="立即挑战" size={[210, 66]} at={[50, 0]} onClick={press('challenge')} />
      </node>
      <node name="attack" active={false}>
        <TextButton tone="blue" text="攻击1次" at={[-100, 0]} onClick={press('once')} />
        <TextButton tone="gold" text="攻击全部" at={[100, 0]} onClick={press('all')} />
      </node>
    </node>
  </>
);
