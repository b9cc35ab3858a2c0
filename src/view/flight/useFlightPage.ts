import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { Endpoints } from '@/core/config';
import { toast, withLoading } from '@/core/events';
import type { WebPageHandle } from '@/widget/page/WebPage';
import { type FlightRecord, readFlights } from './FlightRecord';
import { FlightScrapeScript } from './FlightScrapeScript';

const { aircraftList } = FlightScrapeScript;

/** One visit to the flight site: `page` goes to a hidden `WebPage`, and the flights come of it. */
export function useFlightPage() {
  const ref = useRef<WebPageHandle>(null);
  const [airTicketInfo, setAirTicketInfo] = useState<FlightRecord[]>();
  const [state, setState] = useState<'waiting' | 'read' | 'failed'>('waiting');
  const needLoadMore = useRef(true);
  /** Sort taps whose lists are still to come. */
  const sorts = useRef(0);
  const uncover = useRef(() => {});

  const injectJS = (script = '') => ref.current?.inject(script + aircraftList);

  function onFail() {
    uncover.current();
    setState('failed');
    toast('航班查询失败，请稍后重试');
  }

  useEffect(() => {
    void withLoading(
      () =>
        new Promise<void>((resolve) => {
          uncover.current = resolve;
        }),
    );
    return () => uncover.current();
  }, []);

  const giveUp = useEffectEvent(() => (airTicketInfo ? setState('read') : onFail()));
  useEffect(() => {
    if (state !== 'waiting') return;
    const timer = setTimeout(giveUp, Endpoints.requestTimeout);
    return () => clearTimeout(timer);
  }, [state]);

  function handleMessage(message: string) {
    uncover.current();
    const isAskedFor = needLoadMore.current || sorts.current > 0;
    sorts.current = Math.max(0, sorts.current - 1);
    const flights = readFlights(message);
    if (flights && isAskedFor) {
      setAirTicketInfo(flights);
      if (flights.length > 0) setState('read');
      if (flights.length === airTicketInfo?.length && state === 'read')
        needLoadMore.current = false;
    }
    // The page may fill its list later than it has loaded.
    if (state === 'waiting' && !flights?.length) injectJS();
  }

  return {
    page: { ref, script: aircraftList, onMessage: handleMessage, onFail },
    flights: airTicketInfo ?? [],
    state,
    readMore: () => void (state === 'read' && needLoadMore.current && injectJS()),
    /** Clicks one of the page's own controls, and takes the list that follows. */
    sortAirplane(click: string) {
      needLoadMore.current = true;
      sorts.current += 1;
      injectJS(click);
    },
  };
}
