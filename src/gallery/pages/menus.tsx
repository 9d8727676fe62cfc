/*
 * One exhibit of a menu page, built from a fixed list of sections. MenuPages calls its child
 * function with the HeaderText and Menu components to use, and the exhibit lays the sections out
 * with them. Each item names the action that belongs to it.
 */
import { Fragment } from "react";
import { MoreMenuHotActions as Actions, FindCareActions } from "../../navigation/actions";
import { MenuPages, MenuSectionHeader } from "../../ui/menuPages";
import { IconNames } from "../../ui/theme";
import type { Exhibits } from "../Exhibit";

/**
 * The titles double as React keys, so they must be unique. Icons and subtext are optional: the
 * Support items have neither.
 */
const sections = [
  {
    items: [
      { action: Actions.PROFILE_PRESSED, iconLeft: IconNames.PROFILE, text: "My profile" },
      {
        action: FindCareActions.CHANGE_PCP_PRESSED,
        iconLeft: IconNames.FIND_CARE_CHANGE_PCP,
        subtext: "Doctor, clinic",
        text: "Change my doctor",
      },
      {
        action: Actions.VISIT_WEBSITE_PRESSED,
        iconLeft: IconNames.VISIT_WEBSITE,
        iconRight: IconNames.EXTERNAL_LINK,
        text: "Visit website",
      },
    ],
    title: "My account",
  },
  {
    items: [
      { action: Actions.CONTACT_US_PRESSED, text: "Contact us" },
      { action: Actions.LOGOUT_PRESSED, text: "Log out" },
    ],
    title: "Support",
  },
];

/**
 * The keyed Fragment holds a heading and its menu together without an extra view; the short form
 * <> can't carry a key. hasHeader is off because MenuSectionHeader already supplies the heading.
 */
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
