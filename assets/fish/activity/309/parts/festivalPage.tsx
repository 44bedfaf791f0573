/*
 * Builds the page where items are collected for two festivals, with a reward for each festival and
 * one for both. At the left, two gift boxes are bought with leaves; at the right, a pair of tags
 * goes with two item areas. `DoubleFestival` does the work and finds nearly everything by node
 * name, and those names are put together here from short codes such as `zq` and `dclj`. A code
 * changed in the tree must therefore be changed in the props of `DoubleFestival` too.
 */
import { colors, Icon, LEFT, Outlined, Row, SignButton, Tab, Text, TextButton } from '@game/assets/theme';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { CollectItem } from '@game/client/handle/layerScript/Activity/309/SubContents/CollectItem';
import { DoubleFestival } from '@game/client/handle/layerScript/Activity/309/SubContents/DoubleFestival';
import { props } from '@game/common/props/activity309';
import { call, type HandlerCall, type NodeProps, type Pair } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { res } from './look';
import { HEAD, PropCell, propIcon } from './pieces';

const LEAF = propIcon(props.LEAF);
/**
 * Centre of the gift boxes, and of the caption in the bottom row, which thus stands right below
 * them.
 */
const BOXES_X = -314;
/**
 * Its 118 is repeated in the place of the reward for both festivals, so that the cells and buttons
 * of the two reward rows line up. Move them together.
 */
const FESTIVALS_AT = [118, -4] as const;
/**
 * Fits four items with their gaps: 4 * 146 + 3 * 8 = 608. Around 118 it starts at -190, just clear
 * of the boxes, which end at -199.
 */
const WIDTH = 616;
/**
 * The frame of a selected item and the collect button are both sized from this, so they follow
 * when the item changes.
 */
const ITEM = [146, 150] as const;

/**
 * The selection effect comes before the icon and texts to stay behind them, and its frame stands
 * out by 7 on each side. The lock and the tick are inside the collect button, so hiding that
 * button would hide both marks as well.
 */
const item = (
  <Row name="item" size={ITEM}>
    <CollectItem />
    <node name="selectEffect">
      <TurningLight side={128} at={[0, 24]} />
      <sprite spriteFrame="theme/chosen" size={[ITEM[0] + 14, ITEM[1] + 14]} />
    </node>
    <Icon side={70} at={[0, 30]} />
    <Text name="nameLabel" fontSize={20} size={[ITEM[0] - 8, 26]} at={[0, -20]} />
    <sprite name="di" spriteFrame="theme/pill" size={[112, 30]} at={[0, -50]}>
      <Icon picture="theme/coin" side={32} at={[-46, 0]} />
    </sprite>
    <Outlined name="countLabel" fontSize={18} at={[10, -50]} />
    <button name="collectButton" size={ITEM} dips={false}>
      <Icon name="unfinishedMark" picture="theme/lock" side={30} at={[54, 54]} />
      <node name="collectedMark">
        <Icon picture="theme/tick" side={40} at={[46, 50]} />
        <Text text="已领取" fontSize={20} color={colors.good} at={[0, -50]} />
      </node>
    </button>
  </Row>
);

/**
 * `cells`, `button` and `mark` are node names, not contents, and must equal the names that
 * `DoubleFestival` is given. `at` is the centre of the whole strip: the caption lies 214 to its
 * left, and the button and its mark share a spot 216 to its right.
 */
interface FinalRewardProps {
  at: Pair;
  cells: string;
  button: string;
  mark: string;
  caption: string;
  onClick: HandlerCall;
}

/** Three cells, and a button that gives way to a mark. */
const FinalReward = ({ at: [x, y], cells, button, mark, caption, onClick }: FinalRewardProps) => (
  <>
    <Text text={caption} fontSize={22} at={[x - 214, y]} />
    <layout name={cells} gap={8} at={[x - 20, y]}>
      {[0, 1, 2].map(() => (
        <PropCell />
      ))}
    </layout>
    <TextButton name={button} text="领取" size={[128, 54]} at={[x + 216, y]} onClick={onClick} />
    <Text name={mark} text="已领取" fontSize={24} color={colors.good} at={[x + 216, y]} />
  </>
);

/**
 * `name` is a prefix for node names and also picks the box's picture, so the type admits only the
 * two codes that the script's props are written for.
 */
interface BoxProps extends NodeProps {
  name: 'dclj' | 'shzl';
  title: string;
  giftType: number;
}

/**
 * For `dclj` this yields `dcljBox`, `dcljCost` and `dcljBuy`; the last two are the names passed to
 * the script. `giftType` travels as a string, so box 1 calls `onClickOpenBox` with '1'. The
 * remaining props, such as `at`, go to the row.
 */
