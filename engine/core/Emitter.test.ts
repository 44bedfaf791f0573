/*
 * Pins down two rules of `Emitter`: what a delivery does when its listeners change the list or
 * emit again, and how a handler registered for several targets is kept apart.
 */
import { Emitter } from '@game/engine';
import { expect, it } from 'vitest';

it('delivers in order to the listeners of that moment, also when they change the list or emit again', () => {
  const emitter = new Emitter<{ ping: [depth: number] }>();
  const heard: string[] = [];
  const dropped = () => heard.push('dropped');
  emitter.once('ping', () => {
    emitter.off('ping', dropped);
    emitter.on('ping', depth => heard.push(`late ${depth}`));
    // The inner delivery uses the new list, steady then late. The outer one goes on with its old
    // list, where `dropped` is marked as removed and the late listener is missing.
    emitter.emit('ping', 2);
  });
  emitter.on('ping', dropped);
  emitter.on('ping', depth => heard.push(`steady ${depth}`));
  emitter.emit('ping', 1);
  expect(heard).toEqual(['steady 2', 'late 2', 'steady 1']);
});

it('tells targets that share a handler apart', () => {
  const emitter = new Emitter<{ ping: [] }>();
  const counters = [{ count: 0 }, { count: 0 }, { count: 0 }];
  function count(this: { count: number }) {
    this.count++;
  }
  // The third counter is registered twice and still counts once.
  for (const counter of [...counters, counters[2]]) emitter.on('ping', count, counter);
  emitter.off('ping', count, counters[0]);
  emitter.targetOff(counters[1]);
  emitter.emit('ping');
  expect(counters.map(counter => counter.count)).toEqual([0, 0, 1]);
});
