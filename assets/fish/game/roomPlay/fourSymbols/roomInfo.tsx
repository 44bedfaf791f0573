/*
 * Shows the details of one room: its picture at the left, and its VIP limit, special drops and
 * rules at the right, with a button to enter. The handler receives both rooms' pictures and a
 * prefab for the drop cells.
 */
import { Icon, LEFT, Panel, Paragraph, pictureFont, Text, TextButton, Title } from '@game/assets/theme';
import { FourSymbolsRoomInfo } from '@game/client/handle/Game/roomPlay/fourSymbols/FourSymbolsRoomInfo';
import { call } from '@game/engine';
import { RES, type RoomName, ROOMS } from './parts/look';

/** The label's text is "gz" and the least VIP level. */
const VIP = pictureFont({ g: 'VIP', z: '≥' }, 'display');
/**
 * Left edge shared by the headings, drops and rules, clear of the picture beside them.
 */
const X = -84;

/**
 * Both rooms' pictures use the same position, so one has to be hidden while the other shows. The
 * room's name is the path the handler gets.
 */
const Art = ({ room }: { room: RoomName }) => (
  <node name={room} at={[-268, -18]} scale={0.84}>
    <sprite spriteFrame={`${RES}door${room}`} />
    <sprite spriteFrame={`${RES}hero${room}`} at={[0, 50]} />
    <sprite spriteFrame={`${RES}ribbon`} size={[340, 70]} at={[0, -140]} />
    <Title text={ROOMS[room].title} fontSize={50} at={[0, -140]} />
  </node>
);

const Heading = ({ text, y }: { text: string; y: number }) => (
  <Text text={text} fontSize={26} color="#d2521b" anchor={LEFT} at={[X, y]} />
);

/**
 * The rule text is anchored at its top left, so it runs down from -16 to -162, and the button's
 * top edge at -173 stays just below it.
 */
export default (
  <node name="roomInfo">
    <FourSymbolsRoomInfo
      itemContentNode="drops"
      qlNode="AzureDragon"
      fhNode="RoseFinch"
      itemPrefab={
        <sprite name="drop" spriteFrame="theme/cell" size={[76, 76]}>
          <Icon name="sp" side={64} />
        </sprite>
      }
    />
    <Panel title="房间介绍" onClose={call(FourSymbolsRoomInfo, 'onClickClose')} />
    <Art room="AzureDragon" />
    <Art room="RoseFinch" />
    <Heading text="进入条件" y={180} />
    <Text name="vip" font={VIP} fontSize={26} anchor={LEFT} at={[X + 124, 180]} />
    <Heading text="特殊掉落" y={132} />
    <layout name="drops" gap={10} anchor={LEFT} at={[X, 72]} />
    <Heading text="玩法规则" y={6} />
    <Paragraph
      name="rule"
      fontSize={20}
      align="left"
      verticalAlign="top"
      wrap
      anchor={[0, 1]}
      size={[496, 146]}
      at={[X, -16]}
    />
    <TextButton
      name="enter"
      text="进入房间"
      size={[220, 66]}
      at={[164, -206]}
      onClick={call(FourSymbolsRoomInfo, 'onClickEnter')}
    />
  </node>
);
