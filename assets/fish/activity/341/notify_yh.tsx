/*
 * Builds a full-screen announcement: a dark translucent sheet, fifteen fireworks, and a band with
 * a line of text around a player's name. The fireworks pair one shared clip with their own set of
 * parts. The layout gives playerName no text and starts the pz seal inactive.
 */
import { BACKDROP_SIZE, colors, Outlined } from '@game/assets/theme';
import { Activity_341_Notify as Notice } from '@game/client/handle/layerScript/Activity/341/Activity_341_Notify';
import { Animation } from '@game/engine';
import { burstClip, COLOURS, FireworkParts } from './parts/fireworks';
import { look } from './parts/look';

/**
 * Colours are taken by index % COLOURS.length, so with five colours 15 fireworks use each one
 * three times: yh0, yh5 and yh10 are red.
 */
const FIREWORKS = 15;
const CLIPS = [burstClip('bigYh')];

export default (
  <node name="notify_yh" zIndex={1000}>
    <Notice />
    <sprite spriteFrame="theme/white" color="#140a3c" opacity={130} size={BACKDROP_SIZE} />
    <node name="yhs">
      {Array.from({ length: FIREWORKS }, (_, index) => (
        <node name={`yh${index}`}>
          <Animation clips={CLIPS} />
          <FireworkParts colour={COLOURS[index % COLOURS.length]} />
        </node>
      ))}
    </node>
    <sprite spriteFrame={`${look}/look/band`} size={[900, 62]} at={[0, -20]} />
    <layout name="text" gap={6} at={[0, -18]}>
      <Outlined text="玩家" fontSize={26} />
      <Outlined name="playerName" fontSize={28} color={colors.gold} />
      <Outlined text="燃放了龙年超级烟花,新的一年发发发！" fontSize={26} />
    </layout>
    <sprite name="pz" spriteFrame={`${look}/ownSeal`} at={[430, 26]} angle={-12} active={false} />
  </node>
);
