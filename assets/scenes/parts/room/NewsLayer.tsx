/*
 * Shows news in two forms: lines that scroll along a track, and banners that visit briefly at
 * either side. Both tracks use the same inner names, "text", "band" and "icon", and so do the
 * banners with "panel" and "nickname". This works because each script stands on its own node above
 * its own set. The scripts fill in the words, while the edges of the tracks come from the script
 * modules, so that both sides agree on them.
 */
import { colors, Icon, LEFT, Outlined, Rich } from '@game/assets/theme';
import { gameMessage as GameMessage, ROOM_MARQUEE_EDGES } from '@game/client/handle/Game/notify/news/gameMessage';
import { LANES } from '@game/client/handle/Game/notify/news/lanes';
import { LeftInRoomTipsBar } from '@game/client/handle/Game/notify/news/LeftInRoomTipsBar';
import {
  ACTIVITY_BANNER_EDGES,
  redPackMessage as RedPackMessage,
} from '@game/client/handle/Game/notify/news/redPackMessage';
import { RightBossTipsBar } from '@game/client/handle/Game/notify/news/RightBossTipsBar';
import type { Edges } from '@game/client/handle/Game/notify/news/ScrollingLine';
import { Layer } from './Layer';

const ART = 'fish/gameNotify/';

/**
 * The edges count from the track's own node, and the anchor places the mask between them. With
 * left -200 and right 300 the mask is 500 wide and its anchor is -200 / -500 = 0.4, so 200 units
 * lie left of the node and 300 right of it. The text starts at the right edge, just out of sight.
 * Right must be greater than left, or the mask has no width.
 */
const Track = ({ edges: { left, right }, band, icon }: { edges: Edges; band: string; icon: string }) => (
  <>
    <sprite name="band" spriteFrame={ART + band} anchor={LEFT} size={[60, 34]} />
    <Icon picture={ART + icon} side={30} />
    <mask size={[right - left, 34]} anchor={[left / (left - right), 0.5]}>
      <Rich name="text" color={colors.white} lineHeight={34} wrap={false} anchor={LEFT} at={[right, 0]} />
    </mask>
  </>
);

/**
 * The box has a fixed size, so a long name has 146 units of room whichever banner it stands in.
 */
const Name = ({ x }: { x: number }) => (
  <Outlined name="nickname" font="font/body" fontSize={20} anchor={LEFT} size={[146, 24]} at={[x, 14]} />
);

/**
 * The script stands on the outer node, which keeps the banner's place, and receives the panel
 * separately.
 */
const TitleBar = () => (
  <node name="titleBar" at={[194, 532]}>
    <LeftInRoomTipsBar p_contentNode="panel" p_titleIcon="icon" p_nameLb="nickname" />
    <sprite name="panel" spriteFrame={`${ART}titleBanner`}>
      <Icon picture={`${ART}medal`} size={[72, 52]} at={[-76, 1]} />
      <Name x={-38} />
      <Outlined text="闪亮登场" fontSize={20} color={colors.gold} anchor={LEFT} at={[-38, -12]} />
    </sprite>
  </node>
);

/**
 * "boss" has no picture of its own here; it is handed to RightBossTipsBar as the fish icon. It
 * comes after "setting" so that it lies on top.
 */
const KillBanner = () => (
  <node name="killBanner" at={[954, 532]}>
    <RightBossTipsBar p_contentNode="panel" p_fishIcon="boss" p_nameLb="nickname" p_scoreLb="score" />
    <sprite name="panel" spriteFrame={`${ART}killBanner`}>
      <sprite name="setting" spriteFrame={`${ART}killSetting`} at={[-84, 1]} />
      <sprite name="boss" at={[-84, 3]} />
      <Name x={-42} />
      <Outlined text="击杀" fontSize={18} anchor={LEFT} at={[-42, -12]} />
      <Outlined name="score" fontSize={24} color={colors.gold} anchor={LEFT} size={[104, 30]} at={[2, -12]} />
    </sprite>
  </node>
);

/** What happens elsewhere in the game. None of it takes a touch, so the player can shoot through it. */
export const NewsLayer = () => (
  <Layer name="newsLayer">
    <node name="marquee" at={[607, LANES.marquee]}>
      <GameMessage label="text" band="band" icon="icon" />
      <Track edges={ROOM_MARQUEE_EDGES} band="marquee" icon="horn" />
    </node>
    <node name="activityBanner" at={[600, LANES.activities]}>
      <RedPackMessage richTxt="text" band="band" icon="icon" />
      <Track edges={ACTIVITY_BANNER_EDGES} band="activityBanner" icon="popper" />
    </node>
  </Layer>
);

/** Short visits, shown over the buttons. */
export const NewsBanners = () => (
  <Layer name="newsBanners">
    <TitleBar />
    <KillBanner />
  </Layer>
);
