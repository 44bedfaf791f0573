/*
 * Gives the module guides' step tables their shared handlers and ready-made rows. Handlers take
 * the layer as an argument and read its current _guideID when they run, so one row can serve many
 * ids.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import type { GuideLayer, Step } from '../GuideLayer';
import { reportModuleStep } from '../reports';

/** What the steps may ask of the module guides' layer. */
export interface ModuleLayer extends Pick<
  GuideLayer,
  'goTo' | 'onCloseView' | 'scheduleOnce' | 'askGameData' | 'listen'
> {
  _guideID: number;
  show(step: ModuleStep, text: string): void;
  onShowPropGuide(item: { propId: number; button: number }): void;
}

export type ModuleStep = Step<ModuleLayer>;
export type ModuleSteps = Partial<Record<number, ModuleStep>>;

/**
 * Needs ids without gaps: from 10201 it goes to 10202.
 */
export const next = (layer: ModuleLayer) => layer.goTo(layer._guideID + 1);
export const close = (layer: ModuleLayer) => layer.onCloseView();
export const report = (layer: ModuleLayer) => reportModuleStep(layer._guideID);

/** Does for the player what the control would, and goes on. */
export const after = (action: () => unknown) => (layer: ModuleLayer) => {
  // The result isn't awaited, so a view opened here may still be loading when the next step
  // begins.
  action();
  next(layer);
};

export function openBeneath(view: ViewDescriptor, data?: unknown): void {
  void PopLayerManger.popView(view, data, null, null, null, true);
}

export const FRAME: ModuleStep = { says: 'frame', touched: next };
export const NPC: ModuleStep = { says: 'npc', touched: next };
/**
 * Reports on showing, so the report doesn't depend on the closing touch.
 */
export const LAST_FRAME: ModuleStep = { says: 'frame', shown: report, touched: close };
export const LAST_NPC: ModuleStep = { ...LAST_FRAME, says: 'npc' };
