/*
 * Joins the shared boss notice to its handler, with NOTICE_NODES supplying the sprite names and
 * candidate frames.
 */
import { AzureBossEnterAndLeave } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonUI/AnimationComponents/notices';
import { BossNotice, NOTICE_NODES } from '../../parts/notices';

export default (
  <node name="bossStateChange">
    <AzureBossEnterAndLeave {...NOTICE_NODES} />
    <BossNotice />
  </node>
);
