export { DrawerHandler } from "../../app/shared/handlers/DrawerHandler";
export { BottomDrawer, TransitionTypes } from "./BottomDrawer";
export { Drawer } from "./Drawer";
