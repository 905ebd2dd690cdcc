import { useRef } from "react";
import { StyleSheet, type TextInput, View } from "react-native";

import type { AddressRow } from "@/api";
import { Button, type InputMessageValue, InputView, Typography } from "@/components";
import { strings } from "@/constants";

import { streetOf } from "../streetOf";

type Props = {
  address?: AddressRow;
  searchAddress: () => void;
  receiverName: string;
  setReceiverName: (name: string) => void;
  phone: string;
  setPhone: (phone: string) => void;
  addressDetail: string;
  setAddressDetail: (detail: string) => void;
  inputMessage: InputMessageValue | null;
  /** Called with the phone number once it has rested. */
  validateInput: (phone: string) => void;
};

/** Who gets the goods, and where. */
export const OrderInformationFooter = (props: Props) => {
  const { address, searchAddress, inputMessage, validateInput } = props;
  const phoneField = useRef<TextInput>(null);
  return (
    <View style={styles.block}>
      <Typography variant="H5_B" color="GRAY11" accessibilityRole="header">
        {strings.RECEIVER_INFORMATION}
      </Typography>
      <InputView
        label={strings.RECEIVER}
        placeholder={strings.INPUT_NAME_MESSAGE}
        value={props.receiverName}
        onChangeText={props.setReceiverName}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => phoneField.current?.focus()}
      />
      <InputView
        ref={phoneField}
        label={strings.PHONE}
        placeholder={strings.INPUT_PHONE}
        keyboardType="numeric"
        value={props.phone}
        onChangeText={props.setPhone}
        onDebounce={validateInput}
        inputMessage={inputMessage}
      />
      <View style={styles.zipCode}>
        <InputView disabled label={strings.ZIP_CODE} value={address?.zipCode ?? ""} style={styles.fill} />
        <Button
          type="outline-purple"
          label={strings.SEARCH_ZIP_CODE}
          onPress={searchAddress}
          contentsStyle={styles.search}
        />
      </View>
      <InputView disabled label={strings.ADDRESS} value={address ? streetOf(address) : ""} />
      <InputView label={strings.ADDRESS_DETAIL} value={props.addressDetail} onChangeText={props.setAddressDetail} />
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 20, padding: 20, paddingTop: 28 },
  zipCode: { flexDirection: "row", gap: 8 },
  fill: { flex: 1 },
  /** As high as the field, with its border. */
  search: { paddingVertical: 15 },
});
