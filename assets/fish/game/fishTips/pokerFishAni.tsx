/*
 * Builds a six-card game as three prefabs, which the root hands to FishPokerHandleScript instead
 * of containing them. Gather fans the backs out and offers to quit or start, show lays out the six
 * cards with their values, and spread shuffles the backs, takes the player's draws and holds the
 * score counter. Clips and scripts reach nodes by names such as card0, built from the same index
 * lists as the nodes. Only gather's clip is marked to play on load.
 */
import { RARE_ART } from '@game/assets/fish/fish/rare/places';
import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Digits, Glow, Outlined, pictureFont, TextButton } from '@game/assets/theme';
import { SHOW_ART } from '@game/assets/UI1/parts/show';
import { FishPokerFenSanScript as Spread } from '@game/client/handle/Game/fishKinds/cards/FishPokerFenSanScript';
import { FishPokerHandleScript } from '@game/client/handle/Game/fishKinds/cards/FishPokerHandleScript';
import { FishPokerJiZhongScript as Gather } from '@game/client/handle/Game/fishKinds/cards/FishPokerJiZhongScript';
import { FishPokerZhanShiScript as Show } from '@game/client/handle/Game/fishKinds/cards/FishPokerZhanShiScript';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { range } from '@game/common/range';
import { Animation, call, type Clip, type Curves, ease, type Key } from '@game/engine';

/**
 * The range includes its end, giving six cards, 0 to 5; that is why xOf centres on 2.5.
 */
const CARDS = range(0, 5);
const DIGITS = range(0, 7);
const BACK = `${RARE_ART}cardBack`;
const ROW_Y = 10;

/**
 * Card 0 lies at -390 and card 5 at 390, with 156 between neighbours.
 */
const xOf = (card: number) => (card - 2.5) * 156;
const names = (prefix: string, all: number[]) => all.map(i => prefix + i);
const glide = (start: number, from: number, to: number): Key[] => [
  [start, from],
  [start + 0.45, to, ease.cubicOut],
];

/**
 * Gives each card its own curves under the names card0 to card5, so a prefab that plays the clip
 * needs nodes with those names. It also needs a ClipSound beside its Animation for the playEffect
 * event.
 */
const dealing = (seconds: number, curvesOf: (card: number) => Curves): Clip => ({
  name: 'deal',
  seconds,
  nodes: Object.fromEntries(CARDS.map(card => [`card${card}`, curvesOf(card)])),
  events: [[0, 'playEffect', 'fish/fish/rare/deal']],
});

/**
 * Card 5 starts last, at 0.35 s, and rests at 0.8, inside the 1 s clip. Card 0 travels from x -780
 * to -97.5 and turns from 90 to about 21.7 degrees; card 5 ends at -21.7, which forms the fan.
 */
const GATHER = dealing(1, card => ({
  x: glide(card * 0.07, xOf(card) * 2, xOf(card) / 4),
  angle: glide(card * 0.07, 90, -xOf(card) / 18),
}));
const SHOW = dealing(2.6, card => ({ x: glide(0, 0, xOf(card)), scaleX: glide(0.1 + card * 0.08, 0, 1) }));
/**
 * The glide to the middle ends at 0.45 s and the first way back starts at 0.55, so the joined keys
 * stay in time order. Card 5 is home at 1.25 s, just before the clip ends.
 */
const SHUFFLE = dealing(1.3, card => ({ x: [...glide(0, xOf(card), 0), ...glide(0.55 + card * 0.05, 0, xOf(card))] }));
const FLIP: Clip = {
  name: 'flip',
  seconds: 0.5,
  nodes: { '.': { scaleX: [0, 1.15, 1], scaleY: [1, 1.15, 1] } },
  events: [[0, 'playEffect', 'fish/fish/rare/flip']],
};
const GAIN: Clip = { name: 'gain', seconds: 1, nodes: { '.': { y: [-130, -90], opacity: [255, 255, 0] } } };
const ROLL: Clip = { name: 'roll', seconds: 0.3, nodes: { '.': { opacity: [0, 255] } } };

const Hint = ({ text }: { text: string }) => <Outlined name="hint" text={text} fontSize={26} at={[0, 146]} />;
const Value = ({ name, tone }: { name: string; tone?: 'gold' | 'white' }) => (
  <Digits name={name} tone={tone} fontSize={34} size={[112, 42]} at={[0, -52]} />
);

