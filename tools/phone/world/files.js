// Expo's file system. Of each file it only has the address from which the file has come.
({ files }, { expoModules }) => {
  expoModules.ExponentFileSystem = {
    documentDirectory: 'file:///documents/',
    cacheDirectory: 'file:///cache/',
    bundleDirectory: 'asset:///',
    getInfoAsync: async (uri) =>
      files.has(uri)
        ? { exists: true, isDirectory: false, size: 1000, uri }
        : { exists: false, isDirectory: false },
    readDirectoryAsync: async (folder) =>
      [...files.keys()]
        .filter((uri) => uri.startsWith(folder))
        .map((uri) => uri.slice(folder.length).replace(/^\//, '')),
    downloadAsync: async (url, uri) => {
      files.set(uri, url);
      return { uri, status: 200, headers: {} };
    },
    downloadResumableStartAsync: async (url, uri) => {
      files.set(uri, url);
      return { uri, status: 200, headers: {} };
    },
    copyAsync: async ({ from, to }) => {
      // A source that isn't in `files`, such as an asset of the bundle, is recorded with its own
      // address as the place it came from.
      files.set(to, files.get(from) ?? from);
    },
    moveAsync: async ({ from, to }) => {
      if (!files.has(from)) throw new Error(`There is no file ${from}`);
      files.set(to, files.get(from));
      files.delete(from);
    },
    deleteAsync: async (uri) => {
      // The added slash keeps `photos2` when `photos` is deleted. A Map may lose entries while its
      // keys are being walked.
      for (const file of files.keys()) if (file === uri || file.startsWith(`${uri}/`)) files.delete(file);
    },
  };
};
