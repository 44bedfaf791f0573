import type { LoginServerActivityListReq } from '@game/common/proto';
import { host } from '@game/engine';

/** The body that asks which activities the centre has. */
export const listRequest = (): LoginServerActivityListReq => ({
  actversion: '20161214',
  phone: host.device.os === 'ios' ? 1 : 2,
});
