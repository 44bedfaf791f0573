import type { Label } from '@game/engine';

declare module '@game/engine' {
  interface GlobalEvents {
    ACTIVITY218BULLETITEMCLICK: [target: { exp: number }];
    ACTIVITY218LOGINJIAOBTNCLICK: [arrow: { type: string }];
  }
}

export const FOLDER = '/fish/activity/218/';
export const DAY_MINUTES = 1440;

/** A caption's words, and the colours of its outline and its letters. */
export type CaptionLook = readonly [text: string, outline: number, ink?: number];

export function showCaption(label: Label, [text, outline, ink = 0xffffff]: CaptionLook): void {
  label.string = text;
  label.outline = outline;
  label.node.color = ink;
}

function spanText(minutes: number): string {
  if (minutes > DAY_MINUTES) return `${Math.floor(minutes / DAY_MINUTES)}天`;
  return minutes > 60 ? `${Math.floor(minutes / 60)}小时` : `${Math.floor(minutes)}分钟`;
}

/** What a phase's tab says. The minutes are above 0 until it opens, below 0 until it ends, and then 0. */
export function statusOf(minutes: number): { picture: string; text: string; ink: number } {
  if (minutes > 0) return { picture: 'htkq', text: `${spanText(minutes)}后开启`, ink: 0x494944 };
  if (minutes < 0) return { picture: 'mtkq', text: `${spanText(-minutes)}后结束`, ink: 0xffff26 };
  return { picture: 'end', text: '已结束', ink: 0x494944 };
}
