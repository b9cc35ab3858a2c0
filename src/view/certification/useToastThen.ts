import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { toast } from '@/core/events';

const readingTime = 2000;

/** Tells something and moves on once it has been read, unless the user has left meanwhile. */
export function useToastThen() {
  const navigation = useNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (text: string, moveOn: () => void) => {
    toast(text);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => navigation.isFocused() && moveOn(), readingTime);
  };
}
