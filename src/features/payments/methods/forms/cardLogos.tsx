import { View } from "react-native";
import { useAppContext } from "../../../../app/base/AppContext";
import { Image } from "../../../../ui";
import { ImageNames } from "../../../../ui/theme";

/** By the company code that begins a card's `accountName`. */
const logos: Record<string, ImageNames | undefined> = {
  AMEX: ImageNames.AMEX_CARD,
  DISC: ImageNames.DISCOVER_ICON,
  DISCOVER: ImageNames.DISCOVER_ICON,
  MASTERCARD: ImageNames.MASTERCARD_ICON,
  MC: ImageNames.MASTERCARD_ICON,
  VISA: ImageNames.VISA_ICON,
};

/** The logo of a stored card; nothing for a company that we don't know. */
export function CompanyLogo({ accountName = "" }: { accountName?: string }) {
  const { logger } = useAppContext();
  const [code] = accountName.split("-");
  const logo = logos[code];
  if (!logo) logger.warn(`no matching account name on ${code}`);
  return logo ? <Image name={logo} /> : null;
}

/** The logos of the cards that the pharmacies take. */
export function AcceptedCards() {
  const { companyNames } = useAppContext().labels.pharmacy.creditCardForm;
  return (
    <View
      accessibilityLabel={Object.values(companyNames).join(", ")}
      accessibilityRole="image"
      accessible
      style={{ alignSelf: "flex-start", columnGap: 10, flexDirection: "row", marginTop: 10 }}
    >
      {Object.keys(companyNames).map((code) => (
        <CompanyLogo accountName={code} key={code} />
      ))}
    </View>
  );
}
