const three = [
  [160, 140, 120, 100, 80, 60, 40, 20],
  [150, 140, 130, 120, 60, 50, 40, 30],
  [160, 150, 140, 130, 90, 50, 40, 30, 20],
];
const four = [
  [160, 140, 120, 100, 90, 80, 60, 40, 20],
  [160, 150, 140, 130, 120, 60, 50, 40, 30, 20],
  [170, 150, 130, 110, 90, 70, 50, 30, 10],
  [150, 140, 130, 120, 110, 90, 70, 60, 50, 40, 30],
];

/** For each face of a level, where something grows: degrees, clockwise from the right. */
export const growths = (id: string): number[][] => (id === '-872' ? three : four);
