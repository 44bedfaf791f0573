/*
 * Sells two gift packs per wave and lets a car drive off and return when the next wave comes. A
 * reply goes through setData: checkShowAni first decides whether the car starts, then the base
 * takes the reply, and refreshUI draws it unless the car is driving. The end of the drive calls
 * endDrive, which draws the data held by then. curLiBaoBoCi and isPlayChe carry this state, and
 * each buy button uses the pack that refreshUI last stored.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { HuaDanKuaiDiPageResp, TicketMallGoodsInfo } from '@game/common/proto';
import { Animation, bind, type ClickEvent, Node, Prefab, RichText, Skeleton } from '@game/engine';
import { ActType } from './GuoQingDefine323';
import { GuoQingPage323 } from './GuoQingPage323';
import { showProps } from './PropItemScript';

/** The car's animations. */
const [STOP, GO, COME] = ['stop', 'go', 'come'];
/** The clips of what stands on the page. */
const ContentClip = { LEAVES: 0, RETURNS: 1 };
/** The grounds of the award cells. */
const CellGround = { YAN_HUA: 0, XUN_ZHANG: 1 };

/** Two packs at a time. A car brings the next two. */
export class DongFengKuaiDi323 extends GuoQingPage323<HuaDanKuaiDiPageResp> {
  richlb_title = bind(RichText);
  node_btn_yanhua = bind(Node);
  node_btn_xunzhang = bind(Node);
  /** Shown in the place of a button that can't be used. */
  node_gone_yanhua = bind(Node);
  node_gone_xunzhang = bind(Node);
  lay_yanhua = bind(Node);
  lay_xunzhang = bind(Node);
  pre_prop = bind(Prefab);
  node_content = bind(Animation);
  skeleton_che = bind(Skeleton);

  protected readonly actType = ActType.DONG_FENG_KUAI_DI;

  private yanhuaLibao: TicketMallGoodsInfo | null = null;
  private xunzhangLibao: TicketMallGoodsInfo | null = null;
  private readonly strSuffix = '购买';
  /** The wave that was last shown; -1 for none. */
  private curLiBaoBoCi = -1;
  private isPlayChe = false;

  override onLoad(): void {
    super.onLoad();
    // The listener hears of the other clips too, so the test for COME keeps the end of GO from
    // ending the drive early.
    this.skeleton_che.setCompleteListener(clip => clip === COME && this.isPlayChe && this.endDrive());
  }

  override setData(page: ActType, reply: unknown): void {
    // Replies of other pages pass through here too. The check comes before super, so that
    // isPlayChe is already set if the reply leads to refreshUI, and the new wave doesn't appear
    // before the car has left.
    if (page === this.actType) this.checkShowAni(reply as HuaDanKuaiDiPageResp);
    super.setData(page, reply);
  }

  clickBtnYanHua({ target }: ClickEvent): void {
    this.buy(target, this.yanhuaLibao);
  }

  clickBtnXunZhang({ target }: ClickEvent): void {
    this.buy(target, this.xunzhangLibao);
  }

  /** Replies that arrive while the car drives are shown when it is back. */
  protected refreshUI(data: HuaDanKuaiDiPageResp): void {
    if (this.isPlayChe) return;
    const { currRound, totalRound, yanHuaLibao, xunZhangLiBao } = data;
    this.curLiBaoBoCi = currRound;
    this.richlb_title.string = GameUtil.onGetRichText(
      `<div fontcolor=#CDDCFF>金秋礼包第<div fontcolor=#FCFF00> ${currRound}/${totalRound} </div>波</div>`,
    );
    this.yanhuaLibao = this.showPack(yanHuaLibao, this.node_btn_yanhua, this.lay_yanhua, CellGround.YAN_HUA);
    this.xunzhangLibao = this.showPack(xunZhangLiBao, this.node_btn_xunzhang, this.lay_xunzhang, CellGround.XUN_ZHANG);
    // A status of 0 shows the buy button; any other shows the node that stands in its place.
    this.showButtons(data.yanHuaStatus === 0, data.xunZhangStatus === 0);
  }

  private showPack(id: string, button: Node, layout: Node, ground: number): TicketMallGoodsInfo | null {
    GameUtil.setTicketBtnInfo(button, id, this.strSuffix, false);
    const pack = GameUtil.getGiftPackPropInfo(id);
    if (pack) showProps(layout, this.pre_prop, pack.awards, ground);
    return pack;
  }

  /** The car brings only the wave that follows the shown one. */
  private checkShowAni({ currRound }: HuaDanKuaiDiPageResp): void {
    // With wave 2 shown, a reply of 3 starts the car, while 2 or 4 doesn't. The test for -1 keeps
    // a first reply of wave 0 from counting as the next one.
    if (this.curLiBaoBoCi !== -1 && currRound - this.curLiBaoBoCi === 1) this.playCheAni(currRound);
  }

  private showButtons(sellsYanHua: boolean, sellsXunZhang: boolean): void {
    this.node_btn_yanhua.active = sellsYanHua;
    this.node_gone_yanhua.active = !sellsYanHua;
    this.node_btn_xunzhang.active = sellsXunZhang;
    this.node_gone_xunzhang.active = !sellsXunZhang;
  }

  private playCheAni(wave: number): void {
    this.showButtons(false, false);
    // Taken over at once, so another reply for the same wave gives a difference of 0 and doesn't
    // start the car again.
    this.curLiBaoBoCi = wave;
    this.isPlayChe = true;
    this.skeleton_che.setAnimation(0, GO);
    this.skeleton_che.addAnimation(0, COME);
    this.skeleton_che.addAnimation(0, STOP, true);
    this.node_content.play(ContentClip.LEAVES);
  }

  private endDrive(): void {
    this.node_content.play(ContentClip.RETURNS);
    // This has to be false before the call below, or refreshUI would return without drawing.
    this.isPlayChe = false;
    if (this.data) this.refreshUI(this.data);
  }

  private buy(button: Node, pack: TicketMallGoodsInfo | null): void {
    GameUtil.unMadClick(button);
    if (!pack) return;
    const { cid, name, price } = pack;
    GameUtil.buyShop(() => GameUtil.Pay(price, name, cid), {
      cid,
      propName: name,
      propCount: 1,
      image: SPECIALSHOPICONPATH.guoqingkuanghuanlibao,
      // A purchase can change what is on sale, so the page is asked for again.
      callBack: () => this.askAgain(),
    });
  }
}
