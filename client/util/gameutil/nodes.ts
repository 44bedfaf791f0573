import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import {
  type Component,
  type ComponentType,
  DESIGN,
  type NamedComponents,
  type Node,
  WORLD_CENTRE,
} from '@game/engine';

/**
 * Loads a prefab that is meant for `parent` and answers the script on its root. Null, with nothing left behind, when
 * the prefab is missing or the keeper or the parent has gone meanwhile.
 */
export async function loadFor<Name extends keyof NamedComponents>(
  keeper: ResourceKeepComponent,
  parent: Node,
  path: string,
  name: Name,
): Promise<NamedComponents[Name] | null>;
export async function loadFor<Script extends Component>(
  keeper: ResourceKeepComponent,
  parent: Node,
  path: string,
  type: ComponentType<Script>,
): Promise<Script | null>;
export async function loadFor(
  keeper: ResourceKeepComponent,
  parent: Node,
  path: string,
  type: ComponentType | string,
): Promise<Component | null> {
  const node = await keeper.loadPreToNode(path);
  const script = keeper.isValid && parent.isValid ? node?.getComponent(type) : null;
  if (!script) node?.destroy();
  return script ?? null;
}

/** Makes room for a child of that name. */
export function checkOnlyOneNode(parent: Node, name: string): void {
  parent.child(name)?.destroy();
}

/** Hides a node while it stays active. */
export function visibleOpacityNode(node: Node, visible: boolean): void {
  node.opacity = visible ? 255 : 0;
}

export function showHideAryNode(nodes: readonly Node[], active: boolean): void {
  for (const node of nodes) node.active = active;
}

/** Places a node so that under that parent it stands in the middle of the screen. */
export function setSceneCenter(parent: Node, node: Node): void {
  node.position = parent.fromWorld(WORLD_CENTRE);
}

/** The whole design area is always visible, so that is the size to fit. */
export function onFitWebviewPos(webView: Node): void {
  webView.setSize(Math.min(webView.width, DESIGN.width), Math.min(webView.height, DESIGN.height));
}
