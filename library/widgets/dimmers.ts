/** Black sheets, larger than the stage. Half transparent, they dim the scene behind a panel or a close-up. */
import { shape, still } from '../core';

export const behindATutorial = still('hjhjhjhjhj', { sheet: shape('M-414.3 -290H444.8V290.2H-414.3Z', '#000') });
export const behindLevelUp = still('Symbol32copy', { sheet: shape('M-32 -16.8H818.5V487.3H-32Z', '#000') });
export const Blackpatch = still('Blackpatch', {
  sheet: shape('M-418 -301h888v602h-888z', { fill: '#000', stroke: '#E87355' }),
});
