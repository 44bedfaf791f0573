/*
 * Lays out the treasury page, where offers are bought with fire, the offers are redrawn for
 * tokens, and map pieces lead to a shared treasure. TianGongContent runs it and finds purses,
 * costs, pool and pieces by the paths in its props. Clicks on the refresh and carve-up buttons go
 * to it through `call`, and the pool list asks its `listCall` to render the previews. The same
 * tree serves as the fifth tab of both the plain and the new panel, so a change here shows in
 * both.
 */
import { PageHead } from '@game/assets/fish/activity/kit/parts/frames';
import {
  Caption,
  Card,
  colors,
  Digits,
  Glow,
  Icon,
  LEFT,
  Outlined,
  Pill,
  Row,
  Text,
  TextButton,
} from '@game/assets/theme';
import { TianGongContent } from '@game/client/handle/Game/roomPlay/wanpao/newSkin/TianGongContent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { props } from '@game/common/props/bowPlay';
import { props as playProps } from '@game/common/props/roomPlays';
import { range } from '@game/common/range';
import { call } from '@game/engine';
import { Board } from '../../parts/frames';
import { look, PIECE, RES } from './look';

/**
 * The names are bound by position, so the order of the two props in the array must match the order
 * of TOKEN and FIRE.
 */
const [TOKEN, FIRE] = [props.EMPEROR_TOKEN, playProps.FINE_FIRE].map(({ id }) => `fish/bag/icon/${id}`);
/**
 * Shared by the offers and the refresh buttons, so that each button stands under an offer. Moving
 * a column moves both.
 */
const COLUMNS = [-256, -18];

/**
 * Both offers carry the same name, so only their order under "awards" tells them apart. The price
 * button and "已兑换" occupy nearly the same spot and neither is hidden here, so one has to be
 * switched off when the other is to be seen.
 */
const Offer = ({ x }: { x: number }) => (
  <node name="offer" at={[x, 68]}>
    <Card tone="purple" size={[230, 196]} />
    <Glow size={[190, 160]} at={[0, 40]} />
    <node name="award" at={[0, 44]}>
      <AwardIconComponent AwardBreak />
      <Icon side={84} />
      <Outlined name="cnt" fontSize={22} size={[206, 28]} at={[0, -56]} />
    </node>
    <sprite name="isXiYou" spriteFrame={`${RES}rare`} at={[-78, 72]} />
    <TextButton name="btn" size={[170, 54]} at={[0, -60]}>
      <layout name="layout" gap={4} at={[0, 3]}>
        <Icon picture={FIRE} side={40} />
        <Caption name="count" tone="go" fontSize={26} />
      </layout>
    </TextButton>
    <Outlined name="already_ex_btn" text="已兑换" fontSize={28} color={colors.gold} at={[0, -58]} />
  </node>
);

/**
 * `times` sets the node name, the caption and the argument of the click alike. With 10 the node is
 * `refresh_10`, which the script's `ref_10_fire` path relies on, and the handler receives the
 * string "10", not a number. The cost is anchored at its left, so longer numbers grow away from
 * the icon.
 */
const Refresh = ({ times, x }: { times: number; x: number }) => (
  <TextButton
    name={`refresh_${times}`}
    tone="gold"
    size={[226, 58]}
    at={[x, -64]}
    onClick={call(TianGongContent, 'clickRefBtnCb', String(times))}
  >
    <Caption tone="gold" text={`刷新${times}次`} fontSize={25} at={[-38, 3]} />
    <Icon picture={TOKEN} side={40} at={[44, 3]} />
    <Caption name="cost" tone="gold" fontSize={26} anchor={LEFT} at={[66, 3]} />
  </TextButton>
);

/**
 * Row template of the pool list. Each cell is 116 wide, so four with their gaps of 4 take 476,
 * slightly more than the list's 468.
 */
const preview = (
  <Row name="preview" size={[116, 104]}>
    <node name="award" at={[0, 12]}>
      <AwardIconComponent AwardBreak />
      <Icon side={60} />
      <Text name="cnt" fontSize={20} size={[110, 24]} at={[0, -44]} />
    </node>
    <sprite name="rare" spriteFrame={`${RES}rare`} scale={0.8} at={[-32, 36]} />
  </Row>
);

/**
 * The pieces form a grid of three columns filled from the top left: index 5, named `img_6`, gets
 * column 2 and row 1, so it sits at x = PIECE and y = 0. They are buttons only for the sake of
 * their two pictures: `interactable` false shows the lost piece and true the found one, which is
 * why dips and sound are turned off. "getBigAward" starts hidden in the place of "progress".
 */
export const tianGongView = (
  <node name="tianGongView">
    <TianGongContent
      token="tokens/value"
      all_fire="fire/value"
      ref_1_fire="refresh_1/cost"
      ref_10_fire="refresh_10/cost"
      awardList="pool"
      puzzie="pieces"
    />
    <PageHead look={look} text="精火换宝物，腰牌换一批">
      <Pill name="fire" icon={FIRE} width={150} at={[124, 2]} />
      <Pill name="tokens" icon={TOKEN} width={150} at={[284, 2]} />
    </PageHead>
    <node name="awards">
      {COLUMNS.map(x => (
        <Offer x={x} />
      ))}
    </node>
    <Refresh times={1} x={COLUMNS[0]} />
    <Refresh times={10} x={COLUMNS[1]} />
    <Text text="宝库预览（刷新10次取其中最好的两件）" fontSize={20} anchor={LEFT} at={[-366, -112]} />
    <list
      name="pool"
      direction="horizontal"
      size={[468, 108]}
      at={[-137, -182]}
      gap={4}
      row={preview}
      render={call(TianGongContent, 'listCall')}
    />
    <Board name="puzzle" look={look} size={[256, 398]} at={[242, -35]}>
      <Outlined text="天宫宝藏" fontSize={20} anchor={LEFT} at={[-112, 172]} />
      <Digits name="totalCoin" tone="gold" fontSize={28} size={[136, 34]} at={[46, 172]} />
      <sprite spriteFrame={`${RES}map`} at={[0, 36]} />
      <node name="pieces" at={[0, 36]}>
        {range(0, 8).map(index => (
          <button
            name={`img_${index + 1}`}
            spriteFrame={`${RES}foundPiece`}
            disabledSprite={`${RES}lostPiece`}
            interactable={false}
            dips={false}
            silent
            at={[PIECE * ((index % 3) - 1), PIECE * (1 - Math.floor(index / 3))]}
          />
        ))}
      </node>
      <node name="stats" at={[0, -118]}>
        <node name="progress">
          <Outlined text="捕获玉帝得藏宝图" fontSize={20} at={[0, 16]} />
          <Digits name="progressCount" tone="gold" fontSize={28} at={[0, -14]} />
        </node>
        <node name="getBigAward" active={false}>
          <TextButton
            name="carveUp"
            text="瓜分宝藏"
            size={[196, 60]}
            onClick={call(TianGongContent, 'clickCarveUpCb')}
          />
        </node>
      </node>
      <Outlined text="当前集齐总次数:" fontSize={20} anchor={LEFT} at={[-104, -172]} />
      <Outlined name="haveCount" fontSize={20} color={colors.gold} anchor={LEFT} at={[58, -172]} />
    </Board>
  </node>
);
