/*
 * Lays out the reward for sharing: a picture with its amount and description, a mark for a day
 * already claimed, and a button that hands over to ShareGiftLayerScript.
 */
import { Icon, Outlined, Panel, panelSizes, Rays, Rich, TextButton } from '@game/assets/theme';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { ShareGiftLayerScript } from '@game/client/handle/layerScript/invite/ShareGiftLayerScript';
import { call } from '@game/engine';

/**
 * The icon, amount and description are left blank here and have names by which they can be filled.
 * The mark and the share button are named as well, so that they can be switched once the day's
 * gift is taken.
 */
export default (
  <node name="shareGift">
    <ShareGiftLayerScript />
    <Panel
      title="分享有礼"
      size={panelSizes.small}
      paper={false}
      onClose={call(ShareGiftLayerScript, 'onClickClose')}
    />
    <Rays size={[240, 240]} at={[0, 56]} />
    <Icon name="awardIcon" side={120} at={[0, 62]} />
    <Outlined name="awardCnt" fontSize={30} at={[0, -8]} />
    <DoneMark name="getShareNode" text="今日已领取" dark at={[170, 50]} />
    <Rich name="awardDesc" fontSize={24} at={[0, -62]} />
    <TextButton
      name="share"
      text="立即分享"
      size={[200, 62]}
      at={[0, -136]}
      onClick={call(ShareGiftLayerScript, 'onClickSure')}
    />
  </node>
);
