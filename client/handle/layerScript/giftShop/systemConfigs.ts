import { GiftExchangeConfigName, loadGiftExchange } from './GiftExchangeData';

export const systemConfigs = { [GiftExchangeConfigName]: loadGiftExchange };
