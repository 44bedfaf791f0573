/*
 * Lays out the view of an ordinary win: a sign with the awards and the coins won, and a burst of
 * sparks at the machine's score. `SGJResultLayerScript` gets the nodes by name, along with
 * `awardCell` as the template for each award.
 */
import { Card, colors, Digits, Icon, Rays } from '@game/assets/theme';
import { SGJResultAwardItemScript } from '@game/client/handle/fruitSlot/SGJResultAwardItemScript';
import { SGJResultLayerScript } from '@game/client/handle/fruitSlot/SGJResultLayerScript';
import { range } from '@game/common/range';
import { Particles } from '@game/engine';
import { around, RES } from './parts/measures';
import { Bulbs, everyOther, Hollow, IN_A_ROW } from './parts/pieces';

/**
 * Gives 36 places, about 30 inside the card's edge. The number is even, so splitting them into
 * every other one makes two sets of 18 that alternate without a break.
 */
const BULBS = around([620, 280], 13, 5);
/** Where the machine shows the score. */
const SCORE = [-300, -280] as const;

/**
 * Picture and text are left empty for the item script to fill. At 138 wide, three awards take 414
 * of the hollow's 580, before any gap between them. `IN_A_ROW` puts its word in place of a space,
 * so the text must have a space after the count.
 */
const awardCell = (
  <node name="award" size={[138, 130]}>
    <SGJResultAwardItemScript iconSp="icon" countRich="text" />
    <Icon side={112} at={[0, 18]} />
    <richText
      name="text"
      font={IN_A_ROW}
      fontSize={21}
      letterSpacing={1}
      outline={colors.night}
      outlineWidth={2}
      at={[0, -46]}
    />
  </node>
);

/**
 * `sparks` and `added` stand outside `sign` because they belong to the score's place and must not
 * travel with the sign, which starts at a height of 500. Rays and stars come before the card, so
 * they shine from behind it. The two sets of bulbs start in opposite states, one lit and one
 * hidden. The six coins in `beans` start invisible, in three columns 18 apart.
 */
export default (
  <node name="sgjResult">
    <SGJResultLayerScript
      board="sign"
      starNode="stars"
      lightNode1="lamp1"
      lightNode2="lamp2"
      beanNode="beans"
      beanLab="won"
      scorePar="sparks"
      addScore="added"
      awardIconLay="awards"
      awardItem={awardCell}
    />
    <node name="sign" at={[0, 500]}>
      <Rays size={[560, 560]} at={[0, 130]} />
      <sprite name="stars" spriteFrame={`${RES}/stars`} at={[0, 130]} />
      <Card tone="purple" size={[676, 340]} at={[0, 30]}>
        <Bulbs name="lamp1" picture="bulbGold" places={everyOther(BULBS, 0)} />
        <Bulbs name="lamp2" picture="bulbPink" places={everyOther(BULBS, 1)} active={false} />
        <Hollow size={[580, 156]} at={[0, 36]} />
        <layout name="awards" type="row" at={[0, 34]} />
        <Icon picture="theme/coin" side={56} at={[-150, -86]} />
        <Digits name="won" tone="gold" fontSize={58} size={[280, 66]} at={[24, -86]} />
        <sprite spriteFrame={`${RES}/won`} at={[0, 166]} />
      </Card>
      <node name="beans" at={[-100, -90]}>
        {range(1, 6).map(bean => (
          <Icon picture="theme/coin" side={40} at={[(bean % 3) * 18 - 18, 0]} opacity={0} />
        ))}
      </node>
    </node>
    <node name="sparks" at={SCORE}>
      <Particles
        spriteFrame="theme/sparkle"
        burst={28}
        speed={[120, 320]}
        diameter={[16, 34]}
        additive
        playOnLoad={false}
      />
    </node>
    <Digits name="added" tone="go" fontSize={40} at={SCORE} opacity={0} />
  </node>
);
