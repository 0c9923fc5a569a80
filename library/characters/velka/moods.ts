/** The sounds of Velka's moods. Each pose lets only its own go on when she changes to it. */
import { hush } from '../../core';

const moods = ['watchSND', 'tensedSND', 'sobbingSND', 'crySND', 'clapSND', 'laughSND'] as const;

/** The script of a pose: stops the sounds of all moods but the one that it shows. */
export const onlySound = (own?: (typeof moods)[number]) => hush(...moods.filter((mood) => mood !== own));
