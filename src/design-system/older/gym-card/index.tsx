/*
 * Draws a gym as a narrow upright card: picture and distance in the header, then the rating, then
 * name and address. A gym without a picture gets a placeholder of the same size, so the header
 * keeps its layout. Margins and the weight of the name come from the theme.
 */
import type { ReactElement } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { Rating } from '../../kit/controls/Rating';
import { Card, type CardProps } from '../card';
import { Text } from '../text';
import { useOlderTheme } from '../theme';
import { Avatar, Placeholder } from './picture';

type CheckInProps = CardProps & {
  name: string;
  address: string;
  avatar?: ImageSourcePropType;
  /** As the member reads it, with its unit. */
  distance: string;
  rating: number;
};

export function CheckIn({
  name,
  address,
  avatar,
  distance,
  rating,
  style,
  ...others
}: CheckInProps): ReactElement {
  const { header, content, title } = useOlderTheme().components.card.gym.checkIn;
  // Name and address are cut after two lines each, and a short name still keeps a minimum height
  // of 40. The caller's style follows the fixed width and minimum height, so it can replace both.
  return (
    <Card {...others} style={[{ width: 160, minHeight: 204 }, style]}>
      <Card.Header
        style={{
          flexDirection: 'row',
          justifyContent: 'space-between',
          marginBottom: header.margin.bottom,
        }}
      >
        {avatar ? <Avatar source={avatar} /> : <Placeholder />}
        <Text.Tiny>{distance}</Text.Tiny>
      </Card.Header>
      <Rating value={rating} icon={{ size: 12 }} />
      <Card.Content style={{ marginTop: content.margin.top }}>
        <Text.H4
          numberOfLines={2}
          style={{
            minHeight: 40,
            fontWeight: title.font.weight,
            marginBottom: title.margin.bottom,
          }}
        >
          {name}
        </Text.H4>
        <Text.Tiny numberOfLines={2}>{address}</Text.Tiny>
      </Card.Content>
    </Card>
  );
}
CheckIn.displayName = 'GymCard.CheckIn';

export default CheckIn;
