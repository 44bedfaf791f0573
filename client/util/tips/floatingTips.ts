import { type Node, type Point, WORLD_CENTRE } from '@game/engine';
import { playerAsked } from '../playerAsked';
import { isTooEarlyToTell } from '../views/earlyPress';
import { spawnOverScene } from './overScene';
import { TipsSml } from './TipsSml';
import { TipsTransparent } from './TipsTransparent';

export interface FloatingTipOptions {
  /** Seconds before it fades. */
  time?: number;
  /** The parent, in place of the scene, and the place in it. */
  addNode?: Node | null;
  pos?: Point | null;
}

export interface SmallTipOptions extends FloatingTipOptions {
  /** Whether it keeps touches from the scene while it shows. By default only one that answers a press does. */
  isShielding?: boolean;
  isCenter?: boolean;
  /** A place in the scene. Such a tip doesn't replace the one before it. */
  pos1?: Point | null;
}

export async function openTipsSml(text?: string | null, options: SmallTipOptions = {}): Promise<void> {
  if (!text || isTooEarlyToTell()) return;
  const { time, isShielding = playerAsked(), isCenter, addNode, pos, pos1 } = options;
  await spawnOverScene('/fish/common2/perfab/tipsSml', TipsSml, {
    name: 'OPENTIPSSML',
    parent: addNode,
    at: addNode ? (pos ?? undefined) : (pos1 ?? WORLD_CENTRE),
    sameName: addNode || !pos1 ? 'replace' : undefined,
    setup(tip) {
      tip.txtLab.string = text;
      tip.isBshielding = isShielding;
      if (time) tip.time = time;
      if (isCenter) tip.positionY = 0;
    },
  });
}

export async function openTipsTransparent(text: string, { time, pos, addNode }: FloatingTipOptions): Promise<void> {
  if (!text || isTooEarlyToTell()) return;
  await spawnOverScene('/fish/common2/perfab/tipsTransparent', TipsTransparent, {
    name: 'OPENTIPSTRANSPARENT',
    parent: addNode,
    setup(tip) {
      tip.txtLab.string = text;
      if (time) tip.time = time;
      if (pos) tip.position = pos;
    },
  });
}
