/*
 * Offers three weapons as buttons in a small panel and reports the chosen position to the handler.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Card, Icon, Outlined, panelSizes } from '@game/assets/theme';
import { AzureWeaponChoice } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonUI/AnimationComponents/notices';
import { PropId } from '@game/common/data/props';
import { call } from '@game/engine';
import { look } from '../parts/look';

/**
 * The order matters: a click sends the index as a string, "0" to "2", and not the prop id, which
 * here only picks the icon. Reordering the entries changes what each index means to the handler.
 */
const WEAPONS = [
  ['锁定', PropId.LOCK],
  ['定屏', PropId.FREEZE],
  ['弹头', PropId.GOLD_MISSILE],
] as const;

export default (
  <node name="weaponChoice">
    <AzureWeaponChoice />
    <EventPanel look={look} title="选择武器" size={panelSizes.small}>
      {WEAPONS.map(([name, id], index) => (
        <button
          name={`choice${index}`}
          size={[160, 220]}
          at={[176 * (index - 1), 0]}
          onClick={call(AzureWeaponChoice, 'onClick', String(index))}
        >
          <Card tone="teal" size={[160, 220]} />
          <Icon picture={`fish/bag/icon/${id}`} side={110} at={[0, 26]} />
          <Outlined text={name} fontSize={30} at={[0, -66]} />
        </button>
      ))}
    </EventPanel>
  </node>
);
