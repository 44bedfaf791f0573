import { Glow, Row, TextButton } from '@game/assets/theme';
import { MeChaSelect } from '@game/client/handle/MeCha/MeChaSelect';
import { call } from '@game/engine';
import { EventPanel } from '../activity/kit/parts/frames';
import { look } from './parts/look';
import { MechaPortrait } from './parts/MechaPortrait';

const card = (
  <Row name="card" size={[234, 396]}>
    <Glow color="#8ae8ff" size={[230, 260]} at={[0, 20]} />
    <MechaPortrait at={[0, 56]} />
    <TextButton name="btn" text="选择" at={[0, -148]} />
  </Row>
);

export default (
  <node name="mechaSelectView">
    <MeChaSelect mechaList="list" />
    <EventPanel look={look} title="选择你的机甲" onClose={call(MeChaSelect, 'close')}>
      <list
        name="list"
        direction="horizontal"
        size={[742, 400]}
        at={[0, 0]}
        gap={12}
        lackCenter
        row={card}
        render={call(MeChaSelect, 'listCall')}
      />
    </EventPanel>
  </node>
);
