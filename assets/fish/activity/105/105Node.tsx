/*
 * The festival gift page. It holds a main view with two alternatives, one for the coming festival
 * and one for today's, and a detail sheet over the same poster. The script gets all of these by
 * node name and the buttons call it to claim the gift, open the details or go back.
 */
import { Outlined, Paragraph, TextButton, Title, Well } from '@game/assets/theme';
import { Activity105 } from '@game/client/handle/layerScript/Activity/105/Activity105';
import { call } from '@game/engine';
import { COLUMN_WIDTH, COLUMN_X, Poster, Sheet, Slogan } from '../centre/parts/pages';

/**
 * The prefix builds the node names the script looks up: `next` gives `nextName` and `nextTime`,
 * `curr` gives `currName` and `currTime`.
 */
const Festival = ({ slogan, prefix }: { slogan: string; prefix: string }) => (
  <>
    <Slogan text={slogan} />
    <Well size={[COLUMN_WIDTH, 140]} at={[COLUMN_X, -18]}>
      <Title name={`${prefix}Name`} fontSize={56} size={[360, 70]} at={[0, 22]} />
      <Outlined name={`${prefix}Time`} fontSize={26} at={[0, -38]} />
    </Well>
  </>
);

/**
 * Both festival nodes start hidden and fill the same area, so showing both would overlap them. The
 * claim button starts disabled as well, and needs enabling before it takes clicks. The detail text
 * is anchored at its top edge, so longer text grows downwards from y 140, towards the figure.
 */
export default (
  <Poster type={105} isUndated>
    <Activity105
      mainNode="main"
      nextDayNode="next"
      nextFesName="nextName"
      nextFesTime="nextTime"
      todayNode="today"
      currFesName="currName"
      currFesTime="currTime"
      detailNode="detail"
      detailTitle="heading"
      detailConten="content"
    />
    <node name="main">
      <node name="next" active={false}>
        <Festival slogan="下一个节日是" prefix="next" />
        <Outlined text="到时再来领礼包" fontSize={26} at={[COLUMN_X + 104, -134]} />
      </node>
      <node name="today" active={false}>
        <Festival slogan="节日快乐，礼包已备好" prefix="curr" />
        <TextButton
          name="getBtn"
          text="领取礼包"
          size={[190, 66]}
          interactable={false}
          at={[COLUMN_X + 104, -134]}
          onClick={call(Activity105, 'onClickGetAward')}
        />
      </node>
      <TextButton
        name="showDetail"
        text="节日详情"
        tone="blue"
        size={[190, 66]}
        at={[COLUMN_X - 104, -134]}
        onClick={call(Activity105, 'onClickDetail')}
      />
      <Outlined text="*节日礼包在活动期间每日可领取一次" fontSize={20} at={[0, -214]} />
    </node>
    <Sheet name="detail" onBack={call(Activity105, 'onClickBack')}>
      <Paragraph name="content" fontSize={26} lineHeight={44} size={[600, 0]} anchor={[0.5, 1]} at={[0, 140]} />
      <sprite spriteFrame="fish/activity/105/poster/figure" scale={0.64} at={[0, -112]} />
    </Sheet>
  </Poster>
);
