/*
 * Builds the storage tab, where bombs and feathers are combined into the thunder shown in the
 * middle. The two materials stand in mirrored columns, 256 units either side of the centre, and
 * the buttons call the storage handler directly. The handler gets its texts and icons by path, and
 * the paired ones as arrays in the order bomb, feather. That order comes from `both`, which turns
 * '/cell/icon' into 'bomb/cell/icon' and 'feather/cell/icon', so the node names must keep to this
 * pattern.
 */
import {
  Cell,
  colors,
  Digits,
  Icon,
  LEFT,
  Outlined,
  Paragraph,
  RIGHT,
  Row,
  SignButton,
  Text,
  TextButton,
} from '@game/assets/theme';
import { RoseFinchWeaponStorage as Storage } from '@game/client/handle/Game/roomPlay/fourSymbols/rosefinch/RoseFinchWeaponStorage';
import { Animation, call, type Clip } from '@game/engine';
import { look, res } from './look';

/**
 * A full turn in 24 seconds is 15 degrees a second, and since -360 looks the same as 0 the loop
 * shows no jump.
 */
const TURN: Clip = { name: 'turn', seconds: 24, loop: true, nodes: { '.': { angle: [0, -360] } } };
const SLOT_X = 256;
const both = (path: string) => ['bomb', 'feather'].map(material => `${material}${path}`);

/**
 * Shows how many of a material the player owns. The name has to be the material followed by
 * `Owned`, because both('Owned/icon') builds its paths that way.
 */
const Owned = ({ name, x }: { name: string; x: number }) => (
  <node name={name} at={[x, -106]}>
    <Icon side={44} at={[-72, 0]} />
    <Text name="count" anchor={LEFT} at={[-44, 0]} />
  </node>
);

/**
 * The thunder icon lies beside the ring, not inside it, because the ring's clip turns the whole
 * node and would turn the icon too. In the bomb column `held` is anchored on its right and
 * `needed` on its left, so longer numbers grow away from the slash and it stays centred.
 */
export const StoragePage = () => (
  <node name="storage">
    <Storage
      p_godThunderIcon="thunder"
      p_godThunderLb="most"
      p_godBomTotalLb="bomb/held"
      p_godBomNeedLb="bomb/needed"
      p_featherLb="feather/added"
      p_probabilityLb="rate"
      p_myGodNum="bombOwned/count"
      p_myFeatherNum="featherOwned/count"
      p_synthesisRuleTips="tips"
      p_synthesisPropIconAry={both('/cell/icon')}
      p_synthesisPropNameAry={both('/name')}
      p_myPropIconAry={both('Owned/icon')}
    />
    <sprite spriteFrame={`${look}/look/band`} size={[744, 306]} at={[0, 81]} />
    <sprite spriteFrame={`${res}/ring`} at={[0, 92]}>
      <Animation clips={[TURN]} playOnLoad />
    </sprite>
    <Icon name="thunder" side={116} at={[0, 92]} />
    <Outlined text="朱雀神雷" fontSize={30} color="#ffe680" outline="#4a0810" at={[0, 204]} />
    <Outlined name="most" fontSize={26} outline="#4a0810" at={[0, -40]} />
    <node name="bomb" at={[-SLOT_X, 116]}>
      <Outlined name="name" fontSize={26} outline="#4a0810" at={[0, 82]} />
      <Cell name="cell" side={112} />
      <Digits name="held" tone="gold" fontSize={30} anchor={RIGHT} at={[-10, -82]} />
      <Digits text="/" fontSize={30} at={[0, -82]} />
      <Digits name="needed" fontSize={30} anchor={LEFT} at={[10, -82]} />
      <TextButton
        name="makeBombs"
        text="去合成"
        tone="gold"
        size={[140, 52]}
        at={[0, -140]}
        onClick={call(Storage, 'onClickGodBomSynthesis')}
      />
    </node>
    <node name="feather" at={[SLOT_X, 116]}>
      <Outlined name="name" fontSize={26} outline="#4a0810" at={[0, 82]} />
      <Cell name="cell" side={112} />
      <Outlined name="added" fontSize={30} outline="#4a0810" at={[0, -82]} />
      <SignButton
        name="fewer"
        sign="minus"
        side={54}
        at={[-44, -140]}
        onClick={call(Storage, 'onClickReduceFeather')}
      />
      <SignButton name="more" sign="plus" side={54} at={[44, -140]} onClick={call(Storage, 'onClickAddFeather')} />
    </node>
    <Owned name="bombOwned" x={-SLOT_X} />
    <Owned name="featherOwned" x={SLOT_X} />
    <Text name="rate" fontSize={30} color="#d2321b" at={[0, -106]} />
    <Row size={[744, 98]} at={[0, -185]}>
      <Paragraph name="tips" fontSize={20} color={colors.faded} anchor={LEFT} size={[480, 0]} at={[-352, 0]} />
      <TextButton
        name="compose"
        text="合成神雷"
        size={[200, 68]}
        at={[256, 0]}
        onClick={call(Storage, 'onClickSynthesisRoseFinch')}
      />
    </Row>
  </node>
);
