/*
 * Hashes passwords with scrypt and a salt, and checks an attempt by hashing it again with the
 * stored salt.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

export type HashedPassword = { salt: Buffer; hash: Buffer };

export function hashPassword(password: string, salt: Buffer = randomBytes(16)): HashedPassword {
  return { salt, hash: scryptSync(password, salt, 32) };
}

/**
 * Both hashes have 32 bytes, as timingSafeEqual throws on unequal lengths.
 */
export const isPassword = (password: string, { salt, hash }: HashedPassword) =>
  timingSafeEqual(hashPassword(password, salt).hash, hash);
