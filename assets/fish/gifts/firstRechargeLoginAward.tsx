/*
 * Greets the player with the daily reward that follows a first recharge, in the frame that
 * Greeting supplies.
 */
import { Icon, Outlined } from '@game/assets/theme';
import { FirstRechargeLoginAward } from '@game/client/handle/layerScript/gifts/firstCharge/FirstRechargeLoginAward';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { AMOUNT_FONT, Greeting, GREETING_FIELDS } from './parts/Greeting';

/**
 * Five cells are made and all start hidden, so up to five awards can be shown. They share the name
 * "award" and can be told apart only by their order.
 */
export default (
  <node name="firstRechargeLoginAward">
    <FirstRechargeLoginAward {...GREETING_FIELDS} />
    <DestroyUnLockPopViewList />
    <Greeting title="首充每日奖励" picture="firstCharge">
      {Array.from({ length: 5 }, () => (
        <sprite name="award" spriteFrame="theme/cell" size={[112, 112]} active={false}>
          <AwardIconComponent AwardBreak />
          <Icon side={84} at={[0, 8]} />
          <Outlined name="cnt" font={AMOUNT_FONT} fontSize={26} at={[0, -38]} />
        </sprite>
      ))}
    </Greeting>
  </node>
);
