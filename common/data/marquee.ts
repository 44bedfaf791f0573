/** Kinds of marquee messages. One that brings no text of its own is composed by its kind. */
export enum MESSAGE_TYPE {
  MALL_EXCHANGE = 1,
  FISH_DEAD = 2,
  VIP_LOGIN = 3,
  SYSTEM_MSG = 4,
}
