import { z } from 'zod';

// The validator would compile its checks as it runs. Phones can't, and the rules of the browser's page forbid it.
z.config({ jitless: true });
