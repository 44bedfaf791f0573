/*
 * Lays out the ranking window: two tabs, a ranking list under its column captions, and a page of
 * rules. The tabs and the two pages are handed to RankView as node names in the same order, and
 * its handlers take the tab choice, the rendering of rows and the close button. Scripts are given
 * their nodes by name, so a renamed node needs the same change in the attribute that names it. The
 * ranking starts shown and the rules hidden.
 */
import { colors, Icon, Outlined, Rich, Row, Text } from '@game/assets/theme';
import { JGHQRankItemScript323 as Item } from '@game/client/handle/layerScript/Activity/323/JGHQRankItemScript323';
import { JGHQRankView323 as RankView } from '@game/client/handle/layerScript/Activity/323/JGHQRankView323';
import { CheckBoxItem } from '@game/client/util/Components/choice/CheckBoxItem';
import { CheckBoxList } from '@game/client/util/Components/choice/CheckBoxList';
import { call, type Pair } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * The order has to match nodelist below: tab0 belongs to the ranking, tab1 to the rules.
 */
const TABS = ['地区排行', '奖池规则'];
const TAB_SIZE: Pair = [180, 54];
const WIDTH = 730;
/**
 * Offsets from the middle of the row. The caption band and the list are both centred on x = 0, so
 * one number places a caption and the cells beneath it.
 */
const COLUMNS: [caption: string, x: number][] = [
  ['排名', -310],
  ['地区', -150],
  ['祝福值', 60],
  ['奖池分成', 260],
];
/**
 * Taken by position: a column inserted into COLUMNS would shift these names onto the wrong
 * offsets.
 */
const [PLACE, NAME, WISHES, SHARE] = COLUMNS.map(([, x]): Pair => [x, 0]);

/**
 * The medal and the place number lie on the same spot, so both at once would overlap.
 */
const row = (
  <Row size={[WIDTH, 66]}>
    <Item spr_rank="medal" lb_rank="place" lb_name="region" lb_zhufu_num="wishes" lb_buff="share" />
    <Icon name="medal" side={58} at={PLACE} />
    <Text name="place" fontSize={28} at={PLACE} />
    <Text name="region" fontSize={26} at={NAME} />
    <Text name="wishes" fontSize={26} color="#d2521b" at={WISHES} />
    <Text name="share" fontSize={26} color={colors.good} at={SHARE} />
  </Row>
);

export default (
  <node name="juguohuanqing_rank_view_323">
    <RankView cboxlist="tabs" nodelist={['ranking', 'rules']} rank_list="list" richlb_rule="ruleText" />
    <EventPanel look={look} title="祝福排行" onClose={call(RankView, 'clickBtnClose')}>
      <node name="tabs" at={[0, 202]}>
        <CheckBoxList item_list={['tab0', 'tab1']} click_event={call(RankView, 'clickCheckBoxEvent')} />
        {TABS.map((text, index) => (
          <button
            name={`tab${index}`}
            size={TAB_SIZE}
            at={[index * 196 - 98, 0]}
            onClick={call(CheckBoxItem, 'clickEvent')}
          >
            <CheckBoxItem
              spr_item="plate"
              spr_frame_arr={['widgets/chip', 'widgets/chip-chosen']}
              lb_arr={['plain', 'chosen']}
            />
            <sprite name="plate" spriteFrame="widgets/chip" size={TAB_SIZE} />
            <Text name="plain" text={text} fontSize={25} />
            <Text name="chosen" text={text} fontSize={25} color="#7a3a00" active={false} />
          </button>
        ))}
      </node>
      <node name="ranking">
        <sprite spriteFrame={`${look}/look/band`} size={[WIDTH, 44]} at={[0, 144]}>
          {COLUMNS.map(([caption, x]) => (
            <Outlined text={caption} at={[x, 2]} />
          ))}
        </sprite>
        <list
          name="list"
          size={[WIDTH + 4, 350]}
          at={[0, -58]}
          gap={4}
          row={row}
          render={call(RankView, 'renderEvent')}
        />
      </node>
      <node name="rules" active={false}>
        <Rich
          name="ruleText"
          align="left"
          fontSize={23}
          lineHeight={40}
          size={[WIDTH - 40, 0]}
          anchor={[0.5, 1]}
          at={[0, 150]}
        />
      </node>
    </EventPanel>
  </node>
);
