import { twoDigits } from '@/core/dateFormat';

const upTo = (length: number) => Array.from({ length }, (_, at) => twoDigits(at));

/** What a time of day is picked from. */
export const [hours, minutes] = [upTo(24), upTo(60)];
