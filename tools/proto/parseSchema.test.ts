/*
 * Gives `parseSchema` a sound `a.proto` that declares `Fish` and a faulty `b.proto`, and expects
 * an error that names the file and the place.
 */
import { expect, it } from 'vitest';
import { parseSchema } from './parseSchema';

const file = (path: string, body: string) => ({ path, text: `syntax = "proto2"; ${body}` });

it.each([
  ['message Fish {}', 'b.proto: Fish is already declared in a.proto'],
  ['enum Catch { Fish = 1; }', 'b.proto: Fish is already declared in a.proto'],
  ['message Net { optional Fsh catch = 1; }', 'b.proto: Net.catch has the unknown type Fsh'],
  ['message Net { optional int32 a = 1; optional int32 b = 1; }', /^b\.proto: duplicate id 1 in .*Net/],
  ['message Net { message Knot {} }', 'b.proto: Net.Knot must be declared at the top level'],
  ['message Net { optional int32 = 1; }', /^b\.proto: .*line 1/],
])('names the place of the fault in %s', (body, message) => {
  expect(() => parseSchema([file('a.proto', 'message Fish {}'), file('b.proto', body)])).toThrow(message);
});
