/*
 * Stacks the layers of the fishing room. The "room" layer is shifted by half the design size, so
 * its origin is the lower left corner, while its siblings under Canvas still count from the
 * centre. Its zIndex of -2 keeps it behind guides, tips and the other content. The shake clips sit
 * on the "sea" layer, which the scene script names as the one to shake, so background, fish,
 * bullets and nets move while seats, coins and buttons stay still. Moving a layer into or out of
 * "sea" changes whether it shakes.
 */
import { GameSceneHandle } from '@game/client/handle/Game/GameSceneHandle';
import { ButtonRail } from '@game/client/handle/Game/side/ButtonRail';
import { ChengJiuGetTips } from '@game/client/handle/layerScript/achievement/ChengJiuGetTips';
import { PopViewMessageList } from '@game/client/util/views/PopViewMessageList';
import { Animation, DESIGN, DrawGroup } from '@game/engine';
import { Ambience } from './parts/room/Ambience';
import { FirstFish } from './parts/room/FirstFish';
import { BossInstanceLayer } from './parts/room/BossInstanceLayer';
import { ButtonLayer, SetCorner } from './parts/room/ButtonLayer';
import { CatchPlays } from './parts/room/CatchPlays';
import { ChatLayer } from './parts/room/ChatLayer';
import { CoinLayer } from './parts/room/CoinLayer';
import { DeathEffectLayers, ShowLayer, TurntableLayer } from './parts/room/EffectLayers';
import { FallLayer } from './parts/room/FallLayer';
import { Arrivals, FishKindLayers } from './parts/room/FishKindLayers';
import { FishLayer } from './parts/room/FishLayer';
import { Layer } from './parts/room/Layer';
import { NewsBanners, NewsLayer } from './parts/room/NewsLayer';
import { NotifyLayer } from './parts/room/NotifyLayer';
import { RAFFLE_CHARACTERS, RaffleTip } from './parts/room/RaffleTip';
import { RecordClipLayer, RockerLayer } from './parts/room/RockerLayer';
import { BackgroundLayer, ChangeBgLayer } from './parts/room/SeaLayers';
import { SeatsLayer } from './parts/room/SeatsLayer';
import { SHAKES } from './parts/room/shakes';
import { BulletsLayer, NetLayer } from './parts/room/ShotLayers';
import { SkillBar } from './parts/room/SkillBar';
import { Missiles, SkillEffects, SkillShows } from './parts/room/SkillEffects';
import { WingSkills } from './parts/room/WingSkills';
import { SkinSkillFloor, SkinSkillLayer } from './parts/room/SkinSkillLayer';

/**
 * Names of the buttons that belong to the left rail, handed to ButtonRail together with the name
 * of the rail's own sprite. They are plain strings and the compiler doesn't check them, so
 * renaming a button in one of the room's layers means changing it here too. The rail sprite is
 * placed in room coordinates: its x of 44 counts from the left edge of the design area, not from
 * the middle of the screen.
 */
const LEFT_BUTTONS = ['missilesToggle', 'payBtn', 'giftBtn', 'offersBtn', 'activityBtn', 'lampsToggle'];

// From back to front. Every layer has the room's coordinates, and its node the name that the handle binds.
export default (
  <node name="Game">
    <node name="Canvas">
      <GameSceneHandle
        rockerLayer="RockerLayer"
        prizePoolTipNode="prizePoolTip"
        prizePoolTipArr={RAFFLE_CHARACTERS}
        p_sceneShake={['sea']}
      />
      <PopViewMessageList />
      <Layer name="room" zIndex={-2} at={[-DESIGN.width / 2, -DESIGN.height / 2]}>
        <Layer name="sea">
          <DrawGroup />
          <Animation clips={SHAKES} />
          <BackgroundLayer />
          <SkinSkillFloor />
          <FishLayer />
          <ChangeBgLayer />
          <Ambience />
          <BulletsLayer />
          <NetLayer />
        </Layer>
        <DeathEffectLayers />
        <SkillEffects />
        <SeatsLayer />
        <WingSkills />
        <Missiles />
        <Arrivals />
        <TurntableLayer />
        <CoinLayer />
        <FallLayer />
        <Layer name="SpecialShowEffectLayer" />
        <FishKindLayers />
        <CatchPlays />
        <RockerLayer />
        <ButtonRail rail="leftRail" buttons={LEFT_BUTTONS} />
        <sprite name="leftRail" spriteFrame="fish/gameButton/res/rail" at={[44, 0]} />
        <SkillBar />
        <SkinSkillLayer />
        <Layer name="SpecialPlayNode" />
        <RaffleTip />
        <Layer name="overlay">
          <DrawGroup />
          <NewsLayer />
          <ButtonLayer />
          <NewsBanners />
          <RecordClipLayer />
        </Layer>
        <Layer name="specileGameTypeLayer" />
        <SetCorner />
        <NotifyLayer />
        <ChatLayer />
        <BossInstanceLayer />
        <SkillShows />
        <ShowLayer />
        <Layer name="contentLayer" />
      </Layer>
      <node name="guideNode" />
      <node name="content2" zIndex={4} />
      <node name="achievementTips" at={[0, 170]}>
        <ChengJiuGetTips />
      </node>
      <node name="CannonEnterRoomEffLayer" />
      <FirstFish />
    </node>
  </node>
);
