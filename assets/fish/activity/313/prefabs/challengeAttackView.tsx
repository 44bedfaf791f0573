/*
 * Stages one fight between the hunter on the left and a demon on the right, with a plate for each
 * showing head, name and life. The entrance clip plays on load and raises `initAnimCallBack` at
 * its end, while the two attack clips on "stage" wait to be played. `Fight` receives its nodes as
 * paths, the left side before the right. The moment of impact comes from the script's `_dtList`,
 * and the weapon, the reeling and the impact marks are all timed around it.
 */
import { BACKDROP_SIZE, Bar, CloseButton, Digits, Icon, LEFT, RIGHT, TextButton } from '@game/assets/theme';
import { Target } from '@game/assets/widgets/parts/blow';
import {
  _dtList,
  ShanHaiChallengeAttack as Fight,
} from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/challenge/ShanHaiChallengeAttack';
import { Animation, call, type Clip, type Curves, ease } from '@game/engine';
import { look, res } from '../parts/look';
import { Golden, Hunter, Night } from '../parts/pieces';

/**
 * Seconds into an attack at which the blow lands. The curves mix it with fixed times, such as 0.6
 * before it and 1 after it in the demon's leap, so it must stay between those two for the keys to
 * remain in order.
 */
const HIT = _dtList.reduceDt;
/**
 * Distance of either fighter from the middle; the left one stands at -X.
 */
const X = 290;
const GROUND = -50;
/**
 * The order sets the index in the arrays given to `Fight`: 0 is the attacker's side, 1 the
 * demon's.
 */
const SIDES = ['left', 'right'];

/**
 * The fighters slide in from 860 on either side and stand at -290 and 290 by 0.5 s. "versus"
 * swells to 2.2, holds, then shrinks up to y 236, where the sprite is also placed. The event fires
 * at 1.3, the clip's very end, so a longer entrance needs it moved too.
 */
const ENTER: Clip = {
  name: 'enter',
  seconds: 1.3,
  nodes: {
    'stage/attacker': {
      x: [
        [0, -860],
        [0.5, -X, ease.backOut],
      ],
    },
    'stage/demon': {
      x: [
        [0, 860],
        [0.5, X, ease.backOut],
      ],
    },
    versus: {
      scale: [
        [0, 0],
        [0.4, 0],
        [0.7, 2.2, ease.backOut],
        [1, 2.2],
        [1.3, 1],
      ],
      y: [
        [0, 0],
        [1, 0],
        [1.3, 236],
      ],
    },
  },
  events: [[1.3, 'initAnimCallBack']],
};

/** The one who is hit reels away from the middle. */
const reel = (x: number): Curves => ({
  x: [
    [0, x],
    [HIT, x],
    [HIT + 0.08, x * 1.2],
    [HIT + 0.5, x],
  ],
  angle: [
    [0, 0],
    [HIT, 0],
    [HIT + 0.08, -Math.sign(x) * 12],
    [HIT + 0.5, 0],
  ],
});

/**
 * The mark's sprite is placed at x 0, and the single x value moves it onto the one who is hit. It
 * stays at scale 0 until 0.04 s before the blow, bursts to 1.3 by 0.1 s after it and has faded out
 * by 0.4 s after it.
 */
const impact = (x: number): Curves => ({
  x: [x],
  scale: [
    [0, 0],
    [HIT - 0.04, 0],
    [HIT + 0.1, 1.3],
  ],
  opacity: [
    [0, 255],
    [HIT + 0.1, 255],
    [HIT + 0.4, 0],
  ],
});

/**
 * First the attacker throws his sword, then the demon leaps. The sword turns from 706 to -14,
 * exactly two full turns, before it flies to x 250, just short of the demon, and vanishes 0.04 s
 * after the hit. The demon draws back to 340 and lands at -100, in front of the attacker. Curves
 * set positions outright, so the demon's y starts from `GROUND`. Both clips bring the fighters
 * back to -X and X, ready for the next blow.
 */
const ATTACKS: Clip[] = [
  {
    name: 'attack_1',
    seconds: 1.5,
    nodes: {
      attacker: {
        x: [
          [0, -X],
          [0.4, -X - 40],
          [0.6, -X + 110],
          [1, -X + 110],
          [1.4, -X],
        ],
        angle: [
          [0, 0],
          [0.4, 12],
          [0.6, -14],
          [1.4, 0],
        ],
      },
      sword: {
        active: [
          [0, 1],
          [HIT + 0.04, 0],
        ],
        x: [
          [0, -X],
          [0.5, -X - 60],
          [HIT, X - 40],
        ],
        y: [
          [0, 40],
          [0.5, 150],
          [HIT, GROUND + 20],
        ],
        angle: [
          [0, 346 + 360],
          [0.5, -14],
        ],
        scale: [
          [0, 0],
          [0.5, 1.7],
        ],
      },
      burst: impact(X),
      demon: reel(X),
    },
  },
  {
    name: 'attack_2',
    seconds: 1.5,
    nodes: {
      demon: {
        x: [
          [0, X],
          [0.4, X + 50],
          [HIT, -X + 190],
          [1, -X + 190],
          [1.45, X],
        ],
        y: [
          [0, GROUND],
          [0.4, GROUND],
          [0.6, GROUND + 130],
          [HIT, GROUND],
        ],
        angle: [
          [0, 0],
          [0.4, -12],
          [HIT, 16],
          [1.45, 0],
        ],
      },
      claws: impact(-X),
      attacker: reel(-X),
    },
  },
];

