/*
 * Redeems typed codes for goods, once per player and code. Two commands lead into the same redeem:
 * the field for gift codes accepts every code, the red packet field just its own kind. Both share
 * one list of used codes, so a red packet code that was spent in one field is spent in the other
 * too. The activity and the notice are derived from the same tables.
 */
import { type Award, PropId, score } from '@game/common/data/props';
import { dateTimeText } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { records } from '../../families/records';
import { feature, Refusal } from '../../feature';

/**
 * The kind is the word that refusals use for such a code. Keys must be in upper case, since typed
 * text is turned into that before the lookup.
 */
interface Codes {
  kind: string;
  awards: ReadonlyMap<string, Award[]>;
}

const GIFT_CODES: Codes = {
  kind: '礼包码',
  awards: new Map([
    ['FISH888', [score(8888), { id: PropId.LOCK, count: 5 }, { id: PropId.FREEZE, count: 5 }]],
    ['SEA666', [score(6666)]],
  ]),
};
const RED_PACKET_CODES: Codes = { kind: '红包码', awards: new Map([['HB2468', [score(5000)]]]) };
/** The field for gift codes takes codes of every kind. */
const ALL_CODES: Codes = { ...GIFT_CODES, awards: new Map([...GIFT_CODES.awards, ...RED_PACKET_CODES.awards]) };

const listed = ({ awards }: Codes) => [...awards.keys()].join('、');

/** The notice from which players learn the codes. */
const NOTICE = {
  theme: '礼包码福利',
  content: `礼包码：${listed(GIFT_CODES)}，在大厅的“礼包码”中输入。\n红包码：${listed(RED_PACKET_CODES)}，在“免费”的“红包广场”中输入。\n每个码每人限用一次。`,
};

/** Codes that are handed out outside the game. The client reads any reply as a success, so a bad code is refused. */
export const giftCodes = feature('giftCodes', kit => {
  const { onPlayer, state, world } = kit;
  const usedBy = state(() => ({ codes: [] as string[] }));
  const isUsed = (player: Player, code: string) => usedBy(player).codes.includes(code);
  const record = records<{ date: string; code: string }>(kit, '/index.php/Api/Phoneweb/getRedPackList.php');

  // Spaces around the code and its case are ignored, so " sea666 " finds SEA666. The code is
  // marked as used before the goods are given.
  function redeem(player: Player, codes: Codes, typed: string): Award[] {
    const code = typed.trim().toUpperCase();
    const awards = codes.awards.get(code);
    // Only the red packet field adds the hint to try the other field, which has nowhere further to
    // point.
    const elsewhere = codes === ALL_CODES ? '' : '，其他兑换码请在大厅的“礼包码”中输入';
    if (!awards) throw new Refusal(`${codes.kind}不存在或已过期${elsewhere}`);
    if (isUsed(player, code)) throw new Refusal(`您已使用过该${codes.kind}`);
    usedBy(player).codes.push(code);
    player.wallet.give(...awards);
    record(player, { date: dateTimeText(world.clock.now()), code });
    return awards;
  }

  kit.activity({
    type: 500,
    name: '关注有礼',
    side: 'left',
    // Red packet codes don't count here: the entry goes once both gift codes are used, even if
    // HB2468 is still open.
    isFor: player => [...GIFT_CODES.awards.keys()].some(code => !isUsed(player, code)),
  });

  onPlayer(
    CmdCode.EXCHANGE_CODE,
    { request: buildProto.GetRadPacketReq, reply: buildProto.GetRadPacketResp },
    ({ player, request, reply }) => {
      const props = redeem(player, ALL_CODES, request.radPacketCoding);
      reply({ score: player.wallet.score, props });
    },
  );

  onPlayer(
    CmdCode.RECEIVE_REDPACKET_CODE,
    { request: buildProto.ReceiveRedPacketCodeReq, reply: buildProto.ReceiveRedPacketCodeResp },
    ({ player, request, reply }) => {
      redeem(player, RED_PACKET_CODES, request.code);
      reply({ score: player.wallet.score });
    },
  );

  kit.when('listNotices', notices => notices.push(NOTICE));
  kit.scenario('giftCodes', { about: `Codes to type: ${listed(GIFT_CODES)}; red packet ${listed(RED_PACKET_CODES)}` });
});
