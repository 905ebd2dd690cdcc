/*
 * Tries out the place search and the address search. Both write their result into the one keyword
 * that drives the place search, so picking an address also changes what that list looks for.
 */
import { useState } from "react";
import { View } from "react-native";

import { Button, InputView, SearchAddress, SearchPlace } from "@/components";

import { Section } from "./Section";

export const Search = () => {
  // Must stay a string for the input, so a result without a detail or street clears it.
  const [keyword, setKeyword] = useState("");
  // It takes the focus when it comes up.
  const [isAddressShown, setIsAddressShown] = useState(false);
  return (
    <>
      <Section title="SearchPlace">
        <InputView value={keyword} onChangeText={setKeyword} placeholder="장소" returnKeyType="search" />
        <SearchPlace keyword={keyword} onSelect={({ detail }) => setKeyword(detail ?? "")} style={{ height: 240 }} />
      </Section>
      <Section title="SearchAddress">
        {isAddressShown ? (
          <View style={{ height: 560, marginHorizontal: -20 }}>
            <SearchAddress onSelect={({ street }) => setKeyword(street ?? "")} />
          </View>
        ) : (
          <Button size="H_32" type="solid-light-purple" label="address" onPress={() => setIsAddressShown(true)} />
        )}
      </Section>
    </>
  );
};
