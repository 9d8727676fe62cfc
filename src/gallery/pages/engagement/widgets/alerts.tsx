/*
 * Shows the alert, tooltip and loading components of the shared library with sample texts, which
 * are read while rendering.
 */
import {
  ApiError,
  BodyCopy,
  ComponentLoadingIndicator,
  IconNames,
  InlineAlert,
  PageAlert,
  SkerlTooltip,
} from "../../../../components";
import type { Exhibits } from "../../../Exhibit";
import { say, walk } from "./samples";

export const alerts: Exhibits = {
  "InlineAlert with an ApiError": () => (
    <InlineAlert type="error">
      <ApiError
        apiErrorResponse={{ data: { serial: "20-4711" }, status: 500 }}
        reloadButtonText={say("Try again", "Intentar de nuevo")}
      />
    </InlineAlert>
  ),
  InlineAlert: () => (
    <InlineAlert>
      <BodyCopy>{walk.body}</BodyCopy>
    </InlineAlert>
  ),
  // Returns an array, so each alert needs a key, and the type serves as one. The as const keeps
  // the three strings as literals; as plain strings they would not fit a type prop limited to
  // certain names.
  PageAlert: () =>
    (["success", "error", "info"] as const).map((type) => (
      <PageAlert
        body={walk.body}
        headline={walk.title}
        key={type}
        linkIconName={IconNames.ADD_MORE}
        linkText={walk.start}
        showing
        type={type}
      />
    )),
  SkerlTooltip: () => <SkerlTooltip body={walk.body} title={walk.title} />,
  ComponentLoadingIndicator: () => (
    <ComponentLoadingIndicator isVisible loadingText={say("Loading your plan", "Cargando su plan")} />
  ),
};
