/*
 * Shows the prizes that can be drawn, and draws one or five at a time. The counts of draws left
 * live in the shared record: a reply writes them there, and watchers turn them into the label and
 * the mark for free draws. The prizes are laid out once, on load, each waiting for its own icon.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { request } from '@game/client/util/Components/turn/request';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { DrawStatus } from '@game/common/data/activity309';
import { buildProto, CmdCode, type DkhLuckyDrawDoDrawResp } from '@game/common/proto';
import { bind, Label, Node, Prefab, Sprite } from '@game/engine';
import { DF2020SubContent } from '../DF2020ConstantVals';
import { DF2020SharedData, type Prize } from '../DF2020SharedData';
import { DF2020Utils } from '../DF2020Utils';
import { FestivalPage } from './FestivalPage';

const { data: shared } = DF2020SharedData;

/** Draws for tickets, of which some are free. */
export class LuckyDraw extends FestivalPage {
  probabilityTipsNode = bind(Node);
  probabilityTipsLabel = bind(Label);
  drawCostLabel = bind(Label);
  leftTimesLabel = bind(Label);
  awardShowList = bind(Node);
  /** Has "icon", "detailsBtn", "countLabel" and "nameLabel". */
  awardItemPrefab = bind(Prefab);
  freeDrawTipNode = bind(Node);

  protected page = DF2020SubContent.LuckyDraw;

  override onLoad(): void {
    DF2020SharedData.watch('freeDrawTimesLeft', left => (this.freeDrawTipNode.active = left > 0), this, true);
    DF2020SharedData.watch('paidDrawTimesLeft', left => (this.leftTimesLabel.string = `${left}`), this, true);
    DF2020SharedData.watch('drawProbabilityTips', text => (this.probabilityTipsLabel.string = text), this, true);
    const showCost = (cost: number) => (this.drawCostLabel.string = `(每抽一次消耗 ${cost} 张抽奖券)`);
    DF2020SharedData.watch('drawTimesCost', showCost, this, true);
    // The loads run side by side, so a slow icon doesn't hold up the other prizes.
    for (const prize of shared.drawRewardItemDatas) void this.addPrize(prize);
  }

  onClickDrawOne(): void {
    this.draw(1);
  }

  onClickDrawFiveTimes(): void {
    this.draw(5);
  }

  onClickShowProbabilityTips(): void {
    this.probabilityTipsNode.active = true;
  }

  onClickHideProbabilityTips(): void {
    this.probabilityTipsNode.active = false;
  }

  private draw(drawTimes: number): void {
    const turn = request(
      CmdCode.DKH_LUCK_DRAW_DO_DRAW,
      buildProto.DkhLuckyDrawDoDrawResp,
      buildProto.DkhLuckyDrawDoDrawReq,
      { drawTimes },
      { awardsOf: ({ awards }) => awards.map(({ itemId, itemCount }) => ({ id: itemId, count: itemCount })) },
    );
    this.take(
      turn,
      () => {},
      (awards, reply) => {
        // A refused draw ends here, before the counts or any awards are touched.
        if (reply.statusCode !== DrawStatus.DONE)
          return void ResourceLoadUtil.openTipsSml('抽奖次数不足, 抽奖失败!', { time: 2 });
        MusicManger.playEffectAt('fish/activity/309/draw');
        this.showDrawsLeft(reply);
        DF2020Utils.GetReward(awards);
      },
    );
  }

  private showDrawsLeft({ leftDrawTimes, leftFreeDrawTimes }: DkhLuckyDrawDoDrawResp): void {
    // Setting the two fields is enough, since the watchers from onLoad redraw what depends on
    // them.
    shared.paidDrawTimesLeft = leftDrawTimes;
    shared.freeDrawTimesLeft = leftFreeDrawTimes;
  }

  /** A prize shows once its icon is there. */
  private async addPrize({ id, min, max }: Prize): Promise<void> {
    const cell = this.awardItemPrefab.instantiate();
    cell.active = false;
    // The cell joins the list before the wait, so the prizes keep their order whichever icon loads
    // first.
    this.awardShowList.addChild(cell);
    DF2020Utils.ShowItemPannel(cell.get('detailsBtn'), id);
    // The set drops a repeated bound: 5 to 5 gives a single amount, while 5 to 10 with a
    // multiplier of 2 gives "10-20".
    const amounts = [...new Set([min, max])].map(count => count * PropmultManager.getPropMultByID(id));
    cell.get('countLabel', Label).string = amounts.map(DF2020Utils.CountWithWanYi).join('-');
    cell.get('nameLabel', Label).string = BackpackManager.getPropNameForId(id);
    const icon = await BackpackManager.getIconForItemId(this, id);
    // The page may have been closed during the wait, and its cell destroyed with it. A prize
    // without an icon stays hidden.
    if (!icon || !cell.isValid) return;
    cell.get('icon', Sprite).spriteFrame = icon;
    cell.active = true;
  }
}
