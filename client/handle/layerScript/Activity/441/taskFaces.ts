import { GameTaskCommonState } from '@game/client/util/ConstantVals';

const FACES: Partial<Record<number, string>> = {
  [GameTaskCommonState.KLJ]: 'get',
  [GameTaskCommonState.WWC]: 'goto',
};

/** The child of a task's "state" that shows that status. */
export const faceOf = (status: number): string => FACES[status] ?? 'already';
