/*
 * Holds the title page and the task page, shows one of them at a time and passes tab clicks on to
 * the component concerned. The page is picked in start from the layer's data, with 0, the titles,
 * when there is none. It listens to the same task reply as ChengJiuTask, but only to keep the red
 * point up to date.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { DownMenu } from '@game/client/util/Components/choice/DownMenu';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, Node } from '@game/engine';
import { ChengJiuChengHao } from './ChengJiuChengHao';
import { ChengJiuTask } from './ChengJiuTask';

/** The titles and the achievements. Its data is the page that it opens on. */
export class ChengJiuMainView extends WebsocketComponent {
  p_contetnNode = bindAll(Node);
  p_chengHaoCompeont = bind(ChengJiuChengHao);
  p_chengjiuTask = bind(ChengJiuTask);
  p_downMenu = bind(DownMenu);
  p_chengjiuRp = bind(Node);

  override onLoad(): void {
    this.p_chengjiuRp.active = RedPointManager.getRedPointByKey('ChengJiu');
    this.listen(CmdCode.CHENG_JIU_TASK_PAGE, buildProto.ChengJiuTaskPageResp, ({ rpList }) => {
      // One tab with something to show is enough to light the point; the manager is told the same
      // value so that both agree.
      this.p_chengjiuRp.active = rpList.includes(true);
      RedPointManager.setNodeVisibleByKey('ChengJiu', this.p_chengjiuRp.active);
    });
  }

  override start(): void {
    this.setDefaultMainView(PopDataLayer.of(this, ViewConstantVals.CHENGJIUMAINVIEW).data ?? 0);
  }

  listOnClick(_: unknown, page: string): void {
    this.p_contetnNode.forEach((node, index) => (node.active = index === Number(page)));
  }

  childListOnClick(_: unknown, tab: string): void {
    this.p_chengHaoCompeont.switchView(Number(tab));
  }

  taskListOnClick(_: unknown, index: string): void {
    // Task tabs are numbered from 1 and the click index from 0, so index 0 asks for tab 1.
    this.p_chengjiuTask.switchView(Number(index) + 1);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private setDefaultMainView(page: number): void {
    this.listOnClick(null, `${page}`);
    this.p_downMenu.switchMenu(page);
  }
}
