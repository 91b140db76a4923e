import { join } from 'node:path';

/** The checkout that this file is part of. */
export const ROOT = join(__dirname, '../..');
