/*
 * Builds the window in which a player raises the level of the token. The camp's panel lies under
 * "camp", while the stars, experience bar, texts and upgrade state under "content" are shared by
 * both camps. GodWarToken handles closing and upgrading.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Bar, colors, Icon, LEFT, Outlined, Rays, Rich, Text, TextButton } from '@game/assets/theme';
import { GodWarToken } from '@game/client/handle/layerScript/GodWar/GodWarToken';
import { call, type Pair } from '@game/engine';
import { CampViews } from './parts/CampViews';
import { ART } from './parts/look';

const SIZE: Pair = [720, 420];
/**
 * Also centres the row: with 5 stars the middle index is 2, so they stand at x -108, -54, 0, 54
 * and 108.
 */
const STARS = 5;

/**
 * The lit picture is a child lying on the unlit one, so hiding "star1" leaves the dark star in
 * view. The stars share one name and can be told apart by their order alone.
 */
const Star = ({ x }: { x: number }) => (
  <sprite name="star" spriteFrame={`${ART}/star`} at={[x, 0]}>
    <sprite name="star1" spriteFrame={`${ART}/litStar`} />
  </sprite>
);

/**
 * Under "state", the working button "up" and its grey twin "unup" both start inactive and occupy
 * the same spot. The grey one is a plain sprite without a click handler, so pressing it starts no
 * upgrade.
 */
export default (
  <node name="godWarToken">
    <GodWarToken />
    <node name="camp">
      <CampViews
        view={({ look }) => (
          <EventPanel look={look} title="神战信物" size={SIZE} onClose={call(GodWarToken, 'clickCloseCb')} />
        )}
      />
    </node>
    <node name="content" at={[0, -24]}>
      <Rays size={[300, 300]} opacity={150} at={[-206, 22]} />
      <Icon picture={`${ART}/token`} side={200} at={[-206, 30]} />
      <Outlined name="curLv" fontSize={36} color="#ffe680" at={[-206, -84]} />
      <node name="stars" at={[106, 130]}>
        {Array.from({ length: STARS }, (_, index) => (
          <Star x={(index - (STARS - 1) / 2) * 54} />
        ))}
      </node>
      <Rich name="rule" fontSize={24} size={[370, 0]} at={[106, 74]} />
      <Bar name="lvPro" size={[360, 28]} progress={0} at={[106, 20]} />
      <Outlined name="curLvPre" fontSize={20} outline="#4a2a00" at={[106, 20]} />
      <Text text="距离下一级还需经验:" fontSize={22} anchor={LEFT} at={[-60, -20]} />
      <Text name="nextNeedExp" fontSize={26} color="#d2321b" anchor={LEFT} at={[156, -20]} />
      <Text name="tips" fontSize={20} color={colors.faded} size={[620, 28]} at={[0, -128]} />
      <node name="state" at={[106, -76]}>
        <TextButton name="up" text="升级" active={false} onClick={call(GodWarToken, 'clickUpCb')} />
        <sprite name="unup" spriteFrame="theme/button-grey" size={[178, 68]} active={false}>
          <Outlined text="升级" fontSize={28} at={[0, 3]} />
        </sprite>
      </node>
    </node>
  </node>
);
