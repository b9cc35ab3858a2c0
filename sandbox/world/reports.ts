import { randomUUID } from 'node:crypto';
import { getFormatDateStr } from '@/core/dateFormat';
import type { ReportDetail } from '@/service/ServiceUserReport';
import { addControls } from '../control';
import { people } from './people';

const all: ReportDetail[] = [];

/** What people have complained of. A report's `code` is a scanned text, or the id of a comment. */
export const reports = {
  add(fields: Omit<ReportDetail, 'report_id' | 'create_time' | 'status'>): void {
    const create_time = getFormatDateStr(Date.now());
    all.unshift({ ...fields, report_id: randomUUID(), create_time, status: 0 });
  },

  /** The newest first. */
  of: (personId: string) => all.filter(({ user_id }) => user_id === personId),
};

addControls({
  /** What a person has reported, the newest first. */
  reports: ({ of }: { of: string }) => reports.of(people.named(of).id),
});
