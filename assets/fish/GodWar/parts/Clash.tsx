/*
 * Stages the fight between the two gods as clips of a skeleton. One function makes both clips: it
 * takes the attacker, derives the defender and mirrors the distances by side, so the two fights
 * stay alike in timing. The clips move nodes by name, so the keys built in clash must match the
 * names of the sprites and texts in Clash.
 */
import { Dim, Outlined } from '@game/assets/theme';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { type Clip, ease, type Key, type NodeProps, Skeleton } from '@game/engine';
import { ART, ODIN, ZEUS } from './look';

/**
 * The sign of each god's side: a distance multiplied by it points outwards from the middle, to the
 * left for odin and to the right for zeus.
 */
const SIDES = { odin: -1, zeus: 1 } as const;
/**
 * Distance at which the figures wait out of sight. It is used both for the nodes' starting places
 * and for the first and last keys, so a clip begins and ends without a jump.
 */
const OFF_STAGE = 860;
/**
 * Distance from the middle at which both gods stand during the fight. The weapon's flight and the
 * impact end at the same distance.
 */
const POST = 300;

/** The attacker rushes forward and hurls his weapon, which strikes the other and throws him back. */
function clash(name: string, attacker: keyof typeof SIDES): Clip {
  const defender = attacker === 'odin' ? 'zeus' : 'odin';
  // Turns distances from the middle into x keys for one side: [0.9, 170] becomes -170 for odin and
  // 170 for zeus. A negative distance lands on the opposite side. The defender's tilt uses it too,
  // so -14 becomes 14 when odin is the one struck.
  const away = (side: number, ...keys: [second: number, distance: number, easing?: Key[2]][]): Key[] =>
    keys.map(([second, distance, easing]) => [second, side * distance, easing]);
  const [from, to] = [SIDES[attacker], SIDES[defender]];
  // The times hang together. At 0.9 the attacker is furthest forward, the weapon becomes visible
  // and the sound starts. At 1.15 the weapon reaches the defender, going from -120 to 300 if odin
  // throws, and the recoil and the flash set in. Shifting one of these keys means shifting the
  // others, and also the 0.25 delay in the sound.
  return {
    name,
    seconds: 2.3,
    events: [[0.9, 'playEffect', `fish/GodWar/${attacker}`]],
    nodes: {
      [attacker]: {
        x: away(
          from,
          [0, OFF_STAGE],
          [0.35, POST, ease.backOut],
          [0.7, POST + 60],
          [0.9, 170],
          [1.3, POST],
          [2, POST],
          [2.3, OFF_STAGE],
        ),
      },
      [defender]: {
        x: away(
          to,
          [0, OFF_STAGE],
          [0.35, POST, ease.backOut],
          [1.15, POST],
          [1.25, POST + 90],
          [1.6, POST],
          [2, POST],
          [2.3, OFF_STAGE],
        ),
        angle: away(to, [0, 0], [1.15, 0], [1.25, -14], [1.6, 0]),
      },
      [`${attacker}Weapon`]: {
        x: away(from, [0, 120], [0.9, 120], [1.15, -POST]),
        opacity: [
          [0, 0],
          [0.89, 0],
          [0.9, 255],
          [1.15, 255],
          [1.16, 0],
        ],
      },
      [`${attacker}Cry`]: {
        scale: [
          [0, 0],
          [0.4, 0],
          [0.6, 1, ease.backOut],
          [2, 1],
          [2.1, 0],
        ],
      },
      impact: {
        x: [to * POST, to * POST],
        scale: [
          [0, 0],
          [1.14, 0.2],
          [1.45, 1.2],
        ],
        opacity: [
          [0, 0],
          [1.13, 0],
          [1.15, 255],
          [1.5, 0],
        ],
      },
    },
  };
}

/** The node "eff", which keeps all touches away while its skeleton "eff" plays a fight. */
export const Clash = (props: NodeProps) => (
  <node name="eff" active={false} {...props}>
    <Dim />
    <node name="eff">
      <ClipSound />
      <Skeleton clips={[clash('animation1', 'odin'), clash('animation2', 'zeus')]} />
      <node name="odin" at={[-OFF_STAGE, 0]}>
        <sprite spriteFrame={`${ODIN.look}/look/figure`} scale={1.15} />
      </node>
      <node name="zeus" at={[OFF_STAGE, 0]}>
        <sprite spriteFrame={`${ZEUS.look}/look/figure`} scale={[-1.15, 1.15]} />
      </node>
      <sprite name="odinWeapon" spriteFrame="fish/GodWar/image/yhzq" angle={-45} scale={1.3} opacity={0} />
      <sprite name="zeusWeapon" spriteFrame="fish/GodWar/image/swqz" angle={135} scale={1.3} opacity={0} />
      <sprite name="impact" spriteFrame={`${ART}/impact`} blend="add" opacity={0} />
      <Outlined
        name="odinCry"
        text="英灵神殿 进攻！"
        fontSize={52}
        color="#ffd23c"
        outline={ODIN.edge}
        at={[0, 200]}
        scale={0}
      />
      <Outlined
        name="zeusCry"
        text="宙斯神宫 进攻！"
        fontSize={52}
        color="#8adcff"
        outline={ZEUS.edge}
        at={[0, 200]}
        scale={0}
      />
    </node>
  </node>
);
