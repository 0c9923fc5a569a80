/** The screens around the levels. */
export { CreditScreen } from './credits';
export { InstructionScreen } from './how-to-play';
export { LevelInstruction } from './level-instruction';
export { LevelUp } from './level-up';
export { Welcome } from './welcome';
export { YouWinScreen } from './win';
