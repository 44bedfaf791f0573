/*
 * Runs the celebration of a new level from the data that its popup was opened with. On loading it
 * fills the panel, asks for the score if an award changed it, and queues the tips about unlocked
 * things. When the panel's clip ends, dropShow hides the panel and sends out one flying item per
 * award, and a timer closes the view. The popup list is released in onDestroy, so that happens
 * however the view ends.
 */
import { AwardScript } from '@game/client/handle/layerScript/award/AwardScript';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { inTurn } from '@game/client/util/shorthands';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { readableTip } from '@game/client/util/tips/briefTip';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CANNON_SKINS } from '@game/common/data/cannons';
import { describeSkill, skillOfKind } from '@game/common/data/cannonSkills';
import { GuideKind } from '@game/common/data/guides';
import { BORDER_LEVELS } from '@game/common/data/profile';
import { CmdCode } from '@game/common/proto';
import { Animation, bind, events, Label, Layout, Node, Prefab } from '@game/engine';
import { LeveAwardItemScript } from './LeveAwardItemScript';

/** The count is in the server's units. */
interface LevelAward {
  itemId: number;
  count: number;
}

export interface LevelUpData {
  lv: number;
  awards: LevelAward[];
}

const PRIZE_POOL_LEVEL = 4;
const PRIZE_POOL_GAMES = new Set([
  ConstantVals.GAME_TYPE_NORMAL,
  ConstantVals.GAME_TYPE_PRIVATE_HOUSE,
  ConstantVals.GAME_TYPE_CLUB_FISHERIES,
]);
const AWARD_GAP = 110;
/**
 * Counted from the making of the items. An item needs 1.2 s after its clip calls it, so that call
 * must come within about 1.1 s or the view closes with the item still in the air.
 */
const DROP_SECONDS = 2.3;

const shownCount = ({ itemId, count }: LevelAward) => count * PropmultManager.getPropMultByID(itemId);

/**
 * The level is compared with "at least", so a player who is already past level 4 still qualifies,
 * as long as the game type and the guide's step allow it.
 */
function opensPrizePool(level: number): boolean {
  if (level < PRIZE_POOL_LEVEL || !PRIZE_POOL_GAMES.has(GameUtil.gameType)) return false;
  const guideType = GameUtil.getCurGuideType();
  return (
    guideType === GuideKind.itemList || (guideType === GuideKind.mainList && !GameUtil.globalDataInfo.bNewPlayerGuide)
  );
}

/**
 * The cannon and the head border that come with some levels are no awards, so they are told of when the celebration is
 * over. The player may have bought the cannon before.
 */
function tellOfUnlocked(newLevel: number): void {
  const cannon = CANNON_SKINS.find(({ level }) => level === newLevel);
  const skill = cannon && skillOfKind(cannon.kind);
  // A cannon without a skill leaves undefined here and a level without a border leaves false; the
  // loop passes over both.
  const news = [
    skill && `炮台“${cannon.name}”已解锁，在渔场点“换炮”换上\n${describeSkill(skill)}`,
    BORDER_LEVELS.includes(newLevel) && '新头像框已解锁，在个人中心换上',
  ];
  for (const text of news) if (text) inTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, () => readableTip(text));
}

/** Celebrates a new level, lets its awards fly to the player and closes itself. */
export class LevelUpScript extends WebsocketComponent {
  /** The panel; its clip plays first. */
  allNode = bind(Node);
  awardLayout = bind(Layout);
  awardPre = bind(Prefab);
  awardPre2 = bind(Prefab);
  lvlabel = bind(Label);

  override onLoad(): void {
    // Opened without data, the panel reads 0, has no awards and still closes by itself.
    const { lv = 0, awards = [] } = PopDataLayer.of(this, ViewConstantVals.LEVELUPVIEW).data ?? {};
    this.lvlabel.string = String(lv);
    for (const award of awards) {
      const cell = this.awardPre.instantiate();
      Object.assign(cell.component(AwardScript), { itemId: award.itemId, count: shownCount(award) });
      this.awardLayout.node.addChild(cell);
    }
    // The server has paid already, and the props were counted when it said so.
    if (awards.some(({ itemId }) => itemId === ConstantVals.PROPDATA_LUCKYSCORE)) GameUtil.queryUserScore();
    void this.allNode
      .component(Animation)
      .perform()
      .then(() => this.dropShow(awards));
    MusicManger.playEffectById(Effect.PLAYERLEVLEUP);
    if (opensPrizePool(lv)) events.emit(ConstantVals.LOCKJBP);
    tellOfUnlocked(lv);
    this.sendLoginMsg(CmdCode.MODULE_UNLOCK_INFO_QUERY);
  }

  override onDestroy(): void {
    GameUtil.setPopViewListUnLock();
  }

  private dropShow(awards: readonly LevelAward[]): void {
    this.allNode.active = false;
    const endPos = { x: GameUtil.getIsRoomScene() ? 0 : 160, y: -320 };
    awards.forEach((award, place) => {
      const item = this.awardPre2.instantiate();
      // Filled before addChild, because the item's onLoad reads the id and the count.
      Object.assign(item.component(LeveAwardItemScript), {
        itemId: award.itemId,
        propCount: shownCount(award),
        endPos,
      });
      // Three awards stand at -125, -15 and 95; the row is centred on -15 whatever their number.
      item.setPosition(40 + AWARD_GAP * (place - awards.length / 2), 0);
      this.node.addChild(item);
    });
    // One timer serves all the items, and it also closes the view when there are no awards.
    this.scheduleOnce(() => PopDataLayer.of(this).close(), DROP_SECONDS);
  }
}
