/*
 * Shows the number of people in the fishery and a tip board that starts hidden. Three scripts sit
 * on the root, two of which get their texts by name. The board's close button calls TipBoard. The
 * scripts are imported under capitalised names because JSX takes a lower-case tag for a built-in
 * element.
 */
import { CloseButton, colors, Outlined, Rich, Toast } from '@game/assets/theme';
import { clubFisheriesOlPeopleView as People } from '@game/client/handle/layerScript/club/fishery/clubFisheriesOlPeopleView';
import { clubFisheriesTipBoardView as TipBoard } from '@game/client/handle/layerScript/club/fishery/clubFisheriesTipBoardView';
import { clubFisheriesView as Clock } from '@game/client/handle/layerScript/club/fishery/clubFisheriesView';
import { call, DESIGN } from '@game/engine';

/**
 * Positions count from the screen's edge here, not its middle: half of DESIGN.width centres the
 * board.
 */
export default (
  <node name="clubFisheriesNode">
    <Clock />
    <People p_people="people" />
    <TipBoard p_title="title" p_content="content" />
    <Toast size={[200, 40]} at={[116, 604]}>
      <Outlined text="渔场人数" fontSize={20} color={colors.gold} at={[-40, 0]} />
      <Outlined name="people" text="-/-" size={[76, 30]} at={[48, 0]} />
    </Toast>
    <blocker name="board" spriteFrame="theme/frame" size={[400, 180]} at={[DESIGN.width / 2, 380]} active={false}>
      <Rich name="title" font="font/display" fontSize={32} color={colors.white} at={[0, 26]} />
      <Rich name="content" fontSize={26} color={colors.white} at={[0, -24]} />
      <CloseButton size={[56, 56]} at={[172, 62]} onClick={call(TipBoard, 'close')} />
    </blocker>
  </node>
);
