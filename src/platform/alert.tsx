import { Alert as SystemAlert } from "react-native";

export interface AlertButton {
  text: string;
  onPress?: () => void;
}

/** The system's dialog: a title, a text, and up to three buttons. */
export const Alert = {
  alert: (title: string, message?: string, buttons?: AlertButton[]) =>
    SystemAlert.alert(title, message, buttons),
};

/** The browser build draws its dialogs itself; phones have their own. */
export const AlertHost = () => null;
