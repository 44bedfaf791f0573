/*
 * Lays out the riddle page: eight swinging lanterns in two rows over a night scene. Yxxlh_reddle
 * gets them through the name "lanterns". Kind, place and swing all follow from a lantern's index,
 * and its lit look and status text are switched afterwards.
 */
import { Outlined } from '@game/assets/theme';
import { Yxxlh_reddle } from '@game/client/handle/layerScript/Activity/342/pages/Yxxlh_reddle';
import { Animation, type Clip, ease, type Pair } from '@game/engine';
import { PageHead, PageScene } from '../../kit/parts/frames';
import { look } from './look';

const COLUMNS = 4;
const LANTERNS = Array.from({ length: 2 * COLUMNS }, (_, index) => index);
const KINDS = 4;

/**
 * The angle ends where it began, so the loop has no jump. Periods are 2.8, 3.3 or 3.8 s, and
 * neighbours in a row or column differ, so they drift out of step.
 */
const swing = (index: number): Clip => ({
  name: 'swing',
  seconds: 2.8 + (index % 3) * 0.5,
  loop: true,
  easing: ease.sineInOut,
  nodes: { bg: { angle: [-3, 3, -3] } },
});

/**
 * Index 5 is column 1 of the second row: 180 - 270 = -90, giving [-90, -122].
 */
const placeOf = (index: number): Pair => [(index % COLUMNS) * 180 - 270, index < COLUMNS ? 74 : -122];

function Lantern({ index }: { index: number }) {
  // The second row begins with another kind.
  const kind = (index + Math.floor(index / COLUMNS)) % KINDS;
  // Only bg swings, so the status text below stays still and readable. It starts dark with all
  // four status texts hidden, so no status shows until one is made active.
  return (
    <button name={`lantern${index}`} size={[170, 190]} at={placeOf(index)}>
      <Animation clips={[swing(index)]} playOnLoad />
      <node name="bg" at={[0, 12]}>
        <sprite name="light" spriteFrame={`${look}/lit/${kind}`} active={false} />
        <sprite name="un_light" spriteFrame={`${look}/dark/${kind}`} />
      </node>
      <node name="state" at={[0, -78]}>
        <Outlined name="click_answer" text="点击答题" fontSize={24} color="#ffe680" active={false} />
        <Outlined name="countdown_unlock" fontSize={20} active={false} />
        <Outlined name="pend_unlock" text="待点亮" fontSize={22} color="#b8d8d4" active={false} />
        <Outlined name="already_answer" text="已答对" fontSize={22} color="#a8f08a" active={false} />
      </node>
    </button>
  );
}

export const reddlePage = (
  <node name="reddle">
    <Yxxlh_reddle reddleLayout="lanterns" />
    <PageScene picture={`${look}/night`} />
    <PageHead look={look} text="灯笼点亮后即可猜灯谜，答对赢取汤圆食材" />
    <node name="lanterns">
      {LANTERNS.map(index => (
        <Lantern index={index} />
      ))}
    </node>
  </node>
);
