/*
 * Lays out the cannon builder: a preview with its build button on the left and four sideways lists
 * of parts on the right. PART_LISTS ties each kind to its list's node name and to the script
 * method that renders it, and the panel maps over it to make the rows. Row 0 lies at y 150 and row
 * 3 at -150. Captions are split into characters and joined with line breaks, so they read
 * downwards.
 */
import { Preview } from '@game/assets/fish/cannon/parts/Preview';
import { colors, Glow, Icon, Outlined, Row, Text, TextButton, tones } from '@game/assets/theme';
import { CannonPartRow } from '@game/client/handle/Game/wing/build/CannonPartRow';
import { CustomBuildCannon } from '@game/client/handle/Game/wing/build/CustomBuildCannon';
import { Act445DiyEnum, PART_CAPTIONS } from '@game/common/data/cannonParts';
import { call, type NodeProps, type Pair } from '@game/engine';

/** What a page that lists the parts by kind calls its lists and their handlers. */
export const PART_LISTS = [
  { kind: Act445DiyEnum.PT, list: 'ptList', render: 'listCallPt' },
  { kind: Act445DiyEnum.PZ, list: 'pzList', render: 'listCallPz' },
  { kind: Act445DiyEnum.PD, list: 'pdList', render: 'listCallPd' },
  { kind: Act445DiyEnum.NET, list: 'netList', render: 'listCallNet' },
] as const;

/**
 * The keys are the script's property names and the values are node names, so a renamed list has to
 * change here and in PART_LISTS.
 */
export const PART_LIST_NODES = { ptList: 'ptList', pzList: 'pzList', pdList: 'pdList', netList: 'netList' };

/**
 * Three cells and two gaps of 4 take 3 * 154 + 8 = 470, which just fits the list's width of 472.
 */
const CELL: Pair = [154, 94];

/**
 * One template serves all four lists, so it has room for each case. The name can be a picture or a
 * text in the same box, and the two state texts overlap as well, so one of each pair should show
 * at a time. The button comes last and spans the whole cell, which makes every point of it
 * clickable.
 */
const part = (
  <Row name="part" size={CELL}>
    <CannonPartRow />
    <Row name="select" look="chosen" size={CELL} />
    <sprite spriteFrame="fish/game/wing/res/build/socket" at={[-40, 1]} />
    <Icon side={66} at={[-40, 1]} />
    <Icon name="nameSp" size={[76, 26]} at={[33, 16]} />
    <Text name="nameLab" fontSize={20} size={[76, 26]} at={[33, 16]} />
    <node name="state" at={[33, -14]}>
      <Text name="unact" text="未激活" fontSize={20} color={colors.faded} />
      <Text name="act" text="已激活" fontSize={20} color={tones.go.bottom} />
    </node>
    <button name="btn" size={CELL} />
  </Row>
);

/** The chosen parts as a firing cannon, beside a list for each kind. It is 744 × 402. */
export const BuildPanel = (props: NodeProps) => (
  <node name="buildView" {...props}>
    <CustomBuildCannon {...PART_LIST_NODES} buildBtn="build" />
    <sprite name="range" spriteFrame="fish/game/wing/res/build/range" at={[-256, 0]}>
      <Glow color="#7fd6ff" size={[230, 200]} at={[0, -50]} />
      <node name="cannonPz" at={[0, -72]}>
        <Icon size={[150, 128]} />
      </node>
      <Preview name="cannon" at={[0, -42]} />
      <Icon name="cannonName" size={[150, 42]} at={[-32, 174]} />
      <node name="stateNode">
        <Outlined name="preview" text="预览" fontSize={18} color="#bfe4ff" at={[82, 172]} />
        <Outlined name="tips" text="请选择部件" />
      </node>
      <TextButton
        name="build"
        text="组装"
        size={[170, 54]}
        at={[0, -162]}
        interactable={false}
        onClick={call(CustomBuildCannon, 'clickBuildCb')}
      />
    </sprite>
    {PART_LISTS.map(({ kind, list, render }, row) => (
      <node at={[0, 150 - row * 100]}>
        <Text text={[...PART_CAPTIONS[kind]].join('\n')} fontSize={22} lineHeight={28} at={[-119, 0]} />
        <list
          name={list}
          direction="horizontal"
          size={[472, 98]}
          at={[135, 0]}
          gap={4}
          row={part}
          render={call(CustomBuildCannon, render)}
        />
      </node>
    ))}
  </node>
);
