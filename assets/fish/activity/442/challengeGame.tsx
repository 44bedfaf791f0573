/*
 * Lays out the boss fight: a shooting box in the middle, blow rewards and bonuses on the left,
 * kill rewards, total damage and orders on the right, and the blood bar on top. The Game script
 * drives it all. It gets its nodes by name and its bullet, net, damage and drop prefabs as
 * properties, while lists and buttons call its methods. Bullets, nets, numbers and the boss have
 * layers of equal size that share the box's lower left corner, so one point means the same place
 * in each while the boss is not swaying.
 */
import { Barrel } from '@game/assets/fish/cannon/parts/Barrel';
import { Net } from '@game/assets/fish/game/net/parts/Net';
import { fallIcon } from '@game/assets/scenes/parts/room/fallIcon';
import { BACKDROP_SIZE, Bar, Digits, grown, Outlined, Pill, SignButton } from '@game/assets/theme';
import { Aside, Target } from '@game/assets/widgets/parts/blow';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { netPath, skinPath } from '@game/client/handle/Game/cannon/skinPaths';
import { Activity442ChallengeGame as Game } from '@game/client/handle/layerScript/Activity/442/Activity442ChallengeGame';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ReflectUtil } from '@game/client/util/ReflectUtil';
import { props } from '@game/common/props/activity442';
import { Animation, call, type Children, type Clip, DESIGN, ease, type MethodName, type Pair } from '@game/engine';
import { Bonuses } from './parts/Bonuses';
import { look } from './parts/look';

const { CANNON_BASEPOS } = ConstantVals;
/** The cannon of the event's own hero, at its greatest barrel. */
const CANNON = { id: '36', kind: 36, stage: 1 };
/**
 * Picks both the barrel and the bullet picture, so the shot fits the gun that fires it.
 */
const LEVEL = 2;

/**
 * Width and height of the shooting box. The layers, the hover and the drops are all measured from
 * it, so a change here moves them together.
 */
const BOX: Pair = [630, 450];
/** The lower left corner of the box, on the screen. The layers count from it. */
const CORNER = { x: (DESIGN.width - BOX[0]) / 2, y: 40 };
/**
 * With the anchor at the lower left, children count from that corner and not from the middle.
 */
const LAYER = { size: BOX, anchor: [0, 0] } as const;

/**
 * Half the box, (315, 225). The clip sets whole positions, not offsets, so the hover must add its
 * shifts to this: x runs 315, 328, 315, 302, 315. The boss's layer is moved back by the same
 * amount inside the hovering node, which puts its corner on the corner of the box again.
 */
const MIDDLE: Pair = [BOX[0] / 2, BOX[1] / 2];

/** It moves the boss's layer and not the boss, whose place decides what a bullet touches. */
const HOVER: Clip = {
  name: 'hover',
  seconds: 5.2,
  loop: true,
  easing: ease.sineInOut,
  nodes: {
    '.': {
      x: [0, 13, 0, -13, 0].map(shift => MIDDLE[0] + shift),
      y: [0, 11, -5, 11, 0].map(shift => MIDDLE[1] + shift),
      angle: [0, -3, 0, 3, 0],
    },
  },
};

const PANEL: Pair = [226, 476];
/**
 * The distance of each panel's middle from the centre of the screen. Half a panel is 113, so its
 * inner edge stands at 329, 14 clear of the box, which ends at 315.
 */
const PANEL_X = 442;

const bullet = (
  <sprite name="bullet" spriteFrame={skinPath(CANNON.id, `bullet_${LEVEL}`)}>
    <ReflectUtil />
  </sprite>
);

/**
 * The two marks lie on the same spot above the number, so showing both at once would make them
 * overlap.
 */
const damage = (
  <node name="damage">
    <Aside />
    <sprite spriteFrame={`${look}/critical`} at={[0, 44]} />
    <sprite spriteFrame={`${look}/execution`} at={[0, 44]} />
    <Digits tone="red" fontSize={42} />
  </node>
);

/**
 * The name must be one the script is given as p_list or p_listR, and render names the Game method
 * that fills the rows. Two cells of 70, a gap of 6 and 30 of padding on either side make up the
 * width of 206 exactly, so a wider cell needs a wider list.
 */
const Awards = ({ name, render }: { name: string; render: MethodName<Game> }) => (
  <list
    name={name}
    size={[206, 150]}
    at={[0, 118]}
    columns={2}
    lackCenter
    gap={6}
    padding={[30, 0]}
    row={
      <node size={[70, 70]}>
        <AwardCell side={68} />
      </node>
    }
    render={call(Game, render)}
  />
);

