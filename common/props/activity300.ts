/*
 * Defines the phone money that fishing drops and the three phone cards, and lists what each card
 * is worth.
 */
import { prop, soldFor } from '../data/props';

const phoneCard = (id: number, yuan: number, quality: number) =>
  prop(id, `${yuan}元话费卡`, quality, `使用后填写手机号码，即可充值${yuan}元话费`, { canuse: 1 });

export const props = {
  /** It is counted in hundredths of a yuan. */
  PHONE_MONEY: prop(100546, '话费红包', 2, '活动期间捕鱼掉落，可兑换话费卡', { canuse: 1, ...soldFor(10) }),
  ONE_YUAN_CARD: phoneCard(130001, 1, 1),
  FIVE_YUAN_CARD: phoneCard(130002, 5, 2),
  TEN_YUAN_CARD: phoneCard(130003, 10, 3),
};

/**
 * These yuan must equal the ones given to `phoneCard` above, which go only into the card's texts.
 * Five yuan are 500 of PHONE_MONEY.
 */
export const PHONE_CARDS = [
  { id: props.ONE_YUAN_CARD.id, yuan: 1 },
  { id: props.FIVE_YUAN_CARD.id, yuan: 5 },
  { id: props.TEN_YUAN_CARD.id, yuan: 10 },
];
