/*
 * Runs a fight between two camps that is paid for with an item. The page from the server gives the
 * camp, the cost and the time left; a button picks the scene and the number of times, requestGo
 * sends the fight, and playEff shows it. Afterwards the page is requested again, so the count of
 * items held comes from the server and is not worked out here.
 */
import { awardCountText } from '@game/client/util/amountText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { countDown } from '@game/client/util/Components/time/countDown';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { converSecondTime } from '@game/client/util/math/time';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { Camp, Fights } from '@game/common/data/redCliffs';
import { buildProto, CmdCode, type SeasonCcjjMainPageRes } from '@game/common/proto';
import { bind, type ClickEvent, Label, Node, Skeleton } from '@game/engine';
import { roomRequest } from '../plays/roomRequest';
import { Season5Config } from './Season5Data';

const { CCJJ, RULE, SEASON_5_RANK } = Season5Config.SubViewConfig;

const FIGHT_SECONDS = 3;
const Scene = { NONE: -1, BOATS: 1, FLEET: 2 };

/** The buttons' custom data. */
export const BoatButton = {
  allBoats: '1',
  oneBoat: '2',
  close: '3',
  rank: '4',
  rule: '5',
  wholeFleet: '6',
  oneSquadron: '7',
} as const;

/**
 * Each fight button maps to its scene and its number of times. The others have no entry, which is
 * how clickBtnCb tells them apart.
 */
const FIGHTS: Partial<Record<string, { scene: number; times: number }>> = {
  [BoatButton.allBoats]: { scene: Scene.BOATS, times: Fights.ALL },
  [BoatButton.oneBoat]: { scene: Scene.BOATS, times: Fights.ONE },
  [BoatButton.wholeFleet]: { scene: Scene.FLEET, times: Fights.ALL },
  [BoatButton.oneSquadron]: { scene: Scene.FLEET, times: Fights.ONE },
};

/** Straw boats borrow the enemy's arrows, or else the enemy's fleet goes out. */
export class Season5Ccjj extends WebsocketComponent {
  prop = bind(Node);
  /** Both hold "wushu" and "wei". */
  stateNode = bind(Node);
  bgStateNode = bind(Node);
  wsShips = bind(Node);
  wsEnemyArrow = bind(Skeleton);
  cwShips = bind(Skeleton);
  mask = bind(Node);
  actTime = bind(Label);

  private _data?: SeasonCcjjMainPageRes;
  /**
   * Kept from the click until the reply has come and the show begins.
   */
  private _moveType = Scene.NONE;

  set ActTime(seconds: number) {
    this.actTime.string = `活动剩余:${converSecondTime(seconds, 'd天%h')}小时`;
  }

  override onLoad(): void {
    this.listen(CmdCode.SEASON_CCJJ_MAIN_PAGE, buildProto.SeasonCcjjMainPageRes, this.initView);
    this.sendGameMsg(CmdCode.SEASON_CCJJ_MAIN_PAGE);
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    const fight = FIGHTS[button];
    if (fight) {
      // Has to be set before the request, as the show reads it later.
      this._moveType = fight.scene;
      this.requestGo(fight.times);
    }
    if (button === BoatButton.close) closeViews(CCJJ);
    if (button === BoatButton.rank) open(SEASON_5_RANK);
    if (button === BoatButton.rule) open(RULE, this._data?.rule ?? '');
  }

  initView(page: SeasonCcjjMainPageRes): void {
    this._data = page;
    // A page without a cost shows none held and none needed.
    const { id = 0, count = 0, myCount = 0 } = page.cost ?? {};
    // What the player holds stands before the price: 12 held at a cost of 5 reads "12/5".
    this.prop
      .component(AwardIconComponent)
      .setIconCustomCount(id, [myCount, count].map(each => awardCountText(id, each)).join('/'));
    // Every camp but SHU gets the look of "wei".
    const side = page.camp === Camp.SHU ? 'wushu' : 'wei';
    showOnly(this.stateNode, side);
    showOnly(this.bgStateNode, side);
    countDown(this, { from: page.remainSeconds, show: left => (this.ActTime = left) });
  }

  requestGo(times: number): void {
    const cost = this._data?.cost;
    // Until the first page has come the price is unknown, so a click starts nothing.
    if (!cost) return;
    const fight = roomRequest(CmdCode.SEASON_CCJJ_FIGHT, buildProto.SeasonCcjjFightRes, buildProto.SeasonCcjjFightReq, {
      times,
    });
    void playTurn(this, fight, {
      cost: { id: cost.id, count: cost.count, held: cost.myCount, onShort: () => tell('道具数量不足') },
      shield: this.mask,
      show: () => this.playEff(this._moveType),
      refresh: () => {
        this.sendGameMsg(CmdCode.SEASON_CCJJ_MAIN_PAGE);
        // The panel in the room shows its score.
        this.sendGameMsg(CmdCode.SEASON_CCJJ_ENTER_PAGE);
      },
    });
  }

  /**
   * Plays one scene for three seconds. With the boats, the enemy's arrows fly while each boat
   * reacts; the other scene needs only the fleet's own skeleton.
   */
  async playEff(scene: number): Promise<void> {
    const [actor, clip] =
      scene === Scene.BOATS ? ([this.wsEnemyArrow, 'animation3'] as const) : ([this.cwShips, 'animation4'] as const);
    const boats = scene === Scene.BOATS ? this.wsShips.getComponentsInChildren(Skeleton) : [];
    for (const boat of boats) {
      boat.setAnimation(0, 'animation2');
      // Queued behind "animation2", so a boat falls back into its loop once that has played
      // through.
      boat.addAnimation(0, 'animation1', true);
    }
    actor.node.active = true;
    actor.setAnimation(0, clip, true);
    await this.wait(FIGHT_SECONDS);
    actor.node.active = false;
    // Puts the boats back into their loop at the end, even if "animation2" should last longer than
    // the wait.
    for (const boat of boats) boat.setAnimation(0, 'animation1', true);
  }
}
