/*
 * Lays out the sign-in by days: a sideways list of day cards, a choice of blessing, and a strip of
 * sky for blessings passing by. Activity447Sign receives node names, two templates (a passing line
 * and an option) and lists of pictures and fonts, from which it can dress the nodes. The list gets
 * its cards through ListPage's listCall, while the buttons go straight to Activity447Sign.
 */
import {
  BACKDROP_SIZE,
  buttonSizes,
  CloseButton,
  colors,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Pill,
  Text,
  TextButton,
} from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity447Sign } from '@game/client/handle/layerScript/Activity/447/Activity447Sign';
import { ListPage } from '@game/client/handle/layerScript/Activity/kit/ListPage';
import { call, type Pair, Sprite } from '@game/engine';
import { look } from './parts/look';

/**
 * Lower than the list's 250, which leaves 12 above and below a centred card.
 */
const CARD: Pair = [146, 226];
/**
 * The size of one option. The button showing the chosen blessing and the panel of options are both
 * 30 wider, 390, so they match in width.
 */
const CHOICE: Pair = [360, 52];
/** By the state of a day: to come, to be claimed, claimed. */
const STATES = ['toCome', 'due', 'done'];

/**
 * The pictures given here are only what a card starts with: it mixes the "done" ground with the
 * "due" badge until the script sets both from the lists made of STATES. "day" has no text of its
 * own, and there is room for two awards, one above the other.
 */
const DayCard = () => (
  <node name="dayCard" size={CARD}>
    <sprite name="bg" spriteFrame={`${look}/day/done`}>
      <Glow name="getLight" color="#ffe070" size={[190, 250]} />
      <sprite name="dayBg" spriteFrame={`${look}/day/dueBadge`} at={[0, 78]} />
      <Outlined name="day" fontSize={34} at={[0, 80]} />
      <layout name="useNode" type="column" gap={4} at={[0, -12]}>
        <AwardCell name="award0" side={64} />
        <AwardCell name="award1" side={64} />
      </layout>
      <Icon name="ylq" picture="theme/tick" side={60} at={[36, -76]} />
      <Text name="wwc" text="未到" fontSize={20} color={colors.faded} at={[0, -94]} />
    </sprite>
  </node>
);

/** A blessing on its way across the sky. */
const BlessingLine = () => (
  <layout name="line" padding={[18, 6]} anchor={LEFT}>
    <Sprite spriteFrame={`${look}/line0`} sizeMode="custom" />
    <Text name="lb" fontSize={24} />
  </layout>
);

/**
 * A template without a text of its own, handed over as p_blessingItemNode. Each copy calls the
 * same onSelectBlessing and passes no argument here.
 */
const BlessingOption = () => (
  <button name="option" spriteFrame="theme/row" size={CHOICE} onClick={call(Activity447Sign, 'onSelectBlessing')}>
    <Text name="lb" fontSize={22} />
  </button>
);

/**
 * The picture lists follow the order of STATES, and art.ts paints "toCome" and "toComeBadge" under
 * the same words, so a state must be renamed in both. The panel "choices" starts hidden and ends
 * at y -206, just above the chosen button, whose top is at -211; moving one means moving the
 * other.
 */
export default (
  <node name="447Sign">
    <Activity447Sign
      p_list="list"
      p_myUseLb="tickets/value"
      p_pmdNode="sky"
      p_pmdPre={<BlessingLine />}
      p_blessingNode="choices"
      p_upNode="arrow"
      p_blessingLb="blessing"
      p_blessingItemNode={<BlessingOption />}
      p_itemBgArySpf={STATES.map(state => `${look}/day/${state}`)}
      p_itemDayBgArySpf={STATES.map(state => `${look}/day/${state}Badge`)}
      p_itemDayFontAry={['font/silver', 'font/gold', 'font/white']}
      p_itemAwardLbFontAry={['font/silver', 'font/white']}
      p_pmdBgAray={[`${look}/line0`, `${look}/line1`]}
    />
    <blocker name="ground" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <Icon name="title" picture={`${look}/blessings`} size={[420, 90]} at={[-330, 262]} />
    <Pill name="tickets" icon="theme/ticket" width={190} at={[330, 272]} onAdd={call(Activity447Sign, 'onMore')} />
    <node name="sky" at={[0, 146]} />
    <list
      name="list"
      direction="horizontal"
      size={[1090, 250]}
      at={[0, -48]}
      gap={10}
      padding={4}
      lackCenter
      row={<DayCard />}
      render={call(ListPage<unknown, unknown>, 'listCall')}
    />
    <button
      name="chosen"
      spriteFrame={`${look}/look/band`}
      size={[CHOICE[0] + 30, 66]}
      at={[-120, -244]}
      onClick={call(Activity447Sign, 'onUp')}
    >
      <Outlined name="blessing" fontSize={24} at={[-16, 2]} />
      <Icon name="arrow" picture={`${look}/arrow`} side={30} at={[164, 2]} />
    </button>
    <TextButton
      name="sign"
      text="祝福签到"
      size={buttonSizes.large}
      at={[220, -244]}
      onClick={call(Activity447Sign, 'onSing')}
    />
    <sprite name="choices" spriteFrame="theme/paper" size={[CHOICE[0] + 30, 300]} at={[-120, -56]} active={false}>
      <layout name="options" type="column" gap={4} />
    </sprite>
    <CloseButton at={[520, 272]} onClick={call(Activity447Sign, 'onClose')} />
  </node>
);
