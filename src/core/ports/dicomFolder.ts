import { Directory, Paths } from 'expo-file-system';

const folder = new Directory(Paths.cache, 'dicom');

/** Where downloaded images wait for their next showing. */
export const dicomFolder = {
  delete: () => {
    if (folder.exists) folder.delete();
  },
};
