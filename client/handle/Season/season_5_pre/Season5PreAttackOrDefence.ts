/*
 * Lets a player commit troops to one province, as attacker or, when the own camp holds it, as
 * defender or builder of its wall. The province's page is the shared state: the data of the view
 * serves first, then replies and progress news replace it or parts of it, and initView redraws
 * everything. The slider gives the number of troops, and its maximum depends on the mode, the
 * chosen enemy and the troops in hand. A button sends that number through playTurn, which gets
 * askPage as its refresh.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { SlidePlus } from '@game/client/util/Components/buttons/SlidePlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { WarMove } from '@game/common/data/provinces';
import {
  buildProto,
  CmdCode,
  type SeasonJiuZhouMainPageResp,
  type SeasonJiuZhouPair,
  type SeasonJiuZhouProgressResp,
} from '@game/common/proto';
import {
  bind,
  bindAll,
  Button,
  type ClickEvent,
  events,
  Label,
  Node,
  ProgressBar,
  RichText,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { moveRequest } from './provinceMoves';
import { Season5PreConfig, valueIn } from './Season5PreData';

const { event, flagConfig, getPlaceInfoByID, subViewConfig } = Season5PreConfig;
/** The buttons' custom data. */
export const Action = { ATTACK: '1', PUSH_BACK: '2', CLOSE: '3', BUILD_WALL: '4' };

/** Sends troops to a province: to attack another's, or to push an enemy back from the own one or build its wall. */
export class Season5PreAttackOrDefence extends WebsocketComponent {
  /** Whatever exists in two forms, "defence" and "attack". */
  attackOrDefence = bindAll(Node);
  placeFlag = bind(Node);
  placeLab = bind(Label);
  defenceOption = bind(Node);
  attackOption = bind(Node);
  costNode = bind(SlidePlus);
  /** The beans that the troops bring. */
  award = bind(AwardIconComponent);
  /** The own progress, and that of each attacker. */
  totalProgress = bindAll(Node);
  campIconArray = bindAll(Node);
  campSpriteFrameArray = bindAll(SpriteFrame);
  /** The choice of the camp to push back: "p1" with "light1", and "p2" with "light2". */
  chooseNodes = bind(Node);
  displayCostLab = bind(Label);
  stateBtnNode = bind(Node);
  wuBeiProp = bind(AwardIconComponent);
  tagList = bind(TagList);
  cityDefenceNode = bind(Node);
  cityDefenceHideNode = bindAll(Node);

  private _data?: SeasonJiuZhouMainPageResp;
  private _chooseState1 = true;
  private _chooseState2 = false;
  private _curDefenceID = 0;
  /**
   * The slider's last maximum. Setting it to 0 makes the next setSlideMaxValue start full, since
   * every position is at least 0.
   */
  private _curProgressMaxValue = 0;
  /**
   * Undefined until a tab is selected, which counts as not being on the wall's tab.
   */
  private _currentIndex?: number;
  private readonly _ZCId = 1;

  set DisplayCost(troops: number) {
    // With 12 of at most 40 troops chosen this reads "12/40". The icon beside it shows all that
    // the player holds.
    this.displayCostLab.string = `${troops}/${this._curProgressMaxValue}`;
    const { id, myCount = 0 } = this._data?.costInfo?.info ?? {};
    this.wuBeiProp.setIconCustomCount(id, `x${myCount}`);
  }

  override onLoad(): void {
    this._data = PopDataLayer.of(this, subViewConfig.ATTACT_DEFENCE).data;
    events.on(SlidePlus.SLIDE_CHANGE_EVENT, this.setCostAwardCount, this);
    events.on(event.PROGRESS_CHANGE, this.setProgressInfo, this);
    this.listen(CmdCode.SEASON_JZFYQ_MAIN_PAGE, buildProto.SeasonJiuZhouMainPageResp, page => {
      // A page for another province must not replace the one on view.
      if (page.place === this._data?.place) this.initView(page);
    });
    this.askPage();
    // Draws at once from the data that the view was opened with; the page just asked for follows
    // later.
    this.initView();
    this.tagList.setTagSelectEvent((_tag, index) => this.switchTagDelegate(index));
  }

  switchTagDelegate(index: number): void {
    // Only a defender has tabs, so a selection made while attacking changes nothing.
    if (!this.isDefence) return;
    this._currentIndex = index;
    this._curProgressMaxValue = 0;
    this.initView();
  }

