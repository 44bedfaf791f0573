/*
 * Announces the coming boss, using the shared animated content with this room's hero, title and
 * top multiple.
 */
import { AzureBossComing } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonUI/AnimationComponents/notices';
import { BossComing } from '../../parts/notices';

export default (
  <node name="bossComing">
    <AzureBossComing />
    <BossComing room="AzureDragon" title="龙王即将降临" worth="1500" />
  </node>
);
