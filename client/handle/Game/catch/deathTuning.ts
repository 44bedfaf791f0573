/** The pace of deaths, in seconds. */
export const deathTuning = {
  /** The delay from the result of a full-screen bomb to its lines and deaths. */
  p_fish28DieDelayTime: 2.83,
  /** From the death of a bomb's victim to its coins, which wait for the bomb's view. */
  p_fish28CoinFallDelayTime: 4.83,
  p_normalFishDieCoinDt: 0,
  /** From the death of a great fish to the landing of its last coins. No news covers them before. */
  greatCoins: 4,

  // From the lines of a special fish to the deaths
  p_oneAllFishDt: 1,
  p_redFishDt: 1,
  p_otherKillFishDt: 1,
  /** Lines that hit nothing, so that a small catch is a spectacle too. */
  p_falseLineCount: 4,

  // From a death to its view
  p_burstMoneyDt: 1.5,
  reels: 1.2,
  veryGood: 0.6,
  goddess: 1.8,
  lateWheel: 0.2,
};
