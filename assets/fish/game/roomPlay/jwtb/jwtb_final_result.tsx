/*
 * Lays out the popup that shows what a hunt has won: rays and sparkles around a chest, and below
 * it a coin total. The JuwuTanBaoResult component sits on the root blocker, and the button hands
 * its click to that component's clickClose.
 */
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { BACKDROP_SIZE, Digits, Icon, Rays, TextButton, Toast } from '@game/assets/theme';
import { JuwuTanBaoResult } from '@game/client/handle/Game/roomPlay/jwtb/JuwuTanBaoResult';
import { call } from '@game/engine';
import { look } from './parts/look';

/**
 * No amount is written here; the label named "total" is the place for it.
 */
export default (
  <blocker name="jwtbResult" size={BACKDROP_SIZE}>
    <JuwuTanBaoResult />
    <Rays size={[640, 640]} at={[0, 40]} />
    <Glints rate={10} />
    <sprite spriteFrame={`${look}/chest`} scale={1.4} at={[0, 40]} />
    <sprite spriteFrame={`${look}/won`} at={[0, 216]} />
    <Toast size={[400, 76]} at={[0, -126]}>
      <Icon picture="theme/coin" side={56} at={[-156, 0]} />
      <Digits name="total" tone="gold" fontSize={54} size={[300, 64]} at={[30, 0]} />
    </Toast>
    <TextButton name="ok" text="收下" at={[0, -222]} onClick={call(JuwuTanBaoResult, 'clickClose')} />
  </blocker>
);
