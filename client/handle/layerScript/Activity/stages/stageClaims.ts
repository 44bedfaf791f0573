/*
 * Reads a stage's goods in the common award shape and builds the request that claims them. Missing
 * goods become an empty list.
 */
import { request } from '@game/client/util/Components/turn/request';
import { SUPPLEMENT } from '@game/common/data/centre';
import { type ActivityAwardRow, type Award, buildProto, CmdCode, type Draft } from '@game/common/proto';
import type { LoginServerExecuteActivityReq } from '@game/common/proto';

export const goodsOf = ({ goods }: ActivityAwardRow): Award[] =>
  (goods?.item ?? []).map(({ itemId, count }) => ({ id: itemId, count }));

/** The reply names no goods, so a claim brings those that its page has listed. */
export const stageClaim = (body: Draft<LoginServerExecuteActivityReq>, goods: readonly Award[]) =>
  request(
    CmdCode.LOGIN_SERVER_ACTIVITY_EXECUTE,
    buildProto.LoginServerExecuteActivityResp,
    buildProto.LoginServerExecuteActivityReq,
    body,
    {
      // A supplement is recognised by the reply's `prize`, and another claim by its activity id,
      // which the reply spells `activitiId`.
      isOwn: ({ activitiId, prize }) =>
        body.stage === SUPPLEMENT ? prize === SUPPLEMENT : activitiId === body.activeid,
      awardsOf: () => goods,
    },
  );
