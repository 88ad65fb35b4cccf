import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'Feedback', component: () => import('./feedback/feedback-screen') },
  { name: 'FeedbackModal', component: () => import('./feedback/feedback-modal-screen') },
  { name: 'Webview', component: () => import('./web-view/web-view-screen') },
] satisfies ScreenEntry[];
