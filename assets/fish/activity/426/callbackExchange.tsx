/*
 * Builds the exchange popup: tasks that earn shells in a panel, and below them a strip where
 * shells are traded for a reward. The script fills the list, purse and price by node name, and the
 * panel and the button call back into it.
 */
import { LEFT, Outlined, TextButton } from '@game/assets/theme';
import { Act426Exchange } from '@game/client/handle/layerScript/Activity/426/Act426Exchange';
import { call } from '@game/engine';
import { EventPanel, PageHead, Purse } from '../kit/parts/frames';
import { TaskList } from '../kit/parts/tasks';
import { look } from './parts/look';

/**
 * The price sits in a named node between two fixed captions. These are placed by hand rather than
 * by a layout, so a wider number will not push the second caption along.
 */
export default (
  <node name="callbackExchange">
    <Act426Exchange p_list="list" curAward="purse" exTip="need" />
    <EventPanel look={look} title="归航兑换" onClose={call(Act426Exchange, 'onClose')}>
      <PageHead look={look} text="完成任务，收集归航贝">
        <Purse />
      </PageHead>
      <TaskList awards={1} size={[744, 322]} at={[0, 6]} />
    </EventPanel>
    <sprite name="tiao" spriteFrame={`${look}/look/band`} size={[744, 70]} at={[-2, -216]}>
      <Outlined text="每" fontSize={25} anchor={LEFT} at={[-340, 0]} />
      <Outlined name="need" fontSize={30} color="#ffe680" at={[-292, 0]} />
      <Outlined text="枚归航贝，兑换一份弹头与绿钻" fontSize={25} anchor={LEFT} at={[-268, 0]} />
      <TextButton
        name="btn_ex"
        text="兑换"
        autoGrey
        size={[150, 54]}
        at={[274, 0]}
        onClick={call(Act426Exchange, 'clickExchangeCb')}
      />
    </sprite>
  </node>
);
