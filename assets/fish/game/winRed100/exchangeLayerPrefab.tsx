/*
 * Lays out the exchange screen, with the balance and the way to the props on the left and a row
 * for each room on the right. Rows and the script's label paths are both generated from
 * ROOM_NAMES, so the index ties a room's name, node, labels and click argument together. The order
 * of that list therefore decides which room a click reports.
 */
import { CloseButton, colors, Digits, LEFT, Outlined, Text, TextButton } from '@game/assets/theme';
import { winRed100ExchangeLayer as ExchangeLayer } from '@game/client/handle/Game/winRed100/winRed100ExchangeLayer';
import { ROOM_NAMES } from '@game/common/data/rooms';
import { call } from '@game/engine';
import { CLOSE, Lacquer, RES } from './parts/look';

/**
 * Rows are 94 apart and 84 high, which leaves a gap of 10: index 0 lies at y 120 and index 3 at
 * -162. The three marks for current, open and used up occupy the same spot and all start hidden,
 * so one at a time is meant to be switched on.
 */
const RoomRow = ({ index }: { index: number }) => (
  <button
    name={`room${index}`}
    spriteFrame="theme/row"
    size={[490, 84]}
    at={[146, 120 - index * 94]}
    onClick={call(ExchangeLayer, 'onClickRoom', `${index}`)}
  >
    <Text text={ROOM_NAMES[index]} fontSize={30} anchor={LEFT} at={[-222, 0]} />
    <node name="displayNode" at={[-60, 0]} active={false}>
      <sprite spriteFrame={`${RES}packet`} scale={0.3} />
      <Text text="剩余" at={[54, 0]} />
      <Text name="left" fontSize={32} color="#c81826" anchor={LEFT} at={[84, 0]} />
    </node>
    <Text name="currentMark" text="当前所在" fontSize={24} color="#c81826" at={[168, 0]} active={false} />
    <sprite name="normalMark" spriteFrame="theme/button-go" size={[120, 52]} at={[168, 0]} active={false}>
      <Outlined text="前往" fontSize={26} at={[0, 2]} />
    </sprite>
    <Text name="runoutMark" text="已抽完" fontSize={24} color="#98806a" at={[168, 0]} active={false} />
  </button>
);

/**
 * Each row repeats the name left, so those labels need the full path from their room. The rate
 * text carries a {} placeholder and starts hidden, so the raw pattern does not show before it is
 * filled.
 */
export default (
  <node name="winRedExchangeLayer">
    <ExchangeLayer
      roomNodeList={ROOM_NAMES.map((_, index) => `room${index}`)}
      redPackLeftLabelList={ROOM_NAMES.map((_, index) => `room${index}/displayNode/left`)}
      moneyLabel="money"
      rateLabel="rate"
    />
    <Lacquer size={[880, 510]} />
    <sprite spriteFrame={`${RES}table`} size={[274, 370]} at={[-256, -21]}>
      <sprite spriteFrame={`${RES}coins`} at={[0, 128]} />
      <Outlined text="红包余额(元)" fontSize={24} at={[0, 62]} />
      <Digits name="money" tone="gold" fontSize={64} size={[230, 72]} at={[0, 4]} />
      <Outlined
        name="rate"
        text="1元可换价值{}绿钻的道具"
        fontSize={20}
        color={colors.gold}
        size={[250, 26]}
        at={[0, -60]}
        active={false}
      />
      <TextButton
        name="spend"
        text="兑换道具"
        tone="gold"
        at={[0, -126]}
        onClick={call(ExchangeLayer, 'onClickExchange')}
      />
    </sprite>
    {ROOM_NAMES.map((_, index) => (
      <RoomRow index={index} />
    ))}
    <CloseButton name="close-purple" at={[416, 208]} onClick={CLOSE} />
  </node>
);
