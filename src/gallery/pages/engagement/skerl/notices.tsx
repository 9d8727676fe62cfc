/*
 * Shows tooltips and alerts, with fixed props and through the alert context. In the context
 * exhibit a button calls addError, the provider's list changes, and Alerts draws one PageAlert for
 * each entry.
 */
import { useContext } from "react";
import {
  AccessibilityWrapper,
  Button,
  InlineAlert,
  PageAlert,
  PageAlertContext,
  PageAlertProvider,
  Text,
  Tooltip,
} from "../../../../skerl-components";
import { InfoIcon } from "../../../../skerl-components/icons";
import { colors } from "../../../../skerl-components/theme";
import type { Exhibits } from "../../../Exhibit";
import { nothing, say } from "../widgets/samples";
import { call, Row } from "./samples";

/**
 * A function instead of a constant, so that say runs when the text is needed and not at import.
 */
const getFailure = () => say("That time is taken. Choose another.", "Ese horario está ocupado. Elija otro.");

/**
 * A component of its own because useContext reads from a provider further up the tree; called in
 * the exhibit function that renders PageAlertProvider, it would miss that provider. The alert's id
 * is the key, so entries with the same text stay distinct.
 */
function Alerts() {
  const { addError, alerts } = useContext(PageAlertContext);
  return (
    <>
      <Button onPress={() => addError({ body: getFailure() })} title={say("Add an error", "Agregar un error")} />
      {alerts.map((alert) => (
        <PageAlert key={alert.id} {...alert} />
      ))}
    </>
  );
}

export const notices: Exhibits = {
  "Tooltip, AccessibilityWrapper": () => (
    <Row>
      <AccessibilityWrapper accessible>
        <Text h5>{call.title}</Text>
        <Text>9:30</Text>
      </AccessibilityWrapper>
      <Tooltip body={call.body} title={call.title}>
        <InfoIcon fill={colors.PRIMARY} style={{ height: 24, width: 24 }} />
      </Tooltip>
    </Row>
  ),
  InlineAlert: () => (
    <>
      <InlineAlert>
        <Text bodySmall>{call.body}</Text>
      </InlineAlert>
      <InlineAlert onDismiss={nothing} type="error">
        <Text bodySmall>{getFailure()}</Text>
      </InlineAlert>
    </>
  ),
  PageAlert: () => (
    <>
      <PageAlert body={call.body} title={call.title} />
      <PageAlert onDismiss={nothing} title={say("Saved", "Guardado")} type="success" />
      <PageAlert body={getFailure()} title={call.title} type="error" />
    </>
  ),
  PageAlertProvider: () => (
    <PageAlertProvider>
      <Alerts />
    </PageAlertProvider>
  ),
};
