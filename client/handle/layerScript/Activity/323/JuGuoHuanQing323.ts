/*
 * Lets the player pick a region on the map and bless it. A pick outlines the region and moves the
 * button panel to it; a button then emits the request, which the hub sends. New data repaints the
 * regions, the legend and the counts but leaves the pick and the panel alone, so the player can
 * bless the same region again.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import type { HuaDanHuanQingPageResp } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, events, Label, Node, type Point, Sprite } from '@game/engine';
import { ActType, GuoQingView323 } from './GuoQingDefine323';
import { GuoQingPage323 } from './GuoQingPage323';

const { ActEvent, JGHQRankView, SprAreaPath, SprFrameAreaName } = GuoQingView323;
const PROP_SCALE = 0.5;

/** The map whose five regions are blessed, and turn brighter with the blessings that they gather. */
export class JuGuoHuanQing323 extends GuoQingPage323<HuaDanHuanQingPageResp> {
  /** The blessing prop, and how many the player has. */
  spr_jifen = bind(Sprite);
  lb_jifen = bind(Label);
  /** The jackpot. */
  lb_jiangjin = bind(Label);
  /** The panel with the blessing buttons. */
  node_zhufu = bind(Node);
  /** By region, as are their outlines. */
  spr_area_list = bindAll(Sprite);
  spr_select_list = bindAll(Sprite);
  /** The legend, by colour. */
  lb_rect_list = bindAll(Label);
  btn_list = bindAll(Button);

  protected readonly actType = ActType.JU_GUO_HUAN_QING;

  /** The region that was picked last. */
  private selectAreaId = -1;
  /** Where the panel stands for each region. */
  private readonly zhufuPos = [
    { x: 175, y: -15 },
    { x: -140, y: 75 },
    { x: 55, y: -95 },
    { x: 130, y: 165 },
    { x: 86, y: 55 },
  ];
  /**
   * Joined with the bounds in colorList by index: a first bound of 100 reads "祝福值<100", while the
   * fourth is a lower limit.
   */
  private readonly zhufuStr = ['祝福值<', '祝福值<', '祝福值<', '祝福值≥'];

  /**
   * The button hands over its region as text. The number counts from 0 and serves as the index for
   * outlines, positions and pictures alike.
   */
  clickBtnArea(_event: ClickEvent, region: string): void {
    this.selectAreaId = Number(region);
    this.outline(this.selectAreaId);
    this.showZhufu(this.selectAreaId);
  }

  /** The pick itself is kept. */
  clickBtnCancle(): void {
    // No region has the index -1, so both helpers hide what they control.
    this.outline(-1);
    this.showZhufu(-1);
  }

  clickBtnZhuFu(_event: ClickEvent, count: string): void {
    for (const button of this.btn_list) void GameUtil.onDealBtnStatus(button);
    // Region 0 is a valid pick and -1 means none, hence the comparison with 0. The server counts
    // from 1: region 2 with "10" is emitted as 3 and 10.
    if (this.selectAreaId >= 0) events.emit(ActEvent.REQ_GUOQING_ZHUFU_323, this.selectAreaId + 1, Number(count));
  }

  clickBtnRule(): void {
    open(JGHQRankView);
  }

  protected refreshUI({ wishPropId, myPropCount, totalAward, colorList, areaList }: HuaDanHuanQingPageResp): void {
    this.spr_jifen.node.scale = PROP_SCALE;
    void BackpackManager.setSpriteFrameForItemId(this, wishPropId, this.spr_jifen);
    this.lb_jifen.string = GameUtil.addStrSpace(getNumStrKeepPointTwo(myPropCount), true);
    // The rate is applied while the jackpot is still a number, before the formatting makes it
    // text.
    this.lb_jiangjin.string = GameUtil.formatNumberThousands(PropmultManager.convertNumberByMultRate(totalAward));
    // Bounds for which there is no label are cut off; with fewer bounds than labels, the last
    // labels keep their text.
    colorList.slice(0, this.lb_rect_list.length).forEach((bound, colour) => {
      const text = this.zhufuStr[colour] + getNumStrKeepPointTwo(bound);
      this.lb_rect_list[colour].string = GameUtil.addStrSpace(text, true);
    });
    this.spr_area_list.forEach((sprite, region) => {
      // Levels count from 1, so level 3 takes the picture at index 2. A level that is 0 or missing
      // finds no picture, and the region keeps the one it has.
      const picture: string | undefined = SprFrameAreaName[region][areaList[region] - 1];
      if (picture) void this.loadSpriteFrame(SprAreaPath + picture, sprite);
    });
  }

  private outline(region: number): void {
    this.spr_select_list.forEach(({ node }, index) => (node.active = index === region));
  }

  private showZhufu(region: number): void {
    // An index outside the list finds no place, and that alone hides the panel. Region 0 moves it
    // to (175, -15).
    const place: Point | undefined = this.zhufuPos[region];
    this.node_zhufu.active = place !== undefined;
    if (place) this.node_zhufu.setPosition(place.x, place.y);
  }
}
