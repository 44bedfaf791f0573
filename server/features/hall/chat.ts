/*
 * Carries chat from a seat to the players who may hear it, and lets robots talk back. A message
 * first gets its audience by channel, then its text is admitted, then it is sent. Robots speak
 * after an answerable message, a valuable catch or at a regular interval, all through
 * letRobotSpeak.
 */
import { ChatChannel } from '@game/common/data/chat';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { profileOf } from '../../company/Profile';
import { admitSpeech, sayInRooms } from '../../families/speech';
import { feature, Refusal } from '../../feature';
import type { Seat } from '../../room/Seat';

/** The level from which players can speak to a whole room. Fresh accounts cost nothing, so they can't. */
const ROOM_CHANNEL_LEVEL = 3;

const ROBOT = {
  pauseMs: [1500, 3500],
  answer: { chance: 0.8, lines: ['你好呀#1', '一起加油！', '#22', '哈哈#2', '今天运气不错#4', '等BOSS出来一起打'] },
  praise: { chance: 0.6, lines: ['厉害！#21', '哇，大鱼！#7', '这运气也太好了', '666'], fromWorth: 50 },
  face: { chance: 0.25, lines: ['#4', '#5', '#8', '#9', '#10'], everyMs: 30_000 },
} as const;

function say(speaker: Player, msg: string, channel: number, audience: readonly Seat[]): void {
  const listeners = audience.map(({ player }) => player);
  sayInRooms(profileOf(speaker), msg, channel, listeners);
}

/**
 * Chat in the rooms. The sender's seat decides who speaks and who hears, whatever the request names. Messages to a club
 * are taken up by the clubs.
 */
export const chat = feature('chat', ({ onSeat, when, world }) => {
  function audienceOf({ room, player }: Seat, channel: number): Seat[] {
    if (channel === ChatChannel.DESK) return room.humans;
    if (channel !== ChatChannel.ROOM) throw new Refusal('没有这个频道');
    if (player.level < ROOM_CHANNEL_LEVEL) throw new Refusal(`使用房间频道需等级${ROOM_CHANNEL_LEVEL}`);
    return world.rooms.seatsIn(room.kind);
  }

  function letRobotSpeak({ opposite: robot, room }: Seat, talk: { chance: number; lines: readonly string[] }): void {
    if (!robot?.isRobot || !world.dice.chance(talk.chance)) return;
    // The pause is between 1.5 and 3.5 seconds. The robot may have made way by then, so its seat
    // is looked up again, and the listeners are those present at that time.
    world.timers.after(world.dice.between(...ROBOT.pauseMs), () => {
      if (room.seats.includes(robot)) say(robot.player, world.dice.pick(talk.lines), ChatChannel.DESK, room.humans);
    });
  }

  when('configure', config => {
    // A table that is already set stays as it is.
    config['chat.csv'] ??= [{ channel: ChatChannel.ROOM, levelLimit: ROOM_CHANNEL_LEVEL, vipLimit: 0 }];
  });

  onSeat(CmdCode.GAME_SERVER_SEND_FACE, { request: buildProto.ChatReq }, ({ seat, player, request }) => {
    // A wrong channel or too low a level throws here, before the text is looked at.
    const audience = audienceOf(seat, request.channel);
    const text = admitSpeech(world, player, request);
    say(player, text, request.channel, audience);
    if (request.channel === ChatChannel.DESK) letRobotSpeak(seat, ROBOT.answer);
  });

  when('caught', (seat, { fish }) => {
    // One fish worth 50 or more is enough, and several in one catch still bring a single chance of
    // praise.
    if (fish.some(caught => caught.fish.species.worth >= ROBOT.praise.fromWorth)) letRobotSpeak(seat, ROBOT.praise);
  });

  world.timers.every(ROBOT.face.everyMs, () => {
    for (const seat of world.rooms.seated) letRobotSpeak(seat, ROBOT.face);
  });
});
