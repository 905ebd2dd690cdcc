/*
 * Opens the information sheet from plain buttons, one for each place, and shows the section of the
 * walk around town on its own. The host keeps the chosen id in state and drives the sheet through
 * its ref.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components";

import { GoAroundTownSection } from "./sections";
import { SpotGroupInformationSheet, type SpotGroupSheetHandle } from ".";

/** Places of the local service: a station, and spots with stores around them. */
const places = { station: 30_101, subwayExit: 30_002, viewpoint: 1822 };

/** The sheet without its map. */
const SheetHost = () => {
  const sheet = useRef<SpotGroupSheetHandle>(null);
  // Undefined until a button is pressed, so the sheet is also rendered without a place.
  const [spotGroupId, setSpotGroupId] = useState<number>();
  const open = (id: number) => {
    setSpotGroupId(id);
    // Runs before the new id is rendered; the sheet starts to open and gets its place with the
    // next render.
    sheet.current?.present();
  };
  return (
    <View style={styles.page}>
      {Object.entries(places).map(([name, id]) => (
        <Button key={name} label={name} onPress={() => open(id)} />
      ))}
      <GoAroundTownSection spotGroup={{ id: places.subwayExit }} />
      <SpotGroupInformationSheet
        ref={sheet}
        spotGroupId={spotGroupId}
        onDismiss={() => sheet.current?.dismiss()}
        refetch={async () => {}}
      />
    </View>
  );
};

export default SheetHost;

const styles = StyleSheet.create({ page: { flex: 1, gap: 8, paddingTop: 60 } });
