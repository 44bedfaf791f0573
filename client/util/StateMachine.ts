import { log } from '@game/engine';

/** For each state, those that may follow it. */
export type StateTree<State extends string> = Partial<Record<State, ReadonlySet<State>>>;

/** The handlers run with the machine's owner as `this`. */
export interface StateHandlers<Owner, State> {
  onEnter?(this: Owner, previous: State | null): void;
  update?(this: Owner, dt: number): void;
  onExit?(this: Owner, next: State): void;
}

export function StateTreeArrToMap<State extends string>(
  lists: Partial<Record<State, readonly State[]>>,
): StateTree<State> {
  const tree: StateTree<State> = {};
  for (const state in lists) tree[state] = new Set(lists[state]);
  return tree;
}

/** Named states that an owner drives from its own update. Misuse is logged, never thrown. */
export class StateMachine<Owner, State extends string = string> {
  private state: State | null = null;
  private readonly handlers = new Map<State | null, StateHandlers<Owner, State>>();

  constructor(
    private readonly owner: Owner,
    private stateTree: StateTree<State> = {},
    /** Whether switches are held against the tree. */
    private readonly checking = false,
  ) {}

  setStateTree(tree: StateTree<State>): void {
    this.stateTree = tree;
  }

  setStateTreeInArrMap(lists: Partial<Record<State, readonly State[]>>): void {
    this.stateTree = StateTreeArrToMap(lists);
  }

  registerState(name: State, handlers: StateHandlers<Owner, State> = {}): void {
    if (this.checking && !this.stateTree[name]) log.error('注册状态失败, 需要先设置stateTree!');
    else this.handlers.set(name, handlers);
  }

  /** A switch that the tree forbids is reported, and made all the same. */
  changeState(next: State): boolean {
    const previous = this.state;
    if (next === previous) return refuse(`当前状态已经是 ${next}, 若想刷新状态, 请使用refreshState`);
    if (!this.checkStateExists(next)) return refuse(`未注册状态 ${next}`);
    if (!this.checkStateCanSwitch(next)) log.error(`无法从 ${previous} 切换为 ${next}`);
    this.current?.onExit?.call(this.owner, next);
    this.state = next;
    this.current?.onEnter?.call(this.owner, previous);
    return true;
  }

  /** Enters the present state again. */
  refreshState(withExit = false): void {
    if (this.state === null) return;
    if (withExit) this.current?.onExit?.call(this.owner, this.state);
    this.current?.onEnter?.call(this.owner, this.state);
  }

  checkStateCanSwitch(next: State): boolean {
    return !this.checking || this.state === null || (this.stateTree[this.state]?.has(next) ?? false);
  }

  checkStateExists(name: State): boolean {
    return this.handlers.has(name);
  }

  getCurrentState(): State | null {
    return this.state;
  }

  update(dt: number): void {
    this.current?.update?.call(this.owner, dt);
  }

  private get current(): StateHandlers<Owner, State> | undefined {
    return this.handlers.get(this.state);
  }
}

function refuse(reason: string): false {
  log.error(reason);
  return false;
}
