import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';

export const UNRANKED = -1;
export const UNRANKED_TEXT = '未上榜';

/** A damage or a score, from the server's units. */
export const amountText = (amount: number): string => MathUtil.getNumStrKeepPointTwo(amount * PropmultManager.MultRate);

export const masked = (name: string): string => GameUtil.onDealNickNameAddStar(null, name);
