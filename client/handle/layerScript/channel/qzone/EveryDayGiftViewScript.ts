/*
 * Claims the gift that a link of the host promises and explains a refusal in words that fit its
 * kind. The kind comes with the view's data; a VIP gift also needs the host's gift id, which gives
 * the level, and the host's consent before it is claimed. The shared steps of claiming and showing
 * lie in LinkGiftView, which calls back into the overrides here.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GiftType } from '@game/common/data/linkGifts';
import type { QQzoneDailyGiftResp } from '@game/common/proto';
import { bind, Label, Sprite } from '@game/engine';
import { LinkGiftView, refusalTip, releaseHall } from './LinkGiftView';

/**
 * The daily gift has no entry, so its title stays as the prefab has it.
 */
const TITLES: Partial<Record<GiftType, string>> = {
  [GiftType.festival]: 'jrlb',
  [GiftType.newcomer]: 'xslb',
  [GiftType.vip]: 'viplb',
};

/** The gift of each level, from level 1. */
const VIP_GIFT_IDS = [6501, 6502, 6503, 6504, 6505, 6506];
const COME_AGAIN = '明天请记得再来领取喔~';
const DAILY_TAKEN =
  '<color=#FFFF00>您今天已经领取过奖励！</c>\n<size=20>(记得明天继续到玩吧礼包中心领取新的礼包哦!)</size>';

/**
 * Kept apart from the table below because its text has to name the level.
 */
const VIP_TAKEN = 2003;
const VIP_REFUSALS: Partial<Record<number, string>> = {
  2002: '拉取礼包数据出错!',
  2006: '很遗憾，你的VIP特权已失效!\n点亮特权后重新领取。',
  2007: 'VIP等级不匹配，无法领取。',
  2008: '礼包已过期!\n请返回礼包中心核实后领取！',
};

function titledTip(title: 'wz_mrlb-2' | 'wz_viplb', str: string): void {
  void ResourceLoadUtil.openCustomTipsTwo({
    str,
    okCall: releaseHall,
    cannel: releaseHall,
    hideCannel: true,
    okSp: '/fish/common1/btn_common207x70',
    okTxSp: '/fish/common2/wz_qd',
    tipsSp: `/fish/common2/${title}`,
  });
}

/** The daily, festival, newcomer's and VIP gifts; its data says which. */
export class EveryDayGiftViewScript extends LinkGiftView {
  p_tips = bind(Label);
  p_bottomTips = bind(Label);
  p_title = bind(Sprite);

  private giftType = GiftType.daily;
  /** 0 for a link that names none. */
  private vipLevel = 0;

  protected get shelf() {
    return { cell: 'fish/qzone/qzonegift/everyDayGitItemView', scrollView: this.p_scrollview };
  }

  protected async begin(): Promise<void> {
    // A view opened without data is taken for the daily gift.
    const type = (this.giftType = PopDataLayer.of(this, ViewConstantVals.QQZONEEVERYDAYVIEW).data ?? GiftType.daily);
    if (TITLES[type]) void this.loadSpriteFrame(`fish/qzone/qzonegift/${TITLES[type]}`, this.p_title);
    this.p_bottomTips.node.active = type === GiftType.daily || type === GiftType.vip;
    // Other kinds are claimed straight away; only the VIP gift goes on to ask the host.
    if (type !== GiftType.vip) return this.claim(type);

    this.p_bottomTips.string = COME_AGAIN;
    // The place in the list gives the level: 6503 is at index 2, so the level is 3. An unknown id
    // gives -1 and thus 0.
    this.vipLevel = VIP_GIFT_IDS.indexOf(Number(await MySdk.ins.getQzoneGiftId())) + 1;
    await this.claimIfHostAgrees(type, code => this.explainVipRefusal(code));
  }

  protected override show(reply: QQzoneDailyGiftResp): Promise<void> {
    this.p_tips.string = reply.tips;
    return super.show(reply);
  }

  protected explainRefusal(tips: string): void {
    // The daily and VIP texts are fixed here; the other kinds show the server's own words.
    if (this.giftType === GiftType.daily) titledTip('wz_mrlb-2', DAILY_TAKEN);
    else if (this.giftType === GiftType.vip) this.explainVipRefusal(VIP_TAKEN);
    else refusalTip(tips);
  }

  private explainVipRefusal(code: number): void {
    // Level 0 is left out of the text, which then speaks of the VIP gift without a number.
    const taken = `<color=#FFFF00>你已经领取过VIP${this.vipLevel || ''}礼包</c>\n<size=20>${COME_AGAIN}</size>`;
    const text = code === VIP_TAKEN ? taken : VIP_REFUSALS[code];
    if (text) titledTip('wz_viplb', text);
  }
}
