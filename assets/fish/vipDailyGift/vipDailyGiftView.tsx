/*
 * Assembles the VIP window from a panel, three tabs and an empty "pages" node that receives the
 * page contents.
 */
import { firstTabOf, Icon, Panel, panelSizes, paperOf, RedDot } from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { VipDailyGiftRedType } from '@game/client/handle/layerScript/vipDailyGift/VipDailyGiftConstanVals';
import { VipDailyGiftLayer } from '@game/client/handle/layerScript/vipDailyGift/VipDailyGiftLayer';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call } from '@game/engine';
import { giftPage, infoPage, planPage } from './parts/pages';

/**
 * The tab texts and subContentPrefabs run in the same order, and the red dots take their names
 * from VipDailyGiftRedType by tab index, so moving a tab means changing all three. The tabs and
 * the pages both take their position from panelSizes.large.
 */
export default (
  <node name="vipDailyGiftView">
    <VipDailyGiftLayer
      subContentContainer="pages"
      subContentPrefabs={[infoPage, giftPage, planPage]}
      p_hideNode="tab2"
    />
    <Panel title="VIP中心" tabs onClose={call(VipDailyGiftLayer, 'onClickClose')} />
    <Icon name="crest" picture="fish/vipDailyGift/res/crest" side={160} at={[-364, -196]} />
    <TabList
      texts={['VIP特权', '每日特惠', '成长计划']}
      at={firstTabOf(panelSizes.large)}
      extra={index => (
        <RedDot name={VipDailyGiftRedType[index]} at={[66, 22]}>
          <RedPointScript />
        </RedDot>
      )}
    />
    <node name="pages" at={paperOf(panelSizes.large, true).at} />
  </node>
);
