import type { Picture as Contract } from './types';

export type * from './types';

export const Picture: Contract = ({ uri, resizeMode, priority, grayscale, onLoad, onError }) => (
  <img
    // Shows no old picture when a list reuses the row.
    key={uri}
    alt=""
    // Before the address, or Firefox has begun to load it. Lists have many pictures out of sight.
    loading="lazy"
    src={uri}
    draggable={false}
    decoding="async"
    fetchPriority={priority === 'normal' ? 'auto' : priority}
    onLoad={onLoad}
    onError={onError}
    style={{
      position: 'absolute',
      inset: 0,
      width: '100%',
      height: '100%',
      objectFit: resizeMode,
      filter: grayscale ? 'grayscale(1)' : undefined,
    }}
  />
);
