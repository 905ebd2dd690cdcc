/** Without a name its text form is the message alone, which screens show as it is. */
const failure = (message: string) => Object.assign(new Error(message), { name: "" });

export const notPermitted = () => failure("위치 권한을 허용해주세요");
export const notExact = () => failure("설정에서 정확한 위치 사용을 켜주세요");
export const notFound = () => failure("현재 위치를 찾지 못했어요\n잠시 후 다시 시도해 주세요");
