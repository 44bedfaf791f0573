/*
 * Builds the side button that leads to the VIP gifts, with a time label below its icon. The button
 * starts hidden, while the script sits on the parent node, which stays active and can show it
 * later.
 */
import { SideButton } from '@game/assets/fish/gameButton/parts/SideButton';
import { Digits } from '@game/assets/theme';
import { VipDailyGiftGameEntrance } from '@game/client/handle/layerScript/vipDailyGift/VipDailyGiftGameEntrance';
import { call } from '@game/engine';

export default (
  <node name="vipDailyGiftGameEntrance">
    <VipDailyGiftGameEntrance p_iconNode="vipGift" p_timeLb="time" />
    <SideButton
      name="vipGift"
      icon="fish/vipDailyGift/res/entrance"
      text="VIP特惠"
      active={false}
      onClick={call(VipDailyGiftGameEntrance, 'onClick')}
    >
      <Digits name="time" text="" tone="gold" fontSize={18} at={[0, -46]} />
    </SideButton>
  </node>
);
