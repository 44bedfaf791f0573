/*
 * Registers the small games' views with the data types of the typed ones, and merges them into
 * ViewTable. LOTTERYPROBABILITY takes the description as a raw string, which listProbabilities
 * parses; RunLightScript closes MONEYTREEAWARD when its clip ends.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { LoginServerGameKindItemResp } from '@game/common/proto';
import type { ExchangeOffer } from '../DragonTreasure/ExchangeFrameScript';

export const views = viewsIn('fish/smallGames', {
  SMLGAMELISTNODE: typed<LoginServerGameKindItemResp | undefined>('smlGameListNode'),
  BULLETEGOGOGOEXCHANGELAYER: typed<ExchangeOffer, number>('bulletGogogoExchangeLayer'),
  BULLETEGOGOGOLAYER: 'bulletGogogoLayer',
  EGGTWISTERLAYER: 'eggTwisterLayer',
  LOTTERYPROBABILITY: typed<string>('lotteryProbability'),
  MONEYTREE: 'moneyTree',
  MONEYTREEAWARD: typed<{ score: number }>('moneyTreeAward'),
  MONEYTREERULE: typed<{ rule: string }>('moneyTreeRule'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
