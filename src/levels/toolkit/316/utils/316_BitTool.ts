// Fields of bits in an integer: `len` of them, from `pos` on.

const ones = (len: number): number => 2 ** len - 1;

export const getBitValue = (v: number, pos: number, len = 1): number => (v >> pos) & ones(len);
export const setBitValue = (v: number, pos: number, len: number, b: number): number => (v & ~(ones(len) << pos)) | ((b & ones(len)) << pos);
export const isAllOne = (v: number, pos: number, len = 1): boolean => getBitValue(v, pos, len) === ones(len);
export const isAllZero = (v: number, pos: number, len = 1): boolean => getBitValue(v, pos, len) === 0;
export const hasOne = (v: number, pos: number, len = 1): boolean => !isAllZero(v, pos, len);
export const hasZero = (v: number, pos: number, len = 1): boolean => !isAllOne(v, pos, len);
/** The lowest bit that is set, or clear; −∞ where there is none. */
export const getOneIndex = (v: number): number => Math.log2((v & -v) >>> 0);
export const getZeroIndex = (v: number): number => getOneIndex(~v);
