/*
 * Lays out a banner with a player's name, the fish caught and the coins won, and slides it in from
 * the right and out to the left on load. FishTipOhterScript receives the names of the nodes it
 * works with, so renaming one here means changing its prop too. The clip takes its length from
 * BANNER_SECONDS, which the script's module exports, so both share one duration.
 */
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { colors, Digits, Icon, Outlined } from '@game/assets/theme';
import { BANNER_SECONDS, FishTipOhterScript } from '@game/client/handle/Game/fishKinds/results/FishTipOhterScript';
import { Animation, type Clip, ease } from '@game/engine';

/** Between the scrolling notices and the other seat's cannon. */
const ABOVE_NEWS = 212;

/**
 * Arrives within 0.3 s and leaves in the last 0.25 s, so BANNER_SECONDS has to stay above 0.55 or
 * the middle x keys fall out of time order.
 */
const PASS: Clip = {
  name: 'pass',
  seconds: BANNER_SECONDS,
  nodes: {
    banner: {
      x: [
        [0, 500],
        [0.3, 0, ease.backOut],
        [BANNER_SECONDS - 0.25, 0],
        [BANNER_SECONDS, -500, ease.quadIn],
      ],
      opacity: [
        [0, 0],
        [0.15, 255],
        [BANNER_SECONDS - 0.2, 255],
        [BANNER_SECONDS, 0],
      ],
    },
  },
};

export default (
  <node name="goldFishTip">
    <Animation clips={[PASS]} playOnLoad />
    <FishTipOhterScript lb_name="name" lb_score="score" p_bottomNode="bottom" p_fishNameSp={['fishName']} />
    <node name="banner" at={[0, ABOVE_NEWS]}>
      <sprite name="band" spriteFrame="fish/texiao/band" size={[1000, 60]} />
      <Glints node={{ size: [700, 50] }} rate={14} speed={[10, 70]} />
      <layout type="row" gap={12} align="center">
        <Outlined name="name" text="" fontSize={30} color="#a4f56f" />
        <Outlined name="verb" text="捕获了" fontSize={26} />
        <layout name="fish" type="row" align="center" active={false}>
          <sprite name="fishName" />
        </layout>
        <layout name="bottom" type="row" gap={8} align="center">
          <Outlined name="won" text="赢得" fontSize={26} color={colors.gold} />
          <Icon picture="theme/coin" side={34} />
          <Digits name="score" text="" tone="gold" fontSize={34} />
        </layout>
      </layout>
    </node>
  </node>
);
