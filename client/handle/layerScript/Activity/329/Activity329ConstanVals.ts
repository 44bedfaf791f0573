import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode } from '@game/common/proto';
import { views } from './views';

export const Activity329ViewConstantVals = { MAIN: views.ACTIVITY_329 };

export enum Activity329SubContentIndex {
  /** The gifts for continuous logins. */
  LDNHL,
  /** The welfare tasks. */
  FLRW,
  /** The rebate on spent coupons. */
  CZDFL,
  GIFT,
}

const { LDNHL, FLRW, CZDFL, GIFT } = Activity329SubContentIndex;

export const Activity329SubMsgMap = {
  [LDNHL]: { cmdCode: CmdCode.SAN_CHONG_LI_LIAN_DENG_PAGE, resp: buildProto.SanChongLiLianDengPageResp },
  [FLRW]: { cmdCode: CmdCode.SAN_CHONG_LI_TASK_PAGE, resp: buildProto.SanChongLiTaskPageResp },
  [CZDFL]: { cmdCode: CmdCode.SAN_CHONG_LI_FAN_LI_PAGE, resp: buildProto.SanChongLiFanLiPageResp },
  [GIFT]: { cmdCode: CmdCode.SAN_CHONG_LI_LIBAO_PAGE, resp: buildProto.SanChongLiLibaoPageResp },
};

/** The red points' keys, by tab. */
export const Activity329RedType = {
  [LDNHL]: 'ACT_329:rp1',
  [FLRW]: 'ACT_329:rp2',
  [CZDFL]: 'ACT_329:rp3',
  [GIFT]: 'ACT_329:rp4',
};

export const Activity329Config = { ACTIVITY_CODE: 329 } as const;

/** All claims of the event travel by one command. What `aid` names depends on the `Claim`. */
export const claimOf = (tagType: number, aid: number) =>
  request(
    CmdCode.SAN_CHONG_LI_AWARD,
    buildProto.SanChongLiAwardResp,
    buildProto.SanChongLiAwardReq,
    { tagType, aid },
    { isOwn: reply => reply.tagType === tagType },
  );
