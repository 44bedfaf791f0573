/*
 * Draws one hero card of the melee from server data and switches it between states. initHeroInfo
 * fills the picture, name and level, setHeroState picks the matching child of "state", and the
 * health setters redraw the bar and can switch the card to DEATH themselves. Callers therefore set
 * the state before the health.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { PureUtils } from '@game/client/util/PureUtils';
import { open } from '@game/client/util/shorthands';
import type { SeasonSgldCard } from '@game/common/proto';
import { Button, type ClickEvent, Label, ProgressBar } from '@game/engine';
import { HeroStateEnum, SeasonLuanDouConfig } from '../SeasonLuanDouConfig';

/** What each state shows of the card's "state". */
const SHOWN = { [HeroStateEnum.NORMAL]: 'btn', [HeroStateEnum.FIGHT]: 'hp', [HeroStateEnum.DEATH]: 'death' };

/** A hero of the melee: to be trained, lined up or sent to fight. */
export class SeasonSanguoLuanDouHero extends WebsocketComponent {
  private _totalHp = 1;
  private _curHp = 0;
  private _data?: SeasonSgldCard;

  set HeroCurHp(health: number) {
    this._curHp = health;
    this.setHpFun();
  }

  set HeroTotalHp(health: number) {
    // The total goes first, because setting the current health redraws the bar against it.
    this._totalHp = health;
    this.HeroCurHp = health;
  }

  set HeroRp(isShown: boolean) {
    const dot = this.node.child('rp');
    if (dot) dot.active = isShown;
  }

  setHpFun(): void {
    const bar = this.node.get('state/hp', ProgressBar);
    // A total of 0 gives a progress of 0 instead of the NaN of 0/0. With 30 of 120 left, the bar
    // stands at 0.25.
    bar.progress = this._totalHp && this._curHp / this._totalHp;
    bar.node.get('hp', Label).string = `${this._curHp}/${this._totalHp}`;
    if (this._curHp <= 0) this.setHeroState(HeroStateEnum.DEATH);
  }

  clickCultCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // Until initHeroInfo has stored a card, a click opens nothing.
    if (this._data) open(SeasonLuanDouConfig.SubView.Cult, { heroID: this._data.id });
  }

  initHeroInfo(card: SeasonSgldCard): void {
    this._data = card;
    const { icon, name } = SeasonLuanDouConfig.getHeroInfoByID(card.id);
    if (icon) void PureUtils.setTargetByUrl({ url: icon, target: this.node.get('hero') }, this);
    this.node.get('name/name', Label).string = name;
    this.node.get('lvBg/lv', Label).string = String(card.lv);
  }

  setHeroState(state: HeroStateEnum): void {
    // FIGHT shows "hp" and DEATH shows "death", while NOTHING has no entry and passes undefined.
    showOnly(this.node.get('state'), (SHOWN as Partial<Record<HeroStateEnum, string>>)[state]);
    this.node.get('hero', Button).interactable = state !== HeroStateEnum.DEATH;
  }
}
