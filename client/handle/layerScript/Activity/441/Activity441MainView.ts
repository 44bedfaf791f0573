/*
 * Runs the hub of the dragon-boat match, with its tabs, red dots and rule text. Other code changes
 * the tab by emitting CHANGE_VIEW with a tab index. Each main page that arrives also leaves the
 * player's team in Activity441Config, where the ranking reads it on coming into sight.
 */
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode, type DuanWu23MainPage } from '@game/common/proto';
import { events, type Node } from '@game/engine';
import { BoatHub } from '../dragonBoats/BoatHub';
import { Activity441Config, Activity441RedType, Activity441SubMsgMap } from './Activity441Data';

const [CHOSEN_INK, INK] = ['#7D2A09', '#F7F7F7'];

/** The dragon-boat match. */
export class Activity441MainView extends BoatHub {
  protected type = Activity441Config.ACTIVITY_CODE;
  protected mainCommand = CmdCode.DWZB_MAIN_PAGE;
  protected dotKeys = Activity441RedType;
  protected override msgMap = Activity441SubMsgMap;

  override onLoad(): void {
    super.onLoad();
    events.on(Activity441Config.CHANGE_VIEW, this.showViewByIndex, this);
  }

  showViewByIndex(tab: number): void {
    this.tags.setTag(tab);
  }

  /**
   * Before the main page has come the rule opens with an empty text.
   */
  clickRule(): void {
    open(ViewConstantVals.ACTIVITY_441RUEL, this.main?.rule ?? '');
  }

  protected override switchTagDelegate(chosen: Node, index: number): void {
    // Colours all the titles each time, so the tab chosen before gets its plain ink back.
    for (const tab of this.tags.getTagNodes()) tab.get('title').color = tab === chosen ? CHOSEN_INK : INK;
    super.switchTagDelegate(chosen, index);
  }

  protected override initView(main: DuanWu23MainPage): void {
    super.initView(main);
    // Shared state: Activity441Rank picks its first tab by this and decides by it whether to show
    // the own line.
    Activity441Config.MY_TEAM = main.team;
  }
}
