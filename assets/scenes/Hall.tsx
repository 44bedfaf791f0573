/*
 * Builds the hall scene: a living sea behind, then the areas the player moves between, then
 * popups, club chat, achievement tips and guides on top. Areas other than the main one start
 * hidden. The blocker in "content" has a zIndex of -1, so it lies behind popups added there but
 * above the hall.
 */
import { BACKDROP_SIZE, Sea } from '@game/assets/theme';
import { HallSceneHandle } from '@game/client/handle/hall/HallSceneHandle';
import { EarlyTap } from '@game/client/handle/hall/scene/EarlyTap';
import { ChengJiuGetTips } from '@game/client/handle/layerScript/achievement/ChengJiuGetTips';
import { ClubChatLayerScript } from '@game/client/handle/layerScript/club/chat/ClubChatLayerScript';
import { FixMaxBg } from '@game/client/util/screen/FixMaxBg';
import { PopViewAdMessageList } from '@game/client/util/views/PopViewAdMessageList';
import { PopViewMessageList } from '@game/client/util/views/PopViewMessageList';
import { SeaLife } from '../fish/room/parts/SeaLife';

/**
 * The main and room areas share this position, so changing from one to the other doesn't shift the
 * picture.
 */
const AREA = [0, -10] as const;

export default (
  <node name="Hall">
    <node name="Canvas">
      <HallSceneHandle mainBG="sea" />
      <PopViewMessageList />
      <PopViewAdMessageList />
      <Sea>
        <FixMaxBg />
      </Sea>
      <SeaLife />
      <node name="mainNode" at={AREA} />
      <node name="roomNode" at={AREA} active={false} />
      <node name="fourSymbolsNode" active={false} />
      <node name="sjNode" active={false} />
      <node name="godWarNode" active={false} />
      <node name="content">
        <blocker name="forbiddenBG" size={BACKDROP_SIZE} zIndex={-1} active={false}>
          <EarlyTap />
        </blocker>
      </node>
      <node name="clubChat" at={[530, -282]}>
        <ClubChatLayerScript />
      </node>
      <node name="achievementTips" at={[0, 200]}>
        <ChengJiuGetTips />
      </node>
      <node name="guideNode" />
      <node name="content2" />
    </node>
  </node>
);
