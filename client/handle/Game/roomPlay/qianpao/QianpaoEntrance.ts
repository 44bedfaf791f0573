/*
 * Opens the cave's main and rule views, shows the day's score and lets swords drop where a fish
 * was. openPlay registers two listeners and then keeps asking for the page; a page that reports an
 * open play makes the panel visible.
 */
import { layers } from '@game/client/handle/Game/layers';
import { DropNotExistsProp } from '@game/client/util/DropNotExistsProp';
import { open } from '@game/client/util/shorthands';
import { keepAsking } from '@game/client/util/views/whenInDoubt';
import { buildProto, CmdCode, type YaoKuGetBombResp, type YaoKuPageResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { CannonRoomEntrance } from '../CannonRoomEntrance';
import { CurrentRoomRankValue, type RankChange, RoomPlayType } from '../RoomPlayConfig';
import { QianPaoViewConstantVals } from './QianPaoConfig';

const { MainLayer, RuleLayer } = QianPaoViewConstantVals;

/** The cave's panel, hidden until the server says that the play is open. It also shows the swords that fish drop. */
export class QianpaoEntrance extends CannonRoomEntrance {
  /** The score of the day. */
  p_score = bind(Label);

  protected readonly play = RoomPlayType.QIANPAO;

  override onLoad(): void {
    super.onLoad();
    // Hidden once the base class has loaded; showPage turns it on again.
    this.node.active = false;
  }

  onClick(): void {
    open(MainLayer);
  }

  ruleClick(): void {
    open(RuleLayer);
  }

  protected override openPlay(): boolean {
    this.listen(CmdCode.YAO_KU_DUO_BAO_PAGE, buildProto.YaoKuPageResp, this.showPage);
    this.listen(CmdCode.YAO_KU_DUO_BAO_DROP, buildProto.YaoKuGetBombResp, dropSwords);
    keepAsking(this, CmdCode.YAO_KU_DUO_BAO_PAGE);
    return true;
  }

  protected async fetchRanks(): Promise<RankChange> {
    // Only the week's rank is asked for: the index now held is sent along, and the day's is handed
    // back unchanged.
    const ranks = CurrentRoomRankValue.qianPaoRank;
    const { wrank } = await this.fetchGameData(
      CmdCode.YAO_KU_DUO_BAO_PAGE_RP,
      buildProto.YaoKuPageRpInfoResp,
      buildProto.YaoKuPageRpInfoReq,
      { wrank: ranks.week_rank_index },
    );
    return { dayRank: ranks.day_rank_index, weekRank: wrank };
  }

  private showPage(page: YaoKuPageResp): void {
    // A closed play leaves the panel as it is. In an open one, a player without a rank entry reads
    // 0.
    if (page.open === 0) return;
    this.p_score.string = String(page.myRank?.scores ?? 0);
    this.node.active = true;
  }
}

function dropSwords({ fishId, getBombs }: YaoKuGetBombResp): void {
  // The swords fall from the fish's place, so nothing is shown when the fish or a layer is absent.
  const fish = layers.fish()?.takePlaceOf(fishId);
  if (fish) layers.drops()?.showDropPropByImgPath(DropNotExistsProp.QUMOJIAN, getBombs, fish.fishPos, { delayTime: 1 });
}
