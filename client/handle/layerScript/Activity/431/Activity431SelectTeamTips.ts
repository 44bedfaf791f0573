/*
 * Lets the player fill the slots of a line-up and sends it in slot order. Crickets come from the
 * caller's data, from the picker through a notification, or by power from the first roster page,
 * and each way ends in refreshLeft, which redraws slots, button and total power. Confirming needs
 * every slot filled.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { open } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type JqczCuZhiPage, type JqczQuQuInfo } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label } from '@game/engine';
import { Activity431Config, type Slots } from './Act431Data';
import { Activity431HeroItem } from './Activity431HeroItem';

const { ViewConfig, ATTACKHEROCOUNT } = Activity431Config;

const emptySlots = (): Slots => Array.from({ length: ATTACKHEROCOUNT }, () => undefined);

/** Chooses the three crickets that fight, in their order. */
export class Activity431SelectTeamTips extends WebsocketComponent {
  p_powerLb = bind(Label);
  /** The button that names no slot fills the one that was edited last, and so says which. */
  p_addLb = bind(Label);
  slots = bindAll(Activity431HeroItem);

  private heroes = emptySlots();
  private edited = 0;
  private firstPage?: JqczCuZhiPage;

  override onLoad(): void {
    this.listen(CmdCode.JQCZ_CUZHI_PAGE, buildProto.JqczCuZhiPage, page => {
      // Answers for other pages are ignored, so the automatic choice draws on page 1 alone.
      if (page.index === 1) this.firstPage = page;
    });
    events.on(Activity431Config.Notify431SelctHero, this.notifySelectHero, this);
    this.fill(this.view.data?.data ?? []);
    this.sendLoginMsg(CmdCode.JQCZ_CUZHI_PAGE, buildProto.JqczCuZhiPageReq, { index: 1 });
  }

  onBattleAdd(_event: ClickEvent, slot: string): void {
    if (this.getAutoBanClick({ banClickInterval: 1 })) return;
    // Slots count from 0. The number is kept so that notifySelectHero knows where the picked
    // cricket belongs.
    this.edited = Number(slot);
    this.refreshLeft();
    open(ViewConfig.MyHeroSelect, { isBattleView: true, myBattleHeroData: this.heroes, selectId: this.edited });
  }

  onAdd(): void {
    if (this.getAutoBanClick({ banClickInterval: 1 })) return;
    open(ViewConfig.MyHeroSelect, { isBattleView: true, myBattleHeroData: this.heroes });
  }

  onAutoSelectHero(): void {
    if (this.getAutoBanClick({ banClickInterval: 1 }) || !this.firstPage) return;
    if (this.firstPage.datas.length === 0) return briefTip('没有战将，请前往捕获。');
    // A picker that is still open keeps the old places.
    this.heroes = emptySlots();
    // Powers 50, 90 and 70 are lined up as 90, 70, 50. Sorting a copy leaves the kept page in its
    // own order.
    this.fill(this.firstPage.datas.toSorted((a, b) => b.power - a.power));
  }

  onOk(): void {
    // Finds the lowest empty slot; if index 1 is empty, the message names number 2 and nothing is
    // sent.
    const gap = this.heroes.findIndex(hero => !hero);
    if (gap >= 0) return open(ViewConfig.TIPS, { str: `${gap + 1}号位置未选择英雄`, cancel: false });
    const id = this.heroes.map(hero => hero?.id ?? 0);
    this.sendLoginMsg(CmdCode.JQCZ_CUZHI_UPDATE_TEAM, buildProto.JqczUpdateTeamReq, { id });
    // Runs after the line-up has been sent, because the caller may start a fight with it at once,
    // as Activity431Trials does.
    this.view.data?.call?.();
    this.onClose();
  }

  onClose(): void {
    this.view.close();
  }

  private get view() {
    return PopDataLayer.of(this, ViewConfig.SLECTTEAM);
  }

  private notifySelectHero(hero?: JqczQuQuInfo): void {
    // A notification without a cricket leaves the slot as it is.
    if (hero) this.heroes[this.edited] = hero;
    this.refreshLeft();
  }

  private fill(heroes: readonly JqczQuQuInfo[]): void {
    // Fills from slot 0 upwards. Surplus crickets are cut off, and a shorter list leaves the
    // remaining slots untouched.
    heroes.slice(0, ATTACKHEROCOUNT).forEach((hero, slot) => (this.heroes[slot] = hero));
    this.refreshLeft();
  }

  private refreshLeft(): void {
    this.slots.forEach((slot, index) => slot.init(this.heroes[index]?.cid, this.heroes[index]?.curLevel));
    this.p_addLb.string = `选择${this.edited + 1}号`;
    this.p_powerLb.string = String(this.heroes.reduce((sum, hero) => sum + (hero?.power ?? 0), 0));
  }
}
