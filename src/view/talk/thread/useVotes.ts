import { useRef, useState } from 'react';
import { AppEvents } from '@/core/events';
import { ServicePoseQuestion } from '@/service/ServicePoseQuestion';
import { useAppEvent } from '@/widget/useAppEvent';

const votedEvent = 'ThreadVoted';

declare module '@/core/events' {
  interface EventPayloads {
    [votedEvent]: [id: string, isUseful: boolean];
  }
}

export interface Vote {
  is_useful: boolean;
  /** Replies show none. */
  votes_number?: number;
  toggleUseful: () => void;
}

type IdField = 'question_id' | 'answer_id' | 'closely_id';

/**
 * Lays the user's votes over rows that were loaded before them. An entry stands on two screens at
 * once, as a row and as the head of the next, and a vote on either shows on both.
 */
export function useVotes() {
  const [cast, setCast] = useState<ReadonlyMap<string, boolean>>(new Map());
  const sending = useRef(new Set<string>());
  useAppEvent(votedEvent, (id, isUseful) => setCast((held) => new Map(held).set(id, isUseful)));

  return (idField: IdField, id: string, row: Omit<Vote, 'toggleUseful'>): Vote => {
    const is_useful = cast.get(id) ?? row.is_useful;
    const change = Number(is_useful) - Number(row.is_useful);
    const toggleUseful = async () => {
      if (sending.current.has(id)) return;
      sending.current.add(id);
      const ids: Partial<Record<IdField, string>> = { [idField]: id };
      const request = { ...ids, is_cancel: is_useful };
      const { success } = await new ServicePoseQuestion().callPutOrCancelQuestionOrAnswerUseful(
        request,
      );
      sending.current.delete(id);
      if (success) AppEvents.emit(votedEvent, id, !is_useful);
    };
    const votes_number = row.votes_number === undefined ? undefined : row.votes_number + change;
    return { is_useful, votes_number, toggleUseful };
  };
}
