import { Fragment } from "react";
import { MenuPages, MenuSectionHeader } from "../../ui/menuPages";
import { IconNames } from "../../ui/theme";
import type { Exhibits } from "../Exhibit";

const sections = [
  {
    items: [
      { action: "profile", iconLeft: IconNames.PROFILE, text: "My profile" },
      { action: "care", iconLeft: IconNames.FIND_CARE_CHANGE_PCP, subtext: "Doctor, clinic", text: "Change my doctor" },
      { action: "web", iconLeft: IconNames.VISIT_WEBSITE, iconRight: IconNames.EXTERNAL_LINK, text: "Visit website" },
    ],
    title: "My account",
  },
  {
    items: [
      { action: "phone", text: "Contact us" },
      { action: "logoutPressed", text: "Log out" },
    ],
    title: "Support",
  },
];

export const menus: Exhibits = {
  MenuPages: () => (
    <MenuPages>
      {({ HeaderText, Menu }) => (
        <>
          <HeaderText headerText="Everything that has no tab of its own." />
          {sections.map(({ items, title }) => (
            <Fragment key={title}>
              <MenuSectionHeader text={title} />
              <Menu hasHeader={false} menuItems={items} />
            </Fragment>
          ))}
        </>
      )}
    </MenuPages>
  ),
};
