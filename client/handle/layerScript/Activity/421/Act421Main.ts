/*
 * Runs the hub of the activity: doors for the dungeons, the stock of the attack item, the
 * remaining links and the game itself, which is loaded as a child node on demand. The page reply
 * is kept in `_resp`, and the doors, the rule, the rank, the room link and the game's starting
 * dungeon are read from it. Attack replies update the stock while a game is on. Leaving the game
 * asks for the page again, so that the doors follow what happened below.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type HouTuMainPageRes } from '@game/common/proto';
import { bind, bindAll, Label, Node, Sprite } from '@game/engine';
import { Act421Game } from './Act421Game';
import { Activity421ConstanVals } from './Activity421ConstanVals';

const TYPE = 421;
const GAME = '/fish/activity/421/421Game';
const _btnColo = { locked: 0x7c7272, reached: 0xffffff };

/** The way down through the six dungeons. The server says which is the player's; the other doors only show it. */
export class Act421Main extends WebsocketComponent {
  p_btnAry = bindAll(Node);
  p_scoreLb = bind(Label);
  p_scoreSp = bind(Sprite);
  p_time = bind(Label);

  /**
   * Undefined until the first page reply; starting, ranking and the way to the room do nothing
   * before that.
   */
  private _resp?: HouTuMainPageRes;
  private _gameNode: Node | null = null;

  override onLoad(): void {
    this.listen(CmdCode.HOU_TU_MAIN_PAGE, buildProto.HouTuMainPageRes, this.refresh);
    this.listen(CmdCode.HOU_TU_ATTACK, buildProto.HouTuAttackRes, ({ remainItem }) => this.showStock(remainItem));
    this.listen(CmdCode.LOGIN_PACK_ITEM_OPT, null, this.askPage);
    this.askPage();
    this.askTime();
  }

  async onStart(): Promise<void> {
    const dungeonId = this._resp?.currentDungeonId;
    if (!dungeonId) return;
    const game = await this.loadPreToNode(GAME);
    if (!game) return;
    // Loading takes time: the view may have closed meanwhile, or a second tap may have added its
    // game first. The spare node has no parent yet, so it must be destroyed by hand.
    if (!this.isValid || this.isPlaying) return game.destroy();
    this._gameNode = this.node.addChild(game);
    game.component(Act421Game).initNode(dungeonId);
  }

  onRule(): void {
    open(ViewConstantVals.ACTIVITY_421RUEL, { str: this._resp?.rule ?? '' });
  }

  onRank(): void {
    if (this._resp) open(Activity421ConstanVals.RANK);
  }

  /** Leads to where attacks are earned. */
  onMore(): void {
    if (this._resp) GameUtil.gotoRoom(this._resp.roomId);
  }

  /** Leaves the game first, if one is on. */
  onClose(): void {
    if (!this.isPlaying) return closeViews(ViewConstantVals.ACTIVITY_421);
    this._gameNode?.destroy();
    this._gameNode = null;
    this.askPage();
  }

  /** The doors only show the way, so a touch on one leads nowhere. */
  onSelectLevel(): void {}

  private get isPlaying(): boolean {
    // A game that was destroyed elsewhere stays in the field, hence the look at `isValid`.
    return Boolean(this._gameNode?.isValid && this._gameNode.active);
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.HOU_TU_MAIN_PAGE);
  }

  private askTime(): void {
    const id = GameUtil.getActInfoByType([TYPE]).at(0)?.id;
    if (id === undefined) return;
    // Listens before it asks, and drops replies that are about another activity.
    this.listen(
      CmdCode.LOGIN_SERVER_ACTIVITY_QUERY,
      buildProto.LoginServerQueryDaliyActivityResp,
      ({ activitiId, timeStr }) => activitiId === id && (this.p_time.string = timeStr),
    );
    GameUtil.sendActQuery(id);
  }

  private refresh(page: HouTuMainPageRes): void {
    this._resp = page;
    this.showStock(page.cost?.count ?? 0);
    if (page.cost) void BackpackManager.setSpriteFrameForItemId(this, page.cost.id, this.p_scoreSp);
    // Dungeons count from 1, doors from 0. With dungeon 3, `current` is 2: doors 0 to 2 are
    // bright, door 2 bears the marks, and the doors from 3 on are dark and locked.
    const current = page.currentDungeonId - 1;
    this.p_btnAry.forEach((door, dungeon) => {
      const color = dungeon <= current ? _btnColo.reached : _btnColo.locked;
      for (const part of ['icon', 'name']) door.get(part).color = color;
      door.get('suo').active = dungeon > current;
      for (const mark of ['xz', 'gy']) door.get(mark).active = dungeon === current;
    });
  }

  private showStock(count: number): void {
    this.p_scoreLb.string = `${count}`;
  }
}
