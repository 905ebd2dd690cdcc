/** Records that some screens take from the one before. */
export const MOCK_PM_DEVICE = {
  id: 5,
  pmId: "XG0005",
  rxId: "RX00005",
  pmCompany: {
    id: 1,
    name: "씽씽",
    description: "공유 킥보드",
    fee: 1000,
    feePerMin: 100,
    pmCompanyEnum: "xingxing",
  },
  spotSlot: { id: 1, slotNumber: 1, slotStatus: "enable", shouldDockOut: false, errDescription: null },
};

/**
 * Builds a whole badge record from four values. The key fills both `badgeKey` and `key`, and the
 * title also stands in for description, mission and mission detail, so a screen that shows several
 * of them repeats one text.
 */
const badge = (id: number, badgeKey: string, title: string, point: number) => ({
  id,
  badgeKey,
  key: badgeKey,
  title,
  description: title,
  mission: title,
  missionDetail: title,
  point,
  count: 1,
  exchangeAvailableCount: 1,
  exchanged: false,
  activated: true,
  mediaId: null,
  createdAt: "2024-01-01T00:00:00.000Z",
  updatedAt: "2024-01-01T00:00:00.000Z",
  deletedAt: null,
});

/**
 * The entries differ in id, key, title and points alone.
 */
export const MOCK_BADGE_LIST = [
  badge(1, "sign-up", "회원가입", 100),
  badge(2, "spot-explorer", "스팟 탐험가", 300),
  badge(3, "regular-spot", "단골 스팟", 500),
];
