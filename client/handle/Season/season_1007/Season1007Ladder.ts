/*
 * Fills a fixed set of slots with the listed players, in the order of the list. Every slot is
 * drawn each time, also those past the list's end, so that none keeps a player from an earlier
 * list.
 */
import { HonourNobleUtil } from '@game/client/handle/layerScript/HonourNoble/HonourNobleData';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import type { SeasonJsjctPlayer } from '@game/common/proto';
import { bindAll, Button, Label, Node, Sprite } from '@game/engine';

/** The players above the last floor whom one may challenge, and oneself among them. */
export class Season1007Ladder extends ResourceKeepComponent {
  rankPlayers = bindAll(Node);

  initRankPlayer(players: readonly SeasonJsjctPlayer[]): void {
    this.rankPlayers.forEach((slot, index) => this.showPlayer(slot, players[index]));
  }

  private showPlayer(slot: Node, player?: SeasonJsjctPlayer): void {
    slot.get('nobody').active = !player;
    slot.get('headImage').active = Boolean(player);
    slot.get('rank', Label).string = player ? `第${player.rank}名` : '';
    slot.get('info/nick', Label).string = player?.nickname ?? '';
    slot.get('state/challenge', Button).interactable = Boolean(player);
    // Undefined for an empty slot, which therefore shows `unchallenge` just as the player's own
    // slot does.
    const isRival = player && player.userId !== GameUtil.userInfo.dwUserID;
    showOnly(slot.get('state'), isRival ? 'challenge' : 'unchallenge');
    this.showNoble(slot.get('info/noble', Sprite), player?.nobleLv);
    if (player) GameUtil.newLoadHead(this, slot.get('headImage/head', Sprite), player.headImage);
  }

  private showNoble(badge: Sprite, level = 0): void {
    // A missing level counts as 0 and hides the badge. `NobleEntranceState` can hide it at any
    // level, and a hidden badge loads no picture.
    badge.node.active = level > 0 && HonourNobleUtil.NobleEntranceState;
    if (badge.node.active) void this.loadSpriteFrame(HonourNobleUtil.getNobleInfoByLv(level).icon, badge);
  }
}
