/*
 * Shows dropped props and the two tips that go with them, one for the lamp and one for the
 * crystal. PropFallLayer gets the icon to drop and an end point for each side, low in the room for
 * the own player and high for the other. Each tip has a script of its own. The lucky bag scene
 * uses this layer too, so positions must suit both scenes.
 */
import { Icon, Outlined, Rich, TextButton, Toast } from '@game/assets/theme';
import { CrystalTipsItemView } from '@game/client/handle/Game/effect/crystal/CrystalTipsItemView';
import { CrystalTipsView } from '@game/client/handle/Game/effect/crystal/CrystalTipsView';
import { FallLampTipsView } from '@game/client/handle/Game/effect/drop/FallLampTipsView';
import { PropFallLayer } from '@game/client/handle/Game/effect/PropFallLayer';
import { PropId } from '@game/common/data/props';
import { call } from '@game/engine';
import { fallIcon } from './fallIcon';
import { Layer } from './Layer';

/**
 * The script sits on the toast itself and gets no node names, so the icon and the text are fixed
 * here.
 */
const LampTip = () => (
  <Toast name="lampTip" size={[190, 48]} at={[346, 196]}>
    <FallLampTipsView />
    <Icon picture={`fish/bag/icon/${PropId.LAMP}`} side={44} at={[-64, 2]} />
    <Outlined text="获得了神灯" at={[20, 0]} />
  </Toast>
);

/**
 * Spread into both "ok" and "open", which therefore lie on exactly the same spot. If both were
 * active, "open" would cover "ok", being the later one, so show one at a time.
 */
const button = { size: [126, 50], at: [112, -34] } as const;

/** This tip stays until it is answered, so it keeps clear of the own wheel and of all that is offered. */
const CrystalTips = () => (
  <node name="crystalTips" at={[432, 352]}>
    <CrystalTipsView p_tipsNode="panel" />
    <sprite name="panel" spriteFrame="theme/row-dark" size={[392, 140]} active={false}>
      <CrystalTipsItemView p_title="title" p_content="content" p_okBtn="ok" p_nowOpenBtn="open" />
      <Icon picture={`fish/bag/icon/${PropId.CRYSTAL}`} side={56} at={[-150, -34]} />
      <Rich name="title" anchor={[0, 0.5]} at={[-178, 44]} size={[356, 30]} wrap={false} />
      <Rich name="content" anchor={[0, 0.5]} at={[-178, 14]} size={[356, 30]} wrap={false} />
      <TextButton name="ok" text="知道了" tone="gold" {...button} onClick={call(CrystalTipsItemView, 'closeClick')} />
      <TextButton name="open" text="立即开启" {...button} onClick={call(CrystalTipsItemView, 'openClick')} />
    </sprite>
  </node>
);

/** Dropped props, and the tips that some of them bring. */
export const FallLayer = () => (
  <Layer name="fallLayer">
    <PropFallLayer p_fallIcon={fallIcon} _propMoveEndPos={{ my: { x: 568, y: 24 }, other: { x: 568, y: 620 } }} />
    <LampTip />
    <CrystalTips />
  </Layer>
);
