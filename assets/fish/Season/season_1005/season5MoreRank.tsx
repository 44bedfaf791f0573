/*
 * Lays out the ranking of a single province: two tabs, a list of players with their rewards, and
 * the player's own row at the foot. Season5MoreRank takes the tabs, list and own row by name and
 * renders each row through listCall. The list and the own row use the same Line, so both offer the
 * same nodes to fill.
 */
import { colors, Icon, LEFT, RIGHT, Row, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { Season5MoreRank } from '@game/client/handle/Season/season_5_pre/Season5MoreRank';
import { call, type Pair } from '@game/engine';
import { EventPanel } from '../../activity/kit/parts/frames';
import { look } from './parts/look';

const PANEL: Pair = [880, 580];
const WIDTH = 810;

/**
 * The own row adds a camp background behind the rank, and a line for no reward that shares the
 * right end with the awards. The awards end at 390, 15 inside the row's edge at 405.
 */
const Line = ({ own }: { own?: boolean }) => (
  <Row name={own ? 'myRank' : 'rank'} look={own ? 'chosen' : undefined} size={[WIDTH, 64]}>
    {own && <sprite name="curCampBg" size={[120, 44]} at={[-335, 0]} opacity={150} />}
    <Text name="lv" fontSize={24} size={[110, 36]} at={[-335, 0]} />
    <Icon name="camp" side={46} at={[-236, 0]} />
    <Text name="nick" font="font/body" anchor={LEFT} size={[210, 34]} at={[-200, 0]} />
    <Text name="score" fontSize={24} color="#d2521b" anchor={RIGHT} size={[130, 34]} at={[160, 0]} />
    <AwardRow count={2} side={56} anchor={RIGHT} at={[390, 0]} />
    {own && <Text name="nothing" text="暂无奖励" fontSize={20} color={colors.faded} anchor={RIGHT} at={[380, 0]} />}
  </Row>
);

/**
 * The tips start hidden in the exact place of the own row, so the two would overlap if both were
 * shown.
 */
export default (
  <node name="season5MoreRank">
    <Season5MoreRank optionTag="tagList" rankList="list" myRank="own/myRank" />
    <EventPanel look={look} size={PANEL} onClose={call(Season5MoreRank, 'clickCloseCb')} />
    <Icon name="placeTitle" side={120} at={[0, 264]} />
    <TabList kind="top" texts={['州中官员', '功勋榜']} at={[-316, 192]} />
    <list
      name="list"
      size={[WIDTH + 8, 318]}
      at={[0, -8]}
      gap={5}
      row={<Line />}
      render={call(Season5MoreRank, 'listCall')}
    />
    <node name="own" at={[0, -218]}>
      <Line own />
    </node>
    <Text name="tips" text="在此州立下功劳，即可角逐官职" fontSize={22} at={[0, -218]} active={false} />
  </node>
);
