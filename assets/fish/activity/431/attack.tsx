/*
 * Lays out a battle of three duels, one above the other, with the player's crickets on the left
 * and the opponent's on the right. One script runs the whole battle and is given lists of node
 * names; each pot also has a script of its own, which reaches its bars and labels by paths inside
 * that pot. The stamina bars, the results and the damage label start hidden.
 */
import { BACKDROP_SIZE, Bar, Outlined, RIGHT, LEFT, TextButton, Title } from '@game/assets/theme';
import { Activity431Attack } from '@game/client/handle/layerScript/Activity/431/Activity431Attack';
import { Activity431Venue } from '@game/client/handle/layerScript/Activity/431/Activity431Venue';
import { call } from '@game/engine';
import { HeroCell } from './parts/cricket';
import { look } from './parts/look';

/**
 * The row number ends the names of the pot and of both cells, so my1, enemy1 and venue1 belong to
 * the same duel.
 */
const ROWS = [0, 1, 2];
/**
 * Distance between the centres of two rows.
 */
const PITCH = 186;
/**
 * Rows run downward from the top: 150, -36 and -222. Pots and cells both take their height from
 * here, which keeps a fighter level with its pot.
 */
const yOf = (slot: number) => 150 - slot * PITCH;

/**
 * The name, my or enemy, is a step in the paths given to the pot's script, such as ui/my/lv, so it
 * cannot be changed here alone.
 */
const Stamina = ({ name, x }: { name: string; x: number }) => (
  <node name={name} at={[x, 58]}>
    <Bar dark tone="red" size={[170, 22]} />
    <Outlined name="lv" fontSize={18} at={[0, 1]} />
  </node>
);

/** A pot, which the fighters jump into when their duel begins. */
const Venue = ({ slot }: { slot: number }) => (
  <node name={`venue${slot}`} at={[0, yOf(slot)]}>
    <Activity431Venue
      myBar="ui/my/progressBar"
      myLv="ui/my/lv"
      enemyBar="ui/enemy/progressBar"
      enemyLv="ui/enemy/lv"
      shengliicon="win"
      shibai="loss"
      moveHpLb="ring/moveHpLb"
    />
    <sprite spriteFrame={`${look}/ring`} at={[0, -8]} />
    <node name="ui" active={false}>
      <Stamina name="my" x={-118} />
      <Stamina name="enemy" x={118} />
    </node>
    <node name="ring">
      <Outlined name="moveHpLb" fontSize={38} color="#ff6a4c" active={false} />
    </node>
    <Title name="win" text="胜" fontSize={54} at={[0, 10]} active={false} />
    <Outlined name="loss" text="败" fontSize={54} color="#c8d0e0" at={[0, 10]} active={false} />
  </node>
);

/**
 * The three lists are built from the same rows in the same order, so one index means one duel in
 * all of them. The cells come after the pots and thus paint over them, which keeps a jumping
 * fighter in sight. The player names are anchored at their inner ends, -90 and 90, so a long name
 * grows outward and leaves the 180 between them to the score.
 */
export default (
  <node name="attack">
    <Activity431Attack
      p_nickName={['myName', 'enemyName']}
      p_scoreLb="score"
      p_skipBtn="skip"
      mySlots={ROWS.map(slot => `my${slot}`)}
      enemySlots={ROWS.map(slot => `enemy${slot}`)}
      p_venueUiNode={ROWS.map(slot => `venue${slot}`)}
    />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <sprite spriteFrame={`${look}/look/band`} size={[760, 60]} at={[0, 284]} />
    <Outlined name="myName" fontSize={26} size={[260, 36]} anchor={RIGHT} at={[-90, 286]} />
    <Title name="score" fontSize={36} at={[0, 286]} />
    <Outlined name="enemyName" fontSize={26} size={[260, 36]} anchor={LEFT} at={[90, 286]} />
    {ROWS.map(slot => (
      <Venue slot={slot} />
    ))}
    {ROWS.flatMap(slot => [
      <HeroCell name={`my${slot}`} figure={0.6} slot at={[-390, yOf(slot)]} />,
      <HeroCell name={`enemy${slot}`} figure={0.6} slot at={[390, yOf(slot)]} />,
    ])}
    <TextButton
      name="skip"
      text="跳过"
      tone="blue"
      size={[126, 52]}
      at={[486, 284]}
      onClick={call(Activity431Attack, 'onSkip')}
    />
  </node>
);
