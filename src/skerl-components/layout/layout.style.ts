/*
 * Lets a form's scroll view grow from its content's height into spare room.
 */
import { parts } from "../theme/parts";

export const makeInputScrollStyles = () => ({ inputScroll: parts({ container: { flex: 0, flexGrow: 1 } }) });
