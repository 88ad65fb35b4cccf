import { type Breadcrumb, errorReports } from '@/platform/error-reports';

/** Returns a function that adds breadcrumbs of one category to the next error report. */
export const breadcrumbsOf =
  (category: string, level?: Breadcrumb['level']) =>
  (message: string, data?: Record<string, unknown>) =>
    errorReports.addBreadcrumb({ category, message, data, ...(level && { level }) });
