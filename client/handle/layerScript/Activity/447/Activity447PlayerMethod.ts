/*
 * Asks the server for the party page on loading and fills a sideways list with one row for each
 * play. The latest page stays in `_data`, from which both the drawing of a row and a click on it
 * find the play by its index. A click then opens the play, or only shows a tip while the play's
 * status is above zero.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type DragonNewYearPartyPage } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, List, Node, ScrollView, SpriteFrame } from '@game/engine';
import { Act447PlayerMethodConfig, Activity447Config } from './Activity447Data';
import { openPlay } from './dragonOption';
import { PartyRow } from './PartyRow';

const CENTRE_SECONDS = 0.1;
const TIP = { time: 2, isShielding: false, pos: { x: 0, y: 120 } };

/** The calendar of the seven plays, a strip that scrolls sideways with its background. */
export class Activity447PlayerMethod extends WebsocketComponent {
  dragonList = bind(List);
  bgNode = bind(Node);
  /** The plays' names, which `Act447PlayerMethodConfig` picks from. */
  actNameSp = bindAll(SpriteFrame);

  private _sc!: ScrollView;
  private _data?: DragonNewYearPartyPage;

  override onLoad(): void {
    this.listen(CmdCode.DRAGON_PARTY_PAGE, buildProto.DragonNewYearPartyPage, this.initView);
    this.sendLoginMsg(CmdCode.DRAGON_PARTY_PAGE);
    this._sc = this.dragonList.scrollView;
    // The background moves against the offset: at an offset of 300 it stands at x = -300.
    this._sc.node.on('scrolling', () => (this.bgNode.x = -this._sc.offset.x), this);
  }

  listCall(row: Node, index: number): void {
    const play = this._data?.party[index];
    if (!play) return;
    // A type without an entry gives -1, which finds no frame, so the row gets null for its name.
    const { spIndex = -1 } = Act447PlayerMethodConfig[play.type] ?? {};
    const { btn } = row.component(PartyRow);
    row.component(PartyRow).show(play, this.actNameSp[spIndex] ?? null, index);
    // The index travels as a string, and the click looks it up in the page that is current by
    // then.
    GameUtil.setButtonClickEvent<Activity447PlayerMethod>(btn, this, 'clickPlayerMethodCb', String(index));
  }

  clickPlayerMethodCb(_event: ClickEvent, index: string): void {
    const play = this._data?.party[Number(index)];
    if (!play) return;
    if (play.status > 0) void ResourceLoadUtil.openTipsSml('玩法暂未开启', { ...TIP, addNode: this.node });
    else openPlay(play.type);
  }

  clickBackCb(): void {
    closeViews(Activity447Config.SubView.PLAYER);
  }

  private initView(data: DragonNewYearPartyPage): void {
    // Has to be read before `_data` is set, or no page would count as the first.
    const isFirst = !this._data;
    this._data = data;
    this.dragonList.numItems = data.party.length;
    // A player who comes back from a play stays where he was.
    if (isFirst) this._sc.scrollToOffset({ x: this._sc.maxOffset.x / 2 }, CENTRE_SECONDS);
  }
}
