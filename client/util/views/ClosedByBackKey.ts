import { Component, type Handler } from '@game/engine';

const shown = new Set<ClosedByBackKey>();

/** For a panel that covers its scene without being a view: the back key closes it before it leads out of the scene. */
export class ClosedByBackKey extends Component {
  onBack: Handler | null = null;

  override onEnable(): void {
    shown.add(this);
  }

  override onDisable(): void {
    shown.delete(this);
  }
}

export const isPanelUp = (): boolean => shown.size > 0;

/** False if none is open. */
export function closeTopPanel(): boolean {
  const top = [...shown].at(-1);
  top?.onBack?.emit();
  return top !== undefined;
}
