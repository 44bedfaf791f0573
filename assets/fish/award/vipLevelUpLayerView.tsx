/*
 * Lays out the VIP level-up screen: a progress ring on the left, up to four privilege rows on the
 * right. Layer gets the paths of the nodes it fills and moves, while the "show" clip starts by
 * itself on load. The clip raises its event "one" at 0.5 s, while the ring rests at full size
 * between 0.4 and 0.6 s; the burst brightens only after that. Clip and Layer both find nodes by
 * name, so a renamed node must be changed there too.
 */
import { colors, Digits, Dim, Glow, LEFT, Outlined, Rays, RIGHT, Row, Title } from '@game/assets/theme';
import {
  RING_RADIUS,
  VipLevelUpLayerScript as Layer,
} from '@game/client/handle/layerScript/award/VipLevelUpLayerScript';
import { Animation, call, type Clip, ease, Particles } from '@game/engine';
import { SCREEN } from './parts/festive';

const ART = 'fish/award/vip/';
/**
 * The index gives a row its name and its height: 96, 20, -56 and -132, which leaves 12 between
 * rows 64 high. The lists handed to Layer follow the same order, so text, value and row with the
 * same index belong together.
 */
const ROWS = [0, 1, 2, 3];

/** It waits at "one" while the ring fills, and then bursts. */
const SHOW: Clip = {
  name: 'show',
  seconds: 1.3,
  nodes: {
    ring: {
      scale: [
        [0, 0.3],
        [0.4, 1, ease.backOut],
        [0.6, 1],
        [0.8, 1.1],
        [1.1, 1, ease.backOut],
      ],
    },
    'ring/burst': {
      opacity: [
        [0, 0],
        [0.6, 0],
        [0.75, 255],
        [1.3, 0],
      ],
      scale: [
        [0, 0.6],
        [0.6, 0.6],
        [1.3, 1.6],
      ],
    },
  },
  events: [[0.5, 'one']],
};

/**
 * The fill starts empty and the spark at the ring's lowest point, with the radius imported from
 * the script so that both use the same one. "closeArea" comes last and covers the whole screen,
 * but takes no clicks until something makes it interactable.
 */
export default (
  <node name="vipLevelUpLayerView">
    <Layer
      p_progressbar="fill"
      p_particle="spark"
      p_levelLb="level"
      p_progressLb={['current', 'total']}
      p_infoLb={ROWS.map(row => `privilege${row}/what`)}
      p_info1Lb={ROWS.map(row => `privilege${row}/value`)}
      p_arrow={ROWS.map(row => `privilege${row}`)}
      p_anim="."
      p_closeButton="closeArea"
      p_closeTipsLb="closeTips"
    />
    <Animation clips={[SHOW]} playOnLoad />
    <Dim size={SCREEN} opacity={200} />
    <node name="ring" at={[-230, 24]}>
      <Rays size={[680, 680]} blend="add" opacity={150} />
      <sprite spriteFrame={`${ART}track`} />
      <sprite name="fill" spriteFrame={`${ART}fill`} fillType="radial" fillRange={0} />
      <sprite spriteFrame={`${ART}crown`} at={[0, 86]} />
      <layout gap={8} at={[0, -22]}>
        <Title text="VIP" fontSize={64} />
        <Title name="level" fontSize={112} />
      </layout>
      <layout gap={4} at={[0, -108]}>
        <Digits name="current" tone="gold" fontSize={30} />
        <Digits text="/" fontSize={30} />
        <Digits name="total" fontSize={30} />
      </layout>
      <node name="spark" at={[0, -RING_RADIUS]}>
        <Particles spriteFrame="theme/sparkle" rate={40} life={[0.3, 0.7]} speed={[30, 110]} diameter={[14, 30]} />
        <Glow size={[110, 110]} blend="add" />
        <sprite spriteFrame="theme/sparkle" size={[64, 64]} />
      </node>
      <Glow name="burst" size={[640, 640]} blend="add" opacity={0} />
    </node>
    <sprite spriteFrame={`${ART}title`} at={[260, 190]} />
    {ROWS.map(row => (
      <Row name={`privilege${row}`} look="dark" size={[420, 64]} at={[260, 96 - 76 * row]} active={false}>
        <Outlined name="what" fontSize={26} anchor={LEFT} size={[190, 36]} at={[-188, 0]} />
        <sprite spriteFrame={`${ART}arrow`} at={[26, 0]} />
        <Title name="value" fontSize={28} anchor={RIGHT} size={[136, 36]} at={[190, 0]} />
      </Row>
    ))}
    <Outlined name="closeTips" fontSize={26} color={colors.foam} at={[0, -262]} />
    <button name="closeArea" size={SCREEN} dips={false} interactable={false} onClick={call(Layer, 'click')} />
  </node>
);
