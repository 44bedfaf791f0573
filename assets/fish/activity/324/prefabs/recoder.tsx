/*
 * Shows the record of winners: a strip with the amount for each of five prize levels above a list
 * with time, name, VIP and prize. The script receives the label names and the picture arrays, and
 * its renderEvent is the list's render handler. Header captions and row cells share one set of
 * column positions.
 */
import { colors, Icon, LEFT, Outlined, panelSizes, Row, Text } from '@game/assets/theme';
import { ActivityWuFuRecoder } from '@game/client/handle/layerScript/Activity/324/ActivityWuFuRecoder';
import { HIGHEST_VIP } from '@game/common/data/vip';
import { range } from '@game/common/range';
import { call } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look } from '../parts/look';

/**
 * Levels run from 0 to 4 inclusive and index the names, pictures and amount labels alike, so a new
 * level needs an entry in each.
 */
const LEVELS = range(0, 4);
const LEVEL_NAMES = ['小奖', '中奖', '大奖', '巨奖', '幸运奖'];
const WIDTH = 720;
/**
 * Both the header captions and the list are centred on x 0, so one offset serves both. The time
 * text covers -345 to -155 and the name -150 to 50, which leaves just 5 between them.
 */
const COLUMNS = { time: -250, name: -50, vip: 132, awardIcon: 262 };

/**
 * The VIP pictures are listed from 0 up to and including HIGHEST_VIP, so a VIP number is also its
 * index. A row takes 62 plus a gap of 6, so the 316 high list shows four whole rows and part of a
 * fifth.
 */
export default (
  <node name="recoder">
    <ActivityWuFuRecoder
      p_awardLbAry={LEVELS.map(level => `amount${level}`)}
      p_vipSprteFrame={range(0, HIGHEST_VIP).map(vip => `fish/common2/vip_new/${vip}`)}
      p_awardIcon={LEVELS.map(level => `${look}/level/${level}`)}
      p_list="list"
    />
    <EventPanel
      name="bg3"
      look={look}
      title="得奖记录"
      size={[800, panelSizes.large[1]]}
      onClose={call(ActivityWuFuRecoder, 'onClickClose')}
    >
      {LEVELS.map(level => (
        <node at={[(level - 2) * 146, 180]}>
          <Icon picture={`${look}/level/${level}`} side={58} at={[-34, 16]} />
          <Text text={LEVEL_NAMES[level]} fontSize={20} anchor={LEFT} at={[0, 16]} />
          <Outlined name={`amount${level}`} fontSize={22} color={colors.gold} size={[136, 30]} at={[0, -34]} />
        </node>
      ))}
      <sprite spriteFrame={`${look}/look/band`} size={[WIDTH + 8, 44]} at={[0, 108]} />
      <Outlined text="时间" at={[COLUMNS.time, 110]} />
      <Outlined text="昵称" at={[COLUMNS.name, 110]} />
      <Outlined text="VIP" at={[COLUMNS.vip, 110]} />
      <Outlined text="获得奖励" at={[COLUMNS.awardIcon, 110]} />
      <list
        name="list"
        size={[WIDTH + 8, 316]}
        at={[0, -76]}
        gap={6}
        row={
          <node size={[WIDTH, 62]}>
            <Row name="tiao" size={[WIDTH, 62]}>
              <Text name="time" fontSize={20} size={[190, 30]} at={[COLUMNS.time, 0]} />
              <Text name="name" fontSize={22} size={[200, 30]} at={[COLUMNS.name, 0]} />
              <Icon name="vip" side={50} at={[COLUMNS.vip, 0]} />
              <Icon name="awardIcon" side={54} at={[COLUMNS.awardIcon, 0]} />
            </Row>
          </node>
        }
        render={call(ActivityWuFuRecoder, 'renderEvent')}
      />
    </EventPanel>
  </node>
);
