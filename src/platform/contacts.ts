import {
  type ContactQuery,
  type ContactResponse,
  Fields,
  getContactsAsync,
  requestPermissionsAsync,
} from "expo-contacts/legacy";

export type { ContactQuery, ContactResponse };

export const askForContacts = async () => (await requestPermissionsAsync()).granted;

/** An iPhone leaves out the names when nobody says what is to be read, and reads all else. */
const fields = [Fields.Name, Fields.PhoneNumbers, Fields.Emails];

/** One page of the phone's address book. */
export const readContacts = (query: ContactQuery = { pageOffset: 0, pageSize: 10 }) =>
  getContactsAsync({ fields, ...query });
