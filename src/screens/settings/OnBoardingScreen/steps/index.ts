export * from "./Step1";
export * from "./Step2";
export * from "./Step3";
export * from "./Step4";
export * from "./Step5";
export * from "./Step6";

/** The steps lead from one to the next by its number. */
export type NextStep = (step: number) => void;
