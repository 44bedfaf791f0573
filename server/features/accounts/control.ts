import { CmdCode, type CmdCodeName } from '@game/common/proto';
import type { PlayerRecord } from '../../accounts/PlayerRecord';
import { FAULT_KINDS, type Fault } from '../../core/Faults';
import type { FieldTypes } from '../../core/WebApi';
import { feature, Refusal } from '../../feature';

const DONE = { status: 'success' };

type Order = Omit<Fault, 'command'> & { command: CmdCodeName };
const ORDER: FieldTypes<Order> = {
  kind: String,
  command: String,
  account: String,
  times: Number,
  ms: Number,
  message: String,
  code: Number,
};

type Decree = Pick<PlayerRecord, 'account' | 'frozen' | 'realNameDemand' | 'mergeable'>;
const DECREE: FieldTypes<Decree> = { account: String, frozen: Object, realNameDemand: Number, mergeable: Array };

/** Lets a browser test make things go wrong: see `takesOrders`. */
export const control = feature('control', ({ web, world }) => {
  /** The body is a fault whose command is given by name. */
  web('/control/fault', ({ json }) => {
    const { kind, command, ...details } = json(ORDER);
    if (!kind || !FAULT_KINDS.includes(kind)) throw new Refusal(`A fault's kind is one of ${FAULT_KINDS.join(', ')}`);
    if (!command || !Object.hasOwn(CmdCode, command)) throw new Refusal(`There is no command "${command}"`);
    world.faults.add({ ...details, kind, command: CmdCode[command] });
    return DONE;
  });

  web('/control/drop', ({ field }) => {
    world.dropSockets(field('account') || undefined);
    return DONE;
  });

  web('/control/maintenance', () => {
    world.faults.maintenance = true;
    world.dropSockets();
    return DONE;
  });

  /** Decrees on one account, as a JSON body: `frozen`, `realNameDemand` and `mergeable`. What is left out is lifted. */
  web('/control/account', ({ json }) => {
    const { account = '', frozen, realNameDemand, mergeable } = json(DECREE);
    const player = world.accounts.find(account);
    if (!player) throw new Refusal(`There is no account "${account}"`);
    Object.assign(player.record, { frozen, realNameDemand, mergeable });
    return DONE;
  });

  web('/control/clear', () => {
    world.faults.clear();
    return DONE;
  });
});
