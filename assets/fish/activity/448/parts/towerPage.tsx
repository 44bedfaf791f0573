/*
 * Lays out the tower page, where flowers are thrown at eight prize cells and golden ones lead up a
 * floor. One script handles the throws and gets its nodes by name: cells, hero, floor labels,
 * awards and flower. It also gets pairs of pictures, a plain and a golden one, for the cells and
 * their plates. A curtain closes and opens over the scene.
 */
import { Outlined, Row, SignButton, Text, TextButton, Toast } from '@game/assets/theme';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { Activity448LotteryDgldk } from '@game/client/handle/layerScript/Activity/448/Activity448LotteryDgldk';
import { FigureRole } from '@game/client/util/Components/awards/FigureRole';
import { call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { PageHead, PageScene, Purse } from '../../kit/parts/frames';
import { look } from './look';

/** Two rows around the point at which ten draws aim. */
const CELLS = Array.from({ length: 8 }, (_, index): Pair => [-294 + (index % 4) * 100, index < 4 ? 78 : -24]);

/**
 * The halves stand at -190 and 190 at the first key, where two pictures 380 wide meet in the
 * middle. At the last key they are at 580, so their inner edges lie at 390, beyond the mask's half
 * width of 378.
 */
const OPEN: Clip = {
  name: 'animation1',
  seconds: 0.9,
  nodes: {
    left: {
      x: [
        [0.1, -190],
        [0.9, -580, ease.quadIn],
      ],
    },
    right: {
      x: [
        [0.1, 190],
        [0.9, 580, ease.quadIn],
      ],
    },
  },
};

/**
 * The halves rest outside the mask, so the curtain can't be seen until its clip moves them. The
 * right half is the same picture mirrored, which brings both gold borders to the middle.
 */
const Curtain = () => (
  <mask name="curtainFrame" size={[756, 418]} at={[0, -32]} radius={20}>
    <node name="curtain">
      <Skeleton clips={[OPEN]} />
      <sprite name="left" spriteFrame={`${look}/curtain`} at={[-580, 0]} />
      <sprite name="right" spriteFrame={`${look}/curtain`} scale={[-1, 1]} at={[580, 0]} />
    </node>
  </mask>
);

/**
 * Offers a paid lift by several floors. The current floor and the floors to gain are separate
 * labels between fixed words, so the script sets only the numbers; long ones would run into the
 * words beside them. Two cells are ready for the awards.
 */
const Lift = () => (
  <Row name="lift" look="chosen" size={[124, 300]} at={[308, 8]}>
    <Text text="云梯礼包" fontSize={22} at={[0, 126]} />
    <Text text="当前" fontSize={20} at={[-26, 96]} />
    <Text name="floorNumber" fontSize={22} at={[16, 96]} />
    <Text text="直升" fontSize={20} at={[-34, 68]} />
    <Text name="lifted" fontSize={26} color="#e0306a" at={[2, 68]} />
    <Text text="层" fontSize={20} at={[32, 68]} />
    <layout name="liftAwards" type="column" gap={4} at={[0, -22]}>
      <AwardCell name="award0" side={70} />
      <AwardCell name="award1" side={70} />
    </layout>
    <BuyButton icon="theme/ticket" size={[112, 46]} at={[0, -122]} />
  </Row>
);

/**
 * The order of the children matters. The flower comes after the cells and the hero so that it
 * passes over them, and the curtain comes last to cover the whole scene. The current floor is
 * shown twice, in "floor" and in "floorNumber" of the lift, so the script gets both labels.
 */
export const towerPage = (
  <node name="tower">
    <Activity448LotteryDgldk
      p_useNode="purse"
      p_oneCose="price"
      p_clearAward="clearAwards"
      p_leveUpFloorAward="liftAwards"
      p_currentFloorLb="floor"
      p_currentFloorLb1="floorNumber"
      p_upFloorLb="lifted"
      p_awardNode="cells"
      p_spfAry={['theme/cell', `${look}/liftCell`]}
      p_guanziSpfAry={[`${look}/plate`, `${look}/liftPlate`]}
      p_buyBtn="buyBtn"
      p_hua="flower"
      p_hero="hero"
      p_lianzi={['cells', 'hero', 'lift']}
      p_lianziSk="curtain"
    />
    <PageScene picture={`${look}/terrace`} />
    <PageHead look={look} text="掷花登楼，落在金色云梯即可登楼">
      <Purse at={[256, 2]} />
      <SignButton sign="plus" side={38} at={[346, 2]} onClick={call(Activity448LotteryDgldk, 'onAdd')} />
    </PageHead>
    <node name="cells">
      {CELLS.map((place, index) => (
        <sprite name={`cell${index}`} spriteFrame={`${look}/plate`} at={place}>
          <AwardCell side={72} />
          <sprite name="select" spriteFrame="widgets/highlight" size={[108, 108]} opacity={0} />
        </sprite>
      ))}
    </node>
    <sprite name="hero">
      <FigureRole />
    </sprite>
    <Toast size={[130, 40]} at={[164, 120]}>
      <Outlined name="floor" fontSize={24} />
    </Toast>
    <Lift />
    <Toast size={[400, 68]} at={[-144, -118]}>
      <Outlined text="登楼奖励" fontSize={22} at={[-130, 0]} />
      <AwardRow name="clearAwards" count={3} side={58} at={[50, 0]} />
    </Toast>
    <Purse name="price" width={110} at={[-284, -196]} />
    <TextButton name="one" text="掷一次" at={[-110, -196]} onClick={call(Activity448LotteryDgldk, 'onOne')} />
    <TextButton name="all" tone="gold" text="掷十次" at={[80, -196]} onClick={call(Activity448LotteryDgldk, 'onAll')} />
    <sprite name="flower" spriteFrame={`${look}/flower`} active={false} />
    <Curtain />
  </node>
);
