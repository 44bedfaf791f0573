/*
 * Shows one page of data in two halves: the chosen hero with his tokens and costs, and the draws
 * with the list of cards. A page's arrival stores it in _data and redraws both halves, while
 * choosing a card redraws only the hero's half and the two cards concerned. Whatever is paid for
 * goes through play, which has the page asked for again, so counts and levels are never altered
 * here. setLeftInfo must run before the hero's half is drawn, because that half reads the stored
 * hero and not the page.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { awardCountText } from '@game/client/util/amountText';
import { countDown } from '@game/client/util/Components/time/countDown';
import { type Cost, playTurn } from '@game/client/util/Components/turn/playTurn';
import type { Request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { converCutDownToDH } from '@game/client/util/math/time';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { DrawCount } from '@game/common/data/seasonPlays';
import { HeroCard, HeroState } from '@game/common/data/templeHeroes';
import {
  type Award,
  buildProto,
  CmdCode,
  type MessageType,
  type YueMiaoMainPage,
  type YueMiaoRole,
} from '@game/common/proto';
import {
  Animation,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  Handler,
  Label,
  List,
  type Node,
  ProgressBar,
  RichText,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { roomRequest } from '../plays/roomRequest';

/**
 * The values are positions in p_leftBtnAry, so their order must match the order in which the
 * buttons are bound.
 */
enum LeftButton {
  kjh,
  sj,
  gf,
}

/**
 * What the replies to draws and to the three hero requests have in common, so that play can treat
 * them alike.
 */
interface Rewarded {
  awards: Award[];
}

/** What is seen before the awards, and beside them. */
interface Looks {
  show?(): Promise<void>;
  celebrate?(awards: readonly Award[]): void;
}

const UNLOCKED = 1;
/**
 * Compared with the text that a click on a draw button carries. Any other text counts as a single
 * draw.
 */
const TEN_DRAWS = 'l';

/** The heroes of the temple: incense wins their tokens, with which they are activated, raised and honoured. */
export class praysGiftMain extends WebsocketComponent {
  p_list = bind(List);
  /** The chosen hero, on the left. */
  p_lHeroSp = bind(Sprite);
  p_levelPrivilege = bind(RichText);
  p_lUsePropSp = bind(Sprite);
  p_lUsePropCount = bind(Label);
  p_lCostPropSp = bind(Sprite);
  p_lCostPropCount = bind(Label);
  p_lGfCostPropSp = bind(Sprite);
  p_lGfCostPropCount = bind(Label);
  p_heroLvelProgressBar = bind(ProgressBar);
  p_heroLvelProgressLb = bind(Label);
  /** The draws, on the right: what is held, and what one and ten cost. */
  p_rUsePropSp = bind(Sprite);
  p_rUsePropCount = bind(Label);
  p_rCost1PropSp = bind(Sprite);
  p_rCost1PropCount = bind(Label);
  p_rCost10PropSp = bind(Sprite);
  p_rCost10PropCount = bind(Label);
  p_scoreLb = bind(Label);
  p_leftTimeLb = bind(Label);
  /** Activate, level up and tribute. */
  p_leftBtnAry = bindAll(Button);
  /** The burner, in which the incense goes up. */
  burner = bind(Animation);
  /** By the kind of card. */
  p_cardBgSpf = bindAll(SpriteFrame);

  private _data?: YueMiaoMainPage;
  /**
   * Position in the page's roles, kept when a new page arrives, so the choice survives a refresh.
   */
  private _selectCardI = 0;
  private _imgPath = 'fish/Season/praysGift/small/';
  private _leftItemInfo?: YueMiaoRole;

  override onLoad(): void {
    this.listen(CmdCode.SEASON_YUMIAO_PAGE, buildProto.YueMiaoMainPage, page => {
      this._data = page;
      this.setLeftInfo();
      this.refreshInfo();
    });
    // Comes after listen, so that the handler is in place when the reply arrives.
    this.askPage();
  }

  /**
   * Does nothing for a card without a hero or before the first page. The new choice is stored
   * before the rows are updated, because listCall reads it to place the frame: going from card 0
   * to card 3 redraws rows 0 and 3.
   */
  onClickCard(_event: ClickEvent, index: string): void {
    const chosen = Number(index);
    if (this.getAutoBanClick() || !this._data?.roles[chosen]) return;
    const rows = [this._selectCardI, chosen];
    this._selectCardI = chosen;
    this.p_list.updateItem(rows);
    this.setLeftInfo();
    this.refreshLeftInfo();
  }

