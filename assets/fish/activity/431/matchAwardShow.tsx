/*
 * Shows the prizes for five placings of the match, best first, in a small panel. The index of a
 * band decides its height, its medal and the name of its award row, and the same names are handed
 * to the script in the same order.
 */
import { Icon, LEFT, Row, Text, TextButton } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity431MatchAward } from '@game/client/handle/layerScript/Activity/431/Activity431MatchAward';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

const BANDS = ['冠军', '亚军', '四强', '八强', '十六强'];
/**
 * Shared by the panel's own close button and the confirm button.
 */
const CLOSE = call(Activity431MatchAward, 'onClose');

export default (
  <node name="matchAwardShow">
    <Activity431MatchAward p_lyNode={BANDS.map((_, band) => `band${band}`)} />
    <EventPanel look={look} title="大赛奖励" size={[680, 600]} onClose={CLOSE}>
      {BANDS.map((text, band) => (
        <Row size={[620, 74]} at={[0, 212 - band * 78]}>
          {band < 3 && <Icon picture={`theme/rank-${band + 1}`} side={54} at={[-268, 0]} />}
          <Text text={text} fontSize={26} anchor={LEFT} at={[-228, 0]} />
          <AwardRow name={`band${band}`} count={4} side={66} anchor={LEFT} at={[-70, 0]} />
        </Row>
      ))}
      <Text text="每日按最佳名次发放一次，更好的名次补发差额" fontSize={20} at={[0, -164]} />
      <TextButton text="确定" size={[160, 52]} at={[0, -224]} onClick={CLOSE} />
    </EventPanel>
  </node>
);
