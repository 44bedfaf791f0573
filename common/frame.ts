/** The channel of the login server, which also serves the hall. */
export const LOGINCODE = 0;
/** The channel of the game server, which serves the rooms. */
export const GAMECODE = 1;
/** The server's notice that a new connection may log in. */
export const READYSUCC = 1;
/** The command that ends a stay on the game server, and its confirmation. */
export const CLOSEGAMECODE = 2;

/** Big-endian: main code (u16), total length (u16), command (u16), user id (i32). */
export const HEADER_LENGTH = 10;

/** One WebSocket message, in either direction. */
export interface Frame {
  mainCode: number;
  cmd: number;
  userId: number;
  body: Uint8Array | null;
}

export interface ReceivedFrame extends Frame {
  /** The length that the sender stated. It wraps at 65,536, so nobody relies on it. */
  length: number;
  /** A view of the rest of the message. */
  body: Uint8Array;
}

export function encodeFrame({ mainCode, cmd, userId, body }: Frame): Uint8Array {
  const bytes = new Uint8Array(HEADER_LENGTH + (body?.length ?? 0));
  const header = new DataView(bytes.buffer);
  header.setUint16(0, mainCode);
  header.setUint16(2, bytes.length);
  header.setUint16(4, cmd);
  header.setInt32(6, userId);
  if (body) bytes.set(body, HEADER_LENGTH);
  return bytes;
}

/** Null when the message is too short to hold a header. */
export function decodeFrame(bytes: Uint8Array): ReceivedFrame | null {
  if (bytes.length < HEADER_LENGTH) return null;
  return {
    mainCode: uint16(bytes, 0),
    length: uint16(bytes, 2),
    cmd: uint16(bytes, 4),
    userId: (uint16(bytes, 6) << 16) | uint16(bytes, 8),
    body: bytes.subarray(HEADER_LENGTH),
  };
}

// Making a DataView for every received frame would cost more than the rest of the reading.
function uint16(bytes: Uint8Array, offset: number): number {
  return (bytes[offset] << 8) | bytes[offset + 1];
}
