/*
 * Activates mechas and raises their levels, and guards the way to the fit view. A click reads the
 * row's status, raise sends the matching operation, and the reply is followed by a sound and the
 * row's effect. The node for that effect comes from a map that showRow fills. The fit button sits
 * in another view and reaches clickFitCb through an event, where the latest page is checked before
 * the view opens.
 */
import { ListPage } from '@game/client/handle/layerScript/Activity/kit/ListPage';
import { awardCountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { setTargetByUrl } from '@game/client/util/pure/nodes';
import { open, tell } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { buildProto, CmdCode, type MechaFactoryInfo, type MechaFactoryPageRes } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, List, Node, Skeleton } from '@game/engine';
import { MeChaConfig, MeChaSubMsgMap, MeChaSubViewEnum, option } from './MeChaData';
import { MeChaRole } from './MeChaRole';

const Status = buildProto.MechaStatus;

/** Shows an effect while its clip plays. */
async function playEffect(effect: Node): Promise<void> {
  // The node is lit before the clip starts and put out after it, so its last frame doesn't stay on
  // screen.
  effect.active = true;
  await effect.component(Skeleton).perform('animation');
  effect.active = false;
}

/** Where mechas are activated and raised, until they can join to a cannon. */
export class MeChaFactory extends ListPage<MechaFactoryPageRes, MechaFactoryInfo> {
  mechaList = bind(List);
  myAssets = bind(AwardIconComponent);
  /** Keeps touches away while an effect plays. */
  mask = bind(Node);

  protected page = MeChaSubMsgMap[MeChaSubViewEnum.JJGC];
  protected override isLoginMsg = false;
  protected override afterTurn = [CmdCode.MECHA_FACTORY_PAGE, CmdCode.MECHA_RP];

  /** The rows, by mecha. */
  private readonly _mechaObj = new Map<number, Node>();

  override onLoad(): void {
    super.onLoad();
    events.on(MeChaConfig.event.FIT_EVENT, this.clickFitCb, this);
  }

  actOrUpdateMecha(event: ClickEvent): void {
    const { id, status } = this.rowAt(event);
    // The three statuses exclude each other, so one click does one thing at most. A row with some
    // other status does nothing.
    if (status === Status.INACTIVE) this.raise(id, buildProto.MechaOperation.ACTIVATE, 'act');
    if (status === Status.UPGRADABLE) this.raise(id, buildProto.MechaOperation.LEVEL_UP, 'lv');
    if (status === Status.HIGHEST) tell('该机甲已至最大等级');
  }

  clickFitCb(): void {
    // The event can come before the first page has, and then there is nothing to judge by.
    if (!this.data) return;
    const { infos, condition } = this.data;
    // A mecha that a condition names but the page doesn't list counts as good enough: its level
    // falls back to the needed one, and 5 < 5 is false. Listed at level 4 with 5 needed, it blocks
    // the fit.
    const levels = new Map(infos.map(({ id, lv }) => [id, lv]));
    if (infos.some(({ status }) => status === Status.INACTIVE)) tell('激活全部机甲后,可使用合体功能!');
    else if (condition.some(({ id, lv }) => (levels.get(id) ?? lv) < lv)) tell('相关机甲等级不足,无法使用合体功能!');
    else open(MeChaConfig.subViewConfing.FIT);
  }

  protected override get list() {
    return this.mechaList;
  }

  protected override initView(data: MechaFactoryPageRes): void {
    super.initView(data);
    // The icon's id is read from this.data and the count from the argument, so both have to be the
    // same page here.
    this.showMaterial(this.myAssets, data.have?.count);
  }

  protected rowsOf({ infos }: MechaFactoryPageRes) {
    return infos;
  }

  protected showRow(row: Node, { id, status, lv, awards, cannonNeed, cost }: MechaFactoryInfo): void {
    // Set again each time the row is shown, so that raise finds the node that showed this mecha
    // last.
    this._mechaObj.set(id, row);
    row.get('mechaRole', MeChaRole).initMeChaByID(id);
    row.get('mechaRole/role/icon').active = status === Status.INACTIVE;
    row.get('mechaRole/role/spine').active = status !== Status.INACTIVE;
    row.get('upAward').active = awards.length > 0;
    GameUtil.setAwardIconComponent(row.get('upAward/ly').children, awards);
    // Only the part before the first comma goes on the tip; without a comma it is the whole text.
    row.get('tips/lv', Label).string = cannonNeed.split(',')[0];
    void setTargetByUrl({ url: MeChaConfig.getMeChaInfoByID(id).newName, target: row.get('nameLayout/ly/name') }, this);
    row.get('nameLayout/ly/lv', Label).string = status === Status.INACTIVE ? '' : `LV${lv}`;
    // Inactive and highest have faces of their own, and every other status falls to "updata".
    showOnly(row.get('state1'), { [Status.INACTIVE]: 'active', [Status.HIGHEST]: 'max' }[status] ?? 'updata');
    showOnly(row.get('state2'), status === Status.HIGHEST ? 'max' : 'cost');
    this.showMaterial(row.get('state2/cost/layout/award', AwardIconComponent), cost);
  }

  /**
   * Used for what is held and for each row's cost, both in the one material that the page names
   * under have. Without that id the cell stays as it was, and a count left out shows as 0.
   */
  private showMaterial(cell: AwardIconComponent, count = 0): void {
    const id = this.data?.have?.id;
    if (id) cell.setIconCustomCount(id, `x${awardCountText(id, count)}`);
  }

  private async raise(id: number, operation: number, effect: 'act' | 'lv'): Promise<void> {
    const reply = await this.play(option(operation, id), {
      shield: this.mask,
      show: async () => {
        MusicManger.playEffectAt('fish/MeCha/levelUp');
        // Looked up when the reply is shown and not at the click, since the row may have got
        // another node in between.
        const row = this._mechaObj.get(id);
        if (row) await playEffect(row.get(`eff/${effect}`));
      },
    });
    // Activation has a second effect, on the page itself, after the row's own. Without a reply
    // nothing is celebrated.
    if (reply && effect === 'act') await playEffect(this.node.get('eff'));
  }
}