  setProgressInfo({ placeId, progressInfo }: SeasonJiuZhouProgressResp): void {
    if (!this._data || placeId !== this._data.place) return;
    const known = this._data.progressInfo;
    // Only camps already listed are updated, and their order stays, which the choice by position
    // relies on. With 1:5 and 2:0 known, news of 2:7 gives 1:5 and 2:7.
    this._data.progressInfo = known.map(pair => progressInfo.find(({ i1 }) => i1 === pair.i1) ?? pair);
    this.initView();
  }

  clickBtnCb({ target }: ClickEvent, action: string): void {
    GameUtil.unMadClick(target);
    if (action === Action.CLOSE) return PopDataLayer.of(this).close();
    if (action === Action.ATTACK) this.requestJiuZhouOpt(WarMove.ATTACK);
    if (action === Action.PUSH_BACK) this.requestJiuZhouOpt(WarMove.PUSH_BACK, this._curDefenceID);
    if (action !== Action.BUILD_WALL) return undefined;
    // The wall can't be built while another camp has any progress here, so this is told without a
    // request.
    if (this.enemyProgress > 0) tell('敌方势力正在攻城，无法筑城！');
    else this.requestJiuZhouOpt(WarMove.BUILD_WALL);
  }

  setCostAwardCount(troops: number): void {
    this.DisplayCost = troops;
    // 20 troops at a price of 5 show "x100"; without cost data it shows "x0".
    const beans = troops * (this._data?.costInfo?.price ?? 0);
    this.award.setIconCustomCountPrefix(ConstantVals.PROPDATA_LUCKYSCORE, beans, { prefix: 'x' });
  }

  initView(page = this._data): void {
    if (!page) return;
    this._data = page;
    for (const node of this.attackOrDefence) showOnly(node, this.mode);
    this.attackOption.active = !this.isDefence;
    this.defenceOption.active = this.tagList.node.active = this.isDefence;
    this.placeLab.string = getPlaceInfoByID(page.place).cityName;
    const flag = flagConfig[page.placeOwner]?.flag;
    if (flag) void this.loadSpriteFrame(flag, this.placeFlag.component(Sprite));
    // Runs before setBtnState, which on the wall's tab has the last word on the slider's maximum.
    this.initTotalPregress();
    this.setBtnState();
  }

  setBtnState(): void {
    if (!this._data) return;
    showOnly(this.stateBtnNode, this.mode);
    const button = this.stateBtnNode.get(this.mode).component(Button);
    // A defender needs an enemy to push back, an attacker needs troops.
    button.interactable = this.isDefence ? this.enemyProgress > 0 : this.held > 0;
    this.cityDefenceNode.active = this.isOnWallTab;
    for (const node of this.cityDefenceHideNode) node.active = !this.isOnWallTab;
    if (!this.isOnWallTab) return;
    this.cityDefenceNode.get('lb', Label).string = String(this._data.totalProgress);
    this.cityDefenceNode.get('defenceCity', Button).interactable = this.held > 0;
    // Building is bounded only by the troops in hand, not by anybody's progress.
    this.setSlideMaxValue(this.held);
  }

  getProgressValueByCamp(camp: number): number {
    return valueIn(this._data?.progressInfo ?? [], camp);
  }

  initTotalPregress(): void {
    if (!this._data) return;
    const { camp, progressInfo, totalProgress } = this._data;
    // The server lists the own camp too, so a defender's view leaves it out. An attacker has no
    // list of enemies, only the own bar.
    const attackers = this.isDefence ? progressInfo.filter(({ i1 }) => i1 !== camp) : [];
    const own = this.isDefence ? 0 : this.getProgressValueByCamp(camp);
    // The icons are set only when there is an attacker for each of them, because the lookup below
    // reads attackers[index] unchecked.
    if (attackers.length >= this.campIconArray.length)
      this.campIconArray.forEach((icon, index) => {
        icon.component(Sprite).spriteFrame = this.campSpriteFrameArray[attackers[index].i1 - 1];
      });
    this.chooseNodes.active = attackers.length > 0;
    this.initChooseBtnBox(attackers);
    // An attacker can bring no more than is missing: with 35 of 100 reached the limit is 65, or
    // fewer if fewer are held.
    if (!this.isDefence) this.setSlideMaxValue(totalProgress - own);
    // The first bar is the own one, which stays at 0 in defence, and the attackers follow in the
    // order of the list.
    [own, ...attackers.map(({ i2 }) => i2)].forEach((value, index) => {
      const bar = this.totalProgress[index];
      // A total of 0 gives an empty bar and no division by zero.
      bar.component(ProgressBar).progress = totalProgress && value / totalProgress;
      bar.get('progress', RichText).string = `<color=#EEE007>${value}</color><color=#FFFFFF>/${totalProgress}</color>`;
    });
  }

