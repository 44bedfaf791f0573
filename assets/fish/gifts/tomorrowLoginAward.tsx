/*
 * Shows a treasure panel with a headline picture, a row of awards and two buttons on one spot. The
 * script gets the template for an award cell and the two headline pictures, while the `awards`
 * layout starts empty. Both buttons call clickGetCb and differ in the TreasureButton value they
 * send.
 */
import { Icon, Outlined, Panel, Rays, Text, TextButton } from '@game/assets/theme';
import {
  TomorrowLoginAwardScript as Script,
  TreasureButton,
} from '@game/client/handle/layerScript/gifts/newcomer/TomorrowLoginAwardScript';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';

const ART = 'fish/gifts/packs/';
/**
 * Neither button sets a position, so with both active one would cover the other. Both start
 * inactive.
 */
const BUTTON = { size: [240, 68], active: false } as const;

const cell = (
  <sprite name="award" spriteFrame="theme/cell" size={[108, 108]}>
    <AwardIconComponent AwardBreak />
    <Icon side={82} at={[0, 6]} />
    <Outlined name="name" fontSize={24} at={[0, -36]} />
    <Text name="cnt" fontSize={22} size={[120, 28]} at={[0, -72]} />
  </sprite>
);

/**
 * `days` holds the headline for today first and the one for tomorrow second; the `headline` sprite
 * has no picture of its own.
 */
export default (
  <node name="tomorrowLoginAward">
    <Script temp={cell} title="headline" days={[`${ART}claimToday`, `${ART}claimTomorrow`]} />
    <DestroyUnLockPopViewList />
    <Panel title="启航宝藏" size={[760, 540]} onClose={call(Script, 'clickGoOnCb')} />
    <Rays size={[200, 200]} at={[-200, 116]} />
    <Icon picture={`${ART}treasure`} side={160} at={[-200, 116]} />
    <sprite name="headline" at={[90, 116]} />
    <layout name="awards" gap={16} at={[0, -36]} />
    <node name="btns" at={[0, -186]}>
      <TextButton
        name="tomorrow"
        tone="gold"
        text="明天再来"
        {...BUTTON}
        onClick={call(Script, 'clickGetCb', TreasureButton.tomorrow)}
      />
      <TextButton name="today" text="领取" {...BUTTON} onClick={call(Script, 'clickGetCb', TreasureButton.today)} />
    </node>
  </node>
);
