/*
 * Switches between a searchable list of the registered stories and a single open story. Choosing a
 * story empties the shared control panel and action log, then mounts a page that draws the story
 * above its controls. The story asks for its controls while it draws, so the panel fills itself
 * from that first render.
 */
import { type ComponentType, type PropsWithChildren, useState, useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { actionLog } from './actions';
import { ControlPanel } from './ControlPanel';
import { panel } from './controls';
import { type Story, stories } from './stories';

interface GalleryProps {
  /** Wraps every story. */
  decorator: ComponentType<PropsWithChildren>;
  /** With `name`, the story to open first. */
  kind?: string;
  name?: string;
  /** Hides the way back to the list. */
  bare?: boolean;
}

const StoryPage = ({ story, decorator: Decorator }: { story: Story } & Pick<GalleryProps, 'decorator'>) => {
  // Redraws the story when a control changes. The snapshot has to keep its identity between
  // changes, which is why new controls reach it as a fresh array only after the render.
  useSyncExternalStore(panel.subscribe, panel.controls);
  return (
    <View style={styles.page}>
      <View style={styles.preview}>
        <Decorator>{story.draw()}</Decorator>
      </View>
      <ScrollView style={styles.panel} contentContainerStyle={styles.panelContent}>
        <ControlPanel />
      </ScrollView>
    </View>
  );
};

const StoryList = ({ onChoose }: { onChoose: (story: Story) => void }) => {
  const [search, setSearch] = useState('');
  // An empty search matches every story, and "base but" finds "Base Button" because kind and name
  // are joined by a space.
  const found = stories.filter(({ kind, name }) =>
    `${kind} ${name}`.toLowerCase().includes(search.toLowerCase()),
  );
  return (
    <ScrollView contentContainerStyle={styles.panelContent}>
      <TextInput aria-label="Search" placeholder="Search" onChangeText={setSearch} style={styles.search} />
      {found.map((story, at) => (
        <View key={`${story.kind}/${story.name}`}>
          {found[at - 1]?.kind !== story.kind && (
            <Text role="heading" style={styles.kind}>
              {story.kind}
            </Text>
          )}
          <Pressable role="link" onPress={() => onChoose(story)} style={styles.link}>
            <Text>{story.name}</Text>
          </Pressable>
        </View>
      ))}
    </ScrollView>
  );
};

/** Lists all stories, and shows one at a time with its controls and action log. */
export const Gallery = ({ decorator, kind, name, bare }: GalleryProps) => {
  // Read on the first render only; without an exact match of both props the list opens.
  const [chosen, setChosen] = useState(() =>
    stories.find(story => story.kind === kind && story.name === name),
  );
  // Controls are matched by label alone, so without the clearing a "Disabled" switched on in one
  // story would stay on in the next. Called with no story, it returns to the list.
  const choose = (story?: Story) => {
    panel.clear();
    actionLog.clear();
    setChosen(story);
  };

  if (!chosen) return <StoryList onChoose={choose} />;
  return (
    <View style={styles.page}>
      {!bare && (
        <Pressable role="button" onPress={() => choose()} style={styles.link}>
          <Text>{`‹ All stories · ${chosen.kind} · ${chosen.name}`}</Text>
        </Pressable>
      )}
      <StoryPage key={`${chosen.kind}/${chosen.name}`} story={chosen} decorator={decorator} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  preview: { flex: 3 },
  panel: { flex: 1, maxHeight: 260, borderTopWidth: 1, borderColor: '#d6d7d9', backgroundColor: '#f7f7f8' },
  panelContent: { padding: 16 },
  search: { borderWidth: 1, borderColor: '#8a8f99', borderRadius: 6, padding: 10 },
  kind: { fontSize: 20, fontWeight: '700', marginTop: 24, marginBottom: 8 },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
});
