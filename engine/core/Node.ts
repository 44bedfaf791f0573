import type { Action } from '../actions/Action';
import { ActionRunner } from '../actions/ActionRunner';
import type { Component } from './Component';
import { phases } from './frame';
import type { Point } from './geometry';
import { guard } from './log';
import { Placement } from './Placement';
import {
  type ComponentClass,
  componentClassNamed,
  type ComponentType,
  isOfType,
  type NamedComponents,
} from './registry';

/** One thing in the tree: a place, children, and the components that give it a look and behaviour. */
export class Node extends Placement {
  /** Nodes made and not yet swept: what a test for leaks compares. */
  static liveCount = 0;
  /** Nodes that wait for their sweep. While there are none, a node needn't ask its ancestors whether it is valid. */
  private static markedCount = 0;

  /** The sweep asks this first. If it answers true it has taken the node back, and nothing is destroyed. */
  reclaim: ((node: Node) => boolean) | null = null;

  /** Replaces the test of a world point against the node's box. */
  hitTest: ((point: Point) => boolean) | null = null;
  /** Whether a touch that this node takes is kept from what lies beneath. A start listener may still change it. */
  swallowsTouches = true;
  /** What a finger drags, steers or draws belongs to it: until it is lifted, other fingers do nothing here. */
  takesOneFinger = false;
  /** A control takes touches in a square of at least this side, wherever they hit no other control. */
  leastTouchSize = 0;
  /** Nothing inside this node can be touched outside its box. */
  clipsTouches = false;

  private _parent: Node | null = null;
  private readonly _children: Node[] = [];
  private readonly _drawOrder: Node[] = [];
  private _components: readonly Component[] = [];
  private _zIndex = 0;
  private _active = true;
  private _activeInHierarchy = false;
  private _held = false;
  private state: 'alive' | 'marked' | 'swept' = 'alive';
  private isRoot = false;
  private actions: ActionRunner | null = null;

  constructor(public name = '') {
    super();
    Node.liveCount++;
  }

  /** The top of a running tree. */
  static root(name: string): Node {
    const root = new Node(name);
    root.isRoot = root._activeInHierarchy = true;
    return root;
  }

  // The tree

  get parent(): Node | null {
    return this._parent;
  }

  /** Keeps the local position, scale and angle. */
  set parent(parent: Node | null) {
    if (parent === this._parent || this.state === 'swept') return;
    if (parent?.state === 'swept') {
      this.destroy();
      return;
    }
    if (parent?.isInside(this)) throw new Error(`"${this.path}" can't become its own descendant`);
    const old = this._parent;
    old?.unlink(this);
    this._parent = parent;
    parent?.link(this);
    this.refreshActive();
    old?.emit('childrenChanged');
    parent?.emit('childrenChanged');
  }

  /** In order of adding. A destroyed child stays here until the frame ends. */
  get children(): readonly Node[] {
    return this._children;
  }

  /** The children from back to front: by `zIndex`, then in order of adding. */
  get drawOrder(): readonly Node[] {
    return this._drawOrder;
  }

  get zIndex(): number {
    return this._zIndex;
  }

  set zIndex(zIndex: number) {
    if (zIndex === this._zIndex) return;
    this._zIndex = zIndex;
    this._parent?.reorder(this);
  }

  /** In a running tree, the child's components have loaded when this returns. */
  addChild(child: Node, zIndex = child.zIndex): Node {
    child.zIndex = zIndex;
    child.parent = this;
    return child;
  }

  /** Detaches at once and destroys nothing. */
  removeFromParent(): void {
    this.parent = null;
  }

  /** The first child of that name that is not destroyed. */
  child(name: string): Node | null {
    return this._children.find(child => child.name === name && child.state === 'alive') ?? null;
  }

  /** Finds a node by a path such as "a/b/c" or "../a". */
  find(path: string): Node | null {
    return path.split('/').reduce<Node | null>((node, name) => node?.neighbour(name) ?? null, this);
  }

  /** `find` for what the prefab promises: throws when the node or its component is missing. */
  get(path: string): Node;
  get<T extends Component>(path: string, type: ComponentType<T>): T;
  get(path: string, type?: ComponentType): Node | Component {
    const node = this.find(path);
    const found = type ? node?.getComponent(type) : node;
    if (!found) throw new Error(`No ${type?.name ?? 'node'} at "${path}" under "${this.path}"`);
    return found;
  }

