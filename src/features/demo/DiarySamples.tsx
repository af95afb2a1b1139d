/*
 * Shows the diary's discs and badges side by side, tied together by two values: a focus flag and a
 * counter. Presses on some of them change what the others display, so that each state can be seen
 * without real entries.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { images } from '../../images/images';
import { ImageBadge, ImageBadgeFrame } from '../diary/components/itemBadges';
import { ImageCircle, ImageTimesBar } from '../diary/components/itemDiscs';
import { Sample } from './Sample';

/** A press on the first switches the last on and off; a choice of a severity is counted. */
export const DiarySamples = () => {
  const [isFocus, setFocus] = useState(false);
  // Grows without limit for the badges, while the times bar gets the remainder by 4 and so runs 0
  // to 3: after five presses it gets 1 and the badges get 5.
  const [num, setNum] = useState(0);
  return (
    <Sample title="Diary">
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 }}>
        <ImageCircle source={images.DrinkWater} content="多喝水" isFocus={isFocus} onPress={() => setFocus(!isFocus)} />
        <ImageTimesBar source={images.Cough} content="咳嗽" times={num % 4} onPress={() => setNum(num + 1)} />
        <ImageBadge source={images.Happy} content="開心" num={num} />
        <View accessibilityRole="tablist">
          <ImageBadgeFrame
            source={images.Headache}
            content="頭痛"
            num={num}
            isFocus={isFocus}
            onPress={() => setFocus(!isFocus)}
          />
        </View>
      </View>
    </Sample>
  );
};
