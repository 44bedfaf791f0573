import { Divider, Panel, Paper, Paragraph, Text, Well } from '@game/assets/theme';
import { NoticeRow } from '@game/client/handle/layerScript/notice/NoticeRow';
import { NoticeItemLabScript } from '@game/client/handle/layerScript/notice/NoticeItemLabScript';
import { NoticeLayerScript } from '@game/client/handle/layerScript/notice/NoticeLayerScript';
import { call } from '@game/engine';

const ROW = [224, 66] as const;
const TEXT_WIDTH = 560;

const TitleRow = () => (
  <node name="row" size={ROW}>
    <NoticeRow ground="sp" title="label" button="btn" />
    <sprite name="sp" size={ROW} />
    <Text name="label" size={[ROW[0] - 28, 40]} fontSize={24} at={[0, 2]} />
    <button name="btn" size={ROW} />
  </node>
);

export default (
  <node name="noticeView">
    <NoticeLayerScript
      p_lb="text"
      p_list="titles"
      p_spfAry={['theme/button-silver', 'theme/button-gold']}
      page="page"
    />
    <Panel title="公告" paper={false} onClose={call(NoticeLayerScript, 'onClickClose')} />
    <Well size={[244, 484]} at={[-318, -18]} />
    <list
      name="titles"
      size={[ROW[0], 464]}
      gap={4}
      at={[-318, -18]}
      row={<TitleRow />}
      render={call(NoticeLayerScript, 'listCall')}
    />
    <Paper name="page" size={[624, 484]} at={[128, -18]}>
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
