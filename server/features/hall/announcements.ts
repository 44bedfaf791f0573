/*
 * Registers cues that push ready-made messages to clients. The two announcements go to each player
 * online when the cue is given; the system message and the notice to leave go only to the player
 * for whom it is given.
 */
import { News, SystemMessage } from '@game/common/data/news';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { gold } from '../../core/markup';
import { feature } from '../../feature';
import { seatForCue } from '../../scenarios/Scenario';

/** The rabbit event, which has a banner of its own. */
const RABBITS = 322;

/** What an operator can say to players at any time. */
export const announcements = feature('announcements', ({ cue, world }) => {
  const toEverybody = (tell: (player: Player) => void) => world.accounts.online.forEach(tell);

  cue('announce to everybody', () =>
    toEverybody(player => {
      const news = { messagetype: News.everywhere, message: `${gold('系统公告')}：祝各位船长满载而归！` };
      player.push(CmdCode.COORDINATIONSERVER_SERVER_MESSAGE, buildProto.BroadcastNews, news);
    }),
  );

  cue('announce an activity', () =>
    toEverybody(player => {
      // The text is built inside the loop, so each player reads his own nickname as the winner's.
      const message = `恭喜玩家 ${gold(player.record.nickname)} 在活动中赢得大奖！`;
      player.push(CmdCode.PUSH_ACT_MSG, buildProto.BroadcastNews, { messagetype: News.activities, message });
      // The same text goes out a second time under another command, where the type picks the
      // banner.
      player.push(CmdCode.SIMPLE_PAO_MA_DENG, buildProto.PaoMaDengResp, { type: RABBITS, msg: message });
    }),
  );

  cue('show a system message', player =>
    player.push(CmdCode.LOGINSERVER_PUBLIC_SYSMESG, buildProto.SystemMessageResp, {
      type: SystemMessage.dialog,
      message: '服务器将于今晚维护，请提前离开渔场。',
    }),
  );

  cue('put out of the room', player =>
    seatForCue(world, player).push(CmdCode.KICK_OFFLINE, buildProto.CodeAndMessageResp, {
      message: '您长时间未操作，请回到大厅。',
    }),
  );
});
