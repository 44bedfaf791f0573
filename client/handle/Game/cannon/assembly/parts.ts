/*
 * Loads one prefab per part, dresses it with the pictures that CannonData lists for the kind, and
 * turns or mirrors it for the top seat. `PartsAssembly` awaits these functions in turn and does
 * the mounting, so nothing here touches the standing cannon. A part is handed back only after its
 * pictures have been awaited.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { type Button, events, type Node, type Sprite } from '@game/engine';
import { CannonData } from '../CannonData';
import { CannonMultiple } from '../CannonMultiple';
import { CannonMultipleNumber } from '../CannonMultipleNumber';
import type { SeatBase } from '../SeatBase';
import { hasHead, checkCannonSpecial } from '../skinPaths';

// The parts of a stacked cannon, dressed for their kind and seat. Each comes detached, or is null when it can't be loaded.

/** Inside the multiple panel's special node. */
const SpecialNodeZorder = { BUFF_ANI: 1, HEAD_ANI: 2 };

/**
 * The path tables may lack a kind. Such a gap gives null without a load, just like a failed one.
 */
const load = async (seat: SeatBase, path?: string) => (path ? seat.loadPreToNode(path) : null);

export async function createCannonBase(seat: SeatBase, kind: number): Promise<Node | null> {
  const base = await load(seat, CannonData.instance.cannonDi[kind]);
  if (!base) return null;
  base.angle = seat.m_iCannonBaseRotation;
  // Mirrored for the top seat, with PTP one unit lower: a prefab at y = -5 goes to 5, or to 4 for
  // PTP.
  if (seat.bIsTop) base.y = -base.y - (checkCannonSpecial(kind, 'PTP') ? 1 : 0);
  return base;
}

export async function createCannon(seat: SeatBase, kind: number, level: number): Promise<Node | null> {
  const barrel = await load(seat, CannonData.instance.cannonPao[`${kind}_${level}`]);
  if (!barrel) return null;
  // The shift comes before the mirroring, so it is mirrored too: y = 10 becomes -10 for the own
  // seat and 10 for the top one.
  if (checkCannonSpecial(kind, 'YHNL')) barrel.y -= 20;
  if (seat.bIsTop) barrel.y = -barrel.y;
  return barrel;
}

export async function createCannonMultipleNumber(seat: SeatBase, kind: number): Promise<CannonMultipleNumber | null> {
  const { multipleNumberBg, cannonComponentPos } = CannonData.instance;
  const part = (await load(seat, '/fish/cannon/cannonMultipleNumber_1'))?.getComponent(CannonMultipleNumber);
  if (!part) return null;
  if (kind < 0) part.banChangeSkin();
  await showPicture(seat, part.bg, checkCannonSpecial(kind, 'HSZR') ? undefined : multipleNumberBg[kind]);
  part.bg.node.angle = seat.m_iCannonBaseRotation;

  const place = cannonComponentPos[kind];
  // A kind with a configured place has both heights negated for the top seat. Without one the
  // label sits at -1 on either side, and the top seat's height of 2 wins over PTP's 5.
  const upwards = seat.bIsTop ? -1 : 1;
  part.number.node.y = place ? place.multipleLb * upwards : -1;
  if (place) part.node.setPosition(place.multipleNumberBg.x, place.multipleNumberBg.y * upwards);
  else if (seat.bIsTop) part.node.y = 2;
  else if (checkCannonSpecial(kind, 'PTP')) part.node.y = 5;
  return part;
}

export async function createCannonMultipleBg(seat: SeatBase, kind: number): Promise<CannonMultiple | null> {
  const { multipleReduce, multipleAdd } = CannonData.instance;
  events.emit(ConstantVals.ARMEDCRAB_NOTIFY_LEFT_RIGHT_BTN, null, null, seat.chairId);
  const panel = (await load(seat, '/fish/cannon/cannonMultipleBase_1'))?.getComponent(CannonMultiple);
  if (!panel) return null;
  await Promise.all([
    dressBackgrounds(seat, panel, kind),
    dressButton(seat, panel.reduce, multipleReduce[`${kind}_0`], multipleReduce[`${kind}_1`]),
    dressButton(seat, panel.add, multipleAdd[`${kind}_0`], multipleAdd[`${kind}_1`]),
  ]);
  panel.node.angle = seat.m_iCannonBaseRotation;
  panel.p_ptpNode.active = checkCannonSpecial(kind, 'PTP');
  if (checkCannonSpecial(kind, 'HSZR', 'TSLJ')) panel.setAddOrReduceSpriteMode('picture');
  if (checkCannonSpecial(kind, 'YHNL')) panel.bg.node.y += 15;
  if (seat.bIsTop) panel.hideControls();
  return panel;
}

/**
 * For a kind with a head, `multipleBg1` holds the path of a prefab instead of a picture. The `bg1`
 * sprite is then hidden and the prefab goes into the special node, above the buff animation.
 */
async function dressBackgrounds(seat: SeatBase, panel: CannonMultiple, kind: number): Promise<void> {
  const { multipleBg, multipleBg1 } = CannonData.instance;
  const isBare = checkCannonSpecial(kind, 'HXCS', 'ZSXT', 'DHTY', 'HSZR', 'TSLJ');
  await showPicture(seat, panel.bg, isBare ? undefined : multipleBg[kind]);
  await showPicture(seat, panel.bg1, isBare || hasHead(kind) ? undefined : multipleBg1[kind]);
  const head = hasHead(kind) && (await load(seat, multipleBg1[kind]));
  if (head) panel.p_specialNode.addChild(head, SpecialNodeZorder.HEAD_ANI);
}

/**
 * Two pictures serve four states: hovering looks like resting, and disabled looks like pressed.
 * Without a path the prefab's own pictures stay.
 */
async function dressButton(seat: SeatBase, button: Button, rest?: string, pressed?: string): Promise<void> {
  if (rest) button.normalSprite = button.hoverSprite = await seat.loadSpriteFrame(rest);
  if (pressed) button.pressedSprite = button.disabledSprite = await seat.loadSpriteFrame(pressed);
}

/** Without a path the sprite hides. */
async function showPicture(seat: SeatBase, sprite: Sprite, path?: string): Promise<void> {
  sprite.node.active = Boolean(path);
  if (path) await seat.loadSpriteFrame(path, sprite);
}
