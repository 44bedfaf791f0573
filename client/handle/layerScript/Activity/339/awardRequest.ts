import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';

/** One command serves the makes, the tasks and the dinner, so the reply says what it answers. */
export const awardRequest = (dayId: number, awardType: number) =>
  request(
    CmdCode.YING_DA_NIAN_AWARD,
    buildProto.YingDaNianAwardResp,
    buildProto.YingDaNianAwardReq,
    { dayId, awardType },
    { isOwn: reply => reply.dayId === dayId && reply.awardType === awardType },
  );
