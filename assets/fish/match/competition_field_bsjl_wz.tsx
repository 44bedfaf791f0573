/*
 * One row of a match's award table, with the rank on the left and the prize beside it. The rank
 * label ends at -125 and the prize starts at -106, so a long prize grows away from the rank.
 */
import { colors, LEFT, Outlined } from '@game/assets/theme';
import { WordedAwardRow } from '@game/assets/widgets/parts/awards';
import { MatchAwardItemView } from '@game/client/handle/layerScript/match/MatchAwardItemView';
import { Strip } from './parts/pieces';

export default (
  <Strip name="competition_field_bsjl_wz" size={[620, 68]}>
    <MatchAwardItemView p_rank="rank" p_content="award" />
    <Outlined name="rank" color={colors.gold} fontSize={28} size={[170, 38]} at={[-210, 0]} />
    <Outlined name="award" fontSize={24} anchor={LEFT} size={[400, 36]} at={[-106, 0]} />
    <WordedAwardRow words="award" side={60} anchor={LEFT} at={[-96, 0]} />
  </Strip>
);
