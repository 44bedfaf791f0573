/*
 * Lays out the hall's main area from the feature switches, and passes a tap on an entry to
 * `chooseMode`. The arena and the boss form one set, and the three entries of `SMALL_ENTRIES`
 * another: several that are on in a set appear small, a single one gets its big tile. The layout
 * is made in `onLoad` alone, so a switch that changes later has no effect on it.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, bindAll, type ClickEvent, Node, Prefab, Skeleton } from '@game/engine';
import { chooseMode } from '../hallEvents';
import { isOn } from '@game/client/util/shorthands';

const FOUR_SYMBOLS = { plain: 'fish/room/room1/room1', newYear: 'fish/room/newYearSkin/boss/room7' };
/**
 * The keys must match the names of the nodes in `p_smallSjAndSscNode`, where they are looked up.
 */
const SMALL_ENTRIES = { sj: 'feature_season', godwarSml: 'feature_godwar', ss: 'feature_ssc' } as const;

/** The hall's main area: an entry for each mode that is switched on, big where it stands alone. */
export class HallMidleScript extends ResourceKeepComponent {
  p_bigArenaNode = bind(Node);
  p_bigBossNode = bind(Node);
  p_rightSmallParentNode = bind(Node);
  p_rightSmalNodeAry = bindAll(Node);
  p_bigSjNode = bind(Node);
  p_bigSscNode = bind(Node);
  p_sscSk = bind(Skeleton);
  p_BigGodWarNode = bind(Node);
  p_smallSjAndSscNode = bind(Node);
  p_smallSscSk = bind(Skeleton);

  override onLoad(): void {
    this.arrangeContests();
    this.arrangeSpecialRooms();
  }

  onClickBtn(_event: ClickEvent, mode: string): void {
    chooseMode(mode);
  }

  private arrangeContests(): void {
    const [hasArena, hasBoss] = [isOn('feature_arena'), isOn('feature_bossPlay')];
    // With both on, the small entries show and neither big tile does; with one on, just its big
    // tile; with none, nothing.
    GameUtil.showHideAryNode([this.p_rightSmallParentNode, ...this.p_rightSmalNodeAry], hasArena && hasBoss);
    this.p_bigArenaNode.active = hasArena && !hasBoss;
    this.p_bigBossNode.active = hasBoss && !hasArena;
  }

  private arrangeSpecialRooms(): void {
    const group = this.p_smallSjAndSscNode;
    // Season and `feature_ssc` together make 2, so the group shows with both. The season alone
    // makes 1: the group is hidden and `p_bigSjNode` shows.
    group.active = Object.values(SMALL_ENTRIES).filter(isOn).length > 1;
    for (const [name, feature] of Object.entries(SMALL_ENTRIES)) group.get(name).active = isOn(feature);
    this.p_bigSjNode.active = !group.active && isOn('feature_season');
    this.p_bigSscNode.active = !group.active && isOn('feature_ssc');
    this.p_BigGodWarNode.active = !group.active && isOn('feature_godwar');
    // Only the skeleton of the layout in use is animated, and nothing is loaded while the switch
    // is off.
    if (isOn('feature_ssc')) void this.animate(group.active ? this.p_smallSscSk : this.p_sscSk);
  }

  private async animate(skeleton: Skeleton): Promise<void> {
    const data = await this.load(GameUtil.getIsNweYearSkin() ? FOUR_SYMBOLS.newYear : FOUR_SYMBOLS.plain, Prefab);
    // The load can fail, or the hall can be gone before it ends; the skeleton is then left as it
    // was.
    if (!data || !this.isValid) return;
    skeleton.skeletonData = data;
    skeleton.setAnimation(0, 'animation', true);
  }
}
