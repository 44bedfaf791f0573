/*
 * Dialog that says the room cards do not suffice and offers to buy more. Its icon path is built
 * from the same prop ID as the card icon on the creation screen, so both pictures change together.
 */
import { Icon, Outlined, TextButton } from '@game/assets/theme';
import { PrivateHouseTipsCard } from '@game/client/handle/layerScript/privateHouse/PrivateHouseTipsCard';
import { PropId } from '@game/common/data/props';
import { call } from '@game/engine';
import { HousePanel } from './parts/pieces';

export default (
  <node name="privateHouseTipsCardNum">
    <PrivateHouseTipsCard />
    <HousePanel title="房卡不足" onClose={call(PrivateHouseTipsCard, 'closeClick')}>
      <Icon picture={`fish/bag/icon/${PropId.HOUSE_CARD}`} side={104} at={[0, 88]} />
      <Outlined text="您的房卡不足，可前往商城购买" fontSize={26} at={[0, 0]} />
      <TextButton name="buy" tone="gold" text="购买" at={[0, -96]} onClick={call(PrivateHouseTipsCard, 'payClick')} />
    </HousePanel>
  </node>
);
