/*
 * Lists the users in a drawer, where a press on a row or on its avatar reports that user. Both
 * selection and visibility belong to the owner, so a choice moves the ring once a new
 * `selectedUserId` arrives, and the drawer closes when the owner sets `isVisible` to false.
 */
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { forFingersOnly } from "../accessibility/ariaProps";
import { Drawer } from "../overlays/Drawer";
import { Text } from "../text/Text";
import { type Themed, useStyles } from "../theme";
import { Avatar } from "./Avatar";
import { getFullName, type User } from "./users";

/**
 * Shared by the strip and the drawer. Being generic, it gives the callback the caller's own entry
 * type, with any further fields it has.
 */
export interface UserChoice<Entry extends User> {
  onUserChange: (user: Entry) => void;
  selectedUserId?: Entry["userId"];
  userList?: Entry[];
}

interface Props<Entry extends User> extends Themed<"userToggleDrawer">, UserChoice<Entry> {
  isVisible: boolean;
  onRequestClose: () => void;
  title?: string;
}

/** Every user with name and date of birth. It stays open after a choice. */
export function UserToggleDrawer<Entry extends User>(props: Props<Entry>) {
  const { isVisible, onRequestClose, onUserChange, selectedUserId, title, userList = [] } = props;
  const styles = useStyles("userToggleDrawer", props.styles);
  // These two parts style the drawer itself; the others are for the list inside it.
  const { drawerContainer, drawerHeader } = styles;

  const renderUser = (user: Entry) => {
    const isSelected = user.userId === selectedUserId;
    // Row and avatar share this handler, so pressing beside the avatar has the same result.
    const pick = () => onUserChange(user);
    return (
      <Touchable
        {...forFingersOnly}
        key={user.userId}
        onPress={pick}
        style={styles.userListItemContainer}
        testID={isSelected ? "selectedUserListitem" : "userListitem"}
      >
        <Avatar initialsStyle={styles.intialsText} isSelected={isSelected} onPress={pick} styles={styles} user={user} />
        <View style={styles.userItem}>
          <Text h5 styles={styles.fullName} testID="userFullName">
            {getFullName(user)}
          </Text>
          <Text caption testID="userDob">
            {user.dateOfBirth}
          </Text>
        </View>
      </Touchable>
    );
  };

  // An undefined list has become an empty one above, so the drawer can open without rows.
  return (
    <Drawer
      onRequestClose={onRequestClose}
      styles={{ drawerContainer, drawerHeader }}
      title={title}
      visible={isVisible}
    >
      <View style={styles.container} testID="userList">
        {userList.map(renderUser)}
      </View>
    </Drawer>
  );
}
