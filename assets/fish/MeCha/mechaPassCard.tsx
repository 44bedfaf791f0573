/*
 * Lays out the monthly mecha pass with the shared pass parts: a head with the next level, a track
 * with a free and a paid line, and a purchase button. MeChaPassCard receives the node names those
 * parts use, plus the tip's.
 */
import { PASS_BEANS } from '@game/common/data/mecha';
import { markedBeans } from '@game/common/markedBeans';
import { Outlined, Row, Text } from '@game/assets/theme';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { MeChaPassCard } from '@game/client/handle/MeCha/MeChaPassCard';
import { call } from '@game/engine';
import { EventPanel } from '../activity/kit/parts/frames';
import { ONE_LINE_PASS_NODES, PassHead, PassTrack } from '../activity/kit/parts/pass';
import { look } from './parts/look';

/**
 * Drops the preview's node name from the shared set, because the track below is built with
 * hasPreview off.
 */
const { p_rightItemNode: _preview, ...nodes } = ONE_LINE_PASS_NODES;

/**
 * The tip takes its bean count from PASS_BEANS, so the wording follows that constant.
 */
export default (
  <node name="mechaPassCard">
    <MeChaPassCard {...nodes} superGiftTip="tip" />
    <EventPanel look={look} title="机甲通行证" onClose={call(MeChaPassCard, 'onClose')}>
      <PassHead look={look}>
        <Outlined text="下一级" fontSize={20} at={[120, 2]} />
        <Outlined name="nextLv" fontSize={24} at={[176, 2]} />
      </PassHead>
      <PassTrack
        look={look}
        lines={[
          ['免费奖励', 1],
          ['霸主奖励', 1],
        ]}
        foot={76}
        hasPreview={false}
      />
      <Row name="tip" look="chosen" size={[500, 62]} at={[-110, -200]}>
        <Text
          text={`购买本月通行证，立得${markedBeans(PASS_BEANS)}豆并解锁全部霸主奖励\n通行证每月1日重置，届时需重新购买`}
          fontSize={18}
        />
      </Row>
      <BuyButton icon="theme/ticket" at={[260, -200]} />
    </EventPanel>
  </node>
);
