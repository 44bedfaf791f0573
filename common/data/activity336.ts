/** What the event's shared claim is for. */
export enum YouMingAwardGetType {
  collectExchange = 1,
  collectEndAward,
  collectGetOne,
  task,
  lottery,
  exchange,
}
