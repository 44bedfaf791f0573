import type { Award } from '@game/common/data/props';
import { LOGINCODE } from '@game/common/frame';
import { CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Clock } from '../core/environment';
import { awardName } from '../families/awards';

export const MAILBOX_SIZE = 50;

export interface Letter {
  title: string;
  /** The paragraphs of the text. */
  content: readonly string[];
  awards?: readonly Award[];
  /** The letter's type. Unless said, it is "奖励" for a letter with awards and "系统" for any other. */
  typeName?: '系统' | '活动' | '奖励' | '补偿';
  footer?: string;
  /** When the letter disappears, for one without awards whose advice is of no use later. */
  endsAt?: number;
}

/** A letter in a player's box. Its awards are those that he has still to claim. */
export interface Mail extends Required<Omit<Letter, 'endsAt'>>, Pick<Letter, 'endsAt'> {
  id: number;
  sentAt: number;
  isRead: boolean;
}

/** Delivers mail, also to a player who is away. */
export class Post {
  constructor(private readonly clock: Clock) {}

  /** A full box loses its oldest letter without awards. Letters with awards are kept, and wait out of sight. */
  send(player: Player, { awards = [], ...letter }: Letter): void {
    const { record } = player;
    const { mails } = record;
    const spent = mails.findIndex(mail => mail.awards.length === 0);
    if (mails.length >= MAILBOX_SIZE && spent >= 0) mails.splice(spent, 1);
    mails.push({
      typeName: awards.length > 0 ? '奖励' : '系统',
      footer: '《深海捕鱼》运营团队',
      ...letter,
      awards: awards.map(({ id, count }) => ({ id, count })),
      id: ++record.lastMailId,
      sentAt: this.clock.now(),
      isRead: false,
    });
    this.announce(player);
  }

  announce({ session }: Player): void {
    session?.send(LOGINCODE, CmdCode.LOGIN_SERVER_ADVISE_CLIENT_MAIL);
  }

  /**
   * Pays for something that is over. A player who is there gets it at once, and any other by this letter. If the line
   * of a player who was there turns out to have been dead, a letter tells him what he has got.
   */
  pay(player: Player, letter: Letter & { awards: readonly Award[] }, isThere: boolean): void {
    if (!isThere) return this.send(player, letter);
    const { awards, ...rest } = letter;
    const content = [...letter.content, `奖励已发放：${awards.map(awardName).join('、')}`];
    player.wallet.give(...awards);
    player.unlessHeard(() => this.send(player, { ...rest, content }));
  }

  /** Takes a prop out of all letters, and deletes those that held nothing else. Returns how many there were. */
  takeBack({ record }: Player, propId: number): number {
    const held = record.mails.flatMap(({ awards }) => awards.filter(({ id }) => id === propId));
    record.mails = record.mails.filter(({ awards }) => awards.length === 0 || awards.some(({ id }) => id !== propId));
    for (const mail of record.mails) mail.awards = mail.awards.filter(({ id }) => id !== propId);
    return held.reduce((sum, { count }) => sum + count, 0);
  }

  /** The letters that show, the newest first. Read ones without awards make room for others that wait out of sight. */
  boxOf({ record }: Player): Mail[] {
    const isDue = ({ awards, isRead }: Mail) => Number(awards.length > 0 || !isRead);
    return record.mails
      .filter(({ endsAt = Infinity }) => this.clock.now() < endsAt)
      .toSorted((a, b) => isDue(a) - isDue(b))
      .slice(-MAILBOX_SIZE)
      .toSorted((a, b) => b.id - a.id);
  }
}
