/*
 * Holds the supply together: its tabs choose one of the loaded pages, and `leagueManage` gets that
 * page's data. The tabs work before the content has loaded; the choice is kept in the radio
 * buttons and applied again when the pages arrive. Each page knows this layer and calls back
 * through it to open the pop-up or to have itself renewed.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { SpriteFreamChange } from '@game/client/util/Components/buttons/SpriteFreamChange';
import { RadioButton } from '@game/client/util/Components/choice/RadioButton';
import { showOnly } from '@game/client/util/Components/showOnly';
import { closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Node } from '@game/engine';
import { showFlags } from '../drawing';
import { views } from '../views';
import { leagueManage, ticketsPop } from './leagueManage';
import { leagueProto, type SupplyLayer, SupplyPage } from './leagueProto';

const CONTENT = '/fish/activity/427/resources/common/moudle/leagueMatch/leagueOfImmortalContent';

/** The supply's tabs, pages and pop-up. */
export class leagueMainLayer extends WebsocketComponent implements SupplyLayer {
  _btns = bind(RadioButton);
  _content = bind(Node);
  _popUp = bind(Node);
  _manage = bind(leagueManage);
  p_rpList = bindAll(Node);

  private _rule = '';
  /** None until the content has loaded. */
  private pages: readonly Node[] = [];

  /**
   * Red dots and rule come with this reply; until then the rule is empty.
   */
  override onLoad(): void {
    this.listen(CmdCode.XXLS_SUPPLY_MAIN_PAGE, buildProto.LeagueSupplyMainPage, ({ rpList, rule }) => {
      showFlags(this.p_rpList, rpList);
      this._rule = rule;
    });
  }

  override start(): void {
    this.setToPage(PopDataLayer.of(this, views.leagueOfImmortal).data ?? SupplyPage.tickets);
    void this.loadPages();
  }

  private async loadPages(): Promise<void> {
    const content = await this.spawn(CONTENT, { parent: this._content });
    // Offers a retry just while the view still exists, as the player may have closed it during the
    // load.
    if (!content) return void (this.isValid && ResourceLoadUtil.offerRetry(() => void this.loadPages()));
    this.pages = content.children;
    // Has to come before the tab is applied, since that hands the page to the manager and the page
    // may need its layer.
    for (const page of this.pages) page.component(leagueProto).layer = this;
    this.onBtnSelector();
  }

  override onDestroy(): void {
    // Asks for the hub's page on closing, so the hub shows what has changed in here.
    this.sendLoginMsg(CmdCode.XXLS_MAIN_PAGE);
  }

  readonly onRule = () => open(views.LeagueRule, this._rule);
  readonly onBtnExit = () => closeViews(views.leagueOfImmortal);

  setToPage(page: SupplyPage): void {
    // The tab is set first, because the selector reads the chosen id back from the buttons.
    this._btns.setClick(page);
    this.onBtnSelector();
  }

  onBtnSelector(): void {
    const chosen = Number(this._btns.getClickId());
    for (const [index, tab] of this._btns.getBtns().entries())
      tab.get('name', SpriteFreamChange).setSpriteFreamByIndex(Number(index === chosen));
    showOnly(this._popUp);
    this.pages.forEach((page, index) => (page.active = index === chosen));
    // Before the content is there no page is found, and no data is asked for.
    if (this.pages[chosen]) this._manage.getSeverData(chosen, this.pages[chosen]);
  }

  popView(_event: ClickEvent | null, pop: string): void {
    // An index without a child in the pop-up node is ignored.
    const node = this._popUp.children[Number(pop)];
    if (node) this._manage.getPopData(Number(pop), node);
  }

  popTicketsView(): void {
    this.popView(null, `${ticketsPop}`);
  }

  renewal({ node }: leagueProto): void {
    // The manager knows pages by tab index, which is the page's place among the loaded nodes.
    this._manage.renewal(this.pages.indexOf(node));
  }
}
