import type { LocationPoint } from '@/navigation/params';

/** Maps end before the poles. Whoever sends a place may have written anything. */
export const isOnMap = ({ latitude, longitude }: LocationPoint) =>
  Math.abs(latitude) <= 85 && Math.abs(longitude) <= 180;
