/*
 * Puts the fish race scene together from its parts, ordered from back to front: the sea and track
 * first, the betting controls above them, then results, history and help. The empty "TipsLayer"
 * and "content" nodes come last, so whatever is added to them covers the rest.
 */
import { Sea } from '@game/assets/theme';
import { MatchFishScene } from '@game/client/handle/fishRace/MatchFishScene';
import { PopViewMessageList } from '@game/client/util/views/PopViewMessageList';
import { Help, History, Results, TopBar } from '../MatchFishGame/parts/around';
import { BetPanel, BottomBar } from '../MatchFishGame/parts/betting';
import { Drops, StartLights, Track } from '../MatchFishGame/parts/track';

export default (
  <node name="FishRace">
    <node name="Canvas">
      <MatchFishScene />
      <PopViewMessageList />
      <Sea />
      <Track />
      <BetPanel />
      <StartLights />
      <BottomBar />
      <TopBar />
      <Drops />
      <Results />
      <History />
      <Help />
      <node name="TipsLayer" />
      <node name="content" />
    </node>
  </node>
);
