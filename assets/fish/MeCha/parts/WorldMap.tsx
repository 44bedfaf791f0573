/*
 * Builds the world map shared by the views, with a monster, touchable regions and a description
 * box that MeChaWorldMap reaches through the node names it is given. Both the areas and the
 * touches are made from REGIONS in the same order, so a child's index means the same region in
 * either; keep it so when adding one. The touches start inactive, and the areas are empty nodes
 * that only mark places. Children passed in come last and lie over the rest.
 */
import { ButtonFace, colors, Glow, Icon, LEFT, Outlined, Toast } from '@game/assets/theme';
import { MeChaWorldMap } from '@game/client/handle/MeCha/MeChaWorldMap';
import { Animation, call, type Children, type Clip, ease, type Pair } from '@game/engine';
import { PAGE_SIZE, PageScene } from '../../activity/kit/parts/frames';
import { image, look } from './look';

/** For each region, where it is touched and where it is described. */
const REGIONS: readonly (readonly [touch: Pair, info: Pair])[] = [
  [
    [-230, 74],
    [0, 74],
  ],
  [
    [-164, -96],
    [66, -96],
  ],
  [
    [266, -124],
    [30, -124],
  ],
  [
    [4, 82],
    [226, 82],
  ],
  [
    [16, -56],
    [246, -56],
  ],
];

/**
 * Pulses the button's face and not the button itself, since target is looked up below the node
 * that holds the Animation. The touch area therefore keeps its size of 150 by 190.
 */
const CALL: Clip = { name: 'call', seconds: 1.2, loop: true, nodes: { target: { scale: [1, 1.1, 1] } } };
/** The monster breathes, and the ground trembles around it. */
const STAND: Clip = {
  name: 'stand',
  seconds: 2.4,
  loop: true,
  easing: ease.sineInOut,
  nodes: {
    body: { scaleY: [1, 1.04, 1, 1.04, 1], angle: [0, 2, 0, -2, 0] },
    'ground/quake': { scale: [0.3, 1.1], opacity: [255, 0] },
    'ground/echo': {
      scale: [
        [0.8, 0.3],
        [2.4, 0.9],
      ],
      opacity: [
        [0.79, 0],
        [0.8, 255],
        [2.4, 0],
      ],
    },
  },
};
/**
 * Used twice under the names that the stand clip addresses as ground/quake and ground/echo, so the
 * names must stay in step with it. Opacity 0 hides a ring until the clip raises it. The echo's is
 * keyed at 0.79 and again at 0.8 seconds, which makes it appear at once when its growth starts,
 * not fade in. The parent's vertical scale of 0.42 flattens the circles into ripples on the
 * ground.
 */
const Quake = ({ name }: { name: string }) => (
  <sprite name={name} spriteFrame="fish/texiao/ring" size={[200, 200]} color="#ff5a3c" opacity={0} />
);

/** The five regions, of which the monster's can be touched. */
export const WorldMap = ({ name = 'worldMap', children }: { name?: string; children?: Children }) => (
  <node name={name} size={PAGE_SIZE}>
    <MeChaWorldMap
      infoNode="info"
      placeLab="place"
      stateNode="state"
      areaNode="areas"
      areaClickNode="touches"
      monster="monster"
    />
    <PageScene picture={`${image}/worldMap`} />
    <node name="monster">
      <Animation clips={[STAND]} playOnLoad />
      <node name="ground" at={[0, -30]} scale={[1, 0.42]}>
        <Glow size={[220, 220]} color="#ff3a2c" />
        <Quake name="quake" />
        <Quake name="echo" />
      </node>
      <Icon name="body" side={156} anchor={[0.5, 0]} at={[0, -44]} />
    </node>
    <node name="areas">
      {REGIONS.map(([, at]) => (
        <node at={at} />
      ))}
    </node>
    <node name="touches">
      {REGIONS.map(([at]) => (
        <button name="region" size={[150, 190]} at={at} active={false} onClick={call(MeChaWorldMap, 'clickAreaCb')}>
          <Animation clips={[CALL]} playOnLoad />
          <ButtonFace name="target" active tone="red" text="出击" size={[112, 46]} at={[0, -62]} />
        </button>
      ))}
    </node>
    <node name="info" size={[250, 148]}>
      <sprite spriteFrame={`${look}/look/band`} size={[262, 156]} />
      <node name="icon" at={[-78, 12]}>
        <mask name="icon_mask" shape="ellipse" size={[84, 84]}>
          <sprite spriteFrame="theme/white" color="#0c1f4a" size={[84, 84]} />
          <Icon name="icon" side={84} />
        </mask>
      </node>
      <Outlined name="place" fontSize={22} color={colors.gold} anchor={LEFT} at={[-26, 50]} />
      <node name="state" at={[88, 50]}>
        <Outlined name="simple" text="简单" fontSize={20} color="#8be95a" />
        <Outlined name="hard" text="困难" fontSize={20} color="#ff9a9a" active={false} />
      </node>
      <Outlined name="monsterName" fontSize={24} anchor={LEFT} at={[-26, 14]} size={[146, 34]} />
      <Outlined name="leftTime" fontSize={20} at={[0, -54]} size={[236, 26]} />
    </node>
    <Toast size={[330, 40]} at={[0, 214]}>
      <Outlined text="怪兽来袭！点击出击前往讨伐" fontSize={20} />
    </Toast>
    {children}
  </node>
);
