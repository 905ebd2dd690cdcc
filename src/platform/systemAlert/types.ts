/** The system's own dialog, for what can't wait for the app's alert or stands outside it. */
export type SystemAlert = (alert: {
  title: string;
  message?: string;
  /** "확인" alone when there are none. */
  buttons?: { label: string; isCancel?: boolean; onPress?: () => void }[];
}) => void;
