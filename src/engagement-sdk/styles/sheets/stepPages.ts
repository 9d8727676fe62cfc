import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { GUTTER, row, stepShadow } from "../mixins";

/** The picture at the top of an action plan and of a care plan, with the row that lies on it. */
export function pictureHeaderStyles({ actionPlans: { headerImage } }: SdkColors) {
  const side = { flexGrow: 0, flexShrink: 1, minWidth: 44 };
  return sheet({
    headerContainer: { ...row, paddingHorizontal: GUTTER },
    headerContainerCenter: { alignItems: "center", flex: 1, justifyContent: "center" },
    headerContainerLeft: side,
    headerContainerRight: side,
    headerIcon: { color: headerImage.headerIcon },
    headerText: { color: headerImage.headerText, textAlign: "center" },
    imageBackgroundStyle: { flex: 1, width: "100%" },
    rootContainer: { backgroundColor: headerImage.background },
  });
}

/** A step of an action plan or a goal of a care plan. */
export const stepCard = ({ actionPlans: { progress } }: SdkColors) => ({
  ...stepShadow(progress.stepCardShadowColor),
  backgroundColor: progress.stepCardBackgroundColor,
  borderRadius: 10,
  marginBottom: 16,
  marginHorizontal: GUTTER,
  padding: GUTTER,
});
