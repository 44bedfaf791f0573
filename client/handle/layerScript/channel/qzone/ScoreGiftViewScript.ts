/*
 * Claims the points gift by way of the base class: the host's exchange is asked first, and its
 * code 0 leads on to the server. A refusal from either side ends in the same kind of tip.
 */
import { GiftType } from '@game/common/data/linkGifts';
import { LinkGiftView, refusalTip } from './LinkGiftView';

const HOST_REFUSALS: Partial<Record<number, string>> = {
  2002: '拉取礼包数据出错',
  2003: '您当前兑换次数已达上限，请明日再来！',
  2005: '积分不足，无法兑换积分礼包',
  2008: '礼包已过期',
  2009: '您兑换积分礼包次数已达上限',
};

/** The gift that is paid with the host's points. */
export class ScoreGiftViewScript extends LinkGiftView {
  protected readonly explainRefusal = refusalTip;

  protected get shelf() {
    return { cell: 'fish/qzone/scoregift/scoreGitItemView', scrollView: this.p_scrollview };
  }

  protected begin(): Promise<void> {
    return this.claimIfHostAgrees(GiftType.score, code => refusalTip(HOST_REFUSALS[code] ?? '兑换失败，请稍后再试'));
  }
}
