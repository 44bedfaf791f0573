/*
 * Assembles the main screen of activity 419 from seven pages and the shared hub frame. Four pages
 * are built here from kit parts, each with its own script, and three are imported. The main script
 * gets the pages, the frame gets the captions, and the two are matched by position.
 */
import { SignButton } from '@game/assets/theme';
import { Activity419Exchange } from '@game/client/handle/layerScript/Activity/419/Activity419Exchange';
import { Activity419Gift } from '@game/client/handle/layerScript/Activity/419/Activity419Gift';
import { Activity419MainView } from '@game/client/handle/layerScript/Activity/419/Activity419MainView';
import { Activity419Rank } from '@game/client/handle/layerScript/Activity/419/Activity419Rank';
import { Activity419Sign } from '@game/client/handle/layerScript/Activity/419/Activity419Sign';
import { Activity419RedType } from '@game/client/handle/layerScript/Activity/419/Act419Data';
import { call } from '@game/engine';
import { OfferCard, OfferList } from '../kit/parts/exchange';
import { HUB_NODES, HubFrame, PageHead, Purse } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { RankBoard } from '../kit/parts/rank';
import { SignDays } from '../kit/parts/sign';
import { bowPage } from './parts/bowPage';
import { circlePage } from './parts/circlePage';
import { look } from './parts/look';
import { taskPage } from './parts/taskPage';

/**
 * The hamper picture comes before SignDays, so the days are drawn over it where they overlap.
 */
const signPage = (
  <node name="sign">
    <Activity419Sign p_list="list" />
    <PageHead look={look} text="每天来草地逛一逛，七天七份福气" />
    <sprite spriteFrame={`${look}/jianianhua`} at={[279, -135]} />
    <SignDays look={look} />
  </node>
);

/**
 * The script is given its three slots by node name, so gift0 to gift2 have to exist inside
 * PackSlots.
 */
const giftPage = (
  <node name="gift">
    <Activity419Gift p_libao={['gift0', 'gift1', 'gift2']} />
    <PageHead look={look} text="福兔礼包，每日限购" />
    <PackSlots look={look} awards={4} limitCaption="今日剩余" marksSoldOut />
  </node>
);

/**
 * The purse sits inside the page's head, yet the script refers to it by the plain name purse.
 */
const exchangePage = (
  <node name="exchange">
    <Activity419Exchange p_list="list" p_need="purse" />
    <PageHead look={look} text="套圈赢得福兔令，换取心仪好礼">
      <Purse at={[226, 2]} />
      <SignButton sign="plus" side={48} at={[336, 1]} onClick={call(Activity419Exchange, 'onClickMore')} />
    </PageHead>
    <OfferList row={<OfferCard awards={2} />} />
  </node>
);

/**
 * This script takes its list as rankList, unlike the p_list of the sign and exchange pages.
 */
const rankPage = (
  <node name="rank">
    <Activity419Rank rankList="list" />
    <PageHead look={look} text="福兔榜：按射箭环数与投圈次数排名" />
    <RankBoard classic />
  </node>
);

/**
 * A new page needs an entry at the same index in both subContentPrefabs and tabs.
 */
export default (
  <node name="419Main">
    <Activity419MainView
      {...HUB_NODES}
      subContentPrefabs={[signPage, taskPage, circlePage, bowPage, giftPage, exchangePage, rankPage]}
      p_time="actTime"
    />
    <HubFrame
      look={look}
      tabs={['每日签到', '福兔任务', '欢乐套圈', '百步穿杨', '福兔礼包', '福兔商店', '福兔榜']}
      dotKeys={Activity419RedType}
      onRule={call(Activity419MainView, 'onClickRule')}
    />
  </node>
);
