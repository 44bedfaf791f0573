/*
 * Drawing helpers shared by the league's views, for bars, award cells, flags, figures, tasks and
 * pack buttons. They hold no state and work only on the nodes and data they are given.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { Award, CmTask } from '@game/common/proto';
import { type Label, type Node, type Prefab, type Skeleton } from '@game/engine';

/**
 * Stays at 1 when more is done than needed, and a need of 0 counts as fulfilled: 5 of 20 gives
 * 0.25, 30 of 20 gives 1.
 */
export const ratio = (done: number, need: number): number => (need > 0 ? Math.min(1, done / need) : 1);

/** Fills the cells below the node, and hides those that are left over. */
export const showAwards = (cells: Node, awards: readonly Award[]): void =>
  GameUtil.setAwardIconComponent(cells.children, awards);

/**
 * Dots without a flag of their own are hidden, as a missing entry counts as 0.
 */
export function showFlags(dots: readonly Node[], flags: readonly number[]): void {
  dots.forEach((dot, index) => (dot.active = Boolean(flags[index])));
}

export function showRole(figure: Skeleton, role: Prefab | null): void {
  // Leaves the same figure alone, so its animation does not start over with each page reply.
  if (figure.skeletonData === role) return;
  figure.skeletonData = role;
  figure.setAnimation(0, 'animation', true);
}

/** A task whose name speaks of scores counts in shown units. */
export function showTask({ name, doneCount, needCount }: CmTask, title: Label, progress: Label): void {
  title.string = name;
  // The rate is read from the title label, so the name must be written to it first.
  const rate = PropmultManager.getLabelOrRichTextMult(title);
  progress.string = `${doneCount * rate}/${needCount * rate}`;
}

export function offerPack(button: Node, packId: string, currentBuyCnt: number, maxBuyCnt: number): void {
  GameUtil.setBuyPackgeGiftBtnB(button, packId, { currentBuyCnt, maxBuyCnt, img: SPECIALSHOPICONPATH.xiuxianliansai });
}
