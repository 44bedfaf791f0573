/*
 * Assembles the main screen of the activity: backdrop, card board, stage column, draw buttons and
 * side buttons. The main script gets its nodes by name and receives the clicks, while the board's
 * own script is given a card and a flying blessing as templates. Names passed to the scripts must
 * match the nodes further down, and later siblings are meant to lie over earlier ones.
 */
import {
  BACKDROP_SIZE,
  buttonSizes,
  CloseButton,
  Icon,
  IconButton,
  Outlined,
  SignButton,
  TextButton,
  Toast,
  type ToneName,
} from '@game/assets/theme';
import { ActivityWuFuMain, LotteryBtn } from '@game/client/handle/layerScript/Activity/324/ActivityWuFuMain';
import { ActivityWuFuMainContent } from '@game/client/handle/layerScript/Activity/324/ActivityWuFuMainContent';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type Children, MotionStreak, type Pair, Particles } from '@game/engine';
import { Figure } from '../../kit/parts/frames';
import { BoardCard } from '../parts/BoardCard';
import { look } from '../parts/look';
import { stageNames, Stages } from '../parts/stages';

/** The board counts its places from here. */
const BOARD_AT: Pair = [-335, -238];

interface BlessButtonProps {
  name: string;
  text: string;
  tone: ToneName;
  at: Pair;
  /**
   * Decides which draw the click asks for; it reaches onClickLottery as text, since the template
   * string turns the enum value into a string.
   */
  kind: LotteryBtn;
  /**
   * Extra marks laid over the caption and the cost.
   */
  children?: Children;
}

/**
 * The cost sits at x 56 and blessOne's free label at x 52, so the two share one spot and would
 * overlap if both were active. That label therefore starts inactive.
 */
const BlessButton = ({ name, text, tone, at, kind, children }: BlessButtonProps) => (
  <TextButton
    name={name}
    tone={tone}
    size={buttonSizes.large}
    at={at}
    onClick={call(ActivityWuFuMain, 'onClickLottery', `${kind}`)}
  >
    <Outlined text={text} fontSize={28} at={[-42, 4]} />
    <node name="cost" at={[56, 4]}>
      <Icon name="prop" side={44} at={[-12, 0]} />
      <Outlined name="count" fontSize={26} anchor={[0, 0.5]} at={[12, 0]} size={[40, 34]} />
    </node>
    {children}
  </TextButton>
);

/**
 * Template for the blessing that travels from the board: the streak and sparks come first so that
 * the sign is painted over its own trail. The sparks are a steady stream of 50, unlike the single
 * burst on a card.
 */
const flyingBlessing = (
  <node name="flyingBlessing">
    <MotionStreak spriteFrame="theme/glow" seconds={0.35} />
    <node name="sparks">
      <Particles
        spriteFrame="theme/sparkle"
        rate={50}
        life={[0.3, 0.6]}
        speed={[20, 70]}
        diameter={[14, 30]}
        additive
      />
    </node>
    <sprite spriteFrame={`${look}/board/sign`} />
  </node>
);

/**
 * Stages and board are both placed at BOARD_AT, so a position means the same in either: the first
 * stage at [579, 352] lands at [244, 114] on the screen, inside the column picture. Move them
 * together or blessings will miss their stages. The cover starts inactive; it spans x from -400 to
 * 440, enough to take input from the cards and the draw and end buttons, while the side buttons at
 * 508 and the close button at 520 stay outside it.
 */
export default (
  <node name="mainView">
    <ActivityWuFuMain
      p_timeLb="actTime"
      p_freeLotteryLb="freeTime"
      p_currentFuNumLb="found"
      p_bolckInputNode="cover"
      p_rightFuNodeAry={stageNames}
      p_lotteryBtnAry={['blessOne', 'blessAll']}
      s_content="board"
    />
    <DestroyUnLockPopViewList />
    <blocker name="bg1" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Figure look={look} at={[-456, -70]} scale={0.82} />
      <sprite name="ground" spriteFrame={`${look}/board/ground`} size={[510, 432]} at={[-80, 13]} />
      <sprite name="column" spriteFrame={`${look}/board/ground`} size={[236, 316]} at={[320, 24]} />
      <Outlined text="已集福字" fontSize={24} at={[292, 154]} />
      <Outlined name="found" text="0" fontSize={32} color="#ffe680" at={[366, 155]} />
      <Icon name="title" picture={`${look}/look/title`} size={[400, 86]} at={[-80, 272]} />
      <Toast size={[316, 38]} at={[346, 206]}>
        <Outlined name="actTime" fontSize={20} size={[296, 30]} />
      </Toast>
      <BlessButton name="blessOne" text="祈福" tone="go" at={[-204, -250]} kind={LotteryBtn.one}>
        <Outlined name="freeIcon" text="免费" fontSize={28} color="#ffe680" at={[52, 4]} active={false} />
      </BlessButton>
      <BlessButton name="blessAll" text="全开" tone="orange" at={[44, -250]} kind={LotteryBtn.all}>
        <sprite name="discount" spriteFrame={`${look}/board/ribbon`} at={[-82, 9]}>
          <Outlined name="lb" fontSize={18} at={[-9, 9]} />
        </sprite>
      </BlessButton>
      <Outlined name="freeTime" fontSize={18} at={[-204, -301]} active={false} />
      <TextButton
        name="endTurn"
        text="结束本轮"
        tone="gold"
        at={[320, -186]}
        onClick={call(ActivityWuFuMain, 'onClickEnd')}
      />
      <IconButton
        name="preview"
        icon={`${look}/board/gifts`}
        text="奖励预览"
        at={[508, 130]}
        onClick={call(ActivityWuFuMain, 'onClickLockAward')}
      />
      <IconButton
        name="history"
        icon={`${look}/look/token`}
        text="得奖记录"
        at={[508, 30]}
        onClick={call(ActivityWuFuMain, 'onClickAwardHistory')}
      />
      <SignButton sign="help" at={[508, -66]} onClick={call(ActivityWuFuMain, 'onClickRule')} />
      <node at={BOARD_AT}>
        <Stages />
      </node>
      <node name="board" at={BOARD_AT}>
        <ActivityWuFuMainContent p_card={<BoardCard />} p_fuPrticle={flyingBlessing} />
      </node>
      <blocker name="cover" size={[840, 640]} at={[20, -60]} active={false} />
      <CloseButton at={[520, 272]} onClick={call(ActivityWuFuMain, 'onClickClose')} />
    </blocker>
  </node>
);
