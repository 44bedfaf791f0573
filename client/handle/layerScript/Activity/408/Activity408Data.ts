import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import { act, type Node } from '@game/engine';

export const Activity408Data = viewsIn('fish/activity/408', {
  /** Both take true from a player who has run short. */
  tokenView: typed<boolean | undefined>({ name: 'Act408tokenView', file: 'tokenView' }),
  speedView: typed<boolean | undefined>({ name: 'Act408speedView', file: 'speedView' }),
  /** Takes the box's prop id. */
  awardView: typed<number>({ name: 'Act408awardView', file: 'awardPreview' }),
  rankView: { name: 'Act408rankView', file: 'rankView' },
});

const FADE_NOTE = act.sequence(act.delay(2), act.fadeOut(0.5));

/** Tells for a moment why the view has opened. */
export async function isShowEnoughTips(note: Node, isShort = false): Promise<void> {
  note.active = isShort;
  if (!isShort) return;
  await note.perform(FADE_NOTE);
  note.active = false;
  note.opacity = 255;
}

/** Such as "1小时2分钟"; what is less than a minute has no text. */
export function hoursText(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  return (hours > 0 ? `${hours}小时` : '') + (minutes > 0 ? `${minutes}分钟` : '');
}
