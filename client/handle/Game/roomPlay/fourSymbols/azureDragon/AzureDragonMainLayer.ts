/*
 * Configures a tabbed base layer with the message of each tab and the tab to open first, and adds
 * a rules panel that opens and closes over it.
 */
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Node } from '@game/engine';
import { AzureDragonActivityOverText, AzureDragonMsgMap, AzureDragonViewConstantVals } from './AzureDragonConfig';

/** The azure dragon's hub: boxes and tasks, the elixirs, and the rank. */
export class AzureDragonMainLayer extends ActivityBaseLayerComponent {
  ruleNode = bind(Node);

  protected override isLoginMsg = false;
  protected override msgMap = AzureDragonMsgMap;
  protected override activityOverText = AzureDragonActivityOverText;

  override onLoad(): void {
    const page = PopDataLayer.of(this, AzureDragonViewConstantVals.MainLayer).data;
    // The first tab's number is 0, so a plain truth test would miss it. It is set before
    // `super.onLoad()`, so the base class starts with it.
    if (typeof page === 'number') this.defaultTag = page;
    super.onLoad();
    this.onClickCloseRule();
  }

  onClickOpenRule(): void {
    this.ruleNode.active = true;
  }

  onClickCloseRule(): void {
    this.ruleNode.active = false;
  }
}
