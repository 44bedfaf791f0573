/*
 * Shows the cannons or wings that belong to a moon artifact, the one chosen among them, and the
 * bonuses by number of moons. Each reply goes through `initView`, which stores the page that the
 * getters and helpers read, and ends by choosing a piece of gear. `choose` shows that piece and
 * redraws the list, whose callbacks fill the cells. The buttons either open a page of the shop or
 * swap the short and the full panel of bonuses.
 */
import { loadCannon } from '@game/client/handle/Game/cannon/loadCannon';
import {
  WingCommonConfig,
  WingConstantVals,
  WingMainSubContentIndex,
} from '@game/client/handle/Game/wing/WingConstanVals';
import { WingUtil } from '@game/client/handle/Game/wing/WingUtil';
import { converRichTextToStr } from '@game/client/util/pure/richText';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { skinIdOf } from '@game/common/data/cannons';
import { buildProto, CmdCode, type ShenQiCannonWing, type ShenQiCannonWingPage } from '@game/common/proto';
import { bind, type ClickEvent, Label, List, Node, Prefab, Sprite } from '@game/engine';
import { ArtifactPage } from './ArtifactPage';
import { StarRow } from './StarRow';

const CANNONS = 1;
const [NOBLE_CANNONS, NOBLE_WINGS] = [-1, -2];

/** The buttons' custom data. */
export const MoonButton = { unfold: '1', fold: '2', raise: '3', nobles: '4', obtain: '5' } as const;

/** The shop's pages for cannons and for wings. */
const SHOP_PAGES: Partial<Record<string, { cannons: number; wings: number }>> = {
  [MoonButton.raise]: { cannons: WingMainSubContentIndex.UPLEVEL, wings: WingMainSubContentIndex.UPLEVEL },
  [MoonButton.nobles]: { cannons: NOBLE_CANNONS, wings: NOBLE_WINGS },
  [MoonButton.obtain]: { cannons: WingMainSubContentIndex.CANNON, wings: WingMainSubContentIndex.WING },
};

/**
 * Skips the first two characters of `eqId` and reads the rest as a number, so "xx12" gives 12. A
 * rest that is not numeric gives NaN, which equals no kind, not even itself.
 */
const kindOf = ({ eqId }: ShenQiCannonWing) => Number(eqId.slice(2));

/** A moon artifact: the player's cannons or wings, whose stars are its moons, and what so many moons add. */
export class ShenQiMoonView extends ArtifactPage {
  sqNode = bind(Node);
  sqName = bind(Sprite);
  cannonWingNode = bind(loadCannon);
  cannonList = bind(List);
  wingList = bind(List);
  moons = bind(StarRow);
  pageTypeName = bind(Label);
  propCount = bind(Label);
  /** Each has its lines in "lines/view/content", and the total in "count". */
  buffMin = bind(Node);
  buffMax = bind(Node);
  buffItem = bind(Prefab);
  cannonWingName = bind(Sprite);
  btns = bind(Node);

  protected readonly pageCommand = CmdCode.SHEN_QI_CW_PAGE;
  /**
   * An empty page keeps the getters usable until the first reply.
   */
  private page = buildProto.ShenQiCannonWingPage.create({});
  /**
   * Means that nothing has been chosen yet.
   */
  private chosenKind = -1;

  private get isOfCannons(): boolean {
    return this.page.type === CANNONS;
  }

  /**
   * Cannons and wings have separate lists, of which `initView` shows one; redrawing and looking up
   * a tapped cell have to use that same one.
   */
  private get list(): List {
    return this.isOfCannons ? this.cannonList : this.wingList;
  }

  override onLoad(): void {
    super.onLoad();
    this.listen(this.pageCommand, buildProto.ShenQiCannonWingPage, this.initView);
  }

  listCallCannon(cell: Node, index: number): void {
    const kind = this.fillCell(cell, index);
    void this.loadSpriteFrame(WingConstantVals.getCannonIconPath(kind), cell.get('icon', Sprite));
  }

  listCallWing(cell: Node, index: number): void {
    void WingUtil.getNewShowWingNodeInMall(this, this.fillCell(cell, index), cell.get('wing'), this);
  }

