/*
 * Lays out the window that lists the rewards by rank. DescView receives the row template and the
 * panel's close call; the column named awardLayout stands ready for the rows.
 */
import { colors, LEFT, panelSizes, paperOf, Row, Text } from '@game/assets/theme';
import { Activity_338_desc as DescView } from '@game/client/handle/layerScript/Activity/338/Activity_338_desc';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

const SIZE = panelSizes.medium;
/**
 * Leaves 14 free on either side of the paper.
 */
const WIDTH = paperOf(SIZE).size[0] - 28;

/**
 * Positions count from the row's middle, so 24 - WIDTH / 2 means 24 in from the left edge. The
 * info text starts at 190 and ends 20 short of the right edge.
 */
const place = (
  <Row name="award_info" size={[WIDTH, 66]}>
    <layout name="index" gap={4} anchor={LEFT} at={[24 - WIDTH / 2, 0]}>
      <Text text="第" fontSize={22} color={colors.faded} />
      <Text name="value" fontSize={28} color={colors.bad} />
      <Text text="名" fontSize={22} color={colors.faded} />
    </layout>
    <Text name="info" fontSize={24} anchor={LEFT} at={[190 - WIDTH / 2, 0]} size={[WIDTH - 210, 34]} />
  </Row>
);

export default (
  <node name="nszj_DescView">
    <DescView award_info={place} />
    <EventPanel look={look} title="排行奖励" size={SIZE} onClose={call(DescView, 'clickBtnCb')}>
      <layout name="awardLayout" type="column" gap={6} />
    </EventPanel>
  </node>
);
