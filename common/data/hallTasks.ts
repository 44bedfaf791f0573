/** What a hall task is about, which tells where its button leads. */
export enum HallTaskType {
  attackFish = 1,
  arena,
  pay,
  sigin,
  useProp,
  attackFishTime,
  qmfd,
}
