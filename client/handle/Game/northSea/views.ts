/*
 * Registers the views of this folder by key, each with its file and, where needed, its options and
 * the type of the data it opens with. The declaration at the end merges these keys into the shared
 * table of views, so callers elsewhere get them typed.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type {
  GameServerArenaPrizeResp,
  PowerBossOverRes,
  PowerBossPushInfo,
  PowerQGBeforeNotice,
} from '@game/common/proto';

export const views = viewsIn('fish/northSea', {
  NORTHSEAMONSTER: 'northSeaMain',
  NORTHSEAMONSTER_POWERTIPS: typed<{ buy?: PowerQGBeforeNotice; power?: GameServerArenaPrizeResp }>({
    file: 'additiveTips',
    stacks: true,
  }),
  NORTHSEAMONSTER_RESULTTIPS: typed<{ resp: PowerBossOverRes; powerBossPushInfo?: PowerBossPushInfo | null }>({
    file: 'northSeaMonsterResult',
    banEscKey: true,
  }),
  NORTHSEAMONSTER_STARTTIPS: 'startTips',
  NORTHSEAMONSTER_SELECT: 'northSeaMonsterSelect',
  NORTHSEAMONSTER_RULE: typed<string>('rule'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
