import { colors, Icon, LEFT, Outlined, Toast, Rays } from '@game/assets/theme';
import { MeChaWorldMap } from '@game/client/handle/MeCha/MeChaWorldMap';
import { Animation, call, type Children, type Clip, type Pair } from '@game/engine';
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

const CALL: Clip = { name: 'call', seconds: 1.2, loop: true, nodes: { target: { scale: [1, 1.18, 1] } } };

/** The five regions, of which the monster's can be touched. */
export const WorldMap = ({ name = 'worldMap', children }: { name?: string; children?: Children }) => (
  <node name={name} size={PAGE_SIZE}>
    <MeChaWorldMap infoNode="info" placeLab="place" stateNode="state" areaNode="areas" areaClickNode="touches" />
    <PageScene picture={`${image}/worldMap`} />
    <node name="areas">
      {REGIONS.map(([, at]) => (
        <node at={at} />
      ))}
    </node>
    <node name="touches">
      {REGIONS.map(([at]) => (
        <button name="region" size={[150, 130]} at={at} active={false} onClick={call(MeChaWorldMap, 'clickAreaCb')}>
          <Animation clips={[CALL]} playOnLoad />
          <Rays size={[190, 190]} color="#ff8a5a" />
          <sprite name="target" spriteFrame="theme/disc-red" size={[74, 74]} />
          <Outlined text="出击" fontSize={24} at={[0, 2]} />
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
      <Outlined name="leftTime" fontSize={18} at={[0, -54]} size={[236, 26]} />
    </node>
    <Toast size={[330, 40]} at={[0, 214]}>
      <Outlined text="怪兽来袭！点击出击前往讨伐" fontSize={20} />
    </Toast>
    {children}
  </node>
);
