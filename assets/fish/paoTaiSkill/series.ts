import { prefabSeries } from '@game/assets/prefabSeries';
import {
  resultPath,
  showPath,
  SKILL_FOLDER,
  STAGED_SKILLS,
  tipPath,
} from '@game/client/handle/Game/paoTaiSkill/CannonSkillData';
import { CANNON_SKILLS } from '@game/common/data/cannonSkills';

/** The prefabs that the shows load by path: the skill, its folder, and their names. */
const FOLDERS: [id: number, folder: string, ...names: string[]][] = [
  [112, 'lingguangjijia', 'lingguangjijia_2', 'lgjj2_bombeff'],
  [113, 'juwuzhili', 'jwzl_2', 'jwzl_bomb'],
  [114, 'haiguyouhun', 'hgyh2'],
  [115, 'leishenzhiguang', 'lszg_2', 'lszg_coin', 'miaozhun', 'miaozhun_loop', 'lszg_cui', 'lszg_3_role'],
  [116, 'yunhainulong', 'yhnl2', 'yhnl3'],
  [118, 'qitiandasheng', 'qitiandasheng2'],
  [120, 'huanxicaishen', 'hxcs2', 'hxcs3', 'jyb', 'yyb', 'cyb'],
  [122, 'zhanshenxingtian', 'zsxt2'],
  [123, 'donghuangtaiyi', 'dhty2'],
];

const loaded = FOLDERS.flatMap(([id, folder, ...names]) => names.map(name => ({ id, path: `${folder}/${name}` })));
const shows = () => import('./parts/shows');
const banners = () => import('./parts/banners');

export default Object.assign(
  prefabSeries(CANNON_SKILLS, showPath, async skill => (await shows()).Show(skill)),
  prefabSeries(
    loaded,
    ({ path }) => SKILL_FOLDER + path,
    async picture => (await shows()).Loaded(picture),
  ),
  prefabSeries(STAGED_SKILLS, tipPath, async skill => (await banners()).Tip({ skill })),
  prefabSeries(STAGED_SKILLS, resultPath, async skill => (await banners()).Result({ skill })),
  { [`${SKILL_FOLDER}huanxicaishen/select`]: async () => (await shows()).IngotPanel() },
);
