/*
 * Pairs the gift exchange's config name with the function that loads it.
 */
import { GiftExchangeConfigName, loadGiftExchange } from './NewGiftExchange/GiftExchangeData';

export const systemConfigs = { [GiftExchangeConfigName]: loadGiftExchange };
