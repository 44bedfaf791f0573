/** The boards of the province war. */
export enum RankType {
  OFFICIALS = 1,
  PROVINCE,
  CAMP,
}