/**
 * Without a tone, as for cardZero, the card gets no numbers; white adds the numbers, and gold adds
 * sparks as well.
 */
const Reveal = ({ face, tone }: { face: string; tone?: 'gold' | 'white' }) => (
  <sprite name="reveal" spriteFrame={RARE_ART + face}>
    <Animation clips={[FLIP]} />
    <ClipSound />
    {tone && [
      <Digits name="BitmapFontLabel_1" fontSize={24} at={[-46, 68]} />,
      <Value name="BitmapFontLabel_2" tone={tone} />,
    ]}
    {tone === 'gold' && <Glints burst={14} />}
  </sprite>
);

const gather = (
  <node name="jizhong">
    <Gather />
    <Animation clips={[GATHER]} playOnLoad />
    <ClipSound />
    <Hint text="翻到钱袋加分，翻到破袋扣分，翻到炸弹清零，随时可以收手" />
    {CARDS.map(card => (
      <sprite name={`card${card}`} spriteFrame={BACK} at={[0, ROW_Y - Math.abs(xOf(card)) / 20]} />
    ))}
    <TextButton name="quit" text="直接领取" tone="blue" at={[-120, -170]} onClick={call(Gather, 'onBtnClose')} />
    <TextButton name="start" text="开始翻牌" at={[120, -170]} onClick={call(Gather, 'onBtnStart')} />
  </node>
);

const show = (
  <node name="zhanshi">
    <Show
      spr_card_list={names('card', CARDS)}
      lb_card_list={names('value', CARDS)}
      font_add={pictureFont({}, 'gold')}
      font_sub={pictureFont({}, 'white')}
      spr_add={`${RARE_ART}cardAdd`}
      spr_sub={`${RARE_ART}cardSub`}
      spr_zero={`${RARE_ART}cardZero`}
    />
    <Animation clips={[SHOW]} />
    <ClipSound />
    <Hint text="这是本局的六张牌" />
    {CARDS.map(card => (
      <sprite name={`card${card}`} at={[0, ROW_Y]}>
        <Value name={`value${card}`} />
      </sprite>
    ))}
  </node>
);

/**
 * SHUFFLE moves the card nodes, while Spread is handed the back buttons inside them, so a change
 * to a back leaves its slot in place. Each click passes the card's index as a string. digit0 is
 * the rightmost place, at x 133, and digit7 the leftmost, at -133, so lb_num_list runs from right
 * to left.
 */
const spread = (
  <node name="fensan">
    <Spread
      pre_zero={<Reveal face="cardZero" />}
      pre_add={<Reveal face="cardAdd" tone="gold" />}
      pre_sub={<Reveal face="cardSub" tone="white" />}
      pre_num={
        <Glow size={[460, 130]}>
          <Animation clips={[ROLL]} />
        </Glow>
      }
      node_num="counter"
      btn_close="Button_2"
      spr_card_list={names('back', CARDS)}
      lb_num_list={names('digit', DIGITS)}
      p_scoreAnim="gain"
      p_scoreLb="gain"
    />
    <Animation clips={[SHUFFLE]} />
    <ClipSound />
    <Hint text="请选一张牌" />
    {CARDS.map(card => (
      <node name={`card${card}`} at={[xOf(card), ROW_Y]}>
        <button name={`back${card}`} spriteFrame={BACK} onClick={call(Spread, 'onBtnDraw', String(card))} />
      </node>
    ))}
    <node name="jishuqi">
      <sprite name="counter" spriteFrame={`${SHOW_ART}scorePlate`} size={[400, 92]} at={[0, -180]}>
        {DIGITS.map(place => (
          <Digits name={`digit${place}`} text="0" tone="gold" fontSize={52} at={[133 - place * 38, 4]} />
        ))}
      </sprite>
      <TextButton
        name="Button_2"
        text="收手领取"
        active={false}
        at={[320, -176]}
        onClick={call(Spread, 'onBtnClose')}
      />
    </node>
    <Digits name="gain" tone="go" fontSize={48} opacity={0}>
      <Animation clips={[GAIN]} />
    </Digits>
  </node>
);

export default (
  <node name="pokerFishAni">
    <FishPokerHandleScript pre_jizhong={gather} pre_zhanshi={show} pre_fensan={spread} />
    <Glow size={[1100, 520]} color="#a060ff" opacity={120} />
    <sprite name="title" spriteFrame={`${RARE_ART}cardTitle`} at={[0, 222]} />
  </node>
);