  /**
   * Keeps the former hero when the page has none at the chosen position, so the left half isn't
   * left without data.
   */
  setLeftInfo(): void {
    this._leftItemInfo = this._data?.roles.at(this._selectCardI) ?? this._leftItemInfo;
  }

  /**
   * Fills one card from the page. Rows without a hero stay as they are.
   */
  listCall(row: Node, index: number): void {
    const hero = this._data?.roles.at(index);
    if (!hero) return;
    const card = row.get('di1');
    const isActive = hero.state === HeroState.ACTIVE;
    const canGrow = hero.curLevel < hero.maxLevel;
    const ground = this.p_cardBgSpf.at(hero.type);
    if (ground) card.component(Sprite).spriteFrame = ground;
    void this.loadSpriteFrame(this._imgPath + hero.id, card.get('heroIcon', Sprite));
    card.get('nameBg/label', Label).string = hero.name;
    card.get('tiao2/lv', Label).string = `${hero.curLevel}/${hero.maxLevel}`;
    showProgress(card.get('progressbar', ProgressBar), card.get('progressbar/progressLb', Label), hero);

    // Each key is the name of a node on the card and must exist there, since the loop sets them
    // all, hidden ones included. A hero may rise when the tokens held and those already spent
    // reach the need: 30 held and 70 of 100 spent will do, if he is active and below his top
    // level.
    const shown = {
      select: index === this._selectCardI,
      maskblock: !isActive,
      wjh: hero.state === HeroState.ASLEEP,
      djjh: hero.state === HeroState.READY,
      gx_gold: hero.type === HeroCard.gold && isActive,
      keshengji: hero.piecesCount + hero.curExp >= hero.maxExp && canGrow && isActive,
    };
    for (const [name, isShown] of Object.entries(shown)) card.get(name).active = isShown;
    card.get('btn', Button).onClick = Handler.of<praysGiftMain>(this, 'onClickCard', String(index));
  }

  refreshInfo(): void {
    this.refreshRightInfo();
    this.refreshLeftInfo();
  }

  refreshLeftInfo(): void {
    const hero = this._leftItemInfo;
    if (!hero) return;
    void this.loadSpriteFrame(this._imgPath + hero.id, this.p_lHeroSp);
    this.p_levelPrivilege.string = hero.desc
      .map(({ desc, state }) => `<color=${state === UNLOCKED ? '#FFEE33' : '#F8B7B1'}>${desc}</c><br/>`)
      .join('');
    showProgress(this.p_heroLvelProgressBar, this.p_heroLvelProgressLb, hero);
    this.showProp(this.p_lUsePropSp, this.p_lUsePropCount, hero.piecesId, hero.piecesCount);
    // Activation is priced at maxExp, the same number that onClickActivation passes on as the
    // cost. The two must stay in step.
    this.showProp(this.p_lCostPropSp, this.p_lCostPropCount, hero.piecesId, hero.maxExp);
    this.showProp(this.p_lGfCostPropSp, this.p_lGfCostPropCount, hero.piecesId, hero.tributeCost);
    // A hero who isn't active gets the activation button, whether he is ready or not. An active
    // one at level 4 of 5 can be raised, and at 5 of 5 he can only be honoured.
    if (hero.state !== HeroState.ACTIVE) this.showLeftBtn(LeftButton.kjh);
    else this.showLeftBtn(hero.curLevel >= hero.maxLevel ? LeftButton.gf : LeftButton.sj);
  }

  refreshRightInfo(): void {
    if (!this._data) return;
    const { leftSecond, score, txItemId, txCount, txOne, txTen, roles } = this._data;
    countDown(this, {
      from: leftSecond,
      show: left => (this.p_leftTimeLb.string = `剩余结算时间：${converCutDownToDH(left)}`),
    });
    this.p_scoreLb.string = String(score);
    this.showProp(this.p_rUsePropSp, this.p_rUsePropCount, txItemId, txCount);
    this.showProp(this.p_rCost10PropSp, this.p_rCost10PropCount, txItemId, txTen);
    this.showProp(this.p_rCost1PropSp, this.p_rCost1PropCount, txItemId, txOne);
    // Set from the page already stored in _data, which listCall reads for each row.
    this.p_list.numItems = roles.length;
  }

  showLeftBtn(which: LeftButton): void {
    this.p_leftBtnAry.forEach(({ node }, index) => (node.active = index === which));
  }

