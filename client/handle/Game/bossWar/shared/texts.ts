import { GameUtil } from '@game/client/util/GameUtil';

export const UNRANKED = -1;
export const UNRANKED_TEXT = '未上榜';

export const masked = (name: string): string => GameUtil.onDealNickNameAddStar(null, name);
