/*
 * Lays out the lottery page: the urn in the middle, today's chances at the left, the draw's time
 * and the way to the winners at the right, and the prizes below. LotteryPage gets the node names
 * it fills and takes the clicks in one handler, which tells the winners button from the rule
 * button by a string.
 */
import { Card, Icon, Outlined, TextButton, Toast } from '@game/assets/theme';
import { xingYunFuCaiLayer as LotteryPage } from '@game/client/handle/layerScript/seaGodRoad/lottery/xingYunFuCaiLayer';
import { Animation, call, type Clip, ease } from '@game/engine';
import { res } from '../../parts/look';
import { Golden, PAGE_AT, RuleButton, ScenePage } from '../../parts/pieces';

/**
 * Six cells of 104 with gaps of 16 are 704 wide and fit the toast of 800.
 */
const PRIZES = [0, 1, 2, 3, 4, 5];

/**
 * The y keys are positions and not offsets, so they start and end at 72, where the urn is placed.
 * If the urn moves, these have to move with it, or it will jump as the clip starts.
 */
const BREATHE: Clip = {
  name: 'breathe',
  seconds: 3,
  loop: true,
  easing: ease.sineInOut,
  nodes: { '.': { scale: [1, 1.04, 1], y: [72, 80, 72] } },
};

/**
 * Hidden until there is a prize to show, so fewer than six prizes leave no empty cells.
 */
const Prize = ({ index }: { index: number }) => (
  <sprite name={`icon_${index}`} spriteFrame="theme/cell" size={[104, 104]} active={false}>
    <Icon name="sp" side={76} at={[0, 10]} />
    <sprite name="cntBg" spriteFrame="theme/pill" size={[92, 28]} at={[0, -36]}>
      <Outlined name="cntLab" fontSize={20} size={[84, 24]} />
    </sprite>
  </sprite>
);

/**
 * The count and the "99+" text lie on one spot; the latter starts hidden and takes the place of
 * the number when that would grow too wide.
 */
export default (
  <node name="lottery" at={PAGE_AT}>
    <LotteryPage todayCntLab="count" more99Node="more" timeLab="drawTime" descLab="about" midNode="prizes" />
    <ScenePage picture={res('shrine')}>
      <sprite name="urn" spriteFrame={res('urn')} at={[0, 72]}>
        <Animation clips={[BREATHE]} playOnLoad />
      </sprite>
      <Card tone="blue" size={[236, 176]} at={[-286, 84]}>
        <Golden text="今日机会" fontSize={26} at={[0, 56]} />
        <Outlined name="count" fontSize={64} at={[0, -4]} />
        <Outlined name="more" text="99+" fontSize={64} at={[0, -4]} active={false} />
        <Outlined text="许愿即可获得" fontSize={20} at={[0, -58]} />
      </Card>
      <Card tone="purple" size={[236, 176]} at={[286, 84]}>
        <Golden name="drawTime" fontSize={24} size={[212, 34]} at={[0, 48]} />
        <Outlined text="每期抽出10位幸运儿" fontSize={20} at={[0, 14]} />
        <TextButton
          name="winners"
          text="得奖名单"
          tone="gold"
          size={[170, 56]}
          at={[0, -40]}
          onClick={call(LotteryPage, 'onClickBtnEvent', 'winners')}
        />
      </Card>
      <Toast size={[800, 168]} at={[0, -134]} />
      <Golden name="about" fontSize={24} at={[0, -74]} />
      <layout name="prizes" gap={16} at={[0, -150]}>
        {PRIZES.map(index => (
          <Prize index={index} />
        ))}
      </layout>
    </ScenePage>
    <RuleButton onClick={call(LotteryPage, 'onClickBtnEvent', 'rule')} />
  </node>
);
