/*
 * Builds the treasure hunt game: a chart on which coins are turned over, with hearts and score
 * above it. The handler gets templates for a cell, a gain and a flying coin, and fills the empty
 * award rows itself. The outer blocker spans the backdrop, so touches do not reach what lies
 * behind.
 */
import { BACKDROP_SIZE, CloseButton, Digits, Glow, Icon, Outlined, Rays, Toast } from '@game/assets/theme';
import { JuwuTanBao } from '@game/client/handle/Game/roomPlay/jwtb/JuwuTanBao';
import { range } from '@game/common/range';
import { call } from '@game/engine';
import { HuntCell } from './parts/HuntCell';
import { look } from './parts/look';

/**
 * Sets how many hearts the view is built with.
 */
const MOST_HIT_POINTS = 5;
const PURSE = [70, 170] as const;

/**
 * The three award rows lie at y = 72, -46 and -164. `effMask` is centred on the middle one and
 * spans -236 to 144, so when active it covers the whole board. `endPos` shares PURSE with the coin
 * icon by the score, so the two must move together. `gameOver` comes last in order to cover
 * everything else.
 */
export default (
  <blocker name="jwtbView" size={BACKDROP_SIZE}>
    <JuwuTanBao
      item={<HuntCell />}
      scorePre={<Digits name="gain" tone="gold" fontSize={40} />}
      coinPre={<Icon name="coin" picture="theme/coin" side={110} />}
    />
    <sprite name="chart" spriteFrame={`${look}/chart`} at={[0, -20]} />
    <Glow color="#7fe6ff" size={[380, 460]} at={[-436, -70]} />
    <sprite name="merman" spriteFrame={`${look}/merman`} at={[-436, -80]} />
    <Rays size={[320, 320]} at={[440, -150]} />
    <sprite name="chest" spriteFrame={`${look}/chest`} at={[440, -170]} />
    <sprite name="title" spriteFrame={`${look}/title`} at={[0, 258]} />
    <Toast size={[210, 54]} at={[-170, 170]} />
    <layout name="hp" gap={-8} at={[-170, 170]}>
      {range(1, MOST_HIT_POINTS).map(() => (
        <sprite name="heart" spriteFrame={`${look}/heart`} />
      ))}
    </layout>
    <Toast size={[240, 54]} at={[156, 170]} />
    <Icon picture="theme/coin" side={42} at={PURSE} />
    <Digits name="score" tone="gold" fontSize={34} size={[166, 42]} at={[182, 170]} />
    <node name="awards">
      {[1, 2, 3].map(row => (
        <layout name={`layout${row}`} gap={22} at={[0, 190 - row * 118]} />
      ))}
    </node>
    <Outlined text="翻开金币寻找宝藏，每个骷髅扣一点生命" fontSize={22} at={[0, -248]} />
    <node name="coinLayer">
      <node name="endPos" at={PURSE} />
    </node>
    <blocker name="effMask" size={[600, 380]} at={[0, -46]} active={false} />
    <CloseButton at={[372, 246]} onClick={call(JuwuTanBao, 'clickCloseCb')} />
    <blocker name="gameOver" size={BACKDROP_SIZE} active={false}>
      <sprite spriteFrame="theme/white" color="#020c20" opacity={190} size={[BACKDROP_SIZE[0], 170]} />
      <sprite spriteFrame={`${look}/over`} />
    </blocker>
  </blocker>
);
