/*
 * Puts the activity centre and the notices into one window with a tab for each.
 * ActivityAndNoticeScript gets both halves and the tabs, while NoticeLayerScript fills the list of
 * titles and handles closing. The centre starts hidden and the notices start visible.
 */
import { CENTRE_SIZE } from '@game/assets/fish/activity/centre/measures';
import { Centre, COLUMN, PAGE } from '@game/assets/fish/activity/centre/parts/Centre';
import { Divider, Panel, Paper, Paragraph, Text, Well } from '@game/assets/theme';
import { NoticeRow } from '@game/client/handle/layerScript/notice/NoticeRow';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { ActivityAndNoticeScript } from '@game/client/handle/layerScript/Activity/centre/ActivityAndNoticeScript';
import { NoticeItemLabScript } from '@game/client/handle/layerScript/notice/NoticeItemLabScript';
import { NoticeLayerScript } from '@game/client/handle/layerScript/notice/NoticeLayerScript';
import { call } from '@game/engine';

/**
 * `as const` keeps this a pair of numbers instead of an array of unknown length, so it can serve
 * as a size.
 */
const ROW = [208, 66] as const;
/**
 * Shared by heading, divider, scroll view and paragraph, which keeps their edges in line.
 */
const TEXT_WIDTH = 660;

/**
 * The button comes last, has no picture and covers the full row, so a click anywhere on the row
 * reaches it. The label is 28 narrower than the row, which leaves 14 at either end.
 */
const TitleRow = () => (
  <node name="row" size={ROW}>
    <NoticeRow ground="sp" title="label" button="btn" />
    <sprite name="sp" size={ROW} />
    <Text name="label" size={[ROW[0] - 28, 40]} fontSize={24} at={[0, 2]} />
    <button name="btn" size={ROW} />
  </node>
);

/**
 * The paragraph `text` is named twice, as `contentLab` here and as `p_lb` on NoticeLayerScript, so
 * a rename touches both.
 */
const Notices = () => (
  <node name="notices">
    <Well {...COLUMN} />
    <list
      name="titles"
      size={[ROW[0], 464]}
      gap={4}
      at={COLUMN.at}
      row={<TitleRow />}
      render={call(NoticeLayerScript, 'listCall')}
    />
    <Paper name="page" {...PAGE}>
      <NoticeItemLabScript titleLab="heading" contentLab="text" />
      <Text name="heading" fontSize={30} size={[TEXT_WIDTH, 40]} at={[0, 198]} />
      <Divider width={TEXT_WIDTH} at={[0, 166]} />
      <scrollView size={[TEXT_WIDTH, 372]} at={[0, -36]}>
        <layout name="content" type="column">
          <Paragraph name="text" fontSize={22} lineHeight={38} align="left" size={[TEXT_WIDTH, 0]} />
        </layout>
      </scrollView>
    </Paper>
  </node>
);

/**
 * `p_nodeAry` and the tab texts are in the same order, activities first. Swapping one without the
 * other would open the wrong half.
 */
export default (
  <node name="noticeView">
    <NoticeLayerScript p_lb="text" p_list="titles" p_spfAry={['theme/button-silver', 'theme/button-gold']} />
    <ActivityAndNoticeScript p_nodeAry={['centre', 'notices']} p_tagList="tagList" p_activityLayer="centre" />
    <Panel size={CENTRE_SIZE} paper={false} onClose={call(NoticeLayerScript, 'onClickClose')} />
    <Centre active={false} />
    <Notices />
    <TabList texts={['活动', '公告']} kind="top" tabSize={[220, 64]} anchor={[0.5, 0.5]} at={[110, 262]} />
  </node>
);
