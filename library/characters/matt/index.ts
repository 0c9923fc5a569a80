/** The recipes for a new pose of Matt; README.md shows them at work. */
export { bent, RESTING, to } from './arms';
export * from './eyes';
export { headOnly, type Pose, STARING, sitting, whole } from './figure';
export { swing } from './frames';
export { balloonDog, CHEERING, HOLDING_UP, REACHING_UP, WAVING } from './gestures';
export { inStroller, withStroller } from './stroller';
