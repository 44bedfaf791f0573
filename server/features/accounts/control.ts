import { CmdCode, type CmdCodeName } from '@game/common/proto';
import type { PlayerRecord } from '../../accounts/PlayerRecord';
import { FAULT_KINDS, type Fault } from '../../core/Faults';
import { feature, Refusal } from '../../feature';

const DONE = { status: 'success' };

/** Lets a browser test make things go wrong: see `takesOrders`. */
export const control = feature('control', ({ web, world }) => {
  /** The body is a fault whose command is given by name. */
  web('/control/fault', ({ body }) => {
    const fault: Omit<Fault, 'command'> & { command: CmdCodeName } = JSON.parse(body);
    if (!FAULT_KINDS.includes(fault.kind)) throw new Refusal(`A fault's kind is one of ${FAULT_KINDS.join(', ')}`);
    if (!Object.hasOwn(CmdCode, fault.command)) throw new Refusal(`There is no command ${fault.command}`);
    world.faults.add({ ...fault, command: CmdCode[fault.command] });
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
  web('/control/account', ({ body }) => {
    const { account, frozen, realNameDemand, mergeable }: PlayerRecord = JSON.parse(body);
    const player = world.accounts.find(account);
    if (!player) throw new Refusal(`There is no account ${account}`);
    Object.assign(player.record, { frozen, realNameDemand, mergeable });
    return DONE;
  });

  web('/control/clear', () => {
    world.faults.clear();
    return DONE;
  });
});
