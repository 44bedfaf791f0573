/*
 * Gathers the views of event 345 and its operation types in one constant, and builds the request
 * that carries an operation with its value.
 */
import { request } from '@game/client/util/Components/turn/request';
import { viewsIn } from '@game/client/util/views/viewsIn';
import { Operation } from '@game/common/data/activity345';
import { buildProto, CmdCode } from '@game/common/proto';

/**
 * Ends in a slash, which the `slice` below cuts off again, so `viewsIn` gets the folder as
 * "fish/activity/345/prefabs".
 */
const Path = 'fish/activity/345/prefabs/';

export const Activity345ConstanVals = {
  Path,
  optType: Operation,
  ...viewsIn(Path.slice(0, -1), {
    RANK: { name: 'ACTIVITY345RANK', file: 'rank' },
    MERCHANT: { name: 'ACTIVITY345MERCHANT', file: 'merchant' },
    GIFT: { name: 'ACTIVITY345GIFT', file: 'gift' },
    SUPPLY: { name: 'ACTIVITY345SUPPLY', file: 'supply' },
    seaMonster: { name: 'ACTIVITY345SEAMONSTER', file: 'seaMonster' },
    Exchange: { name: 'Exchange', file: 'exchange' },
  }),
} as const;

export const operation = (type: Operation, optVal: number) =>
  request(CmdCode.DA_TAN_XIAN_OPT, buildProto.DaTanXianOptResp, buildProto.DaTanXianOptReq, { optType: type, optVal });
