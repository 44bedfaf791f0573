import { Asset, type AssetKind } from '../assets/Asset';
import type { Component } from '../core/Component';
import { log } from '../core/log';
import { Node } from '../core/Node';
import type { ComponentType } from '../core/registry';
import { type BindableClass, shapeOf } from './bind';
import type { ComponentElement, NodeElement } from './elements';
import { Handler, HandlerCall } from './Handler';

/** The assets that a prefab names, loaded beforehand. */
export type AssetLookup = (reference: unknown, kind: AssetKind) => Asset | null;

export const isAssetKind = (type: BindableClass): type is AssetKind => type.prototype instanceof Asset;

/** Makes all nodes and components first and writes the fields then, so that a path may lead anywhere in the tree. */
export function build(element: NodeElement, assetOf: AssetLookup): Node {
  const unwritten: [Component, ComponentElement][] = [];
  const root = buildNode(element, unwritten);
  for (const [component, source] of unwritten) {
    writeFields(component, source, root, assetOf);
    component.onBuilt();
  }
  return root;
}

function buildNode({ content }: NodeElement, unwritten: [Component, ComponentElement][]): Node {
  const { props, components, children } = content;
  const { name, at, size, anchor, scale, ...plain } = props;
  const node = Object.assign(new Node(name), plain);
  if (at) node.setPosition(...at);
  if (size) node.setSize(...size);
  if (anchor) node.setAnchor(...anchor);
  if (typeof scale === 'number') node.scale = scale;
  else if (scale) node.setScale(...scale);
  const own = components.map((source): [Component, ComponentElement] => [node.addComponent(source.type), source]);
  for (const child of children) node.addChild(buildNode(child, unwritten));
  // Children first: a widget that drives its children finds them complete.
  unwritten.push(...own);
  return node;
}

function writeFields(component: Component, { type, fields }: ComponentElement, root: Node, assetOf: AssetLookup): void {
  const { node } = component;
  const { bindings } = shapeOf(type);
  const complain = (field: string, problem: string) => log.error(`${type.name}.${field} on "${node.path}" ${problem}`);

  const resolve = (field: string, value: unknown): unknown => {
    if (value instanceof HandlerCall) return handlerFor(value, node, root);
    const kind = bindings.get(field)?.type;
    if (!kind) return value;
    if (isAssetKind(kind)) return assetOf(value, kind);
    const target = locate(node, String(value));
    const found = kind === Node ? target : target?.getComponent(kind as ComponentType);
    if (!found) complain(field, `finds no ${kind.name} at "${String(value)}"`);
    return found ?? null;
  };

  for (const [field, value] of Object.entries(fields)) {
    const resolved = Array.isArray(value) ? value.map(item => resolve(field, item)) : resolve(field, value);
    if (!Reflect.set(component, field, resolved)) complain(field, "can't be written");
  }
  for (const [field, { type: kind, required }] of bindings) {
    if (!required || field in fields) continue;
    if (isAssetKind(kind)) complain(field, 'is not bound');
    else Reflect.set(component, field, resolve(field, field));
  }
}

/** A path counts from the component's node. Its first name may lie at any depth below: the nearest wins. */
function locate(from: Node, path: string): Node | null {
  for (let level: readonly Node[] = [from]; level.length > 0; level = level.flatMap(node => node.children)) {
    for (const node of level) {
      const found = node.find(path);
      if (found || path.startsWith('.')) return found;
    }
  }
  return null;
}

/** A receiver outside the prefab, such as the view around a list row, is found when the handler fires. */
function handlerFor({ type, method, customData }: HandlerCall, node: Node, root: Node): Handler {
  const receiver = node.getComponentInParents(type) ?? root.getComponentInChildren(type);
  return new Handler(receiver?.node ?? node, type.name, method, customData);
}
