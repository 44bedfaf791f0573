/*
 * Lays out the page of activity 217: a slogan, a well with four item slots and a button that leads
 * on. The page script gets the row of slots by name, and each slot carries a script of its own for
 * its icon, name and tap.
 */
import { buttonSizes, Glow, Icon, Outlined, TextButton, Well } from '@game/assets/theme';
import { Activity217 } from '@game/client/handle/layerScript/Activity/217/Activity217';
import { Activity217ItemScript } from '@game/client/handle/layerScript/Activity/217/Activity217ItemScript';
import { Button, call } from '@game/engine';
import { COLUMN_WIDTH, COLUMN_X, ITEM_INFO, Poster, Slogan } from '../centre/parts/pages';

/**
 * Serves as the mapping function of Array.from and ignores its arguments, so the four slots are
 * alike, even in name, and start inactive.
 */
const Slot = () => (
  <node name="itemnode" size={[92, 120]} active={false}>
    <Activity217ItemScript labName="name" spr_icon="icon" />
    <Glow size={[116, 116]} at={[0, 14]} opacity={130} />
    <Icon side={84} at={[0, 14]}>
      <Button onClick={call(Activity217ItemScript, 'onBtnItem')} />
    </Icon>
    <Outlined name="name" size={[92, 30]} at={[0, -46]} />
  </node>
);

export default (
  <Poster type={217}>
    <Activity217 timeLab="time" roomLab="room" layItem="items" itemInfo={ITEM_INFO} />
    <Slogan name="room" />
    <Well size={[COLUMN_WIDTH, 140]} at={[COLUMN_X, -18]}>
      <layout name="items" gap={4}>
        {Array.from({ length: 4 }, Slot)}
      </layout>
    </Well>
    <TextButton
      name="go"
      text="立即前往"
      size={buttonSizes.large}
      at={[COLUMN_X, -142]}
      onClick={call(Activity217, 'onClickGo')}
    />
  </Poster>
);
