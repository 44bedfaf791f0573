/*
 * Builds the mecha battle page as one node tree that MeChaFight drives. The script is handed its
 * parts by node name or path, such as `battle/leftTime`, so a node renamed here must be renamed in
 * the matching prop as well. Control comes back through the buttons, which call `clickBtnCb` with
 * a FightButton value. The battle and the world map are siblings under the same root, and the
 * backdrop-sized blocker that follows them starts inactive.
 */
import {
  BACKDROP_SIZE,
  Bar,
  Digits,
  Icon,
  IconButton,
  Outlined,
  TextButton,
  Toast,
  type ToneName,
} from '@game/assets/theme';
import { FightButton, MeChaFight } from '@game/client/handle/MeCha/MeChaFight';
import { FigureRole } from '@game/client/util/Components/awards/FigureRole';
import { range } from '@game/common/range';
import { Animation, call, type Clip, Skeleton } from '@game/engine';
import { PageScene, Purse } from '../../activity/kit/parts/frames';
import { image } from './look';
import { WorldMap } from './WorldMap';

/** The places lie this far apart, from the start on. The monster's is the last. */
const PITCH = 66;
/**
 * Counted from 0, so place 6 lies 6 * 66 = 396 to the right of the start, at x = 96. The pads stop
 * one place earlier: `way` alone has a node for the last one.
 */
const LAST_PLACE = 6;
/**
 * Shared by the mecha and `way`, so the first node of the way falls on the mecha's starting point.
 * The pads take only its x.
 */
const START = [-300, -28] as const;
/**
 * This is 74 below START's y, which puts the pads under the mecha's origin.
 */
const GROUND = -102;

/**
 * Lifts the plate by 90 while it fades out. BACK begins at exactly these end values, so the two
 * can follow each other without a jump.
 */
const ASIDE: Clip = { name: 'n20', seconds: 0.25, nodes: { plate: { y: [0, 90], opacity: [255, 0] } } };
const BACK: Clip = { name: 'n20back', seconds: 0.25, nodes: { plate: { y: [90, 0], opacity: [0, 255] } } };
/**
 * Ends at opacity 0, so nothing of the flash is left to see after its half second.
 */
const BURST: Clip = {
  name: 'animation',
  seconds: 0.5,
  nodes: { burst: { scale: [0.2, 1.1, 1.2], angle: [0, 30], opacity: [255, 255, 0] } },
};

const hit = (
  <node name="hit">
    <Skeleton clips={[BURST]} />
    <sprite name="burst" spriteFrame={`${image}/impact`} />
  </node>
);

/**
 * The purse's name is built from the order's: `kill` gives `killCost` and `runAll` gives
 * `runAllCost`, the names that MeChaFight receives as msCost and allCost.
 */
const Order = ({
  name,
  tone,
  text,
  button,
  x,
}: {
  name: string;
  tone: ToneName;
  text: string;
  button: string;
  x: number;
}) => (
  <node at={[x, -182]}>
    <TextButton
      name={name}
      tone={tone}
      text={text}
      size={[160, 54]}
      at={[0, -24]}
      onClick={call(MeChaFight, 'clickBtnCb', button)}
    />
    <Purse name={`${name}Cost`} width={120} at={[0, 22]} />
  </node>
);

export const fightPage = (
  <node name="fight">
    <MeChaFight
      myTotalCount="coresHeld"
      msCost="killCost"
      runTotalCount="fuelHeld"
      allCost="runAllCost"
      monsterHp="progressBar"
      monsterHpLab="progressBar/label"
      attackWayNode="way"
      placesNode="places"
      attackEff={hit}
      hp={<Digits name="damage" tone="red" fontSize={44} at={[0, 60]} />}
      fightView="battle"
      worldMapView="worldMap"
      leftTime="battle/leftTime"
    />
    <node name="battle">
      <PageScene picture={`${image}/battleground`} />
      <node name="places" at={[START[0], GROUND]}>
        {range(0, LAST_PLACE - 1).map(place => (
          <node name={`place${place}`} at={[place * PITCH, 0]}>
            <sprite name="icon" spriteFrame={`${image}/darkPad`} />
            <sprite name="icon2" spriteFrame={`${image}/litPad`} active={false} />
          </node>
        ))}
      </node>
      <node name="way" at={START}>
        {range(0, LAST_PLACE).map(place => (
          <node at={[place * PITCH, 0]} />
        ))}
      </node>
      <node name="monster" at={[240, 0]} />
      <node name="mecha" at={START}>
        <FigureRole />
      </node>
      <node name="mechaHp" at={[-300, 92]}>
        <Animation clips={[ASIDE, BACK]} />
        <Toast name="plate" size={[120, 36]}>
          <Outlined text="我的机甲" fontSize={20} />
        </Toast>
      </node>
      <Purse name="fuelHeld" width={140} at={[-296, 214]} />
      <Purse name="coresHeld" width={140} at={[-146, 214]} />
      <Icon name="monsterHead" side={70} at={[94, 204]} />
      <Bar tone="red" dark text="" size={[220, 30]} at={[246, 216]} />
      <Outlined name="leftTime" fontSize={20} at={[238, 184]} size={[240, 26]} />
      <IconButton
        name="packs"
        icon="widgets/chest"
        text="歼灭礼包"
        at={[-316, -184]}
        onClick={call(MeChaFight, 'clickBtnCb', FightButton.packs)}
      />
      <Order name="kill" tone="red" text="一击歼灭" button={FightButton.kill} x={-176} />
      <Order name="run" tone="go" text="行进一次" button={FightButton.run} x={66} />
      <Order name="runAll" tone="gold" text="全力行进" button={FightButton.runAll} x={252} />
    </node>
    <WorldMap />
    <blocker name="mask" size={BACKDROP_SIZE} at={[16, 50]} active={false} />
  </node>
);
