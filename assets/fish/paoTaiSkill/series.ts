/*
 * Maps cannon-skill prefab paths to loaders by merging four generated series and one fixed entry
 * into a single object. Each loader imports its parts module only when it runs, so neither the
 * shows nor the banners load together with the table.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import {
  laterPicturesOf,
  resultPath,
  showPath,
  SKILL_FOLDER,
  STAGED_SKILLS,
  tipPath,
} from '@game/client/handle/Game/paoTaiSkill/CannonSkillData';
import { CANNON_SKILLS } from '@game/common/data/cannonSkills';

/**
 * Flattened to one entry per picture, so a skill with two later pictures gives two entries with
 * the same id.
 */
const later = CANNON_SKILLS.flatMap(skill => laterPicturesOf(skill).map(path => ({ id: skill.id, path })));
const shows = () => import('./parts/shows');
const banners = () => import('./parts/banners');

export default Object.assign(
  prefabSeries(CANNON_SKILLS, showPath, async skill => (await shows()).Show(skill)),
  prefabSeries(
    later,
    ({ path }) => SKILL_FOLDER + path,
    async picture => (await shows()).Loaded(picture),
  ),
  prefabSeries(STAGED_SKILLS, tipPath, async skill => (await banners()).Tip({ skill })),
  prefabSeries(STAGED_SKILLS, resultPath, async skill => (await banners()).Result({ skill })),
  { [`${SKILL_FOLDER}huanxicaishen/select`]: async () => (await shows()).IngotPanel() },
);
