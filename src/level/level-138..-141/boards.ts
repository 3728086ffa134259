/** The face of each card, by the level's id. */
export const boards: Record<string, readonly number[]> = {
  '-138': [0, 1, 2, 3, 2, 0, 3, 1],
  '-139': [0, 1, 2, 3, 4, 3, 0, 1, 4, 2],
  '-140': [0, 1, 1, 2, 3, 2, 0, 3],
  '-141': [0, 1, 2, 1, 3, 4, 0, 3, 2, 4],
};
