import { FISHNAMETYPE as Kind } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature } from '../../feature';

/** The fish that are announced. The pirate ship has a banner of its own. */
const ANNOUNCED = [
  Kind.ALLSCREENBOMFISH,
  Kind.CHANGE,
  Kind.PIRATES,
  Kind.OCTOPUS,
  Kind.GOLDFROG,
  Kind.DRAGONKING,
  Kind.BLACKHOLE,
  Kind.CARDFISH,
  Kind.BONUS,
  Kind.CRYSTALFISH,
  Kind.LUCKYCARP,
  Kind.ARMEDCRAB,
  Kind.JINGSHIFISH,
  Kind.QBT,
  Kind.LONGZHU,
  Kind.QIXIANNV,
  Kind.SUNWUKONG,
  Kind.WUSONG,
  Kind.AODING,
  Kind.ZHOUSHI,
  Kind.TangYuan,
  Kind.GUANYU,
  Kind.BINGXUENVHUANG,
  Kind.JOKER,
  Kind.HOUTU,
  Kind.CAOCAO,
  Kind.ZHOUYU,
  Kind.ZHUGELIANG,
  Kind.LVBU,
  Kind.NIANSHOU,
  Kind.FLOWER_GOD,
  Kind.MIN_LOONG,
];

/** By kind, what a fish says, one text after the other. "#" separates the choices of a fish. */
type Lines = Record<number, string[]>;

const FISH_LINES: Lines = {
  [Kind.MERMAID]: ['来抓我呀#今天的海水真暖'],
  [Kind.CROCODILE]: ['别挡我的路#我的牙可不是摆设'],
  [Kind.BLACKHOLE]: ['我的肚子没有底#靠近点，再近点'],
  [Kind.CARDFISH]: ['来一局吗？#运气不错哦'],
  [Kind.LANDGOD]: ['此地有宝#老夫来送财啦'],
};

/** Where the head is on a fish that swims to the right. The client takes 70 off x, and 200 off the crocodile's. */
const HEADS = {
  [Kind.MERMAID]: { x: 220, y: 10 },
  [Kind.CROCODILE]: { x: 300, y: 20 },
  [Kind.BLACKHOLE]: { x: 100, y: 45 },
  [Kind.CARDFISH]: { x: 100, y: 50 },
  [Kind.LANDGOD]: { x: 70, y: 80 },
};

const BOSS_LINES: Lines = {
  [Kind.PIRATES]: ['这片海归我管！', '就这点火力？'],
  [Kind.OCTOPUS]: ['八只手，接得住！', '有点痒啊'],
  [Kind.PIRATESSHIP]: ['小的们，扬帆！'],
  [Kind.GOLDFROG]: ['呱！金子都是我的', '想要？来拿呀'],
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
