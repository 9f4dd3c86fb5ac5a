/*
 * Sets the lint rules for the repository and, with them, the order in which the folders under src
 * may depend on each other. The list of layers is turned into pairs of folders with a forbidden
 * import between them, which the import plugin enforces along with its ban on cycles. Further
 * blocks narrow rules to some files, such as vendors' packages outside platform/ or bare text
 * elements in screens. A new folder under src falls under the layering only once it is in the
 * list.
 */
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript';
import importX from 'eslint-plugin-import-x';
import reactHooks from 'eslint-plugin-react-hooks';
import prettier from 'eslint-config-prettier';
import tseslint from 'typescript-eslint';

/** The rooms of the house, lowest first: each may import itself and what stands before it. */
const layers = [
  ['platform'],
  ['foundation'],
  ['api'],
  ['telemetry'],
  ['store', 'chart_store'],
  ['session'],
  ['components'],
  ['signin'],
  ['features/patient'],
  ['features/filters'],
  ['features/document_parts'],
  [
    'features/support',
    'features/documents',
    'features/results',
    'features/chart',
    'features/inbox',
    'features/schedule',
    'features/search',
  ],
  ['features/home'],
  ['shell'],
];

/**
 * One forbidden direction: files in `target` may not import from `from`. The opposite direction
 * needs a zone of its own.
 */
const keepOut = (target, from, message) => ({ target: `./src/${target}`, from: `./src/${from}`, message });

/**
 * Each room is barred from the rooms in later layers. Rooms sharing a layer are barred from each
 * other only under features/: store and chart_store may import one another, but features/inbox and
 * features/chart may not. A room's place in the list thus decides its rights: features/filters may
 * import features/patient, not the reverse.
 */
const zones = layers.flatMap((rooms, rank) =>
  rooms.flatMap((room) => [
    ...layers
      .slice(rank + 1)
      .flat()
      .map((above) =>
        keepOut(room, above, `${room}/ stands below ${above}/: let the upper room register itself with it.`),
      ),
    ...rooms
      .filter((other) => other !== room && room.startsWith('features/'))
      .map((other) => keepOut(room, other, `${room}/ and ${other}/ meet by the names of their routes only.`)),
  ]),
);

/** Native modules and vendors' clients, which only platform/ may import. */
const vendors = [
  '@react-native-async-storage/*',
  '@react-native-community/*',
  '@react-native-firebase/*',
  '@launchdarkly/*',
  'expo-*',
  '!expo-status-bar',
  'react-native-blob-util',
  'react-native-pdf',
  'react-native-webview',
];

/**
 * Order matters, since a later block overrides an earlier one for the files both match: the block
 * that allows console output in scripts must follow the one that forbids it, and prettier comes
 * last to switch off rules that clash with the formatter. Options of one rule are replaced, not
 * merged, so the two no-restricted-syntax blocks work because their folders do not overlap. Rules
 * that need type information belong in the block that sets projectService; on an .mjs file they
 * would stop with an error.
 */
export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'android', '.cache', '.expo', '*.config.js'] },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.{ts,tsx,mjs}'],
    plugins: { 'import-x': importX, 'react-hooks': reactHooks },
    settings: { 'import-x/resolver-next': [createTypeScriptImportResolver()] },
    rules: {
      'import-x/no-cycle': ['error', { ignoreExternal: true }],
      'import-x/no-restricted-paths': ['error', { zones }],
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      'no-console': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
      '@typescript-eslint/consistent-type-imports': 'error',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    rules: {
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': 'error',
      '@typescript-eslint/switch-exhaustiveness-check': [
        'error',
        { considerDefaultExhaustiveForUnions: true },
      ],
      '@typescript-eslint/no-unnecessary-type-assertion': 'error',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/platform/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        { patterns: [{ group: vendors, message: 'Reach it through platform/.' }] },
      ],
    },
  },
  {
    files: ['src/{shell,signin,features}/**/*.tsx'],
    ignores: ['**/*.test.tsx'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector:
            "ImportDeclaration[source.value='react-native'] ImportSpecifier[imported.name=/^(Text|TextInput)$/]",
          message: 'Screens draw text through the design system.',
        },
      ],
    },
  },
  {
    files: ['src/components/**/*.tsx'],
    ignores: ['**/*.test.tsx'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'JSXOpeningElement[name.name=/^(Text|TextInput)$/]:not(:has(JSXAttribute[name.name="allowFontScaling"]))',
          message: 'Only the type scale sets sizes: switch the system’s own scaling off.',
        },
      ],
    },
  },
  { files: ['scripts/**', 'sandbox/**', 'e2e/**', 'bench/**'], rules: { 'no-console': 'off' } },
  prettier,
);
