/*
 * Supplies sample views of the cannon skills: four contact sheets of films, a tip, a result and an
 * aiming view. The films are gathered once, when the module loads, from the shows and the staged
 * reels. Each sheet then takes its slice of 16 and builds its cells one after another, since each
 * prefab is awaited.
 */
import type { Samples } from '@game/assets/Sample';
import { CannonSkillData } from '@game/client/handle/Game/paoTaiSkill/CannonSkillData';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Mask, Node, Prefab, Skeleton } from '@game/engine';
import { Film } from './parts/Film';
import { SHOWS } from './reels/shows';
import { HELD, LOADED } from './reels/staged';

const COLUMNS = 4;
const PAGE = COLUMNS * COLUMNS;
const STILL_AT = 0.62;

/**
 * Only the last reel's length counts, and it is also the clip that the sheet poses. The list must
 * not hold an empty array of reels.
 */
const films = [
  ...Object.entries(SHOWS),
  ...Object.entries(LOADED).flatMap(([id, pictures]) => Object.values(pictures).map(reels => [id, reels] as const)),
  ...Object.entries({ 118: HELD.staff, 123: HELD.bell, 131: HELD.ship, 137: HELD.twinSwords }),
].filter(([, reels]) => reels.at(-1)!.seconds > 1.5);

/** A still of each film. */
async function contactSheet(canvas: Node, page: number): Promise<void> {
  for (const [index, [id, reels]] of films.slice(page * PAGE, (page + 1) * PAGE).entries()) {
    const cell = canvas.addChild(new Node('cell'));
    Object.assign(cell, { width: 1120, height: 626, scale: 1 / COLUMNS });
    // A cell is 280 wide after scaling, so a step of 284 leaves a gap of 4. Columns run from x
    // -426 to 426.
    cell.setPosition(284 * ((index % COLUMNS) - 1.5), 160 * (1.5 - Math.floor(index / COLUMNS)));
    cell.addComponent(Mask);
    const film = cell.addChild((await Prefab.from(Film({ skillId: Number(id), reels }))).instantiate());
    film.component(Skeleton).clips.at(-1)?.drive?.(film, STILL_AT);
  }
}

/**
 * parseInt stops at the underscore, so '114_2' gives skill 114, while the whole key finds the
 * path.
 */
const result = (key: string, stageScore: number) => () => ({
  skillId: parseInt(key, 10),
  score: 86_400,
  stageScore,
  resultPath: CannonSkillData.cannonSkillResultPath[key],
});

export const samples: Samples = {
  ...Object.fromEntries(
    [0, 1, 2, 3].map(page => [`skinShows${page}`, { show: (canvas: Node) => contactSheet(canvas, page) }]),
  ),
  skinTip: { show: canvas => ResourceLoadUtil.loadPreToNode(CannonSkillData.cannonSkillTiShi['120_3'] ?? '', canvas) },
  skinResult: { view: ViewConstantVals.CANNONSKILLRESULTVIEW, data: result('114_2', 12_960) },
  skinAim: { view: ViewConstantVals.SHIELDSKILLLAYER, data: () => ({ cannonType: 3 }) },
};
