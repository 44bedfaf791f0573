import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/paoTaiSkill', {
  RABBITAWARD: 'cannonskill_result/node/129_lbsz_result',
  CANNONSKILLRESULTVIEW: 'cannonSkillResultView',
  SHIELDSKILLLAYER: 'shieldSkillLayer',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}
