/*
 * Adds entrances to a column that is handed in from outside, and removes them as server replies,
 * the room's name and cannon changes demand. The listeners are set up on load and the first
 * requests go out on start, so the replies find them ready. Most entrances are told apart by node
 * name, which keeps repeated replies from piling up copies.
 */
import { GodWarDataConfig } from '@game/client/handle/layerScript/GodWar/GodWarData';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import type { SpawnOptions } from '@game/client/res/spawn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, type CannonPlayStateResp, CmdCode, type LeagueFightOpen } from '@game/common/proto';
import { events, type Node } from '@game/engine';

/** By the kind of cannon. */
const _cannonPlayerConfig: Partial<Record<number, string>> = { 10: '/fish/game/roomPlay/cannon/10/entrancePT10' };
/**
 * Part of the node name by which showCannonPlay finds old entrances, so a cannon prefab's root
 * must contain it, as "entrancePT10" does.
 */
const CANNON_PLAY_MARK = 'entrancePT';
const _headBorderActPath = '/fish/game/roomPlay/headBorderTask/entranceHeadBorder';
const _leagueMatchBattle = 'fish/activity/427/resources/common/entrance/leagueBattleEnterance';
const LEAGUE_ACTIVITY = 427;
const GOD_WAR_ROOM = '诸';
const _zorder = { entranceMatchBattleRank: 998, entranceHeadBorder: 999 };

/** Fills the column down the right edge with the entrances that the server or the room calls for. */
export class GameButtonRightAct extends WebsocketComponent {
  private p_contentNode: Node | null = null;
  /**
   * Numbers the cannon replies, so that a load which finishes late can tell whether it is still
   * the newest.
   */
  private cannonPlayReplies = 0;

  override onLoad(): void {
    events.on(ConstantVals.NOTIFY_CREATECANNONSUCESS, this.notifyCrateCannonSucess, this);
    this.listen(CmdCode.CANNON_PLAY_STATE, buildProto.CannonPlayStateResp, this.showCannonPlay);
    this.listen(CmdCode.XXLS_FIGHT_OPEN, buildProto.LeagueFightOpen, this.showLeagueBattle);
    this.listen(CmdCode.HEAD_BORDER_GAME_RP, buildProto.HeadBorderRp, ({ open }) => {
      if (open) this.addOnce('entranceHeadBorder', _headBorderActPath);
    });
  }

  override start(): void {
    this.sendGameMsg(CmdCode.HEAD_BORDER_GAME_RP);
    this.followLeague();
  }

  /** The league may have begun or ended with the day. */
  followLeague(): void {
    if (GameUtil.getActIsOpen(LEAGUE_ACTIVITY)) this.sendLoginMsg(CmdCode.XXLS_FIGHT_OPEN);
    else this.p_contentNode?.child('entranceMatchBattleRank')?.destroy();
  }

  /**
   * The column has to be here before entrances are added, as it is their parent.
   */
  setContentNode(column: Node): void {
    this.p_contentNode = column;
  }

  initActEntrance(): void {
    if (GameUtil._gameRoomName !== GOD_WAR_ROOM) return;
    // Replacing by name leaves one token entrance even if this runs again.
    void this.add(GodWarDataConfig.getTokenEntrancePath(), { name: 'godWarTokenEntrance', sameName: 'replace' });
  }

  notifyCrateCannonSucess(_kind: number, chairId: number): void {
    // Other players' cannons also raise this event, but only the player's own decides which
    // entrance is shown.
    if (GameUtil.isMyChair(chairId)) this.sendGameMsg(CmdCode.CANNON_PLAY_STATE);
  }

  private async showCannonPlay({ state, cannon }: CannonPlayStateResp): Promise<void> {
    const reply = ++this.cannonPlayReplies;
    // The old entrance goes first, whatever the new state is, so a reply without a play simply
    // clears it.
    for (const child of this.p_contentNode?.children ?? []) if (child.name.includes(CANNON_PLAY_MARK)) child.destroy();
    // A negative state gives false and a cannon kind without an entry gives undefined; both end at
    // the next line. State 0 with kind 10 gives a path.
    const path = state >= 0 && _cannonPlayerConfig[GameUtil.subCannonId(cannon)];
    if (!path) return;
    const entrance = await this.add(path);
    // A later reply couldn't remove an entrance that was still loading.
    if (reply !== this.cannonPlayReplies) entrance?.destroy();
  }

  private showLeagueBattle({ type }: LeagueFightOpen): void {
    if (type < 0) return;
    // The type is written onto the entrance node itself, where its own scripts can read it.
    this.addOnce('entranceMatchBattleRank', _leagueMatchBattle, node => Object.assign(node, { _ROOMTYPE_: type }));
  }

  /**
   * For entrances of which the column holds one at a time: with "keep", a repeated reply leaves
   * the present one standing.
   */
  private addOnce(name: keyof typeof _zorder, path: string, setup?: SpawnOptions['setup']): void {
    void this.add(path, { name, sameName: 'keep', zIndex: _zorder[name], setup });
  }

  private add(path: string, options?: SpawnOptions): Promise<Node | null> {
    // The options are spread last, so a caller could name another parent.
    return this.spawn(path, { parent: this.p_contentNode, ...options });
  }
}
