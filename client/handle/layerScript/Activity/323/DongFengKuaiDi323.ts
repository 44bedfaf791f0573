import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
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
    this.skeleton_che.setCompleteListener(clip => clip === COME && this.isPlayChe && this.endDrive());
  }

  clickBtnYanHua({ target }: ClickEvent): void {
    this.buy(target, this.yanhuaLibao);
  }

  clickBtnXunZhang({ target }: ClickEvent): void {
    this.buy(target, this.xunzhangLibao);
  }

  protected refreshUI(data: HuaDanKuaiDiPageResp): void {
    this.yanhuaLibao = GameUtil.getGiftPackPropInfo(data.yanHuaLibao);
    this.xunzhangLibao = GameUtil.getGiftPackPropInfo(data.xunZhangLiBao);
    if (this.curLiBaoBoCi !== -1 && data.currRound - this.curLiBaoBoCi === 1) this.playCheAni(data.currRound);
    else if (!this.isPlayChe) this.showWave(data);
  }

  private showWave({ currRound, totalRound, yanHuaLibao, xunZhangLiBao, ...wave }: HuaDanKuaiDiPageResp): void {
    this.curLiBaoBoCi = currRound;
    this.richlb_title.string = GameUtil.onGetRichText(
      `<div fontcolor=#CDDCFF>金秋礼包第<div fontcolor=#FCFF00> ${currRound}/${totalRound} </div>波</div>`,
    );
    GameUtil.setTicketBtnInfo(this.node_btn_yanhua, yanHuaLibao, this.strSuffix, false);
    GameUtil.setTicketBtnInfo(this.node_btn_xunzhang, xunZhangLiBao, this.strSuffix, false);
    if (this.yanhuaLibao) showProps(this.lay_yanhua, this.pre_prop, this.yanhuaLibao.awards, CellGround.YAN_HUA);
    if (this.xunzhangLibao)
      showProps(this.lay_xunzhang, this.pre_prop, this.xunzhangLibao.awards, CellGround.XUN_ZHANG);
    this.showButtons(wave.yanHuaStatus === 0, wave.xunZhangStatus === 0);
  }

  private showButtons(sellsYanHua: boolean, sellsXunZhang: boolean): void {
    this.node_btn_yanhua.active = sellsYanHua;
    this.node_gone_yanhua.active = !sellsYanHua;
    this.node_btn_xunzhang.active = sellsXunZhang;
    this.node_gone_xunzhang.active = !sellsXunZhang;
  }

  private playCheAni(wave: number): void {
    this.showButtons(false, false);
    this.curLiBaoBoCi = wave;
    this.isPlayChe = true;
    this.skeleton_che.setAnimation(0, GO);
    this.skeleton_che.addAnimation(0, COME);
    this.skeleton_che.addAnimation(0, STOP, true);
    this.node_content.play(ContentClip.LEAVES);
  }

  private endDrive(): void {
    this.node_content.play(ContentClip.RETURNS);
    this.isPlayChe = false;
    if (this.data) this.showWave(this.data);
  }

  private buy(button: Node, pack: TicketMallGoodsInfo | null): void {
    GameUtil.unMadClick(button);
    if (!pack) return;
    const { cid, name, price } = pack;
    GameUtil.buyShop(() => GameUtil.Pay(price, name, cid), {
      cid,
      giftCount: PlatformAPI.instance.conversionMoney(price),
      propName: name,
      propCount: 1,
      image: SPECIALSHOPICONPATH.guoqingkuanghuanlibao,
      callBack: () => this.askAgain(),
    });
  }
}
