/*
 * Builds the warning that the rose finch is about to come, with its worth read from the species
 * table so both agree.
 */
import { RoseFinchBossComing } from '@game/client/handle/Game/roomPlay/fourSymbols/rosefinch/notices';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { BossComing } from '../parts/notices';

export default (
  <node name="bossComing">
    <RoseFinchBossComing />
    <BossComing room="RoseFinch" title="朱雀即将降临" worth={String(speciesOf(FISHNAMETYPE.ROSEFINCH).worth)} />
  </node>
);
