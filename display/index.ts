export { Clip, welcomeArrivals } from './clip';
export { halo } from './halo';
export { type Ink, type Lettering, type Look, Picture, pictures, Shape, Text } from './leaves';
export { Node } from './node';
export { at, type Key, type Move, move, type Spot } from './spot';
export { HEIGHT, type Pointer, Stage, TICKS_A_SECOND, WIDTH } from './stage';
export {
  book,
  free,
  held,
  inStep,
  motion,
  type Page,
  Part,
  type Parts,
  part,
  picture,
  type Run,
  type Script,
  Sym,
  shape,
  still,
  symbols,
  text,
  tinted,
} from './symbol';