  requestJiuZhouOpt(opt: WarMove, params = 0): void {
    if (!this._data) return;
    // The slider's position at the moment of the click is the number sent. The last argument is
    // the camp to push back, and 0 for the other moves.
    void playTurn(this, moveRequest(opt, this._data.place, this.costNode.DisplayProgress, params), {
      refresh: () => this.askPage(),
    });
  }

  initChooseBtnBox(attackers: readonly SeasonJiuZhouPair[]): void {
    attackers.slice(0, this.chooseNodes.children.length).forEach(({ i1 }, index) => {
      const button = this.chooseNodes.children[index].component(Button);
      // Bound again at each redraw, so that a button's data names the camp now at its position.
      GameUtil.setButtonClickEvent<Season5PreAttackOrDefence>(button, this, 'clickChooseBtnCb', `${index}_${i1}`);
    });
    // All camps are listed, also one that has come nowhere.
    const remembered = this._chooseState1 ? 0 : 1;
    // Tries the remembered position, then the first, then the second, and takes the first one with
    // progress. If p1 was chosen but its camp stands at 0 and the other at 8, the choice moves to
    // p2. With nobody ahead it falls back to p1.
    const position = [remembered, 0, 1].find(at => attackers[at]?.i2 > 0) ?? 0;
    if (attackers[position]) this.choose(position, attackers[position].i1);
  }

  /** The data is a position and the camp there, as "0_2". */
  clickChooseBtnCb(_event: unknown, data: string): void {
    const [position, camp] = data.split('_').map(Number);
    // Another camp's progress is another choice.
    if (camp !== this._curDefenceID) this._curProgressMaxValue = 0;
    this.choose(position, camp);
  }

  showChoosePoint(): void {
    this.chooseNodes.get('p1/light1').active = this._chooseState1;
    this.chooseNodes.get('p2/light2').active = this._chooseState2;
  }

  /** Begins with all of them. A choice of fewer is kept while the maximum moves, since others fight here too. */
  setSlideMaxValue(count: number): void {
    const { costNode } = this;
    const most = Math.min(Math.floor(Math.abs(count)), this.held);
    // Has to be read before the next line overwrites the old maximum. From a maximum of 40 falling
    // to 30, a slider at 40 goes to 30 and one at 10 stays; falling to 6, the one at 10 goes to 6.
    const isFull = costNode.DisplayProgress >= this._curProgressMaxValue;
    this._curProgressMaxValue = costNode.maxValue = most;
    costNode.SlideProgressValue(isFull ? most : Math.min(costNode.DisplayProgress, most));
  }

  private askPage(): void {
    const placeId = this._data?.place;
    this.sendGameMsg(CmdCode.SEASON_JZFYQ_MAIN_PAGE, buildProto.SeasonJiuZhouMainPageReq, { placeId });
  }

  private choose(position: number, camp: number): void {
    this._chooseState1 = position === 0;
    this._chooseState2 = position === 1;
    this._curDefenceID = camp;
    this.showChoosePoint();
    // On the wall's tab the chosen enemy has no say in the slider, whose limit setBtnState takes
    // from the troops in hand.
    if (!this.isOnWallTab) this.setSlideMaxValue(this.getProgressValueByCamp(camp));
  }

  private get isDefence(): boolean {
    // Without a page this is false, so the mode is "attack" until data is there.
    return this._data !== undefined && this._data.camp === this._data.placeOwner;
  }

  private get mode(): string {
    return this.isDefence ? 'defence' : 'attack';
  }

  private get isOnWallTab(): boolean {
    return this.isDefence && this._currentIndex === this._ZCId;
  }

  private get held(): number {
    return this._data?.costInfo?.info?.myCount ?? 0;
  }

  private get enemyProgress(): number {
    const { camp, progressInfo = [] } = this._data ?? {};
    // Adds up every camp but the own one: for camp 1, progress of 1:5, 2:7 and 3:4 makes 11.
    return progressInfo.reduce((sum, { i1, i2 }) => (i1 === camp ? sum : sum + i2), 0);
  }
}
