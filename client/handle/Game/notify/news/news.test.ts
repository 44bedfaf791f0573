/*
 * Plays pushes into a started room and checks what the marquee, the activity banner and the
 * sliding panels show. Time moves only through game.step, so each expectation rests on the timing
 * of the components: a 2-second tick and 15 seconds of scrolling for the lines, 6 seconds for a
 * kill panel.
 */
import { MESSAGE_TYPE } from '@game/client/util/CheckUtil';
import { GodWarDataConfig } from '@game/client/handle/layerScript/GodWar/GodWarData';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { configured } from '@game/tests/harness/configured';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { gameMessage } from './gameMessage';
import { LeftInRoomTipsBar } from './LeftInRoomTipsBar';
import { redPackMessage } from './redPackMessage';
import { RightBossTipsBar } from './RightBossTipsBar';

/**
 * A line runs for 15 seconds and the next one waits for a 2-second tick, so lines start 16 seconds
 * apart. The extra 200 ms keep the samples clear of the change.
 */
const SLOT_MS = 16_200;
/**
 * At interval 0 the repeated room text stays away, and only pushed messages take slots.
 */
const NO_ROOM_TEXT = { ROOMBROADCAST_MESSAGETIMEINTERVAL: 0 };

const news = (game: Game, messagetype: number, message: string, cmd = CmdCode.COORDINATIONSERVER_SERVER_MESSAGE) =>
  game.push(cmd, buildProto.BroadcastNews, { messagetype, message });

/** What the marquee shows in each of the next slots; empty while it is invisible. */
async function nextLines(game: Game, count: number): Promise<string[]> {
  const { label, node } = game.get(gameMessage);
  const lines: string[] = [];
  // The first line starts within 2 seconds, so this sample finds it well under way.
  await game.step(4000);
  // The push returns the new length, so the loop ends right after the last sample. A count of 3
  // samples at 4, 20.2 and 36.4 seconds.
  while (lines.push(node.opacity ? label.shownLines.join('') : '') < count) await game.step(SLOT_MS);
  return lines;
}

it('runs the oldest messages up to the limit, each once', async () => {
  const { game } = await startRoom(configured({ ...NO_ROOM_TEXT, ROOMBROADCASTMESSAGEMSGLISTLENLIMIT: 2 }));
  // The room takes no news of type 3, so this one uses up neither of the two places.
  await news(game, 3, '不是给房间的');
  await news(game, 1, '一');
  await game.push(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, { msgType: 2, msgContent: '二' });
  for (const text of ['三', '四']) await news(game, 2, text);
  // 一 and 二 fill the queue to its limit of 2. The two later messages are refused, which leaves the
  // third slot empty.
  expect(await nextLines(game, 3)).toEqual(['一', '二', '']);
});

it('repeats the room text ahead of those that wait', async () => {
  const { game } = await startRoom(
    configured({ ROOMBROADCAST_MESSAGETIMEINTERVAL: 30_000, ROOMBROADCAST_MESSAGESTRING: '广播' }),
  );
  for (const text of ['一', '二']) await news(game, 1, text);
  // The room text is due again after 30 seconds. The slot 16 seconds after the first is too early
  // and goes to 一, the one after 32 seconds repeats the text.
  expect(await nextLines(game, 4)).toEqual(['广播', '一', '广播', '二']);
});

it('announces a real boss kill in marquee and banner, and takes no markup from the name', async () => {
  const { game, rival, seat, setLuck } = await startRoom({ rivalChair: 0, ...configured(NO_ROOM_TEXT) });
  // The name holds a tag, a closing tag and a placeholder. All of it has to come out literally,
  // neither parsed nor filled in.
  const name = '<size=99>/div>{gamescore}';
  rival.seat.player.record.nickname = name;
  const [boss] = seat.room.spawner.release(70, [0], 30);
  setLuck(true);
  rival.fire(1).hit(1, boss.id);
  const [line] = await nextLines(game, 1);
  expect(line).toContain(`${name} 在新手房`);
  expect(line).toContain('深海章鱼');
  // The sum varies from run to run, so anything from 2000 to 2900 in whole hundreds will do.
  expect(game.texts('killBanner')).toEqual([name, '击杀', expect.stringMatching(/^2\d00$/)]);
});