  clickCannonWingCb({ target }: ClickEvent): void {
    // The cell's index goes straight into `cwList`, so the target has to be a cell of the current
    // list, and the list has to keep the order of `cwList`.
    const gear = this.page.cwList[this.list.indexOf(target)];
    // A tap on the piece already chosen loads nothing again.
    if (kindOf(gear) !== this.chosenKind) this.choose(gear);
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    const pages = SHOP_PAGES[button];
    // Stored before the shop opens, and for cannons only, as a skin id and not as the kind used
    // here.
    if (button === MoonButton.raise && this.isOfCannons) WingCommonConfig.curSelectCannonID = skinIdOf(this.chosenKind);
    if (pages) return open(ViewConstantVals.CANNONSELECT, this.isOfCannons ? pages.cannons : pages.wings);
    // Buttons with a page in `SHOP_PAGES` have returned by now. Of the rest, "1" shows the full
    // panel and "2" the short one, each hiding the other.
    this.buffMax.active = button === MoonButton.unfold;
    this.buffMin.active = button === MoonButton.fold;
  }

  private initView(page: ShenQiCannonWingPage): void {
    // Has to come before the calls below, which read the page from the field and not from the
    // parameter.
    this.page = page;
    // Sorts the reply's own array in place, so both panels list the bonuses from the fewest moons
    // up.
    page.starAndDesc.sort((a, b) => a.star - b.star);
    this.showArtifact(page.sqId, this.sqNode, this.sqName);
    for (const panel of [this.buffMin, this.buffMax]) this.fillBonuses(panel);
    this.pageTypeName.string = this.isOfCannons ? '炮台' : '翅膀';
    this.propCount.string = `(${page.cwList.length}/${page.totalEq})`;
    this.cannonList.node.active = this.btns.get('pt').active = this.isOfCannons;
    this.wingList.node.active = this.btns.get('cb').active = !this.isOfCannons;
    // A later reply keeps the player's choice if that gear is still there, and otherwise falls
    // back to the first piece. With no gear at all, `choose` is not called.
    const gear = page.cwList.find(each => kindOf(each) === this.chosenKind) ?? page.cwList.at(0);
    if (gear) this.choose(gear);
  }

  /**
   * Returns the kind so that the callbacks can load the matching picture or wing.
   */
  private fillCell(cell: Node, index: number): number {
    const gear = this.page.cwList[index];
    cell.get('select').active = kindOf(gear) === this.chosenKind;
    cell.get('count', Label).string = `${gear.star}`;
    cell.get('name', Label).string = gear.name;
    return kindOf(gear);
  }

  private choose(gear: ShenQiCannonWing): void {
    const kind = kindOf(gear);
    // Set before the list is redrawn at the end, because `fillCell` compares with it to mark the
    // selected cell.
    this.chosenKind = kind;
    const { getCannonNamePath, getWingNamePath } = WingConstantVals;
    const name = this.isOfCannons ? getCannonNamePath(kind) : getWingNamePath(kind);
    void this.loadSpriteFrame(name, this.cannonWingName);
    // A stage of 0 or none is shown as stage 1; wings take no stage.
    if (this.isOfCannons) void this.cannonWingNode.loadCannon(kind, gear.stage || 1, false);
    else this.cannonWingNode.loadWing(kind);
    this.moons.show(gear.star, gear.maxStar);
    // Assigned even when the length is unchanged, since this is what moves the selection mark to
    // the new cell.
    this.list.numItems = this.page.cwList.length;
  }

  private fillBonuses(panel: Node): void {
    const { totalStar, starAndDesc } = this.page;
    const lines = panel.get('lines/view/content');
    panel.get('count', Label).string = `x${totalStar}`;
    // Each reply fills the panels anew, so without this the lines would pile up.
    lines.destroyAllChildren();
    for (const { star, desc } of starAndDesc) {
      const line = lines.addChild(this.buffItem.instantiate());
      const text = line.get('text', Label);
      // A bonus counts as reached when the total equals its threshold: with 10 moons, the lines
      // for 5 and 10 are bright and the one for 15 is grey.
      line.get('icon', Sprite).grey = totalStar < star;
      text.string = `    x${star}${converRichTextToStr(desc)}`;
      text.node.color = totalStar >= star ? '#FFFF4C' : '#AFA498';
    }
  }
}
