import type { Node, Point } from '@game/engine';
import type { GuideLayer, Step } from '../GuideLayer';

/** What the steps may ask of the new-player guide's layer. */
export interface NewPlayerLayer extends Pick<
  GuideLayer,
  'goTo' | 'onCloseView' | 'onSetAllNodeFalse' | 'scheduleOnce'
> {
  shootNode: Node;
  guideTypeID: number;
  tipStr: string;
  taskID: number;
  bGameTaskGuide: boolean;
  show(step: NewPlayerStep, text: string): void;
  /** For a step that teaches to fire: until then the layer keeps the cannon still. */
  freeCannon(): void;
}

export interface NewPlayerStep extends Step<NewPlayerLayer> {
  /** In the main-list guide it is the step's id, unless said; 0 is silence. */
  voice?: number;
  moved?(layer: NewPlayerLayer, point: Point): unknown;
  released?(layer: NewPlayerLayer, point: Point): unknown;
  cancelled?(layer: NewPlayerLayer, point: Point): unknown;
  /** The prize pool's picture has landed on its button. */
  unlocked?(layer: NewPlayerLayer): unknown;
}

/** A row that is a function chooses its step when it is due. */
export type NewPlayerSteps = Partial<Record<number, NewPlayerStep | ((layer: NewPlayerLayer) => NewPlayerStep)>>;
