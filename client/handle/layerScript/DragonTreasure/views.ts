/*
 * Registers the treasure's views under their keys, each with the type of data it is opened with,
 * if it takes any.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { FrameData } from './DragonTreasureFrameLayer';
import type { DrawResult } from './DrawResultAniLayerScript';

export const views = viewsIn('fish/DragonTreasure', {
  DRAGONTREASURE: typed<{ freeCnt: number; lv: number } | undefined>('dragonTreasure'),
  DRAGONTREASUREANI: 'dragonTreasureAni',
  DRAGONTREASUREFRAME: typed<FrameData | undefined>('dragonTreasureFrame'),
  DRAGONTREASURERESULT: typed<DrawResult>('dragonTreasureResult'),
  DRAGONTREASURETIPS: typed<{ roomName: string; cnt: number }>('dragonTreasureTips'),
});

type Views = typeof views;
/**
 * Merges the keys into the shared `ViewTable`, so a new entry above is known there without further
 * typing.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
