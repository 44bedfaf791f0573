/*
 * Shows the two rooms as doors side by side, each with its hero, price, VIP limit and an info
 * button. Both come from one component, and the room's name ties everything together: it selects
 * the texts and pictures, names the node and completes the handler's method names. The panel's
 * handler receives paths into both doors.
 */
import { Float } from '@game/assets/fish/room/parts/motion';
import {
  Caption,
  colors,
  Digits,
  Icon,
  LEFT,
  Outlined,
  RIGHT,
  SignButton,
  Title,
  Toast,
  tones,
} from '@game/assets/theme';
import { FourSymbolsEnterance } from '@game/client/handle/Game/roomPlay/fourSymbols/FourSymbolsEnterance';
import { SYMBOL_ROOMS } from '@game/common/data/fourSymbols';
import { priceInWords } from '@game/common/data/rooms';
import { call } from '@game/engine';
import { DOOR_SIZE, RES, type RoomName, ROOMS } from './parts/look';

/**
 * For AzureDragon the clicks go to onClickEnterAzureDragon and onClickAzureDragonInfo, so a
 * renamed room needs renamed methods and pictures. The x position also sets the hero's floating
 * period: 2.756 s at -244 and 3.244 s at 244, which keeps the two out of step. The info button is
 * a sibling of the door, not part of its button.
 */
function Door({ room, x }: { room: RoomName; x: number }) {
  const { title, promise, tone } = ROOMS[room];
  return (
    <node name={room} at={[x, -30]}>
      <button name="door" size={DOOR_SIZE} onClick={call(FourSymbolsEnterance, `onClickEnter${room}`)}>
        <sprite spriteFrame={`${RES}door${room}`} />
        <sprite name="hero" spriteFrame={`${RES}hero${room}`} at={[0, 76]} scale={0.92}>
          <Float y={76} seconds={3 + x / 1000} />
        </sprite>
        <sprite spriteFrame={`${RES}ribbon`} size={[340, 112]} at={[0, -74]} />
        <Title text={title} fontSize={46} at={[0, -46]} />
        <Outlined text={promise} fontSize={22} outline={tones[tone].edge} at={[0, -84]} />
        <Outlined text={priceInWords(SYMBOL_ROOMS[room])} fontSize={20} color={colors.gold} at={[0, -112]} />
        <sprite name="open" spriteFrame="theme/button-go" size={[190, 64]} at={[0, -160]}>
          <Caption tone="go" text="进入" fontSize={30} at={[0, 3]} />
        </sprite>
        <sprite name="notOpen" spriteFrame="theme/button-grey" size={[190, 64]} at={[0, -160]}>
          <Icon picture="theme/lock" side={30} at={[-62, 4]} />
          <Caption tone="grey" text="暂未开放" fontSize={26} at={[16, 3]} />
        </sprite>
        <Toast size={[132, 34]} at={[-102, 174]}>
          <Outlined text="VIP≥" fontSize={20} color={colors.gold} anchor={RIGHT} at={[18, 0]} />
          <Digits name="vip" tone="gold" fontSize={24} anchor={LEFT} at={[22, 0]} />
        </Toast>
      </button>
      <SignButton name="info" sign="help" at={[146, 170]} onClick={call(FourSymbolsEnterance, `onClick${room}Info`)} />
    </node>
  );
}

/**
 * "open" and "notOpen" occupy the same spot in a door, so the handler gets both in order to show
 * one of them. The "toast" step in the VIP paths is the node that Toast makes.
 */
export default (
  <node name="fourSymbolsPanel">
    <FourSymbolsEnterance
      vipLimitAzureDragon="AzureDragon/door/toast/vip"
      vipLimitRoseFinch="RoseFinch/door/toast/vip"
      AzureDragonOpen="AzureDragon/door/open"
      AzureDragonNotOpen="AzureDragon/door/notOpen"
      RoseFinchOpen="RoseFinch/door/open"
      RoseFinchNotOpen="RoseFinch/door/notOpen"
    />
    <Door room="AzureDragon" x={-244} />
    <Door room="RoseFinch" x={244} />
  </node>
);
