/*
 * Hosts the hub's tabs and keeps their red dots up to date. On load it first sets up the listeners
 * and then sends the requests whose replies they take; every change of tab sends both requests
 * again. The mask follows an event that the forge page emits.
 */
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, events, Node, Sprite, SpriteFrame } from '@game/engine';
import { followRanks, followTreasure } from '../pageRequests';
import { storedRanks, TianGongRedPointName, WanPaoViewConstantVals } from '../WanPaoData';
import { ChangeSubMsgMap, ChangeSubViewEnum } from './ChangeData';

/** The bow play's hub: the forge, the tasks, two ranks and the heavenly treasure. */
export class SaveChange extends ActivityBaseLayerComponent {
  /** The "title" of the chosen tab, and that of the others. */
  tagSps = bindAll(SpriteFrame);
  dayRedPoint = bind(Node);
  weekRedPoint = bind(Node);
  /** Covers the tabs and the page during a forging. */
  maskNode = bind(Node);

  override defaultTag: number = ChangeSubViewEnum.QIFANG;
  protected override isLoginMsg = false;
  protected override msgMap = ChangeSubMsgMap;

  set MaskNode(isShown: boolean) {
    this.maskNode.active = isShown;
  }

  override onLoad(): void {
    super.onLoad();
    // Must come before getRankIndexRedPoint below, so that the reply finds its listener.
    followRanks(this);
    events.on('SAVE_CHANGE_MASK', this.setSaveMask, this);
    // Also sends its own first request, which is why only the ranks are asked for below.
    followTreasure(this, isDue => RedPointManager.setNodeVisibleByKey(TianGongRedPointName, isDue));
    this.getRankIndexRedPoint();
  }

  clickRuleCb(): void {
    open(WanPaoViewConstantVals.RuleLayer);
  }

  setSaveMask(isShown: boolean): void {
    this.MaskNode = isShown;
  }

  requestRedPoint(): void {
    this.sendGameMsg(CmdCode.HOU_YI_FIGHTING_TREASURE_RED_POINT);
  }

  /**
   * The default is worked out anew at each call, so a call without arguments sends the ranks as
   * they are stored at that moment.
   */
  getRankIndexRedPoint(ranks = storedRanks()): void {
    this.sendGameMsg(CmdCode.HOU_YI_FIGHTING_PAGE_RP, buildProto.HouYiPageRpInfoReq, ranks);
  }

  protected override switchTagDelegate(chosen: Node): void {
    // The comparison gives 0 for the chosen tab and 1 for the others, which picks the first or the
    // second frame of tagSps.
    for (const tab of this.tagList.children) tab.get('title', Sprite).spriteFrame = this.tagSps[Number(tab !== chosen)];
    this.getRankIndexRedPoint();
    // The answer arrives at the listener that followTreasure set up in onLoad.
    this.requestRedPoint();
  }
}