  /** On the chosen card, if it is in sight. Tokens that don't suffice for a level only make it shine. */
  playCardLevelUp(hasRisen = true): void {
    const light = this.p_list.getItemByListId(this._selectCardI)?.get('di1/level_up');
    if (!light) return;
    light.active = true;
    light.get('text').active = hasRisen;
    light.component(Animation).play();
  }

  onClickActivation(): void {
    this.spendPieces(({ maxExp }) => maxExp, CmdCode.SEASON_YUMIAO_ROLE_ENABLE, buildProto.YueMiaoRoleEnableResp);
  }

  /**
   * The cost is given as 1 and not as maxExp, because tokens short of a whole level may be spent
   * too.
   */
  onClickLevel(): void {
    this.spendPieces(() => 1, CmdCode.SEASON_YUMIAO_ROLE_UPGRADE, buildProto.YueMiaoRoleUpgradeResp, {
      // Each level pays something.
      celebrate: awards => this.playCardLevelUp(awards.length > 0),
    });
  }

  onClickGongFeng(): void {
    this.spendPieces(
      ({ tributeCost }) => tributeCost,
      CmdCode.SEASON_YUMIAO_ROLE_TRIBUTE,
      buildProto.YueMiaoRoleTributeResp,
    );
  }

  /**
   * One flag picks both the kind of draw in the request and its price, so the cost given to
   * playTurn is that of the draw asked for.
   */
  onClickLottery(_event: ClickEvent, times: string): void {
    if (!this._data || this.getAutoBanClick()) return;
    const isTen = times === TEN_DRAWS;
    const { txItemId: id, txCount: held, txOne, txTen } = this._data;
    const draw = roomRequest(
      CmdCode.SEASON_YUMIAO_TX_LOTTERY,
      buildProto.YueMiaoTxLotteryResp,
      buildProto.YueMiaoTxLotteryReq,
      { type: isTen ? DrawCount.TEN : DrawCount.ONE },
    );
    this.play(draw, { id, held, count: isTen ? txTen : txOne }, { show: () => this.burner.perform('pray') });
  }

  onClickRule(): void {
    // Opens even before the first page has come, then with an empty text. The rank waits for the
    // page.
    open(ViewConstantVals.SEASON_1_PRAYSGIFTRULE, { str: this._data?.rule ?? '' });
  }

  onClickRank(): void {
    if (this._data) open(ViewConstantVals.SEASON_1_PRAYSGIFTRANK);
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.SEASON_1_PRAYSGIFT);
  }

  /** On the chosen hero. His three requests are of one form. */
  private spendPieces(
    costOf: (hero: YueMiaoRole) => number,
    cmd: number,
    reply: MessageType<Rewarded>,
    looks?: Looks,
  ): void {
    // No hero is stored before the first page, and a click then has no effect.
    const hero = this._leftItemInfo;
    if (!hero) return;
    const { id, piecesId, piecesCount: held } = hero;
    // All three commands take the same request body, which holds nothing but the hero's id.
    const spend = roomRequest(cmd, reply, buildProto.YueMiaoRoleEnableReq, { id });
    this.play(spend, { id: piecesId, held, count: costOf(hero) }, looks);
  }

  /**
   * Hands a turn to playTurn with its cost and looks. The refresh only sends the request for the
   * page; its reply reaches the listener of onLoad, which redraws everything.
   */
  private play(turn: Request<Rewarded>, cost: Cost, { show, celebrate }: Looks = {}): void {
    void playTurn(this, turn, {
      cost,
      show,
      present: awards => {
        GameUtil.showAward(awards);
        // The awards are shown even if this view is gone, but celebrating touches its nodes and so
        // needs it to be valid.
        if (this.isValid) celebrate?.(awards);
      },
      refresh: () => this.askPage(),
    });
  }

  private showProp(icon: Sprite, label: Label, id: number, count: number): void {
    GameUtil.setPropSpAndCount(this, icon, label, id, `x${awardCountText(id, count)}`);
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.SEASON_YUMIAO_PAGE);
  }
}

/** Hidden at the top level. */
function showProgress(bar: ProgressBar, label: Label, { curExp, maxExp, curLevel, maxLevel }: YueMiaoRole): void {
  bar.node.active = curLevel < maxLevel;
  // Without a need the bar stays at 0, which avoids a division by zero. 30 of 120 gives 0.25.
  bar.progress = maxExp > 0 ? curExp / maxExp : 0;
  label.string = `${curExp}/${maxExp}`;
}
