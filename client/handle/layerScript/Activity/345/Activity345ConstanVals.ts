import { request } from '@game/client/util/Components/turn/request';
import { viewsIn } from '@game/client/util/views/viewsIn';
import { buildProto, CmdCode } from '@game/common/proto';

/** What the expedition's one command is asked for, and what its value means. */
enum optType {
  /** The day. */
  suplly = 1,
  /** The order's task. */
  merchantRefresh,
  merchantAward,
  /** The prop. */
  exchange,
  /** How many harpoons are offered. */
  seaMonster,
}

const Path = 'fish/activity/345/prefabs/';

export const Activity345ConstanVals = {
  Path,
  optType,
  ...viewsIn(Path.slice(0, -1), {
    RANK: { name: 'ACTIVITY345RANK', file: 'rank', singleton: true },
    MERCHANT: { name: 'ACTIVITY345MERCHANT', file: 'merchant', singleton: true },
    GIFT: { name: 'ACTIVITY345GIFT', file: 'gift', singleton: true },
    SUPPLY: { name: 'ACTIVITY345SUPPLY', file: 'supply', singleton: true },
    seaMonster: { name: 'ACTIVITY345SEAMONSTER', file: 'seaMonster', singleton: true },
    Exchange: { name: 'Exchange', file: 'exchange', singleton: true },
  }),
} as const;

export const operation = (type: optType, optVal: number) =>
  request(CmdCode.DA_TAN_XIAN_OPT, buildProto.DaTanXianOptResp, buildProto.DaTanXianOptReq, { optType: type, optVal });
