import { log, RichText, typesetter } from '@game/engine';
import { onTestFinished } from 'vitest';
import type { Game } from './Game';

/** No text of the game's own has this tag. */
const TAG = '<u>';
const ESCAPE = /&(lt|gt|amp);/;

/** The fields of messages and of views' data that hold players' words. */
const OF_PLAYERS = /nick|^(his|killer|source|club|owner|user)Name$|^blessingWords$/i;

const wild = (text: string) => (text.startsWith(TAG) ? text : `${TAG}${text}</b>&<color=#f00>`);

/** From now on whatever players have written is full of markup, and it is an error not to show it as it stands. */
export function writeWildly({ player, world }: Game): void {
  player.record.nickname = wild(player.record.nickname);
  for (const profile of world.company.all) Object.assign(profile, { nickname: wild(profile.nickname) });
  for (const { record } of world.clubs.all) {
    Object.assign(record, { name: wild(record.name), notice: wild(record.notice) });
    for (const line of record.chat) line.message = wild(line.message);
    for (const line of record.log) line.nickname = wild(line.nickname);
  }
  for (const letter of player.record.mails) {
    const { title, content, footer } = letter;
    Object.assign(letter, { title: wild(title), content: content.map(wild), footer: wild(footer) });
  }
  watchTexts();
}

/** Fills what a view is given when it opens with markup, too: every field that is named for a player's words. */
export function writeWildlyInto<T>(data: T): T {
  for (const [key, value] of Object.entries(data ?? {})) {
    if (typeof value === 'string' && OF_PLAYERS.test(key)) Object.assign(data as object, { [key]: wild(value) });
    else if (isPlain(value)) writeWildlyInto(value);
  }
  return data;
}

const isPlain = (value: unknown) => Array.isArray(value) || Object.getPrototypeOf(Object(value)) === Object.prototype;

function watchTexts(): void {
  const { rewrite } = typesetter;
  typesetter.rewrite = (text, widget) => {
    const isRich = widget instanceof RichText;
    if (isRich ? text.includes(TAG) : ESCAPE.test(text)) {
      log.error(`${widget.node.path} ${isRich ? "takes a player's text for markup" : 'shows an escape'}:`, text);
    }
    return rewrite(text, widget);
  };
  onTestFinished(() => void (typesetter.rewrite = rewrite));
}
