import { type Breadcrumb, errorReports } from '@/platform/error-reports';

/** Notes under one category, which go along with the next error report. */
export const breadcrumbsOf =
  (category: string, level?: Breadcrumb['level']) =>
  (message: string, data?: Record<string, unknown>) =>
    errorReports.addBreadcrumb({ category, message, data, ...(level && { level }) });
