// The browser's build serves `public/licences.txt`.
