import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { LoginServerGameKindItemResp } from '@game/common/proto';

export const views = viewsIn('fish/smallGames', {
  SMLGAMELISTNODE: typed<LoginServerGameKindItemResp | undefined>('smlGameListNode'),
  BULLETEGOGOGOEXCHANGELAYER: 'bulletGogogoExchangeLayer',
  BULLETEGOGOGOLAYER: 'bulletGogogoLayer',
  EGGTWISTERLAYER: 'eggTwisterLayer',
  LOTTERYPROBABILITY: 'lotteryProbability',
  MONEYTREE: 'moneyTree',
  MONEYTREEAWARD: 'moneyTreeAward',
  MONEYTREERULE: 'moneyTreeRule',
  SGJBJRESULT: 'sgjBjResult',
  SGJRESULT: 'sgjResult',
  SGJRULE: 'sgjRule',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
