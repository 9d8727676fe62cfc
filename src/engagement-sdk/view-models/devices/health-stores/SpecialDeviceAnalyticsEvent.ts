/**
 * The action names given to the engagement's tracking; GoogleFitHelper sends the two about
 * permissions, so changing such a string changes what is reported.
 */
export enum SpecialDeviceAnalyticsEvent {
  localDataReceived = "Device Integration - Local Data Received",
  submittedRecord = "Device Integration – Validic – Submitted Record",
  failedToSubmitRecord = "Device Integration – Validic – Failed to Submit Record",
  sessionStarted = "Device Integration – Validic – Session Started",
  sessionStopped = "Device Integration – Validic – Session Stopped",
  permissionsRequested = "Device Integration – Local Permissions Requested",
  permissionsResult = "Device Integration – Local Permissions Result",
}
