/*
 * Shows the selected user's name beside avatars for the first few users, and a button that opens a
 * drawer with the whole list. The selection belongs to the owner: avatars and drawer both report
 * through `onUserChange`, and the strip changes when a new `selectedUserId` comes back. Just the
 * drawer's visibility is kept here.
 */
import { useState } from "react";
import { View } from "react-native";
import { spokenOnPhones } from "../../platform/accessibility/spoken";
import { Touchable } from "../../platform/interaction/Touchable";
import { MoreUsersIcon } from "../icons";
import { useWords } from "../language/useWords";
import { Text } from "../text/Text";
import { colors, type Themed, useStyles } from "../theme";
import { Avatar } from "./Avatar";
import { type UserChoice, UserToggleDrawer } from "./UserToggleDrawer";
import { getSelectedUserName, type User } from "./users";

/**
 * Stands in for an undefined limit; a limit of 0 is kept and hides the avatars.
 */
const DEFAULT_NUM_USERS_DISPLAYED = 3;
/** Avatars show only when the list is longer. */
const MIN_VALUE_FOR_AVATAR = 1;

interface Props<Entry extends User> extends Themed<"userToggle">, UserChoice<Entry> {
  drawerTitle?: string;
  headerText?: string;
  numUsersDisplayed?: number;
  onMoreIconPress: () => void;
}

/** A strip that says whose data a screen shows, with the first few users to switch to and a drawer of all. */
export function UserToggle<Entry extends User>(props: Props<Entry>) {
  const { drawerTitle, headerText, onMoreIconPress, onUserChange, selectedUserId } = props;
  // A list that is still undefined counts as empty, which leaves neither avatars nor the button.
  const { numUsersDisplayed = DEFAULT_NUM_USERS_DISPLAYED, userList = [] } = props;
  const styles = useStyles("userToggle", props.styles);
  const words = useWords();
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  const name = getSelectedUserName(selectedUserId, userList);

  // `userId` must be unique in the list, as it is the key. The number in the test ID is the
  // position, starting at 0.
  const renderAvatar = (user: Entry, index: number) => {
    const isSelected = user.userId === selectedUserId;
    return (
      <Avatar
        initialsStyle={styles.initialsText}
        isSelected={isSelected}
        key={user.userId}
        onPress={() => onUserChange(user)}
        styles={styles}
        testID={`${isSelected ? "selectedUsersListItem" : "usersListItem"} ${index}`}
        user={user}
      />
    );
  };

  // The drawer opens by this component's own state, so the owner is told of the press but needn't
  // show anything.
  const showMore = () => {
    setDrawerOpen(true);
    onMoreIconPress();
  };

  // Two separate conditions fill the list. One user gives neither avatar nor button, three give
  // three avatars, and four give the first three and the button. A selected user further down the
  // list has no avatar here, and is recognised by the name alone. The drawer gets the full list,
  // not the shortened one.
  return (
    <View style={styles.container}>
      {headerText ? (
        <Text h6 styles={styles.headerText}>
          {headerText}
        </Text>
      ) : null}
      <View style={styles.selectorContainer}>
        <Text
          {...spokenOnPhones(`${words.selectedUser} ${name}`, undefined)}
          ellipsizeMode="tail"
          h5
          numberOfLines={2}
          styles={styles.selectedMemberNameText}
          testID="userName"
        >
          {name}
        </Text>
        <View style={styles.userListContainer} testID="usersList">
          {userList.length > MIN_VALUE_FOR_AVATAR && userList.slice(0, numUsersDisplayed).map(renderAvatar)}
          {userList.length > numUsersDisplayed && (
            <Touchable
              accessibilityLabel={words.more}
              accessibilityRole="button"
              isSmall
              onPress={showMore}
              style={styles.itemWrapper}
              testID="moreIcon"
            >
              <MoreUsersIcon fill={colors.GRAY_949494} style={styles.moreIcon} />
            </Touchable>
          )}
        </View>
      </View>
      <UserToggleDrawer
        isVisible={isDrawerOpen}
        onRequestClose={() => setDrawerOpen(false)}
        onUserChange={onUserChange}
        selectedUserId={selectedUserId}
        styles={styles.userToggleDrawer}
        title={drawerTitle}
        userList={userList}
      />
    </View>
  );
}
