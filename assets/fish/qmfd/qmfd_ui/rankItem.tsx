/*
 * Lays out one ranking row, with the name running right from the left side and the score ending at
 * the right. The script gets both labels by node name.
 */
import { colors, LEFT, RIGHT, Row, Text } from '@game/assets/theme';
import { Activity102RankItemScript } from '@game/client/handle/Game/miniGames/luckyBag/Activity102RankItemScript';

export default (
  <Row name="rankItem" size={[360, 52]}>
    <Activity102RankItemScript nameLab="name" scoreLab="score" />
    <Text name="name" anchor={LEFT} at={[-160, 0]} />
    <Text name="score" color={colors.good} anchor={RIGHT} at={[160, 0]} />
  </Row>
);
