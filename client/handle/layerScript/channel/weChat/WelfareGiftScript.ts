/*
 * Shows one fixed text, chosen by the page type in the data that the opener passes along.
 */
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Component, Label } from '@game/engine';
import { Welfare, type WelfarePage } from './welfare';

/**
 * The Record type demands a text for each page, so a value added to Welfare won't compile until it
 * has its line here.
 */
const TEXTS: Readonly<Record<WelfarePage, string>> = {
  [Welfare.collect]: '点击右上角的“···”，把游戏添加到“我的小程序”，以后一点就能出海。',
  [Welfare.follow]: '关注官方公众号，礼包码和活动消息第一时间送到。',
  [Welfare.freeDraw]: '免费抽奖次数已恢复，请前往官方公众号的“福利”菜单抽取。',
  [Welfare.authorize]: '授权登录信息后，公众号里的福利才能送到您的账号。',
};

/** Tells where WeChat players find gifts while payment is closed to them. */
export class WelfareGiftScript extends Component {
  p_text = bind(Label);

  override onLoad(): void {
    this.p_text.string = TEXTS[PopDataLayer.of(this, ViewConstantVals.WEFLAREGIFT).data.type];
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }
}
