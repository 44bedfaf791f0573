/*
 * Shows a rank either as a medal or as text, with exactly one of the two nodes active.
 */
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { Label, Sprite } from '@game/engine';
import { GuoQingView323 } from './GuoQingDefine323';

/** The first three places have a medal, and all others the text. */
export function showPlace(
  keeper: ResourceKeepComponent,
  rank: number,
  medal: Sprite,
  label: Label,
  text: string,
): void {
  // Ranks count from 1, so rank 1 reads entry 0. Rank 0 finds nothing and gets the text.
  const picture: string | undefined = GuoQingView323.SprFrameRankName[rank - 1];
  medal.node.active = picture !== undefined;
  label.node.active = picture === undefined;
  label.string = text;
  if (picture) void keeper.loadSpriteFrame(GuoQingView323.SprAreaPath + picture, medal);
}
