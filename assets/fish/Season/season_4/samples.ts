/*
 * Lists ready-made openings of the season's views, each with the state, view and data it needs.
 * Those in the room spread inRoom, so scenario, scene and number are kept in one place.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { Season4Config } from '@game/client/handle/Season/season_4/Season4Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type Award, PropId, score } from '@game/common/data/props';
import { props } from '@game/common/props/seasonPlays';

const inRoom: Sample = { scenario: 'kingRoad', scene: 'Game', room: 701 };
const { SEASON4_SUCCESS, SEASON4_FAILED } = Season4Config.View;
const won = [score(5000), { id: props.SUMMONS.id, count: 3 }, { id: PropId.BRASS_MISSILE, count: 1 }];
/** Another challenge costs what the road's page has said last. */
function ended(result: boolean, award: Award[]) {
  // This writes into the shared config, not into the returned data. It happens whenever data is
  // called, and not when the table is built.
  Object.assign(Season4Config.NeedProp, { id: props.PROVISIONS.id, count: 1 });
  return { result, award };
}
/**
 * Ids run from 1 to 5 and start again: ten cards give 1 to 5 twice, and a single card is id 1.
 */
const drawn = (count: number) => ({ cards: Array.from({ length: count }, (_, index) => ({ id: (index % 5) + 1 })) });

export const samples: Samples = {
  seasonFourRoom: inRoom,
  kingRoad: { ...inRoom, view: ViewConstantVals.SEASON_4_WZZLMAIN },
  formation: { ...inRoom, view: ViewConstantVals.SEASON_4_SELECTHERO },
  drawnCards: { view: ViewConstantVals.SEASON_4_HEROCARD_VIEW, data: () => drawn(10) },
  drawnCard: { view: ViewConstantVals.SEASON_4_HEROCARD_VIEW, data: () => drawn(1) },
  challengeWon: { loggedIn: true, view: SEASON4_SUCCESS, data: () => ended(true, won) },
  challengeLost: { view: SEASON4_FAILED, data: () => ended(false, []) },
  kingRoadRule: { view: ViewConstantVals.SEASON_4_WZZLRULE, data: () => '规则' },
  heroDrawRule: { view: ViewConstantVals.SEASON_4_DRAWRULE, data: () => '规则' },
  freePick: { ...inRoom, view: ViewConstantVals.SEASON_4_SELECTFREEGIFT },
};
