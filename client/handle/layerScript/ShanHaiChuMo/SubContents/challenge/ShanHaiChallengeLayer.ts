/*
 * Passes each challenge page on to the boss panel and the ranking panel, so that both show the
 * same reply. The page itself is chosen by the sub-content index, which also looks up the message
 * entry for it.
 */
import type { ShanHaiBossPageResp } from '@game/common/proto';
import { bind } from '@game/engine';
import { ShanHaiSubContentIndex, ShanHaiSubMsgMap } from '../../ShanHaiConstanVals';
import { ShanHaiSubContent } from '../../ShanHaiSubContent';
import { ShanHaiChallengeBoss } from './ShanHaiChallengeBoss';
import { ShanHaiChallengeRank } from './ShanHaiChallengeRank';

export class ShanHaiChallengeLayer extends ShanHaiSubContent<ShanHaiBossPageResp> {
  p_boss = bind(ShanHaiChallengeBoss);
  p_rank = bind(ShanHaiChallengeRank);
  override subIndex = ShanHaiSubContentIndex.Challenge;

  protected page = ShanHaiSubMsgMap[ShanHaiSubContentIndex.Challenge];

  protected initView(page: ShanHaiBossPageResp): void {
    this.p_boss.reloadData(page);
    this.p_rank.reloadData(page);
  }
}
