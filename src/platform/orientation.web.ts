/** A page turns with its window. */
export const orientation = {
  lockToPortrait() {},
  lockToLandscape() {},
  unlockAllOrientations() {},
};
