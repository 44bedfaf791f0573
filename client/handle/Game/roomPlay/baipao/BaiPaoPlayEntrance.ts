/*
 * Runs the poker's panel in a cannon room, from the best points on its label to the awards that
 * fly out. Opening it builds one machine manager for each seat on the wheels layer, listens for
 * the best points and for new hands, and then asks for the best. A pushed hand is converted in
 * place, a card flies from the fish to the seat, and the manager of that seat takes the hand along
 * with two callbacks: one flies the award out, the other reports an own win as shown.
 */
import { layers } from '@game/client/handle/Game/layers';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type FlopWinPointsUserCatchedFishResp } from '@game/common/proto';
import { act, bind, events, Label, type Node, type Point, Prefab, SpriteFrame, WORLD_CENTRE } from '@game/engine';
import { score } from '@game/common/data/props';
import { winUntilShown } from '../../effect/coin/winUntilShown';
import { CannonRoomEntrance } from '../CannonRoomEntrance';
import { type RankChange, RoomPlayType } from '../RoomPlayConfig';
import { BaiPaoViewConstantVals } from './BaiPaoConfig';
import { type AwardFlight, BaiPaoMachineManager, FLIGHT_SECONDS } from './BaiPaoMachine';
import { BaiPaoUtils } from './BaiPaoUtils';
import { ranksOf, storedRanks } from './rankRequest';

/** How far above the middle of the screen each seat's machine stands. */
const MACHINE_Y = { own: -115, other: 125 };

/** The poker's panel. It also deals the hands of both seats to their machines. */
export class BaiPaoPlayEntrance extends CannonRoomEntrance {
  /** The best points of the day. */
  myPointLabel = bind(Label);
  machinePrefab = bind(Prefab);
  /** The card that flies from the fish to the seat. */
  porkerBg = bind(SpriteFrame);

  protected readonly play = RoomPlayType.BAIPAO;

  private selfBaiPaoMachineManager?: BaiPaoMachineManager;
  private otherBaiPaoMachineManager?: BaiPaoMachineManager;

  async clickMainLayer(): Promise<void> {
    const detail = await this.askGameData(CmdCode.FLOP_WIN_POINTS_DETAIL, buildProto.FlopWinPointsDetailResp);
    if (detail) open(BaiPaoViewConstantVals.MainLayer, detail);
  }

  clickRuleLayer(): void {
    open(BaiPaoViewConstantVals.RuleLayer);
  }

  protected override openPlay(): boolean {
    // Both machines hang on this layer, so without it the panel gives up before it has built a
    // manager or registered a listener.
    const layer = layers.wheels()?.node;
    if (!layer) return false;
    const managerAt = (y: number) =>
      new BaiPaoMachineManager(layer, this.machinePrefab, { x: WORLD_CENTRE.x, y: WORLD_CENTRE.y + y });
    this.selfBaiPaoMachineManager = managerAt(MACHINE_Y.own);
    this.otherBaiPaoMachineManager = managerAt(MACHINE_Y.other);
    this.listen(CmdCode.FLOP_WIN_POINTS_INFO, buildProto.FlopWinPointsInfoResp, ({ todayMaxPoints }) => {
      this.myPointLabel.string = String(todayMaxPoints);
    });
    this.listen(CmdCode.FLOP_WIN_POINTS_CATCHED_FISH, buildProto.FlopWinPointsUserCatchedFishResp, this.deal);
    // The best points belong to a day, so the end of the day asks for them again; the reply
    // reaches the label through the listener above.
    events.on(ConstantVals.TODAYEND, this.askBest, this);
    this.askBest();
    return true;
  }

  protected fetchRanks(): Promise<RankChange> {
    return this.fetchGameData(
      CmdCode.FLOP_WIN_POINTS_PAGE_RP,
      buildProto.FlopWinPageRpInfoResp,
      buildProto.FlopWinPageRpInfoReq,
      storedRanks(),
    ).then(ranksOf);
  }

  private askBest(): void {
    this.sendGameMsg(CmdCode.FLOP_WIN_POINTS_INFO);
  }

  /** A card flies from the fish to the seat, whose machine then takes the hand. */
  private async deal(hand: FlopWinPointsUserCatchedFishResp): Promise<void> {
    BaiPaoUtils.transferCardsToClientUse(hand);
    // The chair decides three things below: whether the win is held back, which manager gets the
    // hand and where the points fly.
    const isMine = GameUtil.isMyChair(hand.chairId);
    // The catch's result, which follows, has the win in its score.
    const noteShown = isMine ? winUntilShown(this, [score(hand.winScore)]) : undefined;
    const [cannons, drops] = [layers.cannons(), layers.drops()];
    const fish = layers.fish()?.getFishForFishId(hand.catchedFishId);
    // With no fish or layer there is no flight and no machine, so an own win counts as shown at
    // once instead of waiting for a machine that never gets the hand. For the other seat there is
    // nothing to report.
    if (!cannons || !drops || !fish) return noteShown?.();
    const seat = cannons.getCannonPostionForChairId(hand.chairId);
    const card = await drops.moveItem(this.porkerBg, fish.getPostion(), seat, FLIGHT_SECONDS);
    // The card goes before the check below, so it is removed even when the panel was closed during
    // the flight.
    card.destroy();
    if (!this.isValid) return;
    const manager = isMine ? this.selfBaiPaoMachineManager : this.otherBaiPaoMachineManager;
    manager?.push([hand, this.awardFlight(seat, isMine), noteShown]);
  }

  private awardFlight(seat: Point, isMine: boolean): AwardFlight {
    // Targets are world points, while the awards move relative to the origin that the machine
    // passes: a seat at x 300 and an origin at x 568 give a move to x -268.
    return (origin, score, points) => {
      const fly = (award: Node, { x, y }: Point) =>
        award.run(
          act.parallel(
            act.moveTo(FLIGHT_SECONDS, { x: x - origin.x, y: y - origin.y }),
            act.scaleTo(FLIGHT_SECONDS, 0.5),
          ),
        );
      fly(score, seat);
      // Own points fly to the panel in its present size, big or small, which is read when the
      // award flies, not when the hand is pushed. If the panel is gone by then, they fly to the
      // seat like the score.
      fly(points, isMine && this.isValid ? (this.isBig ? this.bigNode : this.smlNode).worldPosition : seat);
    };
  }
}
