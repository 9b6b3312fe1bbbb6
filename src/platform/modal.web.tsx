import { type ModalProps, Modal as Window } from "react-native";
import { TapGuard } from "./TapGuard";

/**
 * Gone at once when it closes. While the library's own fades away it goes on taking the focus, also
 * from a field that was pressed or opened meanwhile, and what is typed there is lost.
 */
export const Modal = ({ visible = true, children, ...props }: ModalProps) =>
  visible ? (
    <Window {...props} visible>
      {children}
      <TapGuard />
    </Window>
  ) : null;