const Box = ({ name, title, giftType, ...node }: BoxProps) => (
  <Row name={`${name}Box`} size={[230, 138]} {...node}>
    <Icon picture={res(name)} side={98} at={[-56, 14]} />
    <Text text={title} fontSize={20} size={[108, 28]} at={[-56, -50]} />
    <Icon picture={LEAF} side={34} at={[34, 32]} />
    <Text name={`${name}Cost`} fontSize={24} anchor={LEFT} at={[54, 32]} />
    <TextButton
      name={`${name}Buy`}
      text="兑换"
      size={[102, 50]}
      at={[56, -18]}
      onClick={call(DoubleFestival, 'onClickOpenBox', String(giftType))}
    />
  </Row>
);

/**
 * Each entry makes a tag and an item area. Its code is the argument of `onClickSwitchTag` and the
 * start of the node names: `zq` gives `zq_tag`, `zqDot`, `zq_node`, `zqItems` and `zqFinal`.
 */
const FESTIVALS = [
  { code: 'zq', title: '中秋佳节', caption: '中秋大奖', onClick: call(DoubleFestival, 'onClickGetMidAutumn') },
  { code: 'gq', title: '国庆盛典', caption: '国庆大奖', onClick: call(DoubleFestival, 'onClickGetNationalDay') },
] as const;

/**
 * Both festival areas are built at the same spot, so they overlap unless one of them is hidden.
 * The tags stand at -103 and 103, since (index - 0.5) * 206 centres a pair; a third entry would
 * need another formula.
 */
export const festivalPage = (look: string) => (
  <node name="doubleFestival">
    <DoubleFestival
      leavesLabel="leaves"
      festivalContanier="festivals"
      getDoubleFestivalRewardButton="getBoth"
      collectedDoubleRewardMark="collectedBoth"
      rewardListItemPrefab={item}
      dcljCostLabel="dcljCost"
      shzlCostLabel="shzlCost"
      dcljBuyButton="dcljBuy"
      shzlBuyButton="shzlBuy"
      zqTagRedPointNode="zqDot"
      gqTagRedPointNode="gqDot"
      zqRewardContainerNode="zqItems"
      gqRewardContainerNode="gqItems"
      zqFinalRewardContainerNode="zqFinal"
      gqFinalRewardContainerNode="gqFinal"
      getZqRewardButton="getZq"
      getGqRewardButton="getGq"
      collectedZqRewardMark="collectedZq"
      collectedGqRewardMark="collectedGq"
    />
    <PageHead look={look} text="集齐佳节藏品，领取双节大奖" {...HEAD}>
      <sprite spriteFrame="theme/pill" size={[150, 40]} at={[254, 2]}>
        <Icon picture={LEAF} side={48} at={[-62, 0]} />
        <Outlined name="leaves" anchor={LEFT} fontSize={24} size={[100, 32]} at={[-32, 0]} />
      </sprite>
      <SignButton sign="help" side={50} at={[390, 1]} onClick={call(DoubleFestival, 'onClickRule')} />
    </PageHead>
    <Box name="dclj" title="灯彩流金" giftType={1} at={[BOXES_X, 78]} />
    <Box name="shzl" title="山河壮丽" giftType={2} at={[BOXES_X, -66]} />
    <node name="festivals" at={FESTIVALS_AT}>
      <node name="tags">
        {FESTIVALS.map(({ code, title }, index) => (
          <Tab
            name={`${code}_tag`}
            kind="top"
            text={title}
            spriteFrame={`${look}/look/band`}
            size={[190, 48]}
            at={[(index - 0.5) * 206, 122]}
            onClick={call(DoubleFestival, 'onClickSwitchTag', code)}
          >
            <sprite name={`${code}Dot`} spriteFrame="theme/dot" at={[86, 18]} active={false} />
          </Tab>
        ))}
      </node>
      <node name="container">
        {FESTIVALS.map(({ code, caption, onClick }) => {
          // Capital form for names with the code in the middle: `zq` gives `getZq` and
          // `collectedZq`. Any other code falls to `Gq`, so a third festival would clash with the
          // second unless it got its own case.
          const Code = code === 'zq' ? 'Zq' : 'Gq';
          return (
            <node name={`${code}_node`}>
              <layout name={`${code}Items`} gap={8} size={[WIDTH, ITEM[1]]} justify="center" at={[0, 16]} />
              <FinalReward
                cells={`${code}Final`}
                button={`get${Code}`}
                mark={`collected${Code}`}
                caption={caption}
                onClick={onClick}
                at={[0, -98]}
              />
            </node>
          );
        })}
      </node>
    </node>
    <Row look="chosen" size={[864, 76]} at={[0, -176]}>
      <Text text="集齐两节全部藏品" fontSize={22} color={colors.faded} at={[BOXES_X, 0]} />
    </Row>
    <FinalReward
      cells="finalRewardContainerNode"
      button="getBoth"
      mark="collectedBoth"
      caption="双节大奖"
      onClick={call(DoubleFestival, 'onClickGetDoubleFestivalReward')}
      at={[118, -176]}
    />
  </node>
);
