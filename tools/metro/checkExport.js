/** Ends a release build that could only go wrong. `words` are those of the command, `settings` its variables. */
exports.checkExport = (words, settings) => {
  const isExport = words.includes('export');
  // Gradle and Xcode build with the second command.
  if (!isExport && !words.includes('export:embed')) return;
  if (!settings.EXPO_PUBLIC_SERVICE_URL)
    throw new Error(
      'Set EXPO_PUBLIC_SERVICE_URL: without it, the app looks for the service on the phone itself.',
    );
  const platforms = words.filter((_word, index) => /^(--platform|-p)$/.test(words[index - 1]));
  // Browsers' code is put together in another way.
  if (isExport && (!platforms.length || (platforms.length > 1 && platforms.includes('web'))))
    throw new Error(
      'Export by itself for browsers (--platform web), and for phones (--platform android --platform ios).',
    );
};
