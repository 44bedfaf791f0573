import { host } from '@game/engine';

/** The page's clipboard. */
export const ClipboardAction = {
  /** False where there is no page, or it refuses. */
  copy: async (text: string): Promise<boolean> => !host.device.native && host.copyText(text),
};
