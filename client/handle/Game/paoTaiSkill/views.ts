/*
 * Declares three views by file name under the folder fish/paoTaiSkill, two of them with the type
 * of the data they open with. The module augmentation then merges their keys into ViewTable, so
 * its types follow this object.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export interface SkillResult {
  skillId: number;
  /** Both scores are in display units. */
  score: number;
  stageScore: number;
  resultPath: string;
}

export const views = viewsIn('fish/paoTaiSkill', {
  RABBITAWARD: 'cannonskill_result/node/129_lbsz_result',
  CANNONSKILLRESULTVIEW: typed<SkillResult>({
    file: 'cannonSkillResultView',
    stacks: true,
    isBanner: true,
  }),
  SHIELDSKILLLAYER: typed<{ cannonType: number } | undefined>({
    file: 'shieldSkillLayer',
    noPopAni: true,
    banEscKey: true,
  }),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
