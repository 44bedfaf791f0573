/*
 * Lets the player choose with a slider how many manuals to spend on one hero, and shows the
 * experience and levels they would bring. The main page supplies the stock, the experience needed
 * per level and the heroes' cards; initView sets the slider from it, and slider changes come back
 * through setTipsInfo, which stores the count that a training sends. After a training the page is
 * asked for again, so the stock on display follows the server.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { SlidePlus } from '@game/client/util/Components/buttons/SlidePlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ask, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type SeasonSgldMainPage } from '@game/common/proto';
import { bind, Button, type ClickEvent, events, Label, Node } from '@game/engine';
import { SeasonLuanDouConfig } from '../SeasonLuanDouConfig';

/** Trains a hero of the melee with the manuals that the player has. */
export class SeasonCult extends WebsocketComponent {
  award = bind(AwardIconComponent);
  slide = bind(SlidePlus);
  heroName = bind(Label);
  exp = bind(Label);
  lv = bind(Label);
  /** "maxTips" or "desc". */
  state = bind(Node);

  private _data?: SeasonSgldMainPage;
  private _heroID = -1;
  private _curCount = 0;

  override onLoad(): void {
    // Read before the page is listened for, since initView looks up the hero by this id.
    this._heroID = PopDataLayer.of(this, SeasonLuanDouConfig.SubView.Cult).data?.heroID ?? this._heroID;
    events.on(SlidePlus.SLIDE_CHANGE_EVENT, this.setTipsInfo, this);
    this.listen(CmdCode.SEASON_SGLD_MAIN_PAGE, buildProto.SeasonSgldMainPage, this.initView);
    ask(CmdCode.SEASON_SGLD_MAIN_PAGE);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  clickCultCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (!this._data) return undefined;
    if (this.held < this._curCount) return tell('道具数量不足');
    const training = { cardId: this._heroID, count: this._curCount };
    const { SEASON_SGLD_DEVELOP, SEASON_SGLD_MAIN_PAGE, SEASON_PAGE } = CmdCode;
    void playTurn(
      this,
      request(SEASON_SGLD_DEVELOP, buildProto.SeasonSgldDevelopRes, buildProto.SeasonSgldDevelopReq, training),
      {
        // The stock is still that of the old page here. If 4 of 10 were spent, the count becomes
        // 10, so initView sees a full choice and moves the slider to the 6 left.
        refresh: () => {
          // The next training begins with all that are left.
          this._curCount = this.held;
          ask(SEASON_SGLD_MAIN_PAGE, SEASON_PAGE);
        },
      },
    );
  }

  /** What so many manuals give, and the levels that the hero would rise. */
  setTipsInfo(count: number): void {
    this._curCount = count;
    if (!this._data) return;
    const gained = count * this._data.addExp;
    this.exp.string = String(gained);
    const { lv = 1, exp = 0 } = this.card ?? {};
    let [pool, levels] = [gained + exp, 0];
    // Index 0 holds the step up from level 1. At level 2 with 30 exp and 200 gained, needs of 100,
    // 120 and 150 leave 130, 10 and -140, which makes 2 levels; a pool of exactly 0 still counts
    // as a rise.
    for (const need of this._data.needExp.slice(lv - 1)) {
      pool -= need.exp;
      if (pool < 0) break;
      levels++;
    }
    this.lv.string = String(levels);
  }

  initView(page: SeasonSgldMainPage): void {
    // Must come before _data is replaced: held reads from it, and the count has to be compared
    // with the old stock.
    const isFull = !this._data || this._curCount >= this.held;
    this._data = page;
    const { id = 0 } = page.cost ?? {};
    this.award.setIconCustomCount(id, `x${this.held * PropmultManager.getPropMultByID(id)}`);
    this.heroName.string = SeasonLuanDouConfig.getHeroInfoByID(this._heroID).name;
    showOnly(this.state, (this.card?.lv ?? 0) >= page.needExp.length ? 'maxTips' : 'desc');
    // The slider begins with all that the player holds. A choice of fewer is kept.
    this.slide.MaxValue = this.held;
    // A choice of 4 out of 10 stays 4 when 8 are held, and drops to 3 when 3 are held.
    this.slide.SlideProgressValue(isFull ? this.held : Math.min(this._curCount, this.held));
    this.node.get('btn_sure', Button).interactable = this.held > 0;
  }

  private get held(): number {
    return this._data?.cost?.myCount ?? 0;
  }

  private get card() {
    return this._data?.selfCards.find(({ id }) => id === this._heroID);
  }
}
