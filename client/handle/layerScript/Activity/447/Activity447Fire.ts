/*
 * Shows the player's stock and the lanes, and launches a rocket from the lane whose button is
 * pressed. The page's reply fills the lanes through `initView`, and a launch reads its price from
 * that same page, so nothing can be fired before it has come. The flight plays as part of the
 * turn, and the lane lands its rocket once a reply is there.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { buildProto, CmdCode, type DragonNewYearFirePageRes } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Node } from '@game/engine';
import { Activity447Config } from './Activity447Data';
import { DragonPlay } from './DragonPlay';
import { RocketLane } from './RocketLane';

/** In the local storage, once the player has launched a rocket. */
const FINGER_KEY = 'ACT447FIREFINGER';

/** Three lanes of lanterns, each with a rocket of its own price. */
export class Activity447Fire extends DragonPlay<DragonNewYearFirePageRes> {
  p_node = bindAll(RocketLane);
  p_useNode = bind(AwardIconComponent);
  /** Shows a newcomer where to press. */
  p_fingerNode = bind(Node);

  protected page = { cmdCode: CmdCode.DRAGON_FIRE_PAGE, resp: buildProto.DragonNewYearFirePageRes };

  override onLoad(): void {
    super.onLoad();
    // Any stored value hides the finger for good, and the first flight writes one.
    this.p_fingerNode.active = !LocalDataManager.getValueByKey(FINGER_KEY);
  }

  onFire(_event: ClickEvent, lane: string): void {
    void this.launch(Number(lane));
  }

  protected initView({ have, items }: DragonNewYearFirePageRes): void {
    this.p_useNode.setIcon(have?.id, have?.count);
    items.forEach((item, index) => this.p_node.at(index)?.show(item));
  }

  private async launch(index: number): Promise<void> {
    const [have, price, lane] = [this.data?.have, this.data?.items.at(index)?.cost, this.p_node[index]];
    if (!have || !price) return;
    // Lane and count travel in one number: the second lane, index 1, with a count of 5 sends 100 *
    // 2 + 5 = 205.
    const reply = await this.playOption(Activity447Config.OPTID447.FIRE, 100 * (index + 1) + lane.count, {
      cost: this.costOf({ id: have.id, count: price.count, myCount: have.count }),
      show: () => this.playFireAnim(lane),
    });
    // Without a reply there is nothing to land.
    if (reply) lane.land();
  }

  private playFireAnim(lane: RocketLane): Promise<void> {
    this.p_fingerNode.active = false;
    LocalDataManager.setValueByKey(FINGER_KEY, '1');
    return lane.fly();
  }
}
