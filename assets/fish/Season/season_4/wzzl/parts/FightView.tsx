/*
 * Lays out the fight screen, with both armies, the portrait of the striking hero, three reels and
 * the buttons to turn or skip. Season4Challenge gets the names of these nodes and the HeroCell
 * templates for both rows, while Strikes holds the templates for damage numbers and bursts.
 * Presses go back to Season4Challenge, and the opening title stays inactive until it is wanted.
 */
import { WIDE_PAGE } from '@game/assets/fish/Season/public/parts/WideHub';
import { colors, Icon, Outlined, TextButton } from '@game/assets/theme';
import { Reel } from '@game/assets/widgets/parts/motion';
import { Strikes } from '@game/client/handle/Season/battle/Strikes';
import { Season4Challenge } from '@game/client/handle/Season/season_4/Season4Challenge';
import { Season4Config } from '@game/client/handle/Season/season_4/Season4Data';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { call, type Clip, ease, type NodeProps, Skeleton } from '@game/engine';
import { Burst } from '../../../battle/parts/Burst';
import { HeroCell } from '../../parts/HeroCell';
import { look, res } from '../../parts/look';

const SIDE = 84;
/**
 * The armies stand this far above and below the reels, which are centred on y 0; one value keeps
 * the two rows symmetrical.
 */
const ROW_Y = 188;

/**
 * The title drops in from 2.6 times its size within 0.35 seconds, holds until 1.1, then swells to
 * 1.5 while it fades out. The key battle must match the sprite's name under the begin node. That
 * sprite also starts at opacity 0, like the first keyframe, so it can't flash at full size before
 * the clip runs.
 */
const BEGIN: Clip = {
  name: 'animation',
  seconds: 1.4,
  events: [[0.1, 'playEffect', `${res}/begin`]],
  nodes: {
    battle: {
      scale: [
        [0, 2.6],
        [0.35, 1, ease.backOut],
        [1.1, 1],
        [1.4, 1.5],
      ],
      opacity: [
        [0, 0],
        [0.2, 255],
        [1.1, 255],
        [1.4, 0],
      ],
    },
  },
};

/**
 * The reel has one cell for each value of Season4Config.Slot, in the order of that object. The
 * value is both the cell's name and the name of its picture, so a new symbol also needs a picture
 * under res. Icons fill 0.88 of the 84 unit cell, about 74, which leaves a rim between neighbours.
 */
const SymbolReel = () => (
  <Reel side={SIDE} spin={{ turn_lap_n: 2 }}>
    {Object.values(Season4Config.Slot).map(symbol => (
      <node name={symbol} size={[SIDE, SIDE]}>
        <Icon picture={`${res}/${symbol}`} side={SIDE * 0.88} />
      </node>
    ))}
  </Reel>
);

/** The enemy above, the player's heroes below, and between them the reels. */
export const FightView = (props: NodeProps) => (
  <blocker name="fight" size={WIDE_PAGE} {...props}>
    <Season4Challenge
      enemyList="enemies"
      myList="own"
      curHero="portrait"
      baojiLabel="critical"
      heroPre={<HeroCell />}
      enemyPre={<HeroCell />}
      zhuanPan="reels"
      btnZhuanDong="turn"
      autoZhuanDong="countDown"
      startNode="begin"
    />
    <layout name="enemies" gap={28} at={[0, ROW_Y]} />
    <layout name="own" gap={28} at={[0, -ROW_Y]} />
    <node name="striker" at={[-372, 0]}>
      <sprite spriteFrame="theme/disc-gold" size={[146, 146]} />
      <Icon picture={`${look}/look/token`} side={120} />
      <mask size={[120, 120]} shape="ellipse">
        <sprite name="portrait" sizeMode="custom" size={[120, 130]} />
      </mask>
    </node>
    <Outlined name="critical" fontSize={44} color="#ffe14a" outline="#8a1410" at={[-232, 0]} />
    <layout name="reels" gap={10}>
      <SymbolReel />
      <SymbolReel />
      <SymbolReel />
    </layout>
    <TextButton
      name="turn"
      text="转动"
      tone="gold"
      autoGrey
      size={[150, 64]}
      at={[250, 12]}
      onClick={call(Season4Challenge, 'clickZhuandongCb')}
    />
    <Outlined name="countDown" fontSize={20} color={colors.foam} at={[250, -40]} />
    <TextButton
      text="跳过"
      tone="blue"
      size={[110, 56]}
      at={[404, 12]}
      onClick={call(Season4Challenge, 'onClickPassFightCb')}
    />
    <node name="strikes">
      <Strikes hpPre={<Outlined fontSize={46} color="#ff5a4a" outline="#ffffff" />} fightEff={<Burst />} />
    </node>
    <node name="begin" active={false}>
      <Skeleton clips={[BEGIN]} />
      <ClipSound />
      <sprite name="battle" spriteFrame={`${res}/battle`} opacity={0} />
    </node>
  </blocker>
);
