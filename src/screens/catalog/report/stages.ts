import type { CatalogProgressRecord } from '@/services/account';

const CatalogProgressStatus = { InProgress: 'pending', Completed: 'completed' } as const;

const stageFields = [
  ['Invoice', 'invoice_data'],
  ['Verification', 'verification_date_time'],
  ['Matter Sheet', 'mattersheet_data'],
  ['Development', 'devlopment_date_time'],
  ['Quality Check', 'qc_date_time'],
  ['Live', 'live_date'],
] as const;

/** The six stages in their order. Without a report all are pending. */
export const stagesOf = (report?: CatalogProgressRecord) =>
  stageFields.map(([name, field]) => ({
    name,
    date: report?.[field]?.generated_on,
    isCompleted: report?.[field]?.status === CatalogProgressStatus.Completed,
  }));

export type Stage = ReturnType<typeof stagesOf>[number];