/**
 * Children are placed from the middle of the panel, which itself sits 54 below the centre of the
 * screen.
 */
const Panel = ({ title, x, children }: { title: string; x: number; children: Children }) => (
  <sprite spriteFrame={`${look}/altar`} size={PANEL} at={[x, -54]}>
    <Outlined text={title} fontSize={24} color="#ffe680" at={[0, 212]} />
    {children}
  </sprite>
);

/**
 * The strings given to Game are names of nodes below, with a slash leading to a child, as in
 * "blood/label". Siblings later in the field lie in front: drops, boss, bullets, nets, cannon,
 * numbers. The field is shifted by half the design size, because CORNER counts from the screen's
 * corner and this node from its middle; the cannon's place has CORNER taken off for the same
 * reason. The four grounds go in a fixed order, blow, rareBlow, kill, rareKill.
 */
export default (
  // Its own listeners take the touches, which a blocker would keep from it.
  <node name="challengeGame" size={BACKDROP_SIZE}>
    <Game
      p_list="blowAwards"
      p_listR="killAwards"
      p_allAttackLb="total"
      p_hpProgressBar="blood"
      p_hpProgressBarLb="blood/label"
      p_useCount="orders/value"
      p_scoreCount="purse/value"
      p_tipsLb="price"
      p_infoNode="bonuses"
      p_cannon="pao"
      p_bulletNode="bullets"
      p_fishNode="boss"
      p_fishNetNode="nets"
      p_bomNode="numbers"
      p_dropNode="drops"
      p_bulletPre={bullet}
      p_netPre={<Net picture={netPath(CANNON.id)} />}
      p_bomPre={damage}
      p_propPre={fallIcon}
      p_sSpfAry={['blow', 'rareBlow', 'kill', 'rareKill'].map(name => `${look}/${name}`)}
    />
    <sprite spriteFrame={`${look}/arena`} />
    <node name="field" at={[CORNER.x - DESIGN.width / 2, CORNER.y - DESIGN.height / 2]}>
      <sprite spriteFrame={`${look}/box`} size={grown(BOX, 12)} at={MIDDLE} />
      {/* The drops lie behind the boss: under fire he would else vanish behind his own loot. */}
      <node name="drops" at={MIDDLE} />
      <node name="hovering" at={MIDDLE}>
        <Animation clips={[HOVER]} playOnLoad />
        <Target width={330}>
          <node name="boss" {...LAYER} at={[-MIDDLE[0], -MIDDLE[1]]} />
        </Target>
      </node>
      <node name="bullets" {...LAYER} />
      <node name="nets" {...LAYER} />
      <node name="mount" at={[CANNON_BASEPOS.x - CORNER.x, CANNON_BASEPOS.y - CORNER.y]}>
        <sprite spriteFrame={skinPath(CANNON.id, 'base')} />
        <Barrel look={CANNON} level={LEVEL} />
        <sprite spriteFrame={skinPath(CANNON.id, 'hub')} />
      </node>
      <node name="numbers" {...LAYER} />
    </node>
    <Panel title="攻击奖励" x={-PANEL_X}>
      <Awards name="blowAwards" render="listCall" />
      <Outlined text="挑战加成" fontSize={24} color="#ffe680" at={[0, 18]} />
      <Bonuses at={[0, -86]} width={180} />
    </Panel>
    <Panel title="击杀奖励" x={PANEL_X}>
      <Awards name="killAwards" render="listRightCall" />
      <Outlined text="累计伤害" fontSize={24} color="#ffe680" at={[0, 18]} />
      <Digits name="total" tone="gold" fontSize={34} at={[0, -24]} />
      <Outlined text="破阵令" fontSize={24} color="#ffe680" at={[0, -86]} />
      <Pill
        name="orders"
        icon={`fish/bag/icon/${props.ORDER.id}`}
        width={180}
        at={[0, -130]}
        onAdd={call(Game, 'onClickShop')}
      />
    </Panel>
    <Bar name="blood" dark tone="red" text="" progress={1} size={[480, 34]} at={[0, 260]} />
    <Outlined name="price" fontSize={22} at={[0, 216]} />
    <Pill name="purse" icon="theme/coin" width={230} at={[426, 272]} onAdd={call(Game, 'onAdd')} />
    <SignButton name="back" sign="left" at={[-510, 272]} onClick={call(Game, 'onBack')} />
  </node>
);
