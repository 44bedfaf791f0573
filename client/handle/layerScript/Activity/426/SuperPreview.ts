import { loadCannon } from '@game/client/handle/Game/cannon/loadCannon';
import { SQConstanVals } from '@game/client/handle/layerScript/shenQi/ShenQiConstanvals';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Node } from '@game/engine';

const at = (scale: number, y: number) => ({ scale, pos: { x: 0, y } });

/** By artifact. Others aren't shown. */
const _shenqiConfig: Partial<Record<number, ReturnType<typeof at>>> = {
  1: at(0.3, 0),
  2: at(0.3, 0),
  3: at(0.3, 0),
  4: at(0.25, 10),
  5: at(0.4, -10),
  7: at(0.4, 5),
};

/** What each mark in a code stands for; the first that fits counts. A code without any is a prop's id. */
const KINDS = [
  ['SQ', 'shenqi'],
  ['PT', 'cannon'],
  ['CB', 'wing'],
] as const;

const SHOWS = {
  shenqi(owner: ResourceKeepComponent, node: Node, code: string): void {
    const id = parseInt(code.slice(2, 4), 10);
    const place = _shenqiConfig[id];
    if (place) void SQConstanVals.addSqPreToNode(owner, node, id, place);
  },
  cannon: (_: ResourceKeepComponent, node: Node, code: string) =>
    node.component(loadCannon).loadCannon(numberIn(code), 1, false),
  wing: (_: ResourceKeepComponent, node: Node, code: string) => node.component(loadCannon).loadWing(numberIn(code)),
  award: (_: ResourceKeepComponent, node: Node, code: string) =>
    GameUtil.setAwardIconComponent([node], [{ id: Number(code), count: 1 }]),
};

const numberIn = (code: string) => Number(code.replace(/PT|CB/i, ''));

/** Shows an artifact, a cannon, a wing or a prop in the child that is made for it. */
export function showPreview(owner: ResourceKeepComponent, kinds: Node, code: string): void {
  const [, kind] = KINDS.find(([mark]) => code.toUpperCase().includes(mark)) ?? ['', 'award' as const];
  showOnly(kinds, kind);
  void SHOWS[kind](owner, kinds.get(kind), code);
}
