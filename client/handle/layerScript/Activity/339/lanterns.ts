import { LanternStatus } from '@game/common/data/activity339';
import type { YingDaNianDay } from '@game/common/proto';
import { Label, type Node, Sprite, type SpriteFrame } from '@game/engine';

export const _dlStatus = {
  wkq: LanternStatus.NOT_OPEN,
  ykq: LanternStatus.OPEN,
  klq: LanternStatus.CLAIMABLE,
} as const;
export const _dlSpfName = { light: 0, drak: 1 } as const;

/** A lantern either stands by itself, with a mark for "not open yet", or hangs on a string that is numbered. */
function partsOf(lantern: Node, index: number) {
  const notOpen = lantern.child('wwc');
  const body = notOpen ? lantern : lantern.get(`xian_${index}/denglong_${index}`);
  return {
    notOpen,
    picture: notOpen ? lantern.get('denglong', Sprite) : body.component(Sprite),
    time: body.get('label', Label),
    badge: body.get('btn', Sprite),
  };
}

/** Lights each lantern whose day has come, and marks it by its status. One without a day stays dark. */
export function setDlInfo(
  lanterns: readonly Node[],
  pictures: readonly SpriteFrame[],
  badges: readonly SpriteFrame[],
  days: readonly YingDaNianDay[],
): void {
  lanterns.forEach((lantern, index) => {
    const { notOpen, picture, time, badge } = partsOf(lantern, index);
    const day = days.at(index);
    const isDark = !day || day.status === _dlStatus.wkq;
    const mark = isDark ? undefined : badges.at(day.status);
    picture.spriteFrame = pictures[isDark ? _dlSpfName.drak : _dlSpfName.light];
    time.string = day?.openTime ?? '';
    time.node.active = isDark && time.string !== '';
    if (notOpen) notOpen.active = isDark && day !== undefined;
    badge.node.active = mark !== undefined;
    if (mark) badge.spriteFrame = mark;
  });
}
