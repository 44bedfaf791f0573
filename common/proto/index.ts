export type * from '../generated/messages';
export type { Draft, MessageType } from './MessageType';
export { wasSent } from './Message';

/**
 * Every message type and enumeration that the `.proto` files of this folder declare. The client writes `buildProto.Name`
 * and never takes the whole apart or hands it on: that is how the bundler knows which chunk needs which messages.
 */
export * as buildProto from '../generated/buildProto';

export { CannonBossAwardType, CannonBossOption, MailOption, CmdCode, ErrorCode } from '../generated/buildProto';
