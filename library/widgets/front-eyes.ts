import { frontEyes } from '../characters/velka/front-face';

/** Velka's eyes on the panel between two levels. */
export const levelUpEyes = frontEyes('Eyefrontblinkcopyghgj', { dips: [1.7, 4.2] });
