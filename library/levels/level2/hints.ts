/** What shows the way at breakfast. */
import { pointingHand } from '../../widgets/hands';

export const breakfastHand = pointingHand('Symbol51st2', [327.4, 333.9, 143], [580.1, 190.8, 142.6]);
