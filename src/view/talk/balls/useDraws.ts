/*
 * Carries a tapped ball from the request to its result, and holds what the page draws meanwhile:
 * the ball now bursting, those already burst and the outcome to show. `_getRandomActivity` admits
 * one draw at a time and leaves the work to `open`.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { playSound } from '@/platform/SoundPlayer';
import { readAgain } from '@/service/readAgain';
import { ServiceLottery } from '@/service/ServiceLottery';
import { contentOf, type Outcome, withoutChance } from './outcomes';

const burstTime = 1800;
const breakSound = require('@assets/commonSound/break.wav');

/** Draws one ball at a time. */
export function useDraws(code: string) {
  const navigation = useNavigation();
  const [bursting, setBursting] = useState<number>();
  const [burst, setBurst] = useState<number[]>([]);
  const [outcome, setOutcome] = useState<Outcome>();
  // A ref changes at once, whereas state would let a second tap through until the next render.
  const isDrawing = useRef(false);

  async function open(ball: number): Promise<Outcome | undefined> {
    const reply = await new ServiceLottery().callRandomActivity({ code, number: ball });
    // Yields undefined, so no dialog appears and the ball stays whole.
    if (!reply.success) return void readAgain();
    if (withoutChance[reply.data]) return withoutChance[reply.data];

    setBursting(ball);
    if (navigation.isFocused()) playSound(breakSound);
    // The burst lasts at least 1800 ms: content that arrives after 500 ms waits for the timer,
    // content that takes 2500 ms prolongs the burst.
    const [content] = await Promise.all([
      contentOf(reply.data),
      new Promise((resolve) => setTimeout(resolve, burstTime)),
    ]);
    setBursting(undefined);
    // Uses the updater form because the `burst` this call closed over may be out of date after the
    // waits.
    setBurst((balls) => [...balls, ball]);
    return content;
  }

  async function _getRandomActivity(ball: number) {
    if (isDrawing.current) return;
    isDrawing.current = true;
    setOutcome(await open(ball));
    isDrawing.current = false;
  }

  const dismissDialog = () => setOutcome(undefined);
  return { bursting, burst, outcome, _getRandomActivity, dismissDialog };
}
