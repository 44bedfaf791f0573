/*
 * Fills a reward's cell and picks the child of `state` that marks how far the claim has come.
 * `LockAwardEnum` takes its values from `PassState`, so a state of either kind finds its entry in
 * `MARKS`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PassState } from '@game/common/data/claims';
import type { Award } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { showOnly } from '../showOnly';
import { AwardIconComponent } from './AwardIconComponent';

export enum LockAwardEnum {
  GET = PassState.CAN,
  LOCK = PassState.NOT,
  ALREADY_GET = PassState.GET,
  GET_LOCK = PassState.CAN_LOCK,
  UNGET_LOCK = PassState.NOT_LOCK,
}

/**
 * Three states share the 'lock' mark, so the picture alone doesn't tell a reached reward from an
 * unreached one.
 */
const MARKS: Partial<Record<number, string>> = {
  [LockAwardEnum.GET]: 'get',
  [LockAwardEnum.LOCK]: 'lock',
  [LockAwardEnum.ALREADY_GET]: 'already_get',
  [LockAwardEnum.GET_LOCK]: 'lock',
  [LockAwardEnum.UNGET_LOCK]: 'lock',
};

/** A pass's reward, marked as claimable, locked or claimed. */
export class LockAward extends WebsocketComponent {
  award = bind(Node);
  state = bind(Node);
  /** A reached reward shines through its line's lock. */
  shinesLocked = false;

  initLockAward({ id, count }: Award, state: number): void {
    this.award.getOrAddComponent(AwardIconComponent).setIcon(id, count);
    showOnly(this.state, MARKS[state]);
    // Adds 'get' to the 'lock' that `MARKS` gives for this state, so it has to follow `showOnly`.
    if (this.shinesLocked && state === LockAwardEnum.GET_LOCK) this.state.get('get').active = true;
  }
}
