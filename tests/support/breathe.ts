/**
 * Tests on the table never wait for anything real. Without a breath between them the runner's answers are not heard,
 * and after a minute of that it fails the run.
 */
import { beforeEach } from 'vitest';

const realTimeout = setTimeout; // a test file may put a false clock in its place

beforeEach(() => new Promise<void>((done) => realTimeout(done)));
