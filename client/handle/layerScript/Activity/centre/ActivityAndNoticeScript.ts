/*
 * Switches between the activity centre and the notices, and picks the tab to start on from the
 * data the view was opened with. The centre is started only when its tab is shown, through init.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { isOn } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, bindAll, Node } from '@game/engine';
import { ActivityLayerScript } from './ActivityLayerScript';

const Tab = ConstantVals.ACTIVITYANDNOTICE;

/** The two tabs of the notice view: the activity centre and the notices. */
export class ActivityAndNoticeScript extends ResourceKeepComponent {
  p_nodeAry = bindAll(Node);
  p_tagList = bind(TagList);
  p_activityLayer = bind(ActivityLayerScript);

  override onLoad(): void {
    const { data } = PopDataLayer.of(this, ViewConstantVals.NOTICEVIEW);
    // Without the feature, both flags are set so that the lines below hide the activity tab and
    // begin with the notices.
    if (data && !isOn('feature_room_huodong')) data.notice = data.isLogin = true;
    if (data?.isLogin) this.p_tagList.getTagNodes()[Tab.activity].active = false;
    this.p_tagList.setTagSelectEvent((_tag, index) => this.showTab(index), data?.notice ? Tab.notice : Tab.activity);
  }

  private showTab(selected: number): void {
    this.p_nodeAry.forEach((page, index) => (page.active = index === selected));
    // Returning to the tab calls init again, which does nothing once the centre has started.
    if (selected === Tab.activity) this.p_activityLayer.init();
  }
}
