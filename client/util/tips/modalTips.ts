/*
 * Opens the dialogs that wait for an answer. Each exported function picks a prefab and its
 * component and hands `openModal` a function that copies the options onto the new tip. `openModal`
 * does the rest for all of them: it drops calls that come too early, loads the prefab, lays it on
 * a grey sheet over the scene and lets it spring up. The promises settle when the dialog has been
 * opened or dropped, not when the player answers, so an answer reaches the caller through the
 * callbacks alone.
 */
import { resLoader } from '@game/client/res/ResLoader';
import { act, type ComponentType, ease, log, Prefab } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { BgLayer, GREY_BACKGROUND } from '../views/BgLayer';
import { isTooEarlyToAsk, isTooEarlyToTell } from '../views/earlyPress';
import { ViewConstantVals, type ViewDescriptor } from '../views/ViewConstantVals';
import { ActCommonBuyGiftBag, type PackItem } from './ActCommonBuyGiftBag';
import { MessageBlueBox } from './MessageBlueBox';
import type { ModalTip, TipCallback } from './ModalTip';
import { spawnOverScene } from './overScene';
import type { TextTip } from './TextTip';
import { TipsLayerOne } from './TipsLayerOne';
import { TipsLayerTwo } from './TipsLayerTwo';

interface Question {
  str?: string | null;
  okCall?: TipCallback;
}

export interface TextTipOptions extends Question {
  /** Rich text, in place of `str`. */
  ritchStr?: string;
  /** A flag, whatever it holds: cancelling runs `okCall` too. */
  cannel?: unknown;
  /** Seconds until it closes by itself. */
  time?: number;
}

export interface TipOptions extends TextTipOptions {
  /** The wait layer goes when the tip does. */
  closeLoading?: boolean;
  hideClose?: boolean;
  bigBtn?: boolean;
}

export interface TipTwoOptions extends Question {
  /** A flag, whatever it holds: cancelling runs `okCall` too, unless `trueCancel` is set. */
  cannel?: unknown;
  trueCancel?: boolean;
}

/** The members that end in "Sp" are paths of pictures. */
export interface CustomTipOptions extends Question {
  cannel?: TipCallback;
  hideCannel?: boolean;
  okSp?: string;
  okTxSp?: string;
  cannelSp?: string;
  cannelTxSp?: string;
  tipsSp?: string;
}

/**
 * The name doubles as the event that closes the open tips of a kind, so two kinds must not share
 * one.
 */
const TIP_ONE = { name: 'tipsOne', path: '/fish/common2/perfab/tipsOne' };
const TIP_TWO = { name: 'tipsTwo', path: '/fish/common2/perfab/tipsTwo' };
const BLUE_BOX = { name: ConstantVals.MESSAGEBLUEBOXVIEWNAME, path: '/fish/common3/messageBlueBox' };
const BUY_PACK = { name: 'actCommonBuyGiftBag', path: ViewConstantVals.ACTIVITYCOMMONBUYGIFTBAG.path };
const DIMMED = 150;
const SPRING = act.scaleTo(0.15, 1, ease.backOut);

async function openModal<T extends ModalTip>(
  { name, path }: ViewDescriptor,
  type: ComponentType<T>,
  opacity: number,
  { okCall }: Question,
  fill: (tip: T) => void,
): Promise<void> {
  // A tip with an `okCall` asks something and has to pass both checks, one without it just the
  // first. A dropped tip runs no callback.
  if (isTooEarlyToTell() || (okCall && isTooEarlyToAsk())) return;
  // The dialog's prefab is fetched before the sheet is spawned. If it doesn't load, no empty sheet
  // is left to block the scene.
  const prefab = await resLoader.load(path, Prefab);
  if (!prefab) return log.warn('资源找不到', name, path);
  await spawnOverScene(GREY_BACKGROUND, BgLayer, {
    setup(background) {
      background.setOpactiy(opacity);
      const dialog = background.node.addChild(prefab.instantiate());
      const tip = dialog.component(type);
      fill(tip);
      // `fill` must have run by now, since it sets `leadsOn`. Such a tip takes the name but
      // doesn't listen for it, so the answer to another tip of its kind can't close it before its
      // callback has run.
      if (tip.leadsOn) background.node.name = background.viewName = name;
      else background.closeOn(name);
      dialog.scale = 0.9;
      dialog.run(SPRING);
    },
  });
}

function fillText(tip: TextTip, { str, ritchStr, okCall, cannel, time }: TextTipOptions): void {
  tip.setContent(str ?? '');
  if (ritchStr) tip.setRitchContent(ritchStr);
  tip.okcallBack = okCall;
  tip.leadsOn = Boolean(cannel);
  // With the flag set, both ways out run the same callback, so the caller hears of it however the
  // player leaves the tip.
  if (cannel) tip.cannlecallBack = okCall;
  if (time) tip.setCloseTime(time);
}

/**
 * At the default opacity of 0 the sheet can't be seen, but it still keeps touches from the scene.
 */
export function openTips(options: TipOptions, opacity = 0): Promise<void> {
  return openModal(TIP_ONE, TipsLayerOne, opacity, options, tip => {
    fillText(tip, options);
    tip.closeLoading = options.closeLoading ?? false;
    if (options.hideClose) tip.hideCannelBtn();
    if (options.bigBtn) tip.widenOkBtn();
  });
}

/** Says that something didn't load, and asks for it again when the player wants it. */
export function offerRetry(retry: () => void): void {
  // Without `cannel`, closing the tip drops the retry.
  void openTips({ str: '加载失败，请检查网络并重试', okCall: retry });
}

export function openTipsTwo({ str, okCall, cannel, trueCancel }: TipTwoOptions): Promise<void> {
  // The flags become a callback here: with `cannel` and `trueCancel` both set, `null` is passed
  // and cancelling just closes the tip.
  return openCustomTipsTwo({ str, okCall, cannel: cannel && !trueCancel ? okCall : null }, DIMMED);
}

/**
 * A picture is set only where a path is given; otherwise the prefab keeps its own look.
 */
export function openCustomTipsTwo(options: CustomTipOptions, opacity = 0): Promise<void> {
  const { str, okCall, cannel, hideCannel, okSp, okTxSp, cannelSp, cannelTxSp, tipsSp } = options;
  return openModal(TIP_TWO, TipsLayerTwo, opacity, options, tip => {
    tip.setContent(str ?? '');
    tip.okcallBack = okCall;
    tip.cannlecallBack = cannel;
    if (hideCannel) tip.hideCannelBtn();
    if (okSp) tip.setOKsp(okSp);
    if (okTxSp) tip.setOKTxsp(okTxSp);
    if (cannelSp) tip.setcannleSp(cannelSp);
    if (cannelTxSp) tip.setcannleTxSp(cannelTxSp);
    if (tipsSp) tip.setTipsSp(tipsSp);
  });
}

export function openMessageBlueBox(options: Question & { closeCall?: TipCallback }, opacity = DIMMED): Promise<void> {
  return openModal(BLUE_BOX, MessageBlueBox, opacity, options, box => {
    box.setText(options.str ?? '');
    box.okCall = options.okCall;
    box.closeCall = options.closeCall;
  });
}

export function openActCommonBuyGiftBag(
  options: TextTipOptions,
  opacity?: number | null,
  items: readonly PackItem[] = [],
): Promise<void> {
  // Callers may pass `null` for the opacity, which a default parameter wouldn't replace.
  return openModal(BUY_PACK, ActCommonBuyGiftBag, opacity ?? 0, options, tip => {
    fillText(tip, options);
    tip.onShowItem(items);
  });
}
