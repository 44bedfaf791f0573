/*
 * Groups the room's effect layers by depth, as three exports that the room can place apart: deaths
 * beneath the seats, the turntables, and the shows of big wins. The scripts get ready-made
 * elements and picture names as props, so their looks are chosen here and their timing in the
 * scripts. Within the death effects, the special ones draw over arrows, and arrows over lightning.
 */
import { Explosion } from '@game/assets/fish/texiao/parts/Blast';
import { Bolt } from '@game/assets/fish/texiao/parts/Bolt';
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { ArrowEffectLayer } from '@game/client/handle/Game/effect/ArrowEffectLayer';
import { LightningLayer } from '@game/client/handle/Game/effect/LightningLayer';
import { SpecialEffectLayerScript } from '@game/client/handle/Game/effect/SpecialEffectLayerScript';
import { TurntableLayerScript } from '@game/client/handle/Game/effect/TurntableLayerScript';
import { KINDS_BY_WHEEL } from '@game/client/handle/Game/effect/wheel/wheelTable';
import { WindowEffectLayer } from '@game/client/handle/Game/effect/WindowEffectLayer';
import { Layer } from './Layer';

/** What happens where a fish dies, beneath the seats. */
export const DeathEffectLayers = () => (
  <>
    <Layer name="LightningLayer">
      <LightningLayer />
    </Layer>
    <Layer name="ArrowLayer">
      <ArrowEffectLayer />
    </Layer>
    <Layer name="specialEffectLayer">
      <SpecialEffectLayerScript
        shanDianPre={<Bolt color="blue" length={994} />}
        greenlinePre={<Bolt color="green" length={230} />}
        yellowlinePre={<Bolt color="yellow" length={230} />}
        redLinePre={<Bolt color="red" length={700} />}
        baoZhaPre={<Explosion />}
        p_blueOrPick={<Glints burst={16} speed={[160, 420]} autoRemove />}
        p_fishBom={[1, 2, 3, 4, 5, 6].map(number => `Neweff/b${number}`)}
        p_zpPos={[
          { x: 380, y: 480 },
          { x: 803, y: 290 },
        ]}
      />
    </Layer>
  </>
);

/**
 * Turns "lv1" into the key "zhuanpan-lv1" and copies the kinds into a new array, so a change to a
 * prop leaves the table alone. A name that the table lacks throws here, since undefined cannot be
 * spread.
 */
const kindsOf = (wheel: string) => [...KINDS_BY_WHEEL[`zhuanpan-${wheel}`]];

/**
 * The numbers of the props skip 3, so don't renumber them to close the gap. BossInstanceLayer
 * finds this layer by its name.
 */
export const TurntableLayer = () => (
  <Layer name="turnTabletLayer">
    <TurntableLayerScript
      p_1={kindsOf('lv1')}
      p_2={kindsOf('lv2')}
      p_4={kindsOf('boss')}
      p_5={kindsOf('shuijingliquan')}
      p_6={kindsOf('shuijing')}
      p_7={kindsOf('specialfish')}
    />
  </Layer>
);

/** The shows of big wins, over the room's buttons. */
export const ShowLayer = () => (
  <Layer name="WindowEffectLayer">
    <WindowEffectLayer />
  </Layer>
);
