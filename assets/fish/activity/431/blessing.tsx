/*
 * Lays out the page on which a player picks one of two fighters and stakes blessings on it.
 * Touching a fighter's panel passes its side to onSelect of Activity431Blessing; the slider, the
 * two purses beside it and the bless button make up the lower half. That component gets the
 * panels, marks and purses by node name, while a separate component on each panel takes the
 * fighter's name and team.
 */
import { colors, LEFT, Outlined, Row, SignButton, Text, TextButton, Title, Toast } from '@game/assets/theme';
import { CountSlider } from '@game/assets/widgets/parts/choices';
import { Activity431BlessedFighter } from '@game/client/handle/layerScript/Activity/431/Activity431BlessedFighter';
import { Activity431Blessing } from '@game/client/handle/layerScript/Activity/431/Activity431Blessing';
import { call } from '@game/engine';
import { Purse } from '../kit/parts/frames';
import { HeroCell } from './parts/cricket';
import { Garden, Sheet } from './parts/frames';

/**
 * These names occur under both panels, so a hero must be looked up from its own fighter, not from
 * the page. The middle one stands at x 0, the others 162 to either side.
 */
const TEAM = ['hero0', 'hero1', 'hero2'];
/**
 * The chosen mark is 20 larger both ways, 526 by 350, so a rim of 10 shows around the panel.
 * Panels centred at -274 and 274 leave a gap of 42 between them.
 */
const PANEL = [506, 330] as const;

/**
 * Node name and caption, set in two columns: index 3 is odd, so it goes to x 122, and floor(3 / 2)
 * puts it one row down, at y -124.
 */
const FIGURES = [
  ['power', '战力'],
  ['blessing', '总祝福'],
  ['myBlessing', '我的祝福'],
  ['odds', '返还倍数'],
];

/** A fighter. A touch chooses that side. */
const Fighter = ({ side }: { side: 0 | 1 }) => (
  <button
    name={`fighter${side}`}
    size={PANEL}
    at={[side === 0 ? -274 : 274, 66]}
    dips={false}
    onClick={call(Activity431Blessing, 'onSelect', `${side}`)}
  >
    <Activity431BlessedFighter nick="name" team={TEAM} />
    <Sheet size={PANEL} at={[0, 0]} />
    <sprite name={`mark${side}`} spriteFrame="theme/chosen" size={[PANEL[0] + 20, PANEL[1] + 20]} />
    <Text name="name" fontSize={30} size={[460, 40]} at={[0, 132]} />
    {TEAM.map((name, index) => (
      <HeroCell name={name} figure={0.6} scale={0.92} at={[(index - 1) * 162, 26]} />
    ))}
    {FIGURES.map(([name, text], index) => (
      <Row size={[238, 42]} at={[index % 2 ? 122 : -122, -78 - Math.floor(index / 2) * 46]}>
        <Text text={text} fontSize={20} color={colors.faded} anchor={LEFT} at={[-106, 0]} />
        <Text name={name} fontSize={24} size={[110, 32]} at={[54, 0]} />
      </Row>
    ))}
  </button>
);

/**
 * The buttons bless and cover share one place and size. The grey one comes later and so lies on
 * top: while it is active, a touch reaches onOpBtn and not onBlessing. The order in panels and
 * marks must follow the sides, as onSelect is given '0' or '1', a string.
 */
export default (
  <node name="blessingView">
    <Activity431Blessing
      panels={['fighter0', 'fighter1']}
      marks={['mark0', 'mark1']}
      p_slide="countSlider"
      p_useNode="held"
      p_blessingNumNode="chosen"
      p_yjGetNode="gain"
      p_banBtn="cover"
      p_time="time"
    />
    <Garden title="祝福" onClose={call(Activity431Blessing, 'onClose')}>
      <Purse name="held" width={170} at={[254, 284]} />
      <SignButton sign="plus" side={44} at={[344, 284]} onClick={call(Activity431Blessing, 'onAdd')} />
      <Toast size={[380, 42]} at={[-100, 284]}>
        <Outlined name="time" fontSize={22} size={[360, 32]} />
      </Toast>
      <Fighter side={0} />
      <Fighter side={1} />
      <Title text="VS" fontSize={60} at={[0, 70]} />
      <Sheet size={[1054, 150]} at={[0, -204]}>
        <CountSlider width={210} at={[-320, -20]} />
        <Text text="祝福" fontSize={22} at={[-66, 30]} />
        <Purse name="chosen" width={180} at={[86, 30]} />
        <Text text="预计获得" fontSize={22} at={[-66, -30]} />
        <Purse name="gain" width={180} at={[86, -30]} />
        <TextButton
          name="bless"
          text="祝福"
          size={[220, 76]}
          at={[330, 0]}
          onClick={call(Activity431Blessing, 'onBlessing')}
        />
        <TextButton
          name="cover"
          text="祝福"
          tone="grey"
          size={[220, 76]}
          at={[330, 0]}
          onClick={call(Activity431Blessing, 'onOpBtn')}
        />
      </Sheet>
    </Garden>
  </node>
);
