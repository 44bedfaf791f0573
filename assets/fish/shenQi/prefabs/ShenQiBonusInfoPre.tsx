/*
 * Shows one bonus as a caption and an amount on a badge that is a button as a whole, with its
 * script on a child node.
 */
import { LEFT, Outlined } from '@game/assets/theme';
import { ShenQiBonusInfoView as Badge } from '@game/client/handle/layerScript/shenQi/ShenQiBonusInfoView';
import { call } from '@game/engine';
import { RES } from '../parts/look';

/**
 * The amount has a fixed box from x = 48 to 120, which keeps it inside the badge's half-width of
 * 130.
 */
export default (
  <button name="ShenQiBonusInfoPre" spriteFrame={`${RES}badge`} size={[260, 44]} onClick={call(Badge, 'onClick')}>
    <Badge p_bonusInfoLb="what" p_bonusCountLb="count" />
    <sprite spriteFrame={`${RES}emblem`} at={[-110, 4]} />
    <Outlined name="what" text="神器加成" fontSize={18} anchor={LEFT} at={[-84, 2]} />
    <Outlined name="count" fontSize={20} color="#ffe680" size={[72, 28]} anchor={LEFT} at={[48, 2]} />
  </button>
);
