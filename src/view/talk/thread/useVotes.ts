import { useState } from 'react';
import { AppEvents } from '@/core/events';
import { NavigationService } from '@/navigation/NavigationService';
import { readAgain } from '@/service/readAgain';
import { ServicePoseQuestion } from '@/service/ServicePoseQuestion';
import { doubleTapTime } from '@/widget/dialog/useCoverTap';
import { useAppEvent } from '@/widget/useAppEvent';

const votedEvent = 'ThreadVoted';

declare module '@/core/events' {
  interface EventPayloads {
    [votedEvent]: [vote: { id: string; isUseful: boolean }];
  }
}

export interface Vote {
  is_useful: boolean;
  /** Replies show none. */
  votes_number?: number;
  toggleUseful: () => void;
}

type IdField = 'question_id' | 'answer_id' | 'closely_id';

const none: ReadonlyMap<string, boolean> = new Map();

/** The entries whose vote is on its way, or was so a moment ago: a tap meanwhile asks for the same. */
const voting = new Set<string>();

/**
 * Lays the user's votes over rows that were loaded before them; with the next load, `loaded` is
 * another. An entry stands on two screens at once, as a row and as the head of the next, and a vote
 * on either shows on both.
 */
export function useVotes(loaded?: unknown) {
  const [cast, setCast] = useState({ over: loaded, votes: none });
  const votesOf = (held: typeof cast) => (held.over === loaded ? held.votes : none);
  useAppEvent(votedEvent, ({ id, isUseful }) =>
    setCast((held) => ({ over: loaded, votes: new Map(votesOf(held)).set(id, isUseful) })),
  );

  return (idField: IdField, id: string, row: Omit<Vote, 'toggleUseful'>): Vote => {
    const is_useful = votesOf(cast).get(id) ?? row.is_useful;
    const change = Number(is_useful) - Number(row.is_useful);
    const ids: Partial<Record<IdField, string>> = { [idField]: id };
    const toggleUseful = async () => {
      if (!NavigationService.isTapMeant || voting.has(id)) return;
      voting.add(id);
      const request = { ...ids, is_cancel: is_useful };
      const service = new ServicePoseQuestion();
      const { success } = await service.callPutOrCancelQuestionOrAnswerUseful(request);
      if (success) AppEvents.emit(votedEvent, { id, isUseful: !is_useful });
      else void readAgain();
      // The second tap of a double tap takes nothing back.
      setTimeout(() => voting.delete(id), doubleTapTime);
    };
    const votes_number = row.votes_number === undefined ? undefined : row.votes_number + change;
    return { is_useful, votes_number, toggleUseful };
  };
}
