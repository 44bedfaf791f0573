/*
 * Switches between two tabs, ranks and rob records. On load the view's data is handed to the
 * records tab, because a revenge started there goes through it. Choosing a tab shows its sub node
 * and hides the others.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { CmdCode } from '@game/common/proto';
import { bind, bindAll, Node } from '@game/engine';
import { RabbitViewConstants } from '../RabbitConfig';
import { RabbitRobLogLayer } from './RabbitRobLogLayer';

const RECORDS_TAB = 1;

/** The ranks and the rob records, in two tabs. */
export class RabbitInfoLayer extends WebsocketComponent {
  tagList = bind(TagList);
  subNode = bindAll(Node);

  override onLoad(): void {
    const page = PopDataLayer.of(this, RabbitViewConstants.InfoLayer).data;
    this.subNode[RECORDS_TAB].component(RabbitRobLogLayer).setContext(page);
    this.tagList.setTagSelectEvent((_tab, chosen) => {
      // Tabs and sub nodes share one index, so the order of subNode has to match that of the tabs.
      this.tagList.getTagNodes().forEach((tab, index) => {
        tab.get('label').color = index === chosen ? '#ff3600' : '#812424';
        this.subNode[index].active = index === chosen;
      });
    });
  }

  cClose(): void {
    this.sendLoginMsg(CmdCode.DEFEND_RABBIT_PAGE_INFO);
    PopDataLayer.of(this).close();
  }
}
