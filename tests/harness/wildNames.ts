import { log, RichText, typesetter } from '@game/engine';
import { onTestFinished } from 'vitest';
import type { Game } from './Game';

/** No text of the game's own has this tag. */
const TAG = '<u>';
const ESCAPE = /&(lt|gt|amp);/;

const wild = (text: string) => (text.startsWith(TAG) ? text : `${TAG}${text}</b>&<color=#f00>`);

/** From now on whatever players have written is full of markup, and it is an error not to show it as it stands. */
export function writeWildly({ player, world }: Game): void {
  player.record.nickname = wild(player.record.nickname);
  for (const profile of world.company.all) Object.assign(profile, { nickname: wild(profile.nickname) });
  for (const { record } of world.clubs.all) {
    Object.assign(record, { name: wild(record.name), notice: wild(record.notice) });
    for (const line of record.chat) line.message = wild(line.message);
  }
  watchTexts();
}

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
