/*
 * Shows the club's weekly activity above a table of reward tiers. ClubProfitLayerScript gets the
 * names of the two header texts and TierRow as the template for the table's rows.
 */
import { Cell, colors, Icon, LEFT, Outlined, Paragraph, Row, Text, Title } from '@game/assets/theme';
import { ClubProfitItemScript } from '@game/client/handle/layerScript/club/home/ClubProfitItemScript';
import { ClubProfitLayerScript } from '@game/client/handle/layerScript/club/home/ClubProfitLayerScript';
import { BEANS, Board, ClubPanel, CONTRIBUTION, RES, Table } from './parts/pieces';

const WIDTH = 736;

/**
 * The names "need", "beans" and "contribution" must match the script's props. Each text is
 * anchored on its left, so a longer number grows away from its icon.
 */
const TierRow = () => (
  <Row name="tierRow" size={[WIDTH, 58]}>
    <ClubProfitItemScript descLab="need" awardLab="beans" activeLab="contribution" />
    <Icon picture={`${RES}activity`} side={36} at={[-310, 0]} />
    <Text name="need" fontSize={26} anchor={LEFT} at={[-282, 0]} />
    <Cell icon={BEANS} side={50} at={[-102, 0]} />
    <Text name="beans" anchor={LEFT} at={[-70, 0]} />
    <Cell icon={CONTRIBUTION} side={50} at={[162, 0]} />
    <Text name="contribution" anchor={LEFT} at={[192, 0]} />
  </Row>
);

/**
 * Board spans y 134 to 230 and Table -230 to 126, which leaves a gap of 8. Table gets no "empty"
 * text and therefore draws no such label.
 */
export default (
  <node name="clubProfit">
    <ClubProfitLayerScript totalActiveLab="week" descLab="about" itemLay="rows" itemPre={<TierRow />} />
    <ClubPanel title="俱乐部红利">
      <Board size={[WIDTH, 96]} at={[0, 182]}>
        <Outlined text="本周活跃度" fontSize={20} at={[-270, 22]} />
        <Title name="week" fontSize={36} size={[160, 44]} at={[-270, -16]} />
        <Paragraph name="about" color={colors.white} align="left" size={[510, 72]} at={[90, 0]} />
      </Board>
      <Table size={[WIDTH, 356]} at={[0, -52]} columns={{ 活跃度达到: -260, 幸运豆: -20, 贡献度: 230 }} />
    </ClubPanel>
  </node>
);