  /** This node and all below it that is not about to be swept, parents first. */
  subtree(into: Node[] = []): Node[] {
    into.push(this);
    for (const child of this._children) if (child.state !== 'marked') child.subtree(into);
    return into;
  }

  isInside(ancestor: Node): boolean {
    return this === ancestor || (this._parent?.isInside(ancestor) ?? false);
  }

  get path(): string {
    return this._parent && !this._parent.isRoot ? `${this._parent.path}/${this.name}` : this.name;
  }

  // Being active

  get active(): boolean {
    return this._active;
  }

  set active(active: boolean) {
    if (active === this._active) return;
    this.visible = this._active = active;
    this.refreshActive();
    this._parent?.emit('childrenChanged');
  }

  get activeInHierarchy(): boolean {
    return this._activeInHierarchy;
  }

  get isHeld(): boolean {
    return this._held;
  }

  /** Keeps this node's own components from loading until `releaseComponents`; its children go ahead. */
  holdComponents(): void {
    this._held = true;
  }

  releaseComponents(): void {
    this._held = false;
    wake(this._components);
    for (const component of this._components) component.$life.start();
  }

  // Components

  get components(): readonly Component[] {
    return this._components;
  }

  /** On a running node the component has loaded when this returns; `fields` are written before that. */
  addComponent<T extends Component>(type: ComponentClass<T> | string, fields?: Partial<T>): T {
    const Class = typeof type === 'string' ? componentClassNamed(type) : type;
    if (!Class) throw new Error(`No component class is registered as "${String(type)}"`);
    const component = new Class() as T;
    component.$life.node = this;
    this._components = [...this._components, component];
    component.onAttach();
    Object.assign(component, fields);
    if (this._activeInHierarchy) wake([component]);
    return component;
  }

  getComponent<Name extends keyof NamedComponents>(name: Name): NamedComponents[Name] | null;
  getComponent<T extends Component>(type: ComponentType<T> | string): T | null;
  getComponent<T extends Component>(type: ComponentType<T> | string): T | null {
    for (const component of this._components) if (this.offers(component, type)) return component;
    return null;
  }

  /** `getComponent` for what the prefab promises: throws when the component is missing. */
  component<T extends Component>(type: ComponentType<T>): T {
    const found = this.getComponent(type);
    if (!found) throw new Error(`No ${type.name} on "${this.path}"`);
    return found;
  }

  getOrAddComponent<T extends Component>(type: ComponentClass<T>): T {
    return this.getComponent(type) ?? this.addComponent(type);
  }

  getComponents<T extends Component>(type: ComponentType<T> | string): T[] {
    return this._components.filter(component => this.offers(component, type));
  }

  /** This node and hidden ones included. */
  getComponentsInChildren<T extends Component>(type: ComponentType<T> | string): T[] {
    return this.subtree().flatMap(node => node.getComponents(type));
  }

  getComponentInChildren<T extends Component>(type: ComponentType<T> | string): T | null {
    return this.getComponentsInChildren(type)[0] ?? null;
  }

  /** The component on this node, or on the nearest ancestor that has one. */
  getComponentInParents<T extends Component>(type: ComponentType<T> | string): T | null {
    return this.getComponent(type) ?? this._parent?.getComponentInParents(type) ?? null;
  }

  /** For the engine alone. */
  forgetComponent(component: Component): void {
    this._components = this._components.filter(other => other !== component);
  }

  // Actions

  /** The action rests while the node is inactive and ends with it. It takes the place of one with the same tag. */
  run(action: Action, tag?: number | string): void {
    (this.actions ??= new ActionRunner(this)).add(action, tag);
  }

  /** An action to `await`. It never resolves if the action is stopped or the node destroyed. */
  perform(action: Action): Promise<void> {
    return new Promise(resolve => (this.actions ??= new ActionRunner(this)).add(action, undefined, resolve));
  }

  stopAction(tag: number | string): void {
    this.actions?.stop(tag);
  }

  stopAllActions(): void {
    this.actions?.stop();
  }

  /** Pauses the actions that run now; a later one runs. */
  pauseAllActions(): void {
    this.actions?.setPaused(true);
  }

