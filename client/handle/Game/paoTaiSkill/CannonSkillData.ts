import { CANNON_SKILLS, type CannonSkill } from '@game/common/data/cannonSkills';
import { stageId } from '../cannon/skinPaths';

type PathTable = Partial<Record<string, string>>;

/** A skill at a stage that has a tip and a result of its own. */
export interface StagedSkill extends CannonSkill {
  readonly stage: number;
}

export const STAGED_SKILLS: readonly StagedSkill[] = CANNON_SKILLS.flatMap(skill =>
  skill.seconds.map((_, index) => ({ ...skill, stage: index + 1 })),
);

export const SKILL_FOLDER = 'fish/paoTaiSkill/';

const SHORT_NAMES: PathTable = {
  112: 'lgjj',
  114: 'hgyh',
  115: 'lszg',
  116: 'yhnl',
  123: 'zzwz',
  139: 'shzl',
  145: 'yellowMecha',
};

/** What a show loads at its later stages, by skill: the folder, and the names in it. */
const LATER_PICTURES: Partial<Record<number, [folder: string, ...names: string[]]>> = {
  112: ['lingguangjijia', 'lingguangjijia_2', 'lgjj2_bombeff'],
  113: ['juwuzhili', 'jwzl_2', 'jwzl_bomb'],
  114: ['haiguyouhun', 'hgyh2'],
  115: ['leishenzhiguang', 'lszg_2', 'lszg_coin', 'miaozhun', 'miaozhun_loop', 'lszg_cui', 'lszg_3_role'],
  116: ['yunhainulong', 'yhnl2', 'yhnl3'],
  118: ['qitiandasheng', 'qitiandasheng2'],
  120: ['huanxicaishen', 'hxcs2', 'hxcs3', 'jyb', 'yyb', 'cyb'],
  122: ['zhanshenxingtian', 'zsxt2'],
  123: ['donghuangtaiyi', 'dhty2'],
};

/** Their paths below the skills' folder. */
export function laterPicturesOf({ id }: CannonSkill): string[] {
  const [folder, ...names] = LATER_PICTURES[id] ?? [''];
  return names.map(name => `${folder}/${name}`);
}

export const barPath = ({ kind }: CannonSkill): string => `fish/skillEnergy/bg_${kind}`;
export const iconPath = ({ kind }: CannonSkill): string => `fish/skillEnergy/icon/${kind}`;
export const showPath = ({ id }: CannonSkill): string => `${SKILL_FOLDER}show/${id}`;
export const tipPath = ({ id, stage }: StagedSkill): string => `${SKILL_FOLDER}tip/${stageId(id, stage)}`;
export const resultPath = ({ id, stage }: StagedSkill): string =>
  `${SKILL_FOLDER}cannonskill_result/node/${[stageId(id, stage), SHORT_NAMES[id], 'result'].filter(Boolean).join('_')}`;

/** All that the skill's play begins with. */
export const playPaths = (skill: StagedSkill): string[] => [
  tipPath(skill),
  showPath(skill),
  ...(skill.stage > 1 ? laterPicturesOf(skill).map(path => SKILL_FOLDER + path) : []),
];

const tableBy = (key: 'kind' | 'id', pathOf: (skill: StagedSkill) => string): PathTable =>
  Object.fromEntries(STAGED_SKILLS.map(skill => [stageId(skill[key], skill.stage), pathOf(skill)]));

/** Where the cannon skins' skills have their prefabs and pictures. From stage 2 on, a key ends in its stage: "115_2". */
export const CannonSkillData = {
  /** By cannon kind: the energy bar, and the picture of the skill button. */
  cannonEnery: tableBy('kind', barPath),
  cannonSkillSpr: tableBy('kind', iconPath),
  /** By skill id: the tip, the show and the result. */
  cannonSkillTiShi: tableBy('id', tipPath),
  cannonSkillPre: tableBy('id', showPath),
  cannonSkillResultPath: tableBy('id', resultPath),
};
