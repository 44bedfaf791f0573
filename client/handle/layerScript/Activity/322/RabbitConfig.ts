import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { transferTimeInSecToDayHourMinSecend } from '@game/client/util/pure/durations';
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { DefendRabbitRobPage } from '@game/common/proto';
import { escapeMarkup } from '@game/engine';

export interface RabbitQuestion {
  /** Rich text. */
  str: string;
  confirm(): unknown;
}

/** What the side views may ask of the main page. */
export interface Robber {
  rob(userId: number, onRefused: (protectedSeconds: number) => void): unknown;
}

export const RabbitViewConstants = viewsIn('/fish/activity/322', {
  Tips: typed<RabbitQuestion>({ name: 'RabbitTips', file: 'tips', isNotice: true }),
  InfoLayer: typed<Robber>({ name: 'RabbitInfoLayer', file: 'infoLayer' }),
  RobScene: typed<DefendRabbitRobPage>({ name: 'RabbitRobScene', file: 'rabbitRobScene' }),
  TaskLayer: { name: 'RabbitTaskLayer', file: 'taskLayer' },
  GiftLayer: { name: 'RabbitGiftLayer', file: 'giftLayer' },
});

export const RabbitEvent = { BackFromRobScene: 'BackFromRobScene', RabbitBomCoin: 'RabbitBomCoin' } as const;

declare module '@game/engine' {
  interface GlobalEvents {
    [RabbitEvent.RabbitBomCoin]: [beans: number];
  }
}

/** Writes stretches of rich text in one colour. They may hold a player's name. */
export const ink =
  (color: string, size = 20) =>
  (text: string | number): string =>
    `<size=${size} color=${color}>${escapeMarkup(String(text))}</size>`;

export const purple = ink('#6928a5');
export const red = ink('#ff0000');

/** Tells why a rob was refused, if protection was the reason. */
export function tellProtection(owner: string, seconds: number): void {
  const text = `${owner}的玉兔正在月宫蕴养，${transferTimeInSecToDayHourMinSecend(seconds).display}后结束！`;
  if (seconds !== 0) void ResourceLoadUtil.openTipsSml(text, { time: 2, isShielding: true });
}
