import { getRandomValues } from 'expo-crypto';

// The phones' engine brings no source of secure random numbers, which salts and keys need.
const engine = globalThis as { crypto?: Partial<Crypto> };
engine.crypto ??= {};
engine.crypto.getRandomValues ??= getRandomValues as Crypto['getRandomValues'];
