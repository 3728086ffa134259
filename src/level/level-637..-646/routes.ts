/** On each map the swipes that win, and some that don't: left or right at each fork. */
export const routes: Record<string, { wins: string; loses: string }> = {
  '-637': { wins: 'L', loses: 'R' },
  '-638': { wins: 'L', loses: 'R' },
  '-639': { wins: 'R', loses: 'L' },
  '-640': { wins: 'RL', loses: 'L' },
  '-641': { wins: 'LR', loses: 'LL' },
  '-642': { wins: 'L', loses: 'RR' },
  '-643': { wins: 'LR', loses: 'RR' },
  '-644': { wins: 'LL', loses: 'LR' },
  '-645': { wins: 'RLL', loses: 'RR' },
  '-646': { wins: 'RRR', loses: 'RL' },
};
