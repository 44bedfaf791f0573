/*
 * Lays out the event's main screen as one tree of nodes and ties it to three scripts. Main takes
 * the prize pools, the time and the limit; Board takes the pegs and the ball; BallPanel takes the
 * launchers, the buckets, the ball kinds and the buying drawer. The scripts are given node names
 * as strings, and clicks go back to them through call. Heights here grow upwards, the reverse of
 * the drawings, and later siblings lie over earlier ones.
 */
import {
  BACKDROP_SIZE,
  CloseButton,
  colors,
  Digits,
  Glow,
  Icon,
  Outlined,
  SignButton,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { PriceLine } from '@game/assets/widgets/parts/buy';
import { Activity_340Main as Main } from '@game/client/handle/layerScript/Activity/340/Activity_340Main';
import { Activity_340Panel as BallPanel } from '@game/client/handle/layerScript/Activity/340/Activity_340Panel';
import { Activity_340Pioint as Board } from '@game/client/handle/layerScript/Activity/340/Activity_340Pioint';
import { Animation, call, type Clip, type Pair, Skeleton, Sprite } from '@game/engine';
import { Figure } from '../../kit/parts/frames';
import { BOARD_SIZE, look } from '../parts/look';
import { AwardPeg, Peg, PrizeMarker } from '../parts/pegs';

/**
 * Sets the order of the buttons, the offers and the picture lists alike, with gold first.
 */
const KINDS = ['gold', 'silver', 'copper'] as const;
/**
 * Method names of BallPanel, used as they stand, so the spelling has to match the script and not
 * the kind.
 */
const CHOOSE = { gold: 'glodBallClick', silver: 'silverBallClick', copper: 'copperBallClick' } as const;
/**
 * The same kind of table for the buy buttons of the drawer.
 */
const BUY = { gold: 'glodBuyClick', silver: 'silverBuyClick', copper: 'copperBuyClick' } as const;
/**
 * For 'ball' this gives the paths of ball_gold, ball_silver and ball_copper, in that order. The
 * board script gets the list reversed, copper first, while the panel's two lists keep gold first.
 */
const picturesOf = (part: string) => KINDS.map(kind => `${look}/${part}_${kind}`);

/** The pegs are placed on a board of their own measure. */
const BOARD = { scale: 1.2, at: [-6, -42] as Pair };
/** It bounces on the pegs, and not on their middles. */
const [BALL, BALL_Y] = [46, 12];
/**
 * In the measure of the board node, before its scale of 1.2. A bag of 72 at 0.82 is about 59 wide,
 * so neighbours stay about 4 apart.
 */
const BUCKET_PITCH = 63;
/**
 * Eleven buckets run from -305 to 325. With the board's scale and shift that is -372 to 384 on the
 * screen, inside the 442 on either side of the board picture.
 */
const FIRST_BUCKET_X = -305;
/**
 * On the screen this is -202 * 1.2 - 42 = -284.4, a little above the board's lower edge at -313.
 * The landing light starts at the same height.
 */
const BUCKET_Y = -202;

/** The launchers stand above the first row of pegs, and count in a measure that is wider by a third. */
const LAUNCHERS = { scale: 0.916, at: [3.7, 51] as Pair };
/**
 * The spacing looks uneven, but the scale and shift of the launchers node even it out: -169 *
 * 0.916 + 3.7 is about -151, and 161 gives about 151. Change these together with LAUNCHERS.
 */
const LAUNCHER_X = [-169, -86, -3, 77, 161];
/**
 * It comes to about 185 on the screen. The board's upper edge is at 169, so the launchers of about
 * 73 in height straddle it.
 */
const LAUNCHER_Y = 146;

/**
 * Distance from the middle to the left and right borders that the two side masks are set against.
 */
const EDGE = 568;
/**
 * Leaves 8 on each side of a kind button, which is 108 wide.
 */
const SIDE_WIDTH = 124;
/**
 * Width and height of the panel of offers, without its handle.
 */
const DRAWER: Pair = [188, 480];
/**
 * Added to the panel's width for the right-hand mask: 188 + 58 = 246. The inner node is moved
 * right by half of it, 29, so the panel fills the mask from -65 to 123 and the handle fills the
 * rest from -123 to -65.
 */
const HANDLE_WIDTH = 58;

/**
 * The key is the name of the tiger sprite inside a launcher button, so the two must agree. The
 * scale starts and ends at 0.9, the sprite's own scale, so no jump is seen.
 */
const ROAR: Clip = { name: 'roar', seconds: 0.4, nodes: { hutou_jin: { scale: [0.9, 1.2, 0.9], y: [0, 8, 0] } } };
/**
 * The light grows while it fades and ends at opacity 0. One such light serves the five launchers.
 */
const FLASH: Clip = { name: 'flash', seconds: 0.5, nodes: { '.': { scale: [0.3, 1.3, 1.6], opacity: [255, 220, 0] } } };
/**
 * A full turn per round, so the loop has no visible seam.
 */
const ROLL: Clip = { name: 'roll', seconds: 1.5, loop: true, nodes: { '.': { angle: [0, -360] } } };
/** A bucket takes the weight of a ball. */
const CATCH: Clip = {
  name: 'catch',
  seconds: 0.5,
  nodes: { sp: { scaleX: [0.82, 1.02, 0.76, 0.82], scaleY: [0.82, 0.6, 0.94, 0.82] } },
};
/**
 * Played on the landing light, whose children must be named light and rays. Both end fully
 * transparent, so nothing is left over the bucket.
 */
const BURST: Clip = {
  name: 'penfa',
  seconds: 0.9,
  nodes: {
    light: { scale: [0.2, 1.2, 1.5], opacity: [255, 255, 0] },
    rays: { angle: [0, 90], opacity: [255, 255, 0] },
  },
};

/**
 * One prize pool at the top of the screen. The title picture spans 10 to 46 above the middle of a
 * plate that ends at 31, so it stands out over the upper rim.
 */
const Pool = ({
  name,
  title,
  tone,
  x,
}: {
  /**
   * The node name that Main is given for the score: small, big or bigbig.
   */
  name: string;
  /**
   * Name of a picture in the texture folder, where the lettering is already drawn in.
   */
  title: string;
  tone: 'blue' | 'gold' | 'silver';
  x: number;
}) => (
  <node at={[x, 268]}>
    <sprite spriteFrame={`${look}/drawer`} size={[196, 62]} />
    <Icon picture={`${look}/texture/${title}`} size={[112, 36]} at={[0, 28]} />
    <Digits name={name} tone={tone} fontSize={28} at={[0, -8]} />
  </node>
);

/**
 * The label is named after the kind, goldHeld for one, and BallPanel is given those names. The
 * chosen mark is made once, in the gold button, so gold is the kind marked at the start. The
 * negative zIndex values put the plate lowest, then the mark, then the ball.
 */
const KindButton = ({ kind, y }: { kind: (typeof KINDS)[number]; y: number }) => (
  <button name={`${kind}Kind`} size={[108, 112]} at={[0, y]} onClick={call(BallPanel, CHOOSE[kind])}>
    <sprite spriteFrame={`${look}/drawer`} size={[108, 112]} zIndex={-2} />
    <Icon picture={`${look}/ball_${kind}`} side={70} at={[0, 12]} />
    <Outlined name={`${kind}Held`} text="0" fontSize={24} at={[0, -38]} />
    {kind === 'gold' && <sprite name="chosen" spriteFrame="widgets/highlight" size={[126, 130]} zIndex={-1} />}
  </button>
);

/**
 * Its Gain and Buy names have to match the ones passed to BallPanel. An offer is about 118 high,
 * so steps of 150 fit three of them into the panel's 480.
 */
const Offer = ({ kind, y }: { kind: (typeof KINDS)[number]; y: number }) => (
  <node at={[0, y]}>
    <Icon picture={`${look}/ball_${kind}`} side={62} at={[-48, 26]} />
    <Outlined name={`${kind}Gain`} fontSize={22} size={[104, 30]} at={[36, 26]} />
    <TextButton name={`${kind}Buy`} size={[150, 54]} at={[0, -34]} onClick={call(BallPanel, BUY[kind])}>
      <PriceLine tone="go" icon="theme/ticket" text="" height={54} />
    </TextButton>
  </node>
);

/**
 * A node renamed in the tree must also be renamed in the script props at the top. Launchers count
 * from 0, and ltClick gets that index as a string, but buckets count from 1 to 11. The side masks
 * cut off what is moved past their bounds, which is how the kinds and the drawer can slide out of
 * sight. The shade comes before the drawer, so the drawer stays in front of it; the help and close
 * buttons come after the input blocker and lie over it.
 */
export default (
  <node name="act340">
    <Main
      p_bigBigscore="bigbig"
      p_bigScore="big"
      p_smallScore="small"
      p_timeLb="time"
      p_dayLimitLb="limit"
      p_blockInput="blockInput"
    />
    <Board
      p_pointPrefab={<Peg />}
      p_pointNode="points"
      p_ballNode="ball"
      p_ballSp="luck"
      p_ballSpfAry={[`${look}/pegLit`, `${look}/peg`, `${look}/awardPeg`]}
      p_donwBallSpfAry={picturesOf('ball').toReversed()}
      p_awardPointPre={<AwardPeg />}
      p_awardPropPre={<PrizeMarker />}
    />
    <BallPanel
      p_panelNode="drawer"
      p_panelBg="offers"
      p_panelMask="shade"
      p_panelOpBtn="handle"
      p_panelOpSpfAry={['theme/left', 'theme/right']}
      p_goldUseLb="goldHeld"
      p_silverUseLb="silverHeld"
      p_copperUseLb="copperHeld"
      p_goldBuyLb="goldGain"
      p_silverBuyLb="silverGain"
      p_copperBuyLb="copperGain"
      p_goldBtn="goldBuy"
      p_silverBtn="silverBuy"
      p_copperBtn="copperBuy"
      p_ltNode={LAUNCHER_X.map((_, index) => `launcher${index}`)}
      p_ltSpfAry={picturesOf('collar')}
      p_ltGSpfAry={picturesOf('tiger')}
      p_boxSp="buckets"
      p_boxSpf={[`${look}/bag`, `${look}/chest1`, `${look}/chest2`, `${look}/chest3`]}
      p_leftHideNode="kinds"
      p_rightHideNode="drawer"
      p_ltLightNode="launchLight"
      p_boxLightNode="landingLight"
      p_selectNode="chosen"
    />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <Icon picture={`${look}/look/title`} size={[300, 84]} at={[-410, 276]} />
    <Outlined name="time" fontSize={18} at={[-410, 226]} />
    <Figure look={look} at={[512, -206]} scale={0.4} />
    <Pool name="small" title="wfxyjz" tone="blue" x={-128} />
    <Pool name="bigbig" title="wfdjz" tone="gold" x={80} />
    <Pool name="big" title="wfzjz" tone="silver" x={288} />

    <sprite name="board" spriteFrame={`${look}/board`} size={BOARD_SIZE} at={[0, -72]} />
    <Outlined text="点一只老虎" fontSize={22} color={colors.gold} at={[-340, 120]} />
    <Outlined text="让它吐球" fontSize={22} color={colors.gold} at={[-340, 90]} />
    <node name="field" {...BOARD}>
      <node name="points" />
      <node name="ball" active={false}>
        <Glow size={[120, 120]} color="#fff6c0" at={[0, BALL_Y]} />
        <sprite name="luck" size={[BALL, BALL]} at={[0, BALL_Y]}>
          <Sprite sizeMode="custom" />
          <Animation clips={[ROLL]} playOnLoad />
        </sprite>
      </node>
      <node name="buckets">
        {Array.from({ length: 11 }, (_, index) => (
          <node name={`bucket${index + 1}`} at={[FIRST_BUCKET_X + index * BUCKET_PITCH, BUCKET_Y]}>
            <Animation clips={[CATCH]} />
            <sprite name="sp" spriteFrame={`${look}/bag`} scale={0.82} />
            <Outlined name="count" fontSize={18} size={[54, 24]} at={[0, -5]} />
          </node>
        ))}
      </node>
      <node name="landingLight" at={[0, BUCKET_Y]} active={false}>
        <Skeleton clips={[BURST]} />
        <sprite name="rays" spriteFrame="theme/rays" size={[120, 120]} />
        <sprite name="light" spriteFrame="theme/glow" color="#ffd84a" size={[130, 130]} />
      </node>
    </node>
    <node name="launchers" {...LAUNCHERS}>
      {LAUNCHER_X.map((x, index) => (
        <button
          name={`launcher${index}`}
          size={[80, 80]}
          at={[x, LAUNCHER_Y]}
          spriteFrame={`${look}/collar_gold`}
          onClick={call(BallPanel, 'ltClick', `${index}`)}
        >
          <Animation clips={[ROAR]} />
          <sprite name="hutou_jin" spriteFrame={`${look}/tiger_gold`} scale={0.9} />
        </button>
      ))}
      <sprite name="launchLight" spriteFrame="theme/glow" color="#ffe680" size={[150, 150]} active={false}>
        <Animation clips={[FLASH]} />
      </sprite>
    </node>

    <mask size={[SIDE_WIDTH, 560]} at={[SIDE_WIDTH / 2 - EDGE, -40]}>
      <node name="kinds">
        {KINDS.map((kind, index) => (
          <KindButton kind={kind} y={150 - index * 130} />
        ))}
      </node>
    </mask>
    <Toast size={[122, 38]} at={[SIDE_WIDTH / 2 - EDGE, -290]}>
      <Outlined text="每日" fontSize={18} at={[-24, 0]} />
      <Outlined name="limit" fontSize={18} at={[22, 0]} />
    </Toast>

    <button
      name="shade"
      size={BACKDROP_SIZE}
      dips={false}
      silent
      active={false}
      onClick={call(BallPanel, 'onClickZheZhao')}
    >
      <sprite spriteFrame="theme/white" color="#000000" opacity={110} size={BACKDROP_SIZE} />
    </button>
    <mask size={[DRAWER[0] + HANDLE_WIDTH, 560]} at={[EDGE - (DRAWER[0] + HANDLE_WIDTH) / 2, -40]}>
      <node at={[HANDLE_WIDTH / 2, 0]}>
        <node name="drawer">
          <button
            size={[HANDLE_WIDTH, 130]}
            at={[-(DRAWER[0] + HANDLE_WIDTH) / 2, 0]}
            spriteFrame={`${look}/drawer`}
            onClick={call(BallPanel, 'opPanelClick')}
          >
            <Icon name="handle" picture="theme/left" side={42} at={[0, 30]} />
            <Outlined text={'购\n球'} fontSize={22} lineHeight={26} at={[0, -26]} />
          </button>
          <node name="offers">
            <sprite spriteFrame={`${look}/drawer`} size={DRAWER} />
            {KINDS.map((kind, index) => (
              <Offer kind={kind} y={150 - index * 150} />
            ))}
          </node>
        </node>
      </node>
    </mask>

    <blocker name="blockInput" size={BACKDROP_SIZE} active={false} />
    <SignButton sign="help" at={[448, 284]} onClick={call(Main, 'onClickRule')} />
    <CloseButton at={[526, 284]} onClick={call(Main, 'onCloseClick')} />
  </node>
);
