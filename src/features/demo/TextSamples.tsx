/*
 * Shows buttons, masked texts, table bands and an article teaser. The button sample counts presses
 * in local state, and the rest is drawn from constants.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Article } from '../../components/web/Article';
import { HeaderButton } from '../../components/page/HeaderButton';
import { sharedStyles } from '../../components/sharedStyles';
import { Spinner } from '../../components/dialogs/Spinner';
import { Text } from '../../components/text/Text';
import { text } from '../../components/theme';
import { TolvyText } from '../../components/text/TolvyText';
import { TolvyTouchableOpacity } from '../../components/touch/TolvyTouchableOpacity';
import { images } from '../../images/images';
import { ButtonFace, DemoButton } from './DemoButton';
import { Sample } from './Sample';

/**
 * Pairs of mask type and text. The text serves as the React key, because a type may occur twice,
 * as 'name' does, so the texts must stay distinct. "as const" keeps the types as literals, which
 * the maskType property needs.
 */
const personalData = [
  ['name', '林美惠'],
  ['name', 'Mary Ann Smith'],
  ['birth', '1985/04/12'],
  ['ID', 'A223456789'],
  ['phone', '0912345678'],
  ['email', 'meihui.lin@example.com'],
  ['address', '台北市大安區安和路二段'],
] as const;

const nothing = () => {};

export const ButtonSamples = () => {
  // Counts the presses that TolvyTouchableOpacity lets through, so the label shows how it treats
  // quick taps. The handler adds to the number of its own render, so two calls before the next
  // render would raise it by one only.
  const [presses, setPresses] = useState(0);
  return (
    <Sample title="Buttons">
      <DemoButton label="Button Default" />
      <DemoButton label="Button Disabled" look="disabled" />
      <DemoButton label="Button Primary" look="primary" />
      <DemoButton label="Button Secondary" look="secondary" />
      <DemoButton label="Button Filled" look="filledSecondary" />
      <TolvyTouchableOpacity accessibilityRole="button" onPress={() => setPresses(presses + 1)}>
        <ButtonFace label={`Guarded: ${presses}`} />
      </TolvyTouchableOpacity>
      <View style={{ flexDirection: 'row' }}>
        <HeaderButton side="left" name="Search" icon={images.btn_nv_search} onPress={nothing} />
        <HeaderButton side="right" text="HeaderButton" onPress={nothing} />
        <HeaderButton side="right" text="Disabled" isDisabled onPress={nothing} />
      </View>
      <Spinner />
    </Sample>
  );
};

/**
 * The names come in two scripts to show the same mask on both. The three bands pair each row style
 * with its own text style, th with thTxt and so on, and the article has a long title to show how
 * it wraps.
 */
export const TextSamples = () => (
  <>
    <Sample title="TolvyText">
      {personalData.map(([maskType, value]) => (
        <TolvyText key={value} maskType={maskType} style={text.body}>
          {value}
        </TolvyText>
      ))}
    </Sample>
    <Sample title="Bands" isWide>
      <View style={sharedStyles.th}>
        <Text style={sharedStyles.thTxt}>th</Text>
      </View>
      <View style={sharedStyles.th2}>
        <Text style={sharedStyles.thTxt2}>th2</Text>
      </View>
      <View style={sharedStyles.th3}>
        <Text style={sharedStyles.thTxt3}>th3</Text>
      </View>
    </Sample>
    <Sample title="Article" isWide>
      <Article
        id={1}
        title="冬天早晨量血壓，記得先坐著休息五分鐘，再把手臂放在與心臟同高的桌面上"
        category1Name="健康新知"
        category2Name="血壓"
        authorName="陳醫師"
        releaseTime="2026/12/19"
        onPress={console.log}
      />
    </Sample>
  </>
);
