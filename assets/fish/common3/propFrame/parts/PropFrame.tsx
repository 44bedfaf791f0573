/*
 * Builds the cell that shows one prop: a tappable frame, the icon, count, name and a set of marks.
 * PropFrameScript gets each part by its node name, so the names in the tree and in the script's
 * props must change together. Most marks start inactive and wait for the script to show them. The
 * caller's props are spread after the name and size and so can replace both, and its children are
 * added last. The count ends at x 50, which is 7 inside the right edge of a cell reaching to 57.
 */
import { colors, Icon, Outlined, RIGHT, pictureFont } from '@game/assets/theme';
import { PROP_FRAME_SIDE as SIDE, PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { Button, call, type NodeProps } from '@game/engine';

const ART = 'fish/common3/propFrame/';
/**
 * Shared by the frame and the icon, so a tap on either runs the same handler.
 */
const TAP = { onClick: call(PropFrameScript, 'onClickIcon'), autoGrey: false };

/** The shared prop cell, 114 square, with its name below. */
export const PropFrame = ({ children, ...props }: NodeProps) => (
  <node name="propFrame" size={[SIDE, SIDE]} {...props}>
    <PropFrameScript
      frameBgSp="frame"
      aniNode="ani"
      propSp="icon"
      cntLab="cnt"
      nameLab="name"
      flagUseSp="use"
      flagNewSp="new"
      flagTimeSp="time"
      selectSp="select"
      yesNode="yes"
      btnNode="frame"
      luckNode="luckHolder"
      cntFontArr={['font/display', pictureFont({ y: '元' }, 'body')]}
      p_extLbInfo="ext"
    />
    <button name="frame" spriteFrame={`${ART}icon_animation/gray`} size={[SIDE, SIDE]} dips={false} {...TAP} />
    <node name="ani" />
    {/* Naming one icon brings the sheet of them all, so that no cell comes up empty. */}
    <Icon picture="fish/bag/icon/Icon_99" side={88} at={[0, 5]} active={false}>
      <Button {...TAP} />
    </Icon>
    <Outlined
      name="cnt"
      font={pictureFont({ w: '万' }, 'display')}
      fontSize={28}
      size={[SIDE - 14, 34]}
      anchor={RIGHT}
      at={[50, -37]}
      active={false}
    />
    <Outlined name="name" fontSize={24} size={[SIDE + 12, 32]} at={[0, -78]} active={false} />
    <Outlined name="ext" fontSize={20} color={colors.gold} size={[SIDE + 12, 26]} at={[0, 72]} />
    <sprite name="select" spriteFrame="theme/chosen" size={[SIDE + 22, SIDE + 22]} active={false} />
    <node name="pNode">
      <sprite name="use" spriteFrame={`${ART}res/ksy`} at={[-25, 48]} active={false} />
    </node>
    <node name="luckHolder" at={[-38, 38]} />
    <sprite name="new" spriteFrame={`${ART}res/new`} at={[42, 46]} active={false} />
    <sprite name="time" spriteFrame={`${ART}res/time`} at={[-34, 12]} active={false} />
    <sprite name="yes" spriteFrame="theme/tick" at={[40, 40]} active={false} />
    {children}
  </node>
);
