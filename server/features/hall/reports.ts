/*
 * Checks a report against the opposite seat, the known types, the longest text and the day's
 * earlier reports, then files it in a shared list of limited length. Each refusal is a reply with
 * a failReason and changes no state.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';

const TYPES = [0, 1, 2];
const LONGEST_TEXT = 100;
const KEPT = 200;

/** Takes a player's report about the one in the other seat. The latest are saved with the world. */
export const reports = feature('reports', ({ onSeat, state, shared }) => {
  const filed = shared((): object[] => []);
  const reportedBy = state((): number[] => [], { per: 'day' });

  const messages = { request: buildProto.ReportReq, reply: buildProto.ReportResp };
  onSeat(CmdCode.USER_REPORT, messages, ({ player, seat, request: { reportType, reportContent }, reply }) => {
    const other = seat.opposite?.player;
    if (!other) return reply({ failReason: '该玩家已离开房间' });
    if (!TYPES.includes(reportType) || reportContent.length > LONGEST_TEXT)
      return reply({ failReason: '举报内容有误' });
    if (reportedBy(player).includes(other.id)) return reply({ failReason: '您今天已举报过该玩家' });
    reportedBy(player).push(other.id);
    // push returns the new length, so the 201st report drops the oldest and 200 remain.
    if (filed().push({ by: player.id, about: other.id, reportType, reportContent }) > KEPT) filed().shift();
    reply({ success: 1 });
  });
});
