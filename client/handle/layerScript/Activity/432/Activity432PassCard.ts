/*
 * Shows one row of gifts for each place of the reply, together with the pack that unlocks the
 * luxury gifts. The reply's lbState decides whether that pack can still be bought, and startCity
 * decides which row the list points out. In a row, each gift's status is turned into names of mark
 * nodes, and the nodes with those names are switched on.
 */
import { loadCannon } from '@game/client/handle/Game/cannon/loadCannon';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import {
  buildProto,
  CmdCode,
  type LeFanTianCityAward,
  type LeFanTianCityGift,
  type LeFanTianTokenPage,
} from '@game/common/proto';
import { bind, type ClickEvent, Label, Node } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { Activity432Config } from './Activity432Data';

/** The mark of a gift in each state. A gift that is not reached has the lock too. */
const MARKS: Partial<Record<number, string>> = { 1: 'eff', 2: 'lock', 3: 'already', 4: 'lock', 5: 'lock' };
const MOST_LUXURY_MARKS = 2;

/** The tour's gifts by place, and the pack that unlocks its luxury line. */
export class Activity432PassCard extends ListPage<LeFanTianTokenPage, LeFanTianCityAward> {
  curCity = bind(Label);
  buyBtn = bind(Node);
  cannonWingNode = bind(loadCannon);

  protected page = { cmdCode: CmdCode.LFT_TOKEN_PAGE, resp: buildProto.LeFanTianTokenPage };

  clickBuyGift({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // Until the reply has come there is no pack id, so a click buys nothing.
    if (this.data) GameUtil.buyTicketPackage(this.data.libaoId, SPECIALSHOPICONPATH.xiguaGjGift);
  }

  clickCloseCb(): void {
    this.onClose();
  }

  protected rowsOf({ cityAward }: LeFanTianTokenPage) {
    return cityAward;
  }

  protected override initView(data: LeFanTianTokenPage): void {
    super.initView(data);
    const { startCity, libaoId, lbState, showCannonWing } = data;
    this.curCity.string = Activity432Config.getCityInfoByID(startCity).name;
    // A pack without known properties gets the title -1.
    this.buyBtn
      .get('buyBtnPlus', BuyBtnPlus)
      .setBtnTitle(String(GameUtil.getGiftPackPropInfo(libaoId)?.price ?? -1))
      .setBtnInteractable(lbState === 0);
    showOnly(this.buyBtn, lbState === 0 ? 'buyBtnPlus' : 'unlock');
    // The text holds two ids with a comma between them, the cannon first and the wing second.
    const [cannon, wing] = showCannonWing.split(',').map(GameUtil.subCannonId);
    void this.cannonWingNode.loadCannon(cannon, 1, false);
    this.cannonWingNode.loadWing(wing);
    // The index is -1 when no row has the starting place.
    this.list.pointOut(this.rows.findIndex(({ cityId }) => cityId === startCity));
  }

  protected showRow(node: Node, { cityId, normalAward, superAward }: LeFanTianCityAward): void {
    node.get('lv/name', Label).string = Activity432Config.getCityInfoByID(cityId).name;
    // Just the first normal award is shown, as there is a single cell for it.
    GameUtil.setAwardIconComponent([node.get('award1')], normalAward?.awards.slice(0, 1) ?? []);
    GameUtil.setAwardIconComponent(node.get('award2').children, superAward?.awards ?? []);
    // A normal gift with status 1 gives eff1; a luxury gift with status 3 and two awards gives
    // already2_1 and already2_2.
    const shown = [...marksOf(normalAward, ['1']), ...marksOf(superAward, luxuryMarks(superAward))];
    // Marks that are not in the list are switched off, so a row that is filled again keeps none of
    // its old ones.
    for (const group of ['state', 'exchangeState', 'effState'])
      for (const mark of node.get(group).children) mark.active = shown.includes(mark.name);
  }
}

/** A gift of more awards than there are marks for has none. */
function luxuryMarks(gift: LeFanTianCityGift | null): string[] {
  const count = gift?.awards.length ?? 0;
  // One award gives 2_1, two give both names.
  return count > MOST_LUXURY_MARKS ? [] : ['2_1', '2_2'].slice(0, count);
}

/**
 * A missing gift, or a status that MARKS does not know, gives no names.
 */
const marksOf = (gift: LeFanTianCityGift | null, places: readonly string[]): string[] => {
  const mark = gift && MARKS[gift.status];
  return mark ? places.map(place => mark + place) : [];
};