it('queues nothing for a catch without a template, and colours the activity banner', async () => {
  const { game } = await startRoom(configured(NO_ROOM_TEXT));
  const smallFry = { msgType: MESSAGE_TYPE.FISH_DEAD, msgParams: ['1', '新手房', '20'] };
  await game.push(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, smallFry);
  // Type 1 isn't meant for the activity banner, so only the next message gets into it.
  await news(game, 1, '别的', CmdCode.PUSH_ACT_MSG);
  await news(game, 4, '<div fontcolor=#ff0000>红包<</div>来了', CmdCode.PUSH_ACT_MSG);
  expect(await nextLines(game, 1)).toEqual(['']);
  // The div becomes a colour tag, and the stray bracket before its end is dropped.
  expect(game.get(redPackMessage).richTxt.string).toBe('<color=#ff0000>红包</c>来了');
});

it('lays its band under no more than the words', async () => {
  const { game } = await startRoom(configured(NO_ROOM_TEXT));
  await news(game, 1, '一二三四');
  await game.step(7000);
  const { band, label } = game.get(gameMessage);
  // The margins are 37 on the left and 15 on the right. The sum holds only while the whole text is
  // in sight, which it is after 7 seconds.
  expect(band.width - label.node.width).toBe(52);
});

it('lets a second kill wait until the first has faded', async () => {
  const { game } = await startRoom();
  const { p_nameLb, p_contentNode } = game.get(RightBossTipsBar);
  for (const killerName of ['甲', '乙']) {
    await game.push(CmdCode.JI_SHA_HENG_FU, buildProto.JiShaHengFuResp, { killerName, fishType: 69 });
  }
  await game.step(5000);
  // The first panel slides for half a second and stays for five, so it still stands in its place.
  expect([p_nameLb.string, p_contentNode.x]).toEqual(['甲', 58]);
  await game.step(2000);
  // The first run is over after about 6 seconds, and by now the second has restored the opacity
  // and slid in.
  expect([p_nameLb.string, p_contentNode.opacity]).toEqual(['乙', 255]);
});

// The player's own push shows titleId. Another player's shows hisTitleId, or titleId where that is
// 0. An own title of 0 loads no picture.
it.each([
  { isMine: false, titleId: 5, hisTitleId: 7, shown: [7] },
  { isMine: true, titleId: 5, hisTitleId: 7, shown: [5] },
  { isMine: false, titleId: 5, hisTitleId: 0, shown: [5] },
  { isMine: true, titleId: 0, hisTitleId: 7, shown: [] },
])('picks the title of %j', async ({ isMine, shown, ...titles }) => {
  const { game, chairId, chairIdOther } = await startRoom();
  const load = vi.spyOn(game.get(LeftInRoomTipsBar), 'loadSpriteFrame');
  const who = isMine ? { chairId, nickname: GameUtil.userInfo.szNickName } : { chairId: chairIdOther, nickname: '他' };
  await game.push(CmdCode.CHENG_JIU_PUSH_TITLE, buildProto.ChengJiuPushTitleResp, { ...who, ...titles });
  await game.step(200);
  expect(load.mock.calls.map(([path]) => path)).toEqual(shown.map(id => `fish/achievement/res/title/${id}`));
});

it('keeps notices apart that come at the same time', async () => {
  const { game } = await startRoom(configured(NO_ROOM_TEXT));
  await news(game, 1, '跑马灯');
  await news(game, 4, '活动', CmdCode.PUSH_ACT_MSG);
  // Both lines scroll for 15 seconds, so they are still running when the officers' notices join
  // them.
  await game.step(5000);
  const officer = { camp: 1, jobName: '主神', name: '雷神' };
  for (const type of [1, 2])
    events.emit(
      GodWarDataConfig.event.WinnerLoginOrEnterRoom,
      buildProto.GodFightWinnerLoginResp.create({ ...officer, type }),
    );
  await game.step(1000);
  const [marquee, activities, online, entering] = [
    'marquee/band',
    'activityBanner/band',
    'welcomOnline',
    'welcomEnterRoom',
  ].map(name => game.get(name).worldBox);
  for (const { y, height } of [online, entering]) {
    // Here y is the lower edge: the officers' notices must lie wholly above the activities and
    // below the marquee.
    expect(y).toBeGreaterThanOrEqual(activities.y + activities.height);
    expect(y + height).toBeLessThanOrEqual(marquee.y);
  }
});
