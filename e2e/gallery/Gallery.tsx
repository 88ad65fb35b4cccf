/*
 * Shows the components of the design system on one web page, where tests and measurements can
 * reach them. The query of the address chooses the view: "cost" comes before "rows", and "rows"
 * before "section". Importing the module already prepares the look and hides the splash, before
 * anything is rendered.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { prepareLook } from '@/design-system/assets';
import { Text, ThemeProvider } from '@/design-system/kit';
import { splash } from '@/platform/splash';
import { CostMeter } from './Cost';
import { LongList } from './LongList';
import { sections } from './sections';

prepareLook();
splash.hide();

/**
 * The colours also serve as React keys, so they must differ.
 */
const GROUNDS = ['#FCF8EB', '#FFFFFF'];

function Column({ ground, children }: { ground: string; children: ReactNode }) {
  return (
    <View style={{ width: 390, backgroundColor: ground, padding: 20, gap: 40 }}>{children}</View>
  );
}

function Costs() {
  return (
    <ThemeProvider>
      <CostMeter />
    </ThemeProvider>
  );
}

function Rows({ bare }: { bare: boolean }) {
  return (
    <ThemeProvider>
      <LongList bare={bare} />
    </ThemeProvider>
  );
}

/** All components in all states, on both backgrounds. `?section=` shows one section. */
export function Gallery() {
  const asked = new URLSearchParams(window.location.search);
  // The name alone is enough, since "?cost" has an empty value.
  if (asked.has('cost')) return <Costs />;
  const rows = asked.get('rows');
  // "bare" gives the plain rows and any other text the kit's. An empty "?rows=" falls through to
  // the sections.
  if (rows) return <Rows bare={rows === 'bare'} />;

  const wanted = asked.get('section');
  // The name must match exactly. An unknown one leaves both columns empty, while a missing or
  // empty one shows everything.
  const shown = Object.entries(sections).filter(([name]) => !wanted || name === wanted);

  return (
    <SafeAreaProvider>
      <ThemeProvider>
        <ScrollView role="main">
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' }}>
            {GROUNDS.map((ground) => (
              <Column key={ground} ground={ground}>
                {shown.map(([name, Section]) => (
                  <View key={name} style={{ gap: 16 }}>
                    <Text.SectionTitle accessibilityRole="header" color="text.secondary">
                      {name}
                    </Text.SectionTitle>
                    <Section />
                  </View>
                ))}
              </Column>
            ))}
          </View>
        </ScrollView>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}
