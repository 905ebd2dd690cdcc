import { requestCreateBadgeOrders } from "@/api";
import { strings } from "@/constants";
import { useCreateOnce, useDialog } from "@/hooks";

import { isPaid } from "../shared/isPaid";

type Order = Parameters<typeof requestCreateBadgeOrders>[0];

/** Sends the order. After a failure the point history tells whether it was paid, so that nobody pays twice. */
export const useOrder = (price: number) => {
  const { alert } = useDialog();
  const createOnce = useCreateOnce<Order>();

  /** Goods can't be changed any more, so the user learns where they go. */
  const tellStanding = async (standing: Order) => {
    const { receiverName, phone, deliveryAddress } = standing;
    await alert(
      "앞서 보낸 내용으로\n이미 신청되었어요",
      `${receiverName} (${phone})\n${deliveryAddress}\n\n${strings.PLEASE_CONTACT_CUSTOMER_CENTER}`,
    );
    return standing;
  };

  return (order: Order) =>
    createOnce({
      contents: order,
      create: async (deed) => {
        await requestCreateBadgeOrders(order, deed);
        return order;
      },
      find: async (isNew) => ((await isPaid(price, isNew)) ? order : undefined),
      correct: tellStanding,
    });
};
