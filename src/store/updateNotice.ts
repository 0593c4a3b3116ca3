// The servers can answer a list with the wish for a newer app. Its slice then tells the screen by these two fields.
export const upToDate = { showModalUpdateApp: false, isVersionUpdate: false };

/** With `isVersionUpdate` the notice leads to the store, without it also out of the session. */
export type UpdateNotice = { showModal: boolean; isVersionUpdate: boolean };

export const withUpdateNotice = (_: object, { showModal, isVersionUpdate }: UpdateNotice) => ({
  showModalUpdateApp: showModal,
  isVersionUpdate,
});
