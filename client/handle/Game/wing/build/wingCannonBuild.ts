/*
 * Follows the build panel through global events and keeps the text around it in step. A barrel
 * event stores the cannon's id, fills both descriptions and queries the combat power; a second
 * event switches the notice for a player without barrels. The stored id lets the power query be
 * repeated later without a new choice.
 */
import { CombatPowerConstantVals } from '@game/client/handle/layerScript/CombatPower/CombatPowerConstantVals';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isOn } from '@game/client/util/shorthands';
import { skinIdOf } from '@game/common/data/cannons';
import { bind, events, Label, Node } from '@game/engine';
import { textOr } from '../shop/cannonWingCommonFunc';
import { WingDataMap, WingMainSubContentIndex } from '../WingConstanVals';
import { CustomBuildCannon } from './CustomBuildCannon';

const { equip } = CombatPowerConstantVals.queryType;
const { cannonBuild } = CombatPowerConstantVals.viewType;

/** The shop's build tab: the texts and the combat power of the barrel that its panel shows. */
export class wingCannonBuild extends ActivitySubContentBaseComponent {
  override subIndex = WingMainSubContentIndex.BUILD;

  skillDesc = bind(Label);
  skillJiBan = bind(Label);
  /** Holds the combat power strip. */
  powerNode = bind(Node);
  nothing = bind(Node);

  /**
   * Empty until the first barrel is announced, which holds back the power query.
   */
  private cannonId = '';

  override onLoad(): void {
    events.on(CustomBuildCannon.CUSTOM_BUILD_CANNON, this.setCannonDesc, this);
    events.on('CANNON_BUILD_NOTHING', this.setNothingByState, this);
    // A barrel may be announced before the strip is there to show its power, so the query is
    // handed over to run again as the strip's final call.
    const loadFinalCall = () => this.getCannonPowerInfoByID();
    void GameUtil.addCombatPowerInfoView(this, { childNode: this.powerNode, viewType: cannonBuild, loadFinalCall });
  }

  /** The panel asks for its own data. */
  setData(): void {}

  setNothingByState(hasNoBarrel: boolean): void {
    this.nothing.active = hasNoBarrel;
  }

  setCannonDesc(kind: number): void {
    this.cannonId = skinIdOf(kind);
    // An id without an entry leaves both texts undefined, and textOr decides what is shown for
    // them.
    const { skillDesc, fetterDesc } = WingDataMap.cannonWing[this.cannonId] ?? {};
    this.skillDesc.string = textOr(skillDesc);
    this.skillJiBan.string = textOr(fetterDesc);
    this.getCannonPowerInfoByID();
  }

  /**
   * The default is read at each call, so a call without an argument uses the latest barrel.
   * Nothing is sent while there is no id or the feature is off.
   */
  getCannonPowerInfoByID(id = this.cannonId): void {
    if (id && isOn(ConstantVals.feature_combatpower))
      events.emit(ConstantVals.NOTIFY_QUERYCOMBATPOWERVALUE, equip, id, cannonBuild);
  }
}