/**
 * Moves the inner "layout" and not the root, which leaves the root's own position free for whoever
 * places the number. The repeated 255 holds the number solid and keeps the fade for the end.
 */
const FLOAT: Clip = {
  name: 'float',
  seconds: 0.9,
  nodes: {
    layout: {
      y: [0, 60, 80],
      scale: [
        [0, 0.4],
        [0.2, 1, ease.backOut],
      ],
      opacity: [255, 255, 255, 0],
    },
  },
};

/**
 * Template for one damage number. Its clip does not play on load, so it has to be started after a
 * copy is made.
 */
const damage = (
  <node name="damage">
    <Animation clips={[FLOAT]} />
    <layout name="layout">
      <Digits name="lb" tone="red" fontSize={64} />
    </layout>
  </node>
);

/** It falls so as to land with the last hit. */
const STAMP: Clip = {
  name: 'stamp',
  seconds: HIT - _dtList.lostDt,
  nodes: { '.': { scale: [3.4, 1.2], opacity: [0, 255] } },
};

/** A fighter's "head", "name" and "life", the holder of his damage "numbers", and his "defeat" mark. */
const Side = ({ name, sign }: { name: string; sign: number }) => (
  <node name={name}>
    <Night size={[370, 92]} at={[sign * 284, 236]} />
    <sprite spriteFrame="theme/disc-gold" size={[100, 100]} at={[sign * 426, 236]} />
    <Icon name="head" side={84} at={[sign * 426, 238]} />
    <Golden name="name" fontSize={26} anchor={sign < 0 ? LEFT : RIGHT} at={[sign * 366, 256]} />
    <Bar name="life" dark tone={sign < 0 ? 'go' : 'red'} reverse={sign > 0} size={[252, 26]} at={[sign * 242, 218]} />
    <sprite name="defeat" spriteFrame={res('defeat')} at={[sign * X, GROUND]} angle={14} active={false}>
      <Animation clips={[STAMP]} playOnLoad />
    </sprite>
    <node name="numbers" at={[sign * X, 70]} />
  </node>
);

/**
 * For example, `each('life')` gives ["left/life", "right/life"], paths that start at the root.
 */
const each = (child: string) => SIDES.map(side => `${side}/${child}`);

/**
 * The entrance runs on the root and so uses paths like "stage/demon", while the attacks run on
 * "stage" and use bare names; moving either `Animation` breaks its curves. "beast" is an empty
 * holder given to the script, and the negative x scale of "mirror" flips whatever is put there.
 * "burst" and "claws" rest at scale 0 and the sword inactive, so they stay unseen until an attack
 * plays.
 */
export default (
  <node name="challengeAttackView">
    <Fight
      p_headAry={each('head')}
      p_hpAry={each('life')}
      p_nameList={each('name')}
      p_loseNode={each('defeat')}
      p_atkLbNode={each('numbers')}
      p_reduceHpPre={damage}
      p_anim="stage"
      p_struck={['attacker/struck', 'demon/struck']}
      p_bossNode="beast"
    />
    <Animation clips={[ENTER]} playOnLoad />
    <blocker spriteFrame={`${look}/look/backdrop`} color="#c8a0c8" size={BACKDROP_SIZE} />
    <node name="stage">
      <Animation clips={ATTACKS} />
      <sprite spriteFrame={res('lair')} at={[X, GROUND - 112]} />
      <node name="attacker" at={[-X, GROUND]}>
        <Target width={230}>
          <Hunter scale={1.15} isHittable />
        </Target>
      </node>
      <node name="demon" at={[X, GROUND]}>
        <Target width={270}>
          <node name="mirror" scale={[-1.15, 1.15]}>
            <node name="beast" />
          </node>
        </Target>
      </node>
      <sprite name="sword" spriteFrame={res('sword')} active={false} />
      <sprite name="burst" spriteFrame={res('burst')} at={[0, GROUND]} scale={0} />
      <sprite name="claws" spriteFrame={res('claws')} at={[0, GROUND]} scale={0} />
    </node>
    <Side name="left" sign={-1} />
    <Side name="right" sign={1} />
    <sprite name="versus" spriteFrame={res('versus')} at={[0, 236]} />
    <TextButton text="跳过" tone="blue" at={[0, -266]} onClick={call(Fight, 'onClickEnd')} />
    <CloseButton at={[524, 280]} onClick={call(Fight, 'onClickClose')} />
  </node>
);
