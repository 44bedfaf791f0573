/*
 * The call log is itself the machine's owner, so one list shows both what `this` is and the order
 * of calls.
 */
import { log } from '@game/engine';
import { expect, test, vi } from 'vitest';
import { StateMachine, StateTreeArrToMap } from './StateMachine';

test('a forbidden switch is reported and made; a pointless one is refused', () => {
  const errors = vi.spyOn(log, 'error').mockImplementation(() => {});
  const calls: string[] = [];
  // `c` needs its empty list: while checking, a state absent from the tree isn't registered.
  const machine = new StateMachine(calls, StateTreeArrToMap<string>({ a: ['b'], c: [] }), true);
  for (const name of ['a', 'c']) {
    machine.registerState(name, {
      onEnter(previous) {
        this.push(`enter ${name} from ${previous}`);
      },
      update() {
        this.push(`update ${name}`);
      },
      onExit(next) {
        this.push(`exit ${name} to ${next}`);
      },
    });
  }

  // The tree allows b after a, but b isn't registered.
  expect(['a', 'a', 'b', 'c'].map(name => machine.changeState(name))).toEqual([true, false, false, true]);
  machine.update(0.1);

  expect(calls).toEqual(['enter a from null', 'exit a to c', 'enter c from a', 'update c']);
  expect(errors).toHaveBeenLastCalledWith('无法从 a 切换为 c');
});
