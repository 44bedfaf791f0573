import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';

const ANNOUNCED = [
  28, 68, 69, 70, 71, 73, 76, 78, 79, 89, 90, 94, 95, 96, 112, 113, 114, 115, 134, 153, 154, 155, 157, 168, 169, 173,
  174, 187, 188, 197, 210, 212, 213,
];

/** By kind: what it says, one after the other. "#" parts the choices of a fish. */
type Lines = Record<number, string[]>;

const FISH_LINES: Lines = {
  23: ['来抓我呀#今天的海水真暖'],
  74: ['别挡我的路#我的牙可不是摆设'],
  78: ['我的肚子没有底#靠近点，再近点'],
  79: ['来一局吗？#手气不错哦'],
  97: ['此地有宝#老夫来送财啦'],
};

/** Where their heads are on a fish that swims to the right. The client takes 70 off x, and 200 off the crocodile's. */
const HEADS = {
  23: { x: 220, y: 10 },
  74: { x: 300, y: 20 },
  78: { x: 100, y: 45 },
  79: { x: 100, y: 50 },
  97: { x: 70, y: 80 },
};

const BOSS_LINES: Lines = {
  69: ['这片海归我管！', '就这点火力？'],
  70: ['八只手，接得住！', '有点痒啊'],
  71: ['小的们，扬帆！'],
  73: ['呱！金子都是我的', '想要？来拿呀'],
};

const talkOf = (lines: Lines, first: number) => ({
  fishTalkMessage: Object.entries(lines).map(([kind, messages]) => ({
    fishId: Number(kind),
    messageInfos: messages.map((message, i) => ({ message, time: first + 12 * i, messageDelay: 4 })),
  })),
});

/** Which fish are announced, and what fish and bosses say. */
export const fishTips = feature('fishTips', ({ when, onPlayer }) => {
  when('configure', config => (config.fishTalkConfig = HEADS));

  when('enterRoom', seat => {
    const fishTips = ANNOUNCED.map(fishType => ({ fishType }));
    seat.push(CmdCode.GAME_SERVER_FISH_TIPS, buildProto.GameServerFishTipsProtoResp, { fishTips });
    seat.push(CmdCode.GAME_SERVER_FISH_TALK_MESSAGE, buildProto.FishMessageResp, talkOf(BOSS_LINES, 6));
  });

  onPlayer(CmdCode.GET_FISH_WORDS, { reply: buildProto.FishMessageResp }, ({ reply }) => reply(talkOf(FISH_LINES, 9)));
});
