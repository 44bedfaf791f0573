/*
 * The contest lobby: three match cards over a stadium backdrop, with the player's balances along
 * the top and the arena row below. MatchListView receives the card labels as arrays in slot order,
 * and a click on a card sends back its slot number as a string.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { BACKDROP_SIZE, Caption, colors, Icon, Outlined, Pill, Rays, SignButton, Toast } from '@game/assets/theme';
import { WordedAwardRow } from '@game/assets/widgets/parts/awards';
import { MatchListView } from '@game/client/handle/layerScript/match/MatchListView';
import { PropId } from '@game/common/data/props';
import { call } from '@game/engine';
import { ArenaRow } from './parts/pieces';

/**
 * The position in this list is the slot number. It picks the node name, the cup picture, the place
 * on screen and the click argument, so reordering the entries changes which match a card stands
 * for.
 */
const SLOTS = [
  { title: '新秀赛', tone: 'teal' },
  { title: '精英赛', tone: 'blue' },
  { title: '大师赛', tone: 'purple' },
] as const;

/**
 * Labels inside pills and cards are given as paths because names such as "value" and "award"
 * repeat. Cards are 266 wide and 282 apart, centred at -404, -122 and 160, and the arena row is
 * centred under the middle one. Cups grow with the slot, from 0.85 through 0.95 to 1.05.
 */
export default (
  <node name="bisaijingji">
    <MatchListView
      p_scoreLb="beans/value"
      p_greeDiamondLb="gems/value"
      p_cardLb="cards/value"
      p_greeDiamondIcon="gems/icon"
      p_giftIconSpriteFrame="theme/ticket"
      p_awardLbAry={SLOTS.map((_, slot) => `slot${slot}/award`)}
      p_startInfoAry={SLOTS.map((_, slot) => `slot${slot}/start`)}
    />
    <blocker name="backdrop" spriteFrame="fish/match/look/backdrop" size={BACKDROP_SIZE} />
    <SignButton name="back" sign="left" at={[-520, 272]} onClick={call(MatchListView, 'backClick')} />
    <Icon name="title" picture="fish/match/look/title" size={[380, 96]} at={[-280, 266]} />
    <Pill name="beans" width={210} at={[66, 272]} />
    <Pill name="gems" icon="theme/gem" width={170} at={[274, 272]} />
    <Pill name="cards" icon={`fish/bag/icon/${PropId.MATCH_CARD}`} width={150} at={[452, 272]} />
    <Figure look="fish/match" at={[432, -110]} scale={0.95} />
    {SLOTS.map(({ title, tone }, slot) => (
      <button
        name={`slot${slot}`}
        spriteFrame={`theme/card-${tone}`}
        size={[266, 370]}
        at={[-404 + 282 * slot, 20]}
        onClick={call(MatchListView, 'click', `${slot}`)}
      >
        <Rays size={[250, 250]} at={[0, 70]} opacity={150} />
        <sprite spriteFrame={`fish/match/res/cup${slot}`} at={[0, 82]} scale={0.85 + 0.1 * slot} />
        <Caption tone={tone} text={title} fontSize={42} at={[0, -35]} />
        <Outlined text="冠军" fontSize={20} at={[-86, -96]} />
        <Outlined name="award" color={colors.gold} fontSize={26} size={[176, 36]} at={[26, -96]} />
        <WordedAwardRow words="award" side={54} at={[10, -96]} />
        <Toast size={[246, 38]} at={[0, -146]} />
        <Outlined name="start" fontSize={20} size={[228, 28]} at={[0, -146]} />
      </button>
    ))}
    <ArenaRow at={[-122, -236]} />
  </node>
);
