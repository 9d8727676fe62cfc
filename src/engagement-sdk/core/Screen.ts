/** Screen names for `track`. */
export enum Screen {
  /**
   * Values are spelled out, since some don't follow from the member's name: `dashboard` is
   * "MyHealthDashboard", and `appleHealth` gets a space.
   */
  actionPlansDetail = "ActionPlansDetail",
  addDevice = "AddDevice",
  appleHealth = "Apple Health",
  dashboard = "MyHealthDashboard",
  googleFit = "Google Fit",
  manageDevices = "ManageDevices",
  validic = "Validic",
  actionPlansRate = "ActionPlansRate",
  programs = "Programs",
  actionPlanChange = "ActionPlanChange",
  actionPlanSetup = "ActionPlanSetup",
  activityTracker = "ActivityTracker",
}
