/*
 * Loads the view model's data when the screen gains focus, then shows texts, a picture and up to
 * two buttons. Both buttons hand over to the view model, which decides what follows. Until there
 * is data, a loading view or an error with a reload takes the place of the page.
 */
import { Image, ScrollView } from "react-native";
import { BodyCopy, Button, ButtonType, H1, H3 } from "../../../../components";
import { useContentImage, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";

/** Offers to link a tracker after the start of a plan that measures something. */
export function ActionPlanAddDeviceScreen() {
  const [viewModel, { data, error }] = useViewModel("actionPlanAddDevice");
  const styles = useStyles().actionPlans.addDevice;
  const getImage = useContentImage();
  // Serves both the focus effect and the reload button. `void` drops the result, so the outcome
  // reaches the screen through `data` and `error`.
  const load = () => void viewModel.load();
  // Has to stay above the early return below, since React needs the same hooks in the same order
  // on each render.
  useNavFocusEffect(load);

  // Data wins over an error: if both are set, the page stays and the error is not shown.
  if (!data) return error ? <LoadError error={error} onReload={load} /> : <Loading />;
  const { bottomButtonText, description, image, subtitle, title } = data.addDeviceScreen;
  // Without this text the link button is left out, and skipping is the one button that remains.
  const linkText = viewModel.getString("linkDeviceBtnTxt");
  return (
    <ScrollView contentContainerStyle={styles.scrollViewContent} style={styles.container}>
      <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.h1 }}>
        {title}
      </H1>
      <Image resizeMode="contain" source={getImage(image)} style={styles.image} />
      <H3 maxFontSizeMultiplier={1.5} styleOverrides={{ h3: styles.h3 }}>
        {subtitle}
      </H3>
      <BodyCopy style={styles.bodyCopy}>{description}</BodyCopy>
      {linkText ? (
        <Button
          buttonText={linkText}
          onPress={() => viewModel.onLinkDevicePress()}
          styleOverrides={styles.topButton}
          type={ButtonType.LARGE_PRIMARY_ACTIVE}
        />
      ) : null}
      <Button
        buttonText={bottomButtonText}
        onPress={() => viewModel.onSkipPress()}
        styleOverrides={styles.bottomButton}
        type={ButtonType.LARGE_SECONDARY_ACTIVE}
      />
    </ScrollView>
  );
}
