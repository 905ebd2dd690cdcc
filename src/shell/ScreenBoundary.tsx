import type { ReactNode } from "react";

import { AppError } from "@/api/AppError";
import { Button, ErrorBoundary } from "@/components";

import { NoticePage } from "./NoticePage";

type Props = {
  /** What the screen was opened with. */
  params?: object;
  isTab?: boolean;
  children: ReactNode;
};

/** Around every screen: one that can't be drawn goes alone, and the rest of the app stays. */
export const ScreenBoundary = ({ params, isTab, children }: Props) => (
  <ErrorBoundary
    subject={params}
    fallback={({ failure, onRetry }) => (
      <NoticePage
        title="화면을 보여 드리지 못했어요"
        text={failure instanceof AppError ? failure.message : "잠시 후 다시 시도해 주세요."}
        isTab={isTab}
      >
        <Button size="H_48" label="다시 시도" onPress={onRetry} />
      </NoticePage>
    )}
  >
    {children}
  </ErrorBoundary>
);
