/*
 * Composes the sign-in, task and gift pages from shared kit parts, each page being a root node
 * with its own controller, a head with a caption, and a body. What differs per event is the look
 * prefix, the captions and a few extras passed in.
 */
import { Outlined, Text } from '@game/assets/theme';
import { Activity446Gift } from '@game/client/handle/layerScript/Activity/446/Activity446Gift';
import { Activity446Sign } from '@game/client/handle/layerScript/Activity/446/Activity446Sign';
import { Activity446Task } from '@game/client/handle/layerScript/Activity/446/Activity446Task';
import { PageHead } from '../../kit/parts/frames';
import { PackSlots } from '../../kit/parts/packs';
import { SignDays } from '../../kit/parts/sign';
import { GoFishing, TaskList } from '../../kit/parts/tasks';
import { look } from './look';

/** The day's number, as on a leaf of a calendar. */
const leaf = (
  <>
    <sprite spriteFrame="theme/disc-silver" size={[46, 46]} at={[-64, 76]} />
    <Text name="desc" fontSize={21} at={[-64, 78]} />
  </>
);

/**
 * The pedestal keeps the offset of -98 it has in the hall, and the scale sits on the parent, so
 * figure and pedestal shrink together and stay joined.
 */
export const signPage = (
  <node name="sign">
    <Activity446Sign dayList="list" />
    <PageHead look={look} text="庆典签到，天天有礼">
      <Outlined name="tips" fontSize={20} color="#ffe680" at={[210, 2]} />
    </PageHead>
    <node at={[279, -122]} scale={0.76}>
      <sprite spriteFrame={`${look}/pedestal`} at={[0, -98]} />
      <sprite spriteFrame={`${look}/floater`} />
    </node>
    <SignDays look={look} awards={2} inCard={leaf} />
  </node>
);

export const taskPage = (
  <node name="task">
    <Activity446Task taskList="list" />
    <PageHead look={look} text="完成每日任务，领彩棒与战令经验">
      <GoFishing />
    </PageHead>
    <TaskList exp={`${look}/exp`} />
  </node>
);

/**
 * The controller gets no node names here, unlike those of the two pages above.
 */
export const giftPage = (
  <node name="gift">
    <Activity446Gift />
    <PageHead look={look} text="狂欢好礼，每日限购" />
    <PackSlots look={look} limitCaption="今日剩余次数" />
  </node>
);