  resumeAllActions(): void {
    this.actions?.setPaused(false);
  }

  get actionCount(): number {
    return this.actions?.count ?? 0;
  }

  // The end

  /** False from the moment that this node or an ancestor is told to be destroyed. */
  get isValid(): boolean {
    return this.state === 'alive' && (Node.markedCount === 0 || (this._parent?.isValid ?? true));
  }

  /** Marks the node; the sweep at the end of the frame does the rest. */
  destroy(): void {
    if (this.state !== 'alive') return;
    this.state = 'marked';
    this._parent?.emit('childrenChanged');
    Node.markedCount++;
    phases.sweep.add(() => {
      this.sweep();
      Node.markedCount--;
    });
  }

  destroyAllChildren(): void {
    for (const child of this._children) child.destroy();
  }

  /** For pools: ends the actions, timers and animations of the whole subtree, so that its next use starts clean. */
  quiet(): void {
    for (const node of this.subtree()) {
      node.stopAllActions();
      for (const component of node._components) component.unscheduleAll();
      node.emit('quieted');
    }
  }

  override toString(): string {
    return `node "${this.path}"`;
  }

  private sweep(): void {
    if (this.state !== 'marked' || this.wasReclaimed()) return;
    const ended: Node[] = [];
    this.end(ended);
    const parent = this._parent;
    parent?.unlink(this);
    for (const node of ended) node.dispose();
    parent?.emit('childrenChanged');
  }

  private wasReclaimed(): boolean {
    const { reclaim } = this;
    if (!reclaim) return false;
    let taken = false;
    this.state = 'alive';
    guard(this, () => (taken = reclaim(this)));
    // A hook that destroys the node once more has asked for another sweep.
    return taken || this.state !== 'alive';
  }

  /** Parents first, so that a destroy step can still move a child out. */
  private end(ended: Node[]): void {
    this.state = 'swept';
    this._activeInHierarchy = false;
    ended.push(this);
    for (const component of this._components) component.$life.end();
    for (const child of this._children.slice()) if (child._parent === this) child.end(ended);
  }

  private dispose(): void {
    this.stopAllActions();
    this.removeAllListeners();
    for (const component of this._components) component.$life.dispose();
    this._parent = null;
    Node.liveCount--;
  }

  private offers<T extends Component>(component: Component, type: ComponentType<T> | string): component is T {
    return isOfType(component, type) && (!component.$life.marked || this.state === 'swept');
  }

  private neighbour(name: string): Node | null {
    if (name === '' || name === '.') return this;
    return name === '..' ? this._parent : this.child(name);
  }

  private link(child: Node): void {
    this._children.push(child);
    this.drawAt(child, this._drawOrder.findLastIndex(other => other._zIndex <= child._zIndex) + 1);
  }

  private unlink(child: Node): void {
    this._children.splice(this._children.indexOf(child), 1);
    this.takeFromDrawing(child);
  }

  private reorder(child: Node): void {
    this.takeFromDrawing(child);
    const arrival = this._children.indexOf(child);
    const liesBehind = (other: Node, i: number) =>
      other._zIndex < child._zIndex || (other._zIndex === child._zIndex && i < arrival);
    this.drawAt(child, this._children.filter(liesBehind).length);
    this.emit('childrenChanged');
  }

  private drawAt(child: Node, index: number): void {
    this._drawOrder.splice(index, 0, child);
    child.joinDrawing();
  }

  private takeFromDrawing(child: Node): void {
    this._drawOrder.splice(this._drawOrder.indexOf(child), 1);
    child.leaveDrawing();
  }

  private refreshActive(): void {
    const affected: Component[] = [];
    this.spreadActive(affected);
    wake(affected);
  }

  private spreadActive(affected: Component[]): void {
    const active = this._active && this.state !== 'swept' && (this._parent?._activeInHierarchy ?? this.isRoot);
    if (active === this._activeInHierarchy) return;
    this._activeInHierarchy = active;
    affected.push(...this._components);
    for (const child of this._children) child.spreadActive(affected);
  }
}

/** Every load step first, then every enable or disable step. */
function wake(components: readonly Component[]): void {
  for (const component of components) component.$life.load();
  for (const component of components) component.$life.settle();
}
