import type { Schema } from '../generated/messages';
import { compactSchema } from '../generated/schema';
import { loadSchema } from './loadSchema';

export type * from '../generated/messages';
export type { Draft, MessageType } from './MessageType';
export { wasSent } from './Message';

/** Every message type and enumeration that the `.proto` files of this folder declare. */
export const buildProto = loadSchema<Schema>(compactSchema);

export const { CmdCode, ErrorCode, CannonBossOption, CannonBossAwardType } = buildProto;
