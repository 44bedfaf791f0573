/*
 * Lays out the battle against a sea monster and wires it to Battle, which gets node names, picture
 * lists and templates as props. Strings such as `leftList` or `purse/value` are paths into the
 * tree, where a slash steps into a child, so renaming a node means renaming it in the props too.
 * Some of the named nodes sit inside LiveRanking and LastBattle. Control comes back through
 * `call`, which ties buttons and list rows to Battle's methods by name.
 */
import { PowerStrip } from '@game/assets/fish/combatPower/parts/PowerStrip';
import { Bar, Cell, colors, Digits, Outlined, Pill, RoundButton, SignButton, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Aside } from '@game/assets/widgets/parts/blow';
import { northSeaBullets as NorthSeaBullets } from '@game/client/handle/Game/northSea/northSeaBullets';
import { northSeaMosterMain as Battle } from '@game/client/handle/Game/northSea/northSeaMosterMain';
import { CombatPowerConstantVals } from '@game/client/handle/layerScript/CombatPower/CombatPowerConstantVals';
import { range } from '@game/common/range';
import { call, type Pair } from '@game/engine';
import { BattleSeat } from './parts/BattleSeat';
import { LastBattle, LiveRanking, Wall } from './parts/boards';
import { LOOK, ofEachMonster, RES } from './parts/look';

/** The first shown award. The flights into the bag count from here. */
const AWARDS_AT: Pair = [310.6, 598];
/**
 * The x of the long icicles. Their y of 547 puts them across the lower edge of the top band, which
 * lies at 607 - 55 = 552.
 */
const FIELD_MIDDLE = 550;
/**
 * Shared by the shown awards, the bag and the flying drops, so an award keeps its size as it goes
 * from one to another. The highlight adds 22 to it, which leaves a rim of 11 around the cell.
 */
const SIDE = 66;

/**
 * A template handed to Battle as `bulletPre`, not placed in the tree here. The dot is a path to
 * the sprite itself, which is given no picture at this point.
 */
const bullet = (
  <sprite name="bullet">
    <NorthSeaBullets bullet="." />
  </sprite>
);

/**
 * The template for `p_bomPre`, paired with the empty node `numbers` that goes in as `p_bomNode`.
 * The crit picture sits 42 above the digits, so the two can show together.
 */
const damage = (
  <node name="damage">
    <Aside />
    <sprite name="crit" spriteFrame={`${RES}crit`} at={[0, 42]} />
    <Digits name="number" tone="red" fontSize={40} />
  </node>
);

/**
 * The box is 6 wider than its cell, and that makes the gap between neighbours. Three boxes of 72
 * fill the 216 of `bagList` exactly, so a wider box would no longer fit three columns.
 */
const bagCell = (
  <node size={[72, 72]}>
    <AwardCell side={SIDE} dark />
  </node>
);

/**
 * The dark cells behind the bag are placed by hand and must stay in step with `bagList`. That list
 * is 150 tall around y 93.4, so its first row is centred at 93.4 + 75 - 36 = 132.4 and the second
 * 72 lower, at 60.4. Place 4 gives (4 % 3 - 1) * 72 = 0, the middle of the second row. `flying`
 * has the same origin as `shown`, so award 2 is at x 160 in both.
 */
export default (
  <node name="northSeaGame">
    <Battle
      cannon={<BattleSeat />}
      bulletPre={bullet}
      p_topAwardNode="shown"
      p_topAwardIconSpfAry={[`${RES}cell`, `${RES}superCell`]}
      p_leftList="leftList"
      p_leftNoRank="noRank"
      p_myRankNode="myRank"
      p_lastAttackNode="lastBattle"
      p_lastAttackList="winnerList"
      p_openCloseSp="handle"
      p_openCloseSpfa={[`${RES}handleDown`, `${RES}handleUp`]}
      p_lastOnePeopleNode="first"
      p_lastWsbNode="noWinners"
      p_kilerAward="killer"
      p_scoreLb="purse/value"
      p_attackAdditionLb="bonus"
      p_leftTimeLb="time"
      p_hpProgressBar="blood"
      p_hpProgressLb="blood/label"
      p_titleSp="monster"
      p_bossTitleSpfAry={ofEachMonster('title')}
      p_combotPower="combatPowerNumNode"
      p_rankIconSpfAry={range(1, 3).map(place => `theme/rank-${place}`)}
      p_dropNode="flying"
      p_dropPre={<Cell side={SIDE} dark />}
      p_bagList="bagList"
      p_bomNode="numbers"
      p_bomPre={damage}
      p_autoFireSp="autoFire"
      p_autoFireSpfAry={[`${RES}autoOff`, `${RES}autoOn`]}
    />
    <node name="numbers" at={[139, 40]} />
    <sprite spriteFrame={`${RES}iciclesLong`} at={[FIELD_MIDDLE, 547]} />
    <blocker name="top" spriteFrame={`${LOOK}/look/band`} size={[1440, 110]} at={[568, 607]} />
    <RoundButton
      name="exit"
      icon={`${RES}exit`}
      tone="red"
      side={60}
      at={[50, 598]}
      onClick={call(Battle, 'onClick')}
    />
    <SignButton name="rule" sign="help" at={[126, 598]} onClick={call(Battle, 'onClickRule')} />
    <Outlined text={'攻击\n必得'} fontSize={24} color={colors.gold} at={[230, 598]} />
    <node name="shown" at={AWARDS_AT}>
      {range(0, 6).map(index => (
        <AwardCell side={SIDE} dark at={[index * 80, 0]}>
          <sprite name="select" spriteFrame="widgets/highlight" size={[SIDE + 22, SIDE + 22]} opacity={0} />
        </AwardCell>
      ))}
    </node>
    <Pill name="purse" icon="theme/coin" width={230} at={[1002, 598]} onAdd={call(Battle, 'onClickAdd')} />
    <sprite name="monster" scale={0.8} at={[318, 508]} />
    <Bar name="blood" barFrame={`${RES}blood`} dark text="" progress={1} size={[460, 28]} at={[622, 510]} />
    <Outlined name="time" fontSize={18} at={[622, 482]} />
    <LiveRanking />
    <Wall name="bag" size={[258, 380]} at={[1002, 356]}>
      {range(0, 5).map(place => (
        <sprite
          spriteFrame="theme/cell-dark"
          size={[SIDE, SIDE]}
          opacity={120}
          at={[((place % 3) - 1) * 72, place < 3 ? 132.4 : 60.4]}
        />
      ))}
      <list
        name="bagList"
        size={[216, 150]}
        at={[0, 93.4]}
        columns={3}
        row={bagCell}
        render={call(Battle, 'tempBagCall')}
      />
      <Outlined text="临时背包" fontSize={20} color={colors.foam} at={[0, 2]} />
      <TextButton name="collect" text="领取" at={[0, -46]} onClick={call(Battle, 'onGetTempBagAward')} />
      <PowerStrip viewType={CombatPowerConstantVals.viewType.combotPowerGame} scale={0.68} at={[4, -112]} />
      <Outlined text="伤害加成" at={[-36, -156]} />
      <Outlined name="bonus" fontSize={26} color="#8be95a" at={[56, -156]} />
    </Wall>
    <button name="autoFire" spriteFrame={`${RES}autoOff`} at={[736, 44]} onClick={call(Battle, 'onClickAutoFire')} />
    <node name="flying" at={AWARDS_AT} />
    <LastBattle />
  </node>
);
