import { useState } from 'react';
import { View } from 'react-native';

import { Touch } from '@/components/base/Touch';
import * as art from '@/resources/about';
import { AboutusstaticNumbers as numbers, AboutUsstyles as styles } from '../styles/AboutUs';
import { Heading } from './sections';

const steps = [
  art.AboutUsJournyDateFirst,
  art.AboutUsJournyDateSecond,
  art.AboutUsJournyDateThird,
  art.AboutUsJournyDateForth,
  art.AboutUsJournyDateFifth,
  art.AboutUsJournyDateSix,
];

const arrowSize = { width: numbers.aboutUsUpArrowBlurWidth, height: numbers.aboutUsUpArrowBlurHeight };

/** A timeline that unfolds step by step. Folding a step hides the later ones, which remember their own state. */
export function OurGrowthJourny() {
  const [unfolded, setUnfolded] = useState(steps.map(() => false));
  const toggle = (step: number) => setUnfolded(unfolded.map((flag, index) => (index === step ? !flag : flag)));

  return (
    <View style={styles.section}>
      <Heading>Our Growth Journey</Heading>
      <View>
        {steps.slice(0, unfolded.indexOf(false) + 1).map((Artwork, index) => {
          const UpArrow = index === 0 ? art.AboutUsUpArrowBlur : art.AboutUsUpArrowLight;
          return (
            <View key={index} style={styles.step}>
              <Artwork style={styles.stepArtwork} />
              <UpArrow {...arrowSize} style={styles.upArrow} />
              {index === steps.length - 1 ? (
                <art.AboutUsDownArrowBlur {...arrowSize} style={styles.downArrow} />
              ) : (
                <Touch
                  label={`Milestone ${index + 2}`}
                  aria-expanded={unfolded[index]}
                  hitSlop={6}
                  style={styles.downArrow}
                  onPress={() => toggle(index)}
                >
                  <art.AboutUsDownArrowLight {...arrowSize} />
                </Touch>
              )}
            </View>
          );
        })}
      </View>
    </View>
  );
}
