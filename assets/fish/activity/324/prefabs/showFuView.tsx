/*
 * Builds the bonus screen where turning up three equal cards wins that prize. Five prize amounts
 * run along the top, matching launchers stand along the bottom, and cards and fireworks go into
 * empty nodes between them from the templates given to the script. The result layer with box,
 * light, score and coins starts inactive over all of this. Every picture array is ordered by
 * level, so one index picks matching art.
 */
import { BACKDROP_SIZE, Dim, Icon, LEFT, Outlined } from '@game/assets/theme';
import { Spin } from '@game/assets/theme/Spin';
import { ActivityWuFuCollectAllView } from '@game/client/handle/layerScript/Activity/324/ActivityWuFuCollectAllView';
import { ActivityWuFuCollectAllViewItmte } from '@game/client/handle/layerScript/Activity/324/ActivityWuFuCollectAllViewItmte';
import { range } from '@game/common/range';
import { Animation, type Clip, Particles } from '@game/engine';
import { look } from '../parts/look';

const LEVELS = range(0, 4);
/**
 * Columns are centred at (level - 2) * 222, from -444 to 444; pills 200 wide leave 22 between
 * neighbours.
 */
const PITCH = 222;

/**
 * The event falls on the middle key, where the face has no width, so a picture changed in
 * openAnimCall is not seen to jump.
 */
const OPEN: Clip = {
  name: 'open',
  seconds: 0.4,
  nodes: { face: { scaleX: [1, 0, 1], scaleY: [1, 1.1, 1] } },
  events: [[0.2, 'openAnimCall']],
};
/**
 * The shine ends at opacity 200 rather than 0, so the card keeps glowing after the clip.
 */
const END: Clip = {
  name: 'end',
  seconds: 1.6,
  nodes: {
    face: { scale: [1, 1.16, 1, 1.16, 1], angle: [0, 5, 0, -5, 0] },
    shine: { opacity: [0, 255, 160, 255, 200] },
  },
};
/**
 * Animates y around 0 on the sprite itself. That is why each launcher sits in a parent node
 * holding its place at -292; set directly on the sprite, that place would be overwritten by the
 * clip.
 */
const LAUNCH: Clip = { name: 'launch', seconds: 0.4, nodes: { '.': { scaleY: [1, 0.6, 1.25, 1], y: [0, -6, 8, 0] } } };

/**
 * One path per level in level order: pictures('won/box') runs from won/box0 to won/box4 under the
 * activity's folder.
 */
const pictures = (name: string) => LEVELS.map(level => `${look}/${name}${level}`);
const named = (name: string) => LEVELS.map(level => `${name}${level}`);

/**
 * Every card starts on the hidden picture; the script holds the five possible fronts. Script and
 * clips share the root node, which is why p_anim is "." and the clip event can find its method.
 */
const card = (
  <node name="card" size={[152, 152]}>
    <ActivityWuFuCollectAllViewItmte p_bgSp="face" p_anim="." p_cardTypeSpriteFrame={pictures('prize/card')} />
    <Animation clips={[OPEN, END]} />
    <sprite name="shine" spriteFrame="theme/glow" color="#ffe680" size={[250, 250]} blend="add" opacity={0} />
    <sprite name="face" spriteFrame={`${look}/prize/hidden`} />
  </node>
);

/**
 * Two emitters, neither playing on load: a is a narrow stream around 270 degrees, b a single burst
 * of 60 in no set direction, slowed by drag and pulled by gravity. No picture is set here, since
 * the script gets one spark picture per level.
 */
const rocket = (
  <node name="rocket">
    <node name="a">
      <Particles
        rate={70}
        life={[0.2, 0.45]}
        speed={[30, 90]}
        direction={[250, 290]}
        diameter={[14, 28]}
        playOnLoad={false}
      />
    </node>
    <node name="b">
      <Particles
        burst={60}
        life={[0.8, 1.5]}
        speed={[180, 460]}
        diameter={[16, 40]}
        drag={0.85}
        gravity={120}
        playOnLoad={false}
      />
    </node>
  </node>
);

/**
 * The light, box and level sprites have no picture of their own and depend on the arrays passed
 * above. The light turns 24 degrees a second, a full turn in 15 seconds.
 */
export default (
  <node name="showFuView">
    <ActivityWuFuCollectAllView
      p_awardLbAry={named('amount')}
      p_contentNode="cards"
      p_awardNode="won"
      p_box="box"
      p_light="light"
      p_boxLb="level"
      p_lb="score"
      p_boxSpriteFrame={pictures('won/box')}
      p_lightSpriteFrame={pictures('won/light')}
      p_boxLbSpriteFrame={pictures('won/name')}
      p_fireworksAnimAry={named('launcher')}
      p_fireworksSpriteFrameAry={pictures('prize/spark')}
      p_coinParticle="coins"
      p_collectAllImtePre={card}
      p_fireworksPre={rocket}
      p_fireworksNode="fireworks"
    />
    <blocker name="night" spriteFrame={`${look}/won/night`} size={BACKDROP_SIZE} />
    {LEVELS.map(level => (
      <sprite spriteFrame="theme/pill" size={[200, 42]} at={[(level - 2) * PITCH, 286]}>
        <Icon picture={`${look}/level/${level}`} side={56} at={[-84, 0]} />
        <Outlined name={`amount${level}`} fontSize={24} color="#ffe680" anchor={LEFT} size={[134, 34]} at={[-46, 1]} />
      </sprite>
    ))}
    {LEVELS.map(level => (
      <node at={[(level - 2) * PITCH, -292]}>
        <sprite name={`launcher${level}`} spriteFrame={`${look}/prize/launcher${level}`} scale={0.9}>
          <Animation clips={[LAUNCH]} />
        </sprite>
      </node>
    ))}
    <Outlined text="翻出三张相同的牌，即可赢得该奖" fontSize={20} at={[0, 249]} />
    <node name="cards" at={[-6, -58]} scale={0.98} />
    <node name="fireworks" />
    <node name="won" active={false}>
      <Dim />
      <sprite name="light" at={[0, 50]}>
        <Spin degreesPerSecond={24} />
      </sprite>
      <sprite name="box" at={[0, 40]} />
      <sprite name="level" at={[0, 236]} />
      <node at={[24, -139]}>
        <Outlined name="score" fontSize={50} color="#ffe680" size={[320, 66]} />
      </node>
      <node name="coins" at={[0, 10]}>
        <Particles
          spriteFrame="theme/coin"
          duration={3}
          life={[1, 1.8]}
          speed={[260, 560]}
          direction={[50, 130]}
          spin={[-200, 200]}
          diameter={[24, 44]}
          gravity={700}
          playOnLoad={false}
        />
      </node>
    </node>
  </node>
);
