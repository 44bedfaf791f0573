/*
 * Lays out the event's main page: three large cards, a row of six round buttons and a title bar
 * with the event's time. Every click goes to a method of one script class, named here as text. Red
 * dots sit on the cards and on most of the buttons, and each is tied to its flag by nothing but
 * its node name. The backdrop comes before the visible parts so that they paint over it.
 */
import {
  BACKDROP_SIZE,
  CloseButton,
  Glow,
  Icon,
  IconButton,
  Outlined,
  RedDot,
  SignButton,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { Activity431Main } from '@game/client/handle/layerScript/Activity/431/Activity431Main';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type Children, type HandlerCall } from '@game/engine';
import { Cricket } from './parts/cricket';
import { look } from './parts/look';

/** It shines by the flag of that number on the main page. */
const Dot = ({ flag, at }: { flag: number; at: [number, number] }) => (
  <RedDot name={`ACT_431:rp${flag}`} at={at}>
    <RedPointScript />
  </RedDot>
);

interface CardProps {
  text: string;
  hint: string;
  x: number;
  /**
   * Becomes part of the dot's name, so flag 2 gives ACT_431:rp2. The number must be the one the
   * red point data uses, and it does not follow the order of the cards.
   */
  flag: number;
  onClick: HandlerCall;
  /**
   * Drawn above the glow but below the two texts, so a tall picture cannot cover the card's title.
   */
  children: Children;
}

/**
 * The three cards share one node name, so it is the handler that tells them apart. At a width of
 * 236 and a distance of 260 between centres they leave a gap of 24.
 */
const Card = ({ text, hint, x, flag, onClick, children }: CardProps) => (
  <button name="card" spriteFrame={`${look}/look/frame`} size={[236, 300]} at={[x, 46]} onClick={onClick}>
    <Glow size={[230, 230]} at={[0, 40]} />
    {children}
    <Outlined text={text} fontSize={32} color="#ffe680" at={[0, -60]} />
    <Outlined text={hint} fontSize={20} at={[0, -98]} />
    <Dot flag={flag} at={[98, 130]} />
  </button>
);

/**
 * Each row gives a name, a label, a flag and a handler. The name does double duty as the node's
 * name and as the picture's name in the event's folder, so renaming a button means renaming its
 * art too. The constant assertion keeps each row a fixed tuple; without it the four parts would
 * lose their separate types when unpacked.
 */
const BUTTONS = [
  ['task', '任务', 3, call(Activity431Main, 'onTask')],
  ['sign', '签到', 4, call(Activity431Main, 'onSign')],
  ['book', '促织宝典', 5, call(Activity431Main, 'onBattlePass')],
  ['shop', '兑换', 6, call(Activity431Main, 'onExchange')],
  ['gift', '礼包', 7, call(Activity431Main, 'onGift')],
  ['rank', '排行榜', 7, call(Activity431Main, 'onRank')],
] as const;

/**
 * The match card has an empty hint because its challenge button takes that spot, at y -106 against
 * -98. That button has a handler of its own, apart from the card's. The lower buttons stand 132
 * apart, from -200 to 460, and the rank button is drawn without a dot.
 */
export default (
  <node name="431Main">
    <DestroyUnLockPopViewList />
    <Activity431Main p_lb="actTime" p_heroNode="hero" />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <Icon name="title" picture={`${look}/look/title`} size={[500, 110]} at={[-290, 250]} />
    <node name="hero" at={[-420, -50]} />
    <Toast size={[300, 40]} at={[230, 262]}>
      <Outlined name="actTime" fontSize={20} size={[280, 32]} />
    </Toast>
    <Card text="我的蟋蟀" hint="捕捉 · 培养" x={-140} flag={0} onClick={call(Activity431Main, 'onHero')}>
      <Cricket skin="1p_hong" scale={0.95} at={[0, 46]} />
    </Card>
    <Card text="试炼塔" hint="三虫出战，步步登高" x={120} flag={2} onClick={call(Activity431Main, 'onTrials')}>
      <Icon picture={`${look}/pagoda`} side={190} at={[0, 44]} />
    </Card>
    <Card text="促织大赛" hint="" x={380} flag={1} onClick={call(Activity431Main, 'onMatch')}>
      <Icon picture={`${look}/cup`} side={180} at={[0, 44]} />
      <TextButton
        name="challenge"
        text="去挑战"
        size={[150, 40]}
        at={[0, -106]}
        onClick={call(Activity431Main, 'onChallenge')}
      />
    </Card>
    {BUTTONS.map(([name, text, flag, onClick], index) => (
      <IconButton
        name={name}
        icon={`${look}/${name}`}
        text={text}
        side={88}
        fontSize={22}
        at={[-200 + index * 132, -210]}
        onClick={onClick}
      >
        {name !== 'rank' && <Dot flag={flag} at={[36, 44]} />}
      </IconButton>
    ))}
    <SignButton sign="help" at={[428, 262]} onClick={call(Activity431Main, 'onClickRule')} />
    <CloseButton at={[512, 262]} onClick={call(Activity431Main, 'onClose')} />
  </node>
);
