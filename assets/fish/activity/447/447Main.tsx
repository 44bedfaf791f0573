/*
 * Lays out the event's main page: a large figure in the middle, lantern-shaped doors down both
 * sides and the party button below. The doors come from two tables that pair a caption, a picture
 * and a place with a handler call. Red dots are kept in a node of their own, and their places are
 * worked out from the left doors and the party button.
 */
import {
  BACKDROP_SIZE,
  buttonSizes,
  CloseButton,
  Icon,
  Outlined,
  RedDot,
  SignButton,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { LeadingFigure } from '@game/assets/widgets/parts/figure';
import { Activity447Main } from '@game/client/handle/layerScript/Activity/447/Activity447Main';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type HandlerCall, type Pair, Skeleton } from '@game/engine';
import { look } from './parts/look';

/**
 * What LanternDoor needs to draw a door; the click is a ready-made handler call, so the door
 * itself knows nothing of where it leads.
 */
interface Door {
  text: string;
  picture: string;
  at: Pair;
  onClick: HandlerCall;
}

/**
 * Used for the button and for its red dot, so that they move together.
 */
const PARTY_AT: Pair = [0, -252];

/** In the order of the main page's red points, the party coming between the third and the fourth. */
const LEFT: Door[] = [
  { text: '祝福签到', picture: `${look}/signIn`, at: [-420, 120], onClick: call(Activity447Main, 'onSign') },
  { text: '喂养神龙', picture: `${look}/pass`, at: [-474, -50], onClick: call(Activity447Main, 'onBattlePass') },
  { text: '新春任务', picture: `${look}/clipboard`, at: [-410, -220], onClick: call(Activity447Main, 'onTask') },
];
/**
 * These doors get no red dot. Moving one of them into LEFT would add a dot and push the party's
 * from dot3 to dot4.
 */
const RIGHT: Door[] = [
  { text: '新春礼包', picture: 'widgets/chest', at: [420, 76], onClick: call(Activity447Main, 'onGift') },
  { text: '祥龙排行', picture: 'theme/rank-1', at: [452, -110], onClick: call(Activity447Main, 'onRank') },
];

/**
 * The caption doubles as the button's name, so changing the wording also changes the name by which
 * the node can be found.
 */
const LanternDoor = ({ text, picture, at, onClick }: Door) => (
  <button name={text} spriteFrame={`${look}/door`} size={[170, 176]} at={at} onClick={onClick}>
    <Icon picture={picture} side={62} at={[0, 8]} />
    <Outlined text={text} fontSize={28} color="#ffe9a0" at={[0, -44]} />
  </button>
);

/**
 * Dots 0 to 2 sit 58 to the right of and 48 above the centres of the left doors, the first at
 * (-362, 168). The party's is dot3, at (124, -224), close to the right edge of a button 270 wide.
 * They come after the doors so as to lie over them, and all start hidden.
 */
export default (
  <node name="447Main">
    <DestroyUnLockPopViewList />
    <Activity447Main p_time="time" p_sk="picture" />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <LeadingFigure at={[0, -22]}>
        <node name="picture">
          <Skeleton />
        </node>
      </LeadingFigure>
      <Icon name="title" picture={`${look}/look/title`} size={[520, 110]} at={[-250, 258]} />
      <Toast size={[340, 40]} at={[200, 266]}>
        <Outlined name="time" fontSize={20} size={[316, 32]} />
      </Toast>
      {[...LEFT, ...RIGHT].map(door => (
        <LanternDoor {...door} />
      ))}
      <TextButton
        name="party"
        tone="gold"
        text="祥龙游园会"
        size={[270, buttonSizes.large[1]]}
        at={PARTY_AT}
        onClick={call(Activity447Main, 'onPlayer')}
      />
      <node name="rps">
        {[...LEFT.map(({ at: [x, y] }): Pair => [x + 58, y + 48]), [124, PARTY_AT[1] + 28] as const].map(
          (at, index) => (
            <RedDot name={`dot${index}`} at={at} active={false} />
          ),
        )}
      </node>
      <SignButton sign="help" at={[440, 272]} onClick={call(Activity447Main, 'onRule')} />
      <CloseButton at={[520, 272]} onClick={call(Activity447Main, 'onClose')} />
    </blocker>
  </node>
);
