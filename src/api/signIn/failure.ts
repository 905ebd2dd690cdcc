/** A sign-in that did not come about. Only an "Unexpected" one is told to the user; leaving the provider is not. */
export class SignInFailure extends Error {
  constructor(
    message: string,
    readonly code = "Unexpected",
  ) {
    super(message);
  }
}

/** The code of a failure, whether it is ours or a provider kit's own. */
export const codeOf = (failure: unknown): unknown =>
  typeof failure === "object" && failure !== null && "code" in failure ? failure.code : undefined;
