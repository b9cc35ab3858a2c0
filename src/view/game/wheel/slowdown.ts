/** How long a waiting turn takes, and each step of the slowdown, in milliseconds. */
export const animationInterval = 25;

const defaultInterval = 200;
const cycle = 0.05;
const minSpeed = 0.001;
/** What the steps turn beyond whole rounds, in degrees. */
const animationCycle = 39.81;

/** The wheel's rotation before each step and after the last, so that it rests at an angle. */
export function slowdownTo(angle: number): number[] {
  let rotation = angle - animationCycle;
  const rotations = [rotation];
  for (
    let interval = defaultInterval;
    interval >= 0;
    interval -= Math.max(interval * cycle, minSpeed)
  ) {
    rotation += interval;
    rotations.push(rotation);
  }
  return rotations;
}

/** The share of the whole way that is done after a share of the time: evenly within each step. */
export const easingOf = (rotations: number[]) => (time: number) => {
  const at = (step: number) => rotations[Math.min(step, rotations.length - 1)] ?? 0;
  const place = time * (rotations.length - 1);
  const step = Math.floor(place);
  const rotation = at(step) + (at(step + 1) - at(step)) * (place - step);
  return (rotation - at(0)) / (at(rotations.length) - at(0));
};
