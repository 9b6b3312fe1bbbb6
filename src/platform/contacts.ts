import {
  type ContactQuery,
  type ContactResponse,
  Fields,
  getContactsAsync,
  requestPermissionsAsync,
} from "expo-contacts/legacy";

export type { ContactQuery, ContactResponse };

export const askForContacts = async () => (await requestPermissionsAsync()).granted;

const firstPage: ContactQuery = {
  fields: [Fields.PhoneNumbers, Fields.Emails],
  pageOffset: 0,
  pageSize: 10,
};

/** One page of the phone's address book. */
export const readContacts = (query: ContactQuery = firstPage) => getContactsAsync(query);
