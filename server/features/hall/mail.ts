/*
 * Shows a player his mailbox and lets him read, claim and delete letters, which lie in his record
 * and are changed there in place. The list tells only which letters are read; their contents
 * follow on a request of its own. That request also turns awards that have lost their use into
 * beans, which claiming does not do by itself. The last letter known at the time of the list
 * decides whether entering a room announces new ones.
 */
import { PropId, score } from '@game/common/data/props';
import { dateTimeText } from '@game/common/days';
import { buildProto, CmdCode, MailOption } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Letter, Mail } from '../../company/Post';
import type { World } from '../../core/World';
import { merged } from '../../families/awards';
import { paidOut } from '../../families/ofUse';
import { feature, Refusal } from '../../feature';

const WELCOME: Letter[] = [
  { title: '健康游戏提示', content: ['适度游戏益脑，沉迷游戏伤身。', '合理安排时间，享受健康生活。'] },
  { title: '每周都有新活动', content: ['大厅的活动每周一更新，记得常来看看。'], typeName: '活动' },
  {
    title: '欢迎来到《深海捕鱼》',
    content: ['一点见面礼，祝您满载而归！', '每天签到、完成任务，还有更多奖励。'],
    awards: [score(2000), { id: PropId.LOCK, count: 2 }, { id: PropId.FREEZE, count: 2 }],
  },
];
const APOLOGY: Letter = { title: '维护补偿', content: ['感谢您的耐心等待。'], typeName: '补偿', awards: [score(500)] };

/**
 * The raw id, flag, time and awards are taken out, and the rest of the letter goes to the client
 * as it is. `prizestatus` is 1 when nothing is left to claim, which holds for a letter without
 * awards and for one already claimed.
 */
const describe = ({ id, isRead, sentAt, awards, ...letter }: Mail, { record }: Player) => ({
  ...letter,
  mailId: `${id}`,
  open: isRead,
  time: dateTimeText(sentAt).slice(0, 10),
  toWhom: record.nickname,
  prizestatus: Number(awards.length === 0),
  items: awards.length > 0 ? { item: awards } : undefined,
});

/**
 * Pays the awards of all chosen letters at once. Letters without awards may be among them, but if
 * none has any, it refuses before anything changes.
 */
function claim({ wallet }: Player, mails: Mail[]) {
  const awards = mails.flatMap(mail => mail.awards);
  if (awards.length === 0) throw new Refusal('暂无可领取奖励的邮件');
  wallet.give(...awards);
  // Emptying the awards is what keeps a letter from being paid twice. The letter itself stays in
  // the box.
  for (const mail of mails) Object.assign(mail, { awards: [], isRead: true });
  const gains = merged(awards);
  // The reply has a field of its own for beans. Without beans `score` stays undefined, and the
  // filter keeps all the other gains.
  const beans = gains.find(({ id }) => id === PropId.SCORE);
  return { score: beans?.count, toolsChange: gains.filter(gain => gain !== beans) };
}

const PAID_OUT = '其中的活动道具已经用不上了，为您折算成了幸运豆。';

/** Turns awards into beans that have lost their use, since a letter may be opened long after its event. */
function refresh(world: World, player: Player): void {
  for (const mail of player.record.mails) {
    // Awards are compared by identity, place by place. So `paidOut` has to hand back the same
    // object for an award that is still of use; otherwise the note would be added to the letter
    // again at each look.
    const awards = paidOut(world, player, mail.awards);
    if (awards.some((award, index) => award !== mail.awards[index]))
      Object.assign(mail, { awards: merged(awards), content: [...mail.content, PAID_OUT] });
  }
}

/** The mailbox. Features write to it with `world.post.send`. */
export const mail = feature('mail', ({ onPlayer, when, scenario, cue, state, world }) => {
  const { post, scenarios } = world;
  const welcome = (player: Player) => WELCOME.forEach(letter => post.send(player, letter));

  when('register', player => scenarios.isEveryday && welcome(player));
  scenario('mail', { about: 'What a newcomer finds in his mailbox', arrange: welcome });
  cue('send a mail', player => post.send(player, APOLOGY));

  /** The last letter that was there when the client looked at the list. */
  const seenBy = state(() => ({ lastId: 0 }));

  onPlayer(CmdCode.LOGIN_SERVER_MAIL_LIST, { reply: buildProto.LoginServerMailListResp }, ({ player, reply }) => {
    seenBy(player).lastId = player.record.lastMailId;
    reply({ maildesc: post.boxOf(player).map(({ isRead }) => ({ read: isRead })) });
  });

  // Letters may come while the player is between two rooms or offline, and hears nothing. So the next room tells him.
  when('enterRoom', ({ player }) => {
    const { lastId } = seenBy(player);
    if (player.record.mails.some(({ id, awards }) => id > lastId && awards.length > 0)) post.announce(player);
  });

  onPlayer(CmdCode.LOGIN_SERVER_MAILS, { reply: buildProto.LoginServerMailsResp }, ({ player, reply }) => {
    refresh(world, player);
    // Each letter is a reply of its own, and an empty box sends none.
    for (const mail of post.boxOf(player)) reply({ mailContent: describe(mail, player) });
  });

  const messages = { request: buildProto.LoginServerOptMailReq, reply: buildProto.LoginServerOptMailResp };
  onPlayer(CmdCode.LOGIN_SERVER_OPT_MAIL, messages, ({ player, request: { opt, mailId }, reply }) => {
    const { record } = player;
    // The set drops repeated ids, so `7,7` asks for one letter. If any id finds no letter, the
    // sizes differ and the whole request is refused before a letter is touched. An empty text is
    // refused in this way, too.
    const ids = new Set(mailId.split(','));
    const chosen = record.mails.filter(({ id }) => ids.has(`${id}`));
    if (chosen.length !== ids.size) throw new Refusal('邮件不存在');

    if (opt === MailOption.CLAIM) return reply({ success: true, opt, treasureUpdate: claim(player, chosen) });
    if (opt === MailOption.READ) for (const mail of chosen) mail.isRead = true;
    else if (opt === MailOption.DELETE || opt === MailOption.DELETE_MANY) {
      record.mails = record.mails.filter(mail => !chosen.includes(mail));
    } else throw new Refusal(Refusal.INVALID);
    reply({ success: true, opt });
  });
});
