/*
 * Assembles the main window of the mecha event from the shared hub frame and six pages. Three
 * pages are defined here, each joining its controller to a shared heading and body, and three are
 * imported. All draw on the same `look`, so a change there reaches the frame and the pages here
 * alike.
 */
import { Outlined, RedDot, TextButton } from '@game/assets/theme';
import { MeChaGift } from '@game/client/handle/MeCha/MeChaGift';
import { MeChaMainView } from '@game/client/handle/MeCha/MeChaMainView';
import { MeChaRank } from '@game/client/handle/MeCha/MeChaRank';
import { MeChaTask } from '@game/client/handle/MeCha/MeChaTask';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, PageHead } from '../activity/kit/parts/frames';
import { PackSlots } from '../activity/kit/parts/packs';
import { RANK_GROUNDS, RankBoard } from '../activity/kit/parts/rank';
import { TaskList } from '../activity/kit/parts/tasks';
import { employPage } from './parts/employPage';
import { factoryPage } from './parts/factoryPage';
import { fightPage } from './parts/fightPage';
import { image, look } from './parts/look';

/**
 * "passCard/rp" leads to the red dot inside the button, which starts inactive. Renaming the button
 * or the dot breaks that path.
 */
const taskPage = (
  <node name="task">
    <MeChaTask taskList="list" actTime="hint" passCardRp="passCard/rp" />
    <PageHead look={look}>
      <TextButton
        name="passCard"
        tone="gold"
        text="通行证"
        size={[140, 46]}
        at={[290, 1]}
        onClick={call(MeChaTask, 'clickPassCardCb')}
      >
        <RedDot name="rp" at={[64, 18]} active={false} />
      </TextButton>
    </PageHead>
    <TaskList exp={`${image}/exp`} waiting="进行中" lightInk="#b6efff" />
  </node>
);

/**
 * `MeChaGift` gets no node names, so it relies on its own defaults and the names that `PackSlots`
 * gives its four slots.
 */
const giftPage = (
  <node name="gift">
    <MeChaGift />
    <PageHead look={look} text="远征补给，每日限购" />
    <PackSlots look={look} count={4} limitCaption="今日剩余" />
  </node>
);

/**
 * The first place gets its own background, the first of `RANK_GROUNDS`; `normalBg` is the plain
 * row picture.
 */
const rankPage = (
  <node name="rank">
    <MeChaRank rankList="list" firstBg={RANK_GROUNDS[0]} normalBg="theme/row" />
    <PageHead look={look} text="捕鱼和攻击怪兽均可获得积分">
      <Outlined name="actTime" fontSize={20} at={[250, 2]} size={[230, 30]} />
    </PageHead>
    <RankBoard />
  </node>
);

/**
 * The pages and `tabs` follow the same order, so a page has to be moved together with its caption.
 * `HUB_NODES` is spread first, which lets the props after it win. "btn_fit" starts inactive and is
 * known to the controller through `fitBtn`.
 */
export default (
  <node name="mechaMainView">
    <MeChaMainView
      {...HUB_NODES}
      subContentPrefabs={[fightPage, taskPage, giftPage, employPage, rankPage, factoryPage]}
      fitBtn="btn_fit"
    />
    <HubFrame
      look={look}
      rises
      tabs={['讨伐怪兽', '军团任务', '战争补给', '雇佣机甲', '战争排行', '机甲工厂']}
      motto="三核合一，征战四海"
      onRule={call(MeChaMainView, 'clickHelpCb')}
    />
    <TextButton
      name="btn_fit"
      tone="gold"
      text="合体"
      at={[476, -284]}
      active={false}
      onClick={call(MeChaMainView, 'clickFitCb')}
    />
  </node>
);
