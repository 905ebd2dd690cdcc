/**
 * The people whom the browser's sign-in panel offers in place of a provider's own page. The local service
 * knows the same ids: each of its seeded customers stands behind one; the last two have no account yet.
 */
export const providerAccounts = {
  rich: { pId: "7001", name: "김한별", note: "풍성한 사용자" },
  newcomer: { pId: "7002", name: "이새봄", note: "새내기" },
  suspended: { pId: "7003", name: "박겨울", note: "정지된 사용자" },
  penalised: { pId: "7004", name: "최바람", note: "글쓰기가 잠시 막힌 사용자" },
  poor: { pId: "7005", name: "정이슬", note: "포인트가 모자란 사용자" },
  stranger: { pId: "7101", name: "한처음", note: "처음 온 사람" },
  secondStranger: { pId: "7102", name: "오나중", note: "처음 온 또 다른 사람" },
} as const;

export type ProviderAccount = (typeof providerAccounts)[keyof typeof providerAccounts];
