/*
 * Builds the node that shows the rose finch's arrival and departure notices, wiring the handler to
 * the shared notice's nodes.
 */
import { RoseFinchEnterAndLeave } from '@game/client/handle/Game/roomPlay/fourSymbols/rosefinch/notices';
import { BossNotice, NOTICE_NODES } from '../parts/notices';

export default (
  <node name="bossNotice">
    <RoseFinchEnterAndLeave {...NOTICE_NODES} />
    <BossNotice />
  </node>
);
