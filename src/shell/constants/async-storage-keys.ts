/** What is kept under each key; the names of the entries on the device never change. */
export interface AsyncStorageValues {
  SHOW_ATTENDANCE_COMPLETED_TOOLTIP: boolean;
  SHOW_EXPLORE_WALKTHROUGH: boolean;
  SHOW_UNENROLLED_EXPLORE_TAB_TOOLTIP: boolean;
  /** Ids of the products whose change-plan notice is not shown again. */
  SKIP_CHANGE_PLAN_PRODUCTS: readonly string[];
  BOOKING_REMINDER_NOTIFICATION_IDS: readonly string[];
  LAST_TIME_WHEN_CALLED_PENDING_PAYMENT: string | undefined;
  LAST_TIME_WHEN_UPDATED_PAYMENT_METHOD: string | undefined;
  PUSH_NOTIFICATION_TOKEN_ID: string | undefined;
  /** "never" once the member closed the claim. */
  SHOW_CLAIM_FES: string | undefined;
  SHOW_EMAIL_CLAIM_FES: string | undefined;
  /** Attempt ids by "partnerId;productId". */
  WALKIN_CHECKIN_VALIDATION_ATTEMPT_IDS: Readonly<Record<string, string>>;
}

type Key = keyof AsyncStorageValues;

export const AsyncStorageKeysDictionary: {
  readonly [Name in Key]: {
    readonly nativeKey: string;
    readonly defaultValue: AsyncStorageValues[Name];
    /** What is the member's own is put away when they leave. */
    readonly owner: 'member' | 'phone';
  };
} = {
  SHOW_ATTENDANCE_COMPLETED_TOOLTIP: {
    nativeKey: '@show_attendance_completed_tooltip',
    defaultValue: true,
    owner: 'phone',
  },
  SHOW_EXPLORE_WALKTHROUGH: {
    nativeKey: '@show_explore_walkthrough',
    defaultValue: true,
    owner: 'phone',
  },
  SHOW_UNENROLLED_EXPLORE_TAB_TOOLTIP: {
    nativeKey: '@show_unenrolled_explore_tab_tooltip',
    defaultValue: true,
    owner: 'phone',
  },
  SKIP_CHANGE_PLAN_PRODUCTS: {
    nativeKey: '@skip_change_plan_products',
    defaultValue: [],
    owner: 'member',
  },
  BOOKING_REMINDER_NOTIFICATION_IDS: {
    nativeKey: '@booking_reminder_notification_ids',
    defaultValue: [],
    owner: 'member',
  },
  LAST_TIME_WHEN_CALLED_PENDING_PAYMENT: {
    nativeKey: '@last_time_when_called_pending_payment',
    defaultValue: undefined,
    owner: 'member',
  },
  LAST_TIME_WHEN_UPDATED_PAYMENT_METHOD: {
    nativeKey: '@last_time_when_updated_payment_method',
    defaultValue: undefined,
    owner: 'member',
  },
  PUSH_NOTIFICATION_TOKEN_ID: {
    nativeKey: '@push_notification_token_id',
    defaultValue: undefined,
    owner: 'phone',
  },
  SHOW_CLAIM_FES: { nativeKey: '@show_claim_fes', defaultValue: undefined, owner: 'member' },
  SHOW_EMAIL_CLAIM_FES: {
    nativeKey: '@show_email_claim_fes',
    defaultValue: undefined,
    owner: 'member',
  },
  WALKIN_CHECKIN_VALIDATION_ATTEMPT_IDS: {
    nativeKey: '@walkin_checkin_validation_attempt_ids',
    defaultValue: {},
    owner: 'member',
  },
};

export const AsyncStorageKeys: { readonly [Name in Key]: Name } = {
  SHOW_ATTENDANCE_COMPLETED_TOOLTIP: 'SHOW_ATTENDANCE_COMPLETED_TOOLTIP',
  SHOW_EXPLORE_WALKTHROUGH: 'SHOW_EXPLORE_WALKTHROUGH',
  SHOW_UNENROLLED_EXPLORE_TAB_TOOLTIP: 'SHOW_UNENROLLED_EXPLORE_TAB_TOOLTIP',
  SKIP_CHANGE_PLAN_PRODUCTS: 'SKIP_CHANGE_PLAN_PRODUCTS',
  BOOKING_REMINDER_NOTIFICATION_IDS: 'BOOKING_REMINDER_NOTIFICATION_IDS',
  LAST_TIME_WHEN_CALLED_PENDING_PAYMENT: 'LAST_TIME_WHEN_CALLED_PENDING_PAYMENT',
  LAST_TIME_WHEN_UPDATED_PAYMENT_METHOD: 'LAST_TIME_WHEN_UPDATED_PAYMENT_METHOD',
  PUSH_NOTIFICATION_TOKEN_ID: 'PUSH_NOTIFICATION_TOKEN_ID',
  SHOW_CLAIM_FES: 'SHOW_CLAIM_FES',
  SHOW_EMAIL_CLAIM_FES: 'SHOW_EMAIL_CLAIM_FES',
  WALKIN_CHECKIN_VALIDATION_ATTEMPT_IDS: 'WALKIN_CHECKIN_VALIDATION_ATTEMPT_IDS',
};

export const MEMBER_ASYNC_STORAGE_KEYS = Object.values(AsyncStorageKeysDictionary)
  .filter(({ owner }) => owner === 'member')
  .map(({ nativeKey }) => nativeKey);
