import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, bind, clamp, ease, type Point, Prefab, random } from '@game/engine';

const FEWEST = 6;
const MOST = 40;
const BURST_SECONDS = 0.45;
const FLIGHT_SECONDS = 0.6;
const STAGGER = 0.03;

/** A treasure that bursts into coins, which then gather at a seat. It removes itself after the last. */
export class CoinExplosionView extends ResourceKeepComponent {
  coinPrefab = bind(Prefab);
  /** In the coordinates of the node's parent. */
  endPos: Point = { x: 0, y: 0 };
  coinCountos = 0;

  override async onLoad(): Promise<void> {
    const count = clamp(this.coinCountos, FEWEST, MOST);
    await Promise.all(Array.from({ length: count }, (_, place) => this.throwCoin(place)));
    this.node.destroy();
  }

  private throwCoin(place: number): Promise<void> {
    const coin = this.node.addChild(this.coinPrefab.instantiate());
    const rest = { x: random.between(-170, 170), y: random.between(-100, 100) };
    return coin.perform(
      act.sequence(
        act.jumpTo(BURST_SECONDS, rest, 90),
        act.delay(BURST_SECONDS + place * STAGGER),
        act.moveTo(FLIGHT_SECONDS, this.node.fromParent(this.endPos), ease.backIn),
        act.hide(),
      ),
    );
  }
}
