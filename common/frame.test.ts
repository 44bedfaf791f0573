/*
 * Pins the byte layout of frames in both directions, with the edge cases of length.
 */
import { expect, it } from 'vitest';
import { decodeFrame, encodeFrame } from './frame';

const bytesOf = (hex: string) => Uint8Array.from(hex.split(' '), byte => parseInt(byte, 16));

// The stated length includes the header: 10 + 3 = 13, or 0D. The second case also needs the user
// id read as signed.
it.each([
  ['00 01 00 0A 00 02 00 00 03 E9', { mainCode: 1, cmd: 2, userId: 1001, body: new Uint8Array() }],
  ['00 00 00 0D FF FE FF FF FF FF 01 02 03', { mainCode: 0, cmd: 65534, userId: -1, body: Uint8Array.of(1, 2, 3) }],
])('writes and reads %s', (hex, frame) => {
  expect(encodeFrame(frame)).toEqual(bytesOf(hex));
  expect(decodeFrame(bytesOf(hex))).toMatchObject(frame);
});

it('carries a body too long for the length field', () => {
  // 65,530 + 10 = 65,540, which wraps to 4.
  const frame = decodeFrame(encodeFrame({ mainCode: 0, cmd: 5, userId: 1, body: new Uint8Array(65_530) }));
  expect([frame?.length, frame?.body.length]).toEqual([4, 65_530]);
});

it('reads no frame from less than a header', () => {
  expect(decodeFrame(new Uint8Array(9))).toBeNull();
});
