/*
 * Lays out the fight against bosses with its gathered award, health bar, clock, incomes and
 * wheels, and the fiery entrance before it. The fight's node "extra" starts hidden, while the
 * entrance "fireEff" is active and, coming later, lies over it. `CannonExtraView` sits on the root
 * above both; `CannonExtra` sits inside "extra" and is bound to its parts by name.
 */
import { Flames } from '@game/assets/fish/texiao/parts/sprays';
import { BACKDROP_SIZE, Bar, colors, Digits, Icon, IconButton, Outlined, Well } from '@game/assets/theme';
import { BossIncome } from '@game/client/handle/Game/cannonExtra/BossIncome';
import { CannonExtra } from '@game/client/handle/Game/cannonExtra/CannonExtra';
import { CannonExtraView } from '@game/client/handle/Game/cannonExtra/CannonExtraView';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { call, type Clip, ease, Skeleton } from '@game/engine';
import { RES } from './parts/bosses';

/**
 * The paths count from the node "eff", which holds the clip. The title drops from three times its
 * size to its own in 0.35 seconds, overshooting a little through `backOut`, then swells slowly to
 * 1.1. The opacity of the whole ends at 0, so veil, ring and title are gone together when the clip
 * is over, even though the veil's own opacity stops at 110.
 */
const ENTRY: Clip = {
  name: 'animation',
  seconds: 1.8,
  nodes: {
    '.': { opacity: [255, 255, 255, 255, 255, 0] },
    veil: { opacity: [255, 150, 110, 110] },
    ring: { scale: [0.2, 1.3, 1.45, 1.6, 3.4], angle: [0, -200] },
    title: {
      scale: [
        [0, 3],
        [0.35, 1, ease.backOut],
        [1.8, 1.1],
      ],
    },
  },
};

/**
 * The template of one boss's income, handed to `CannonExtra` as `earningPre`. The sum and the
 * waiting text lie at the same spot, so only one of them should show at a time. The spelling
 * "earing" is part of the bound paths and must change in all of them or not at all. The disc comes
 * after the well to cover its left end, and its round mask starts empty, as the place for the
 * portrait.
 */
const IncomeRow = () => (
  <node name="income" size={[210, 84]}>
    <BossIncome portrait="boss_icon/mask" total="earing/desc" waiting="earing/name" />
    <Well name="earing" size={[176, 44]} at={[24, 0]}>
      <Outlined name="desc" color={colors.gold} fontSize={22} size={[128, 30]} at={[16, 0]} />
      <Outlined name="name" text="等待挑战" color={colors.foam} fontSize={22} at={[16, 0]} />
    </Well>
    <sprite name="boss_icon" spriteFrame="theme/disc-gold" size={[80, 80]} at={[-64, 0]}>
      <mask name="mask" shape="ellipse" size={[66, 66]} at={[0, 2]} />
    </sprite>
  </node>
);

/**
 * A binding may name a node deeper down: "timeLeft" lies inside "clock", so its name should stay
 * unique below "extra". "incomes" and "wheels" start empty and only fix where their contents go.
 * The bar and the clock start with empty texts, so no false figure shows before the first values
 * arrive. Both buttons call `CannonExtra`, the script of the node they lie in.
 */
export default (
  <node name="CannonExtraView">
    <CannonExtraView />
    <node name="extra" active={false}>
      <CannonExtra
        bossHpPro="hp"
        bossHpLab="hp/label"
        bossExitTime="timeLeft"
        playerAsset="gathered"
        bossEarning="incomes"
        earningPre={<IncomeRow />}
        turntableNode="wheels"
      />
      <Well name="gathered" size={[290, 50]} at={[-400, 285]}>
        <AwardIconComponent AwardBreak />
        <Icon picture="theme/coin" side={52} at={[-128, 0]} />
        <Outlined text="累计奖励" fontSize={20} at={[-56, 0]} />
        <Digits name="cnt" tone="gold" fontSize={32} size={[140, 40]} at={[62, 0]} />
      </Well>
      <Bar name="hp" tone="red" dark text="" progress={1} size={[440, 32]} at={[0, 285]} />
      <Well name="clock" size={[140, 40]} at={[0, 240]}>
        <Icon picture={`${RES}clock`} side={42} at={[-56, 1]} />
        <Digits name="timeLeft" text="" fontSize={28} at={[16, 0]} />
      </Well>
      <node name="incomes" at={[-424, -10]} />
      <node name="wheels" at={[330, -40]} />
      <IconButton
        name="recharge"
        icon={`${RES}recharge`}
        text="充值"
        at={[424, 270]}
        onClick={call(CannonExtra, 'clickChongZhiCb')}
      />
      <IconButton
        name="back"
        icon="theme/left"
        text="离开"
        at={[512, 270]}
        onClick={call(CannonExtra, 'clickBackCb')}
      />
    </node>
    <node name="fireEff">
      <node name="eff">
        <Skeleton clips={[ENTRY]} />
        <sprite name="veil" spriteFrame="theme/white" color="#5a0c08" size={BACKDROP_SIZE} />
        <Flames burst={36} speed={[400, 1500]} />
        <sprite name="ring" spriteFrame={`${RES}hheRing`} />
        <sprite name="title" spriteFrame={`${RES}entry`} />
      </node>
    </node>
  </node>
);
