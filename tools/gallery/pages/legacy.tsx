/*
 * Puts the older design components on one page: text styles, masked and plain inputs, checkboxes,
 * spinners, list items, rendered HTML, tabs and a filtered select. The text styles come from the
 * module's exports, so what is exported there is drawn here. Two state values keep the page live:
 * the tab index, which the HTML block can also change, and the masked date.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ICON_TYPE, SvgIcons } from '@/design/icons';
import { LoadingSpinner } from '@/design/LoadingSpinner';
import { Checkbox } from '@/design/legacy/Checkbox';
import { HTMLContent } from '@/design/legacy/html/HTMLContent';
import { ListItem } from '@/design/legacy/ListItem';
import { Loader } from '@/design/legacy/Loader';
import { Row } from '@/design/legacy/layout';
import { Select } from '@/design/legacy/Select';
import { SelfContainedCheckbox } from '@/design/legacy/SelfContainedCheckbox';
import { Tabs } from '@/design/legacy/Tabs';
import { TextInput } from '@/design/legacy/TextInput';
import * as Texts from '@/design/legacy/texts';
import { Text } from '@/design/legacy/texts';

/**
 * Mixes cases a renderer has to cope with: a nested list, an entity, a link, a picture, a rule,
 * and tags outside standard HTML such as TagUser and moretext. The first list item has no end tag,
 * which HTML permits because the next one closes it.
 */
const html = `<h2>Lower body power</h2><p>Slow on the way down, <b>fast</b> on the way up. Read <a href="https://example.com">how to breathe</a> &amp; keep your <i>back straight</i>.</p>
<ol><li>Warm up for five minutes<li>Three rounds of<ul><li>12 squats</li><li>10 lunges on each side</li></ul></li></ol><blockquote>Every rep counts.</blockquote><hr>
<img src="http://localhost:4000/media/covers/wide/ocean/avocado.png" alt="An avocado"><p>Questions? Ask <TagUser>Ana Silva</TagUser> in the forum. <moretext>Read More<moretext>`;

/**
 * Puts the component's name into its own sample, so the entry Text reads 'Text makes every rep
 * work'.
 */
const sentence = (name: string) => `${name} makes every rep work`;

/**
 * The first loop treats each runtime export of the texts module as a component with children, so
 * exporting a helper or constant there would break this page. In the select, filterItem lowers the
 * item but not the query: 'ri' finds Rice, and 'Ri' would not, so it counts on a query in lower
 * case. The tabs and the select stand in boxes of fixed height, 200 and 300, which bound their own
 * layout.
 */
export function Page() {
  // Shared by the tabs and the HTML block. Pressing the block's 'more' text sets it to 1, which
  // opens 'Meal plans', the second of the three routes.
  const [index, setIndex] = useState(0);
  // Starts empty so that the DD/MM placeholder shows, then takes whatever text the masked input
  // reports.
  const [date, setDate] = useState('');
  return (
    <View style={{ padding: 16, gap: 12 }}>
      {Object.entries(Texts).map(([name, OneText]) => (
        <OneText key={name}>{sentence(name)}</OneText>
      ))}
      <TextInput title="Name" placeholder="Your name" />
      <TextInput title="Weight" value="62.5" suffix="kg" />
      <TextInput
        title="Date"
        mask="11/11"
        value={date}
        onChangeText={setDate}
        placeholder="DD/MM"
      />
      <TextInput title="Off" value="Not now" disabled />
      <Row style={{ gap: 12 }}>
        <Checkbox />
        <Checkbox value />
        <Checkbox value disabled />
        <Checkbox roundedSquare workoutColor="CHALLENGE" value />
        <SelfContainedCheckbox roundedSquare workoutColor="YOGA" value />
        <SelfContainedCheckbox value aria-label="mine" />
      </Row>
      <Row style={{ height: 60 }}>
        <LoadingSpinner />
        <Loader />
        <Loader colour={[1, 0.4, 0.2, 1]} />
        <View style={{ flex: 1, backgroundColor: '#002135', height: 60 }}>
          <LoadingSpinner r={255} g={255} b={255} />
        </View>
      </Row>
      <View>
        <ListItem icon={<SvgIcons type={ICON_TYPE.Calendar} />} onPress={() => {}}>
          <Text>Planner</Text>
          <SvgIcons type={ICON_TYPE.ArrowRight} />
        </ListItem>
        <ListItem disabled onPress={() => {}} index={1} animationProps={{}}>
          <Text>Not yet</Text>
        </ListItem>
        <ListItem>
          <Text>Nothing to press</Text>
        </ListItem>
      </View>
      <HTMLContent content={html} onMoreText={() => setIndex(1)} />
      <HTMLContent content="<CommentAuthor>Kim</CommentAuthor>Well done!" displayStar />
      <View style={{ height: 200 }}>
        <Tabs
          navigationState={{
            index,
            routes: ['Recipes', 'Meal plans', 'Shopping'].map((title) => ({ key: title, title })),
          }}
          onIndexChange={setIndex}
          renderScene={(route) => <Text style={{ padding: 20 }}>{route.title}</Text>}
        />
      </View>
      <View style={{ height: 300 }}>
        <Select
          items={['Oats', 'Rice', 'Beans']}
          value="Rice"
          placeholder="Search"
          onChange={() => {}}
          filterItem={(item, query) => item.toLowerCase().includes(query)}
          renderRow={(item, selected, toggle) => (
            <ListItem onPress={toggle}>
              <Text>{item}</Text>
              <Checkbox value={selected} />
            </ListItem>
          )}
        />
      </View>
    </View>
  );
}
