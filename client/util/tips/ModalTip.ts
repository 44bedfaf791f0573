import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { events, guard } from '@game/engine';
import { BgLayer } from '../views/BgLayer';

export type TipCallback = (() => unknown) | null;

const dialogs = new Set<ModalTip>();

export const isDialogUp = (): boolean => dialogs.size > 0;

export const topDialog = (): ModalTip | undefined => [...dialogs].at(-1);

/** A dialog on a grey background, which an answer closes. */
export abstract class ModalTip extends ResourceKeepComponent {
  /** Something follows whatever the player answers, so only his own answer closes it. */
  leadsOn = false;

  override onEnable(): void {
    dialogs.add(this);
  }

  override onDisable(): void {
    dialogs.delete(this);
  }

  /** What its close button does. A dialog without one waits for its answer. */
  abstract cancel(): void;

  /** No callback runs when the time is up. */
  setCloseTime(seconds: number): void {
    this.scheduleOnce(this.onRemoveSelf, seconds);
  }

  onRemoveSelf(): void {
    this.background?.node.destroy();
  }

  /** An answer closes every open dialog of the same kind. */
  protected close(): void {
    const { background } = this;
    if (!background) return;
    events.emit(background.viewName);
    if (this.leadsOn) background.leave();
  }

  protected answer(callback?: TipCallback): void {
    if (callback) guard(this.node, callback);
    this.close();
  }

  private get background(): BgLayer | null {
    return this.node.getComponentInParents(BgLayer);
  }
}

/** Texts come in yellows, cyans, greens and creams that can't be read on a tip's paper. */
export const forPaper = (markup: string): string =>
  markup
    .replace(/#(ffff00|ffea00|0[0f]ffff)/gi, '#d2521b')
    .replace(/#(00ff00|1be31b)/gi, '#1e8a3a')
    .replace(/#(ffefc8|ffffcf|d5bc09|000000)/gi, '#6b3d14');
