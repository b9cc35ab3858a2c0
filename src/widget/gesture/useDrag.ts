/*
 * Translates a PanResponder's gesture into calls on a Drag: `claims` decides whether the view
 * takes it over, then moves and the end are passed on.
 */
import { useState } from 'react';
import { PanResponder, type ViewProps } from 'react-native';
import { useLatest } from '../useLatest';
import { type Drag, tapSlop } from './drag';

/** The props of a view that can be dragged. */
export function useDrag(drag: Drag): ViewProps {
  const latest = useLatest(drag);
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.hypot(dx, dy) > tapSlop && latest.current.claims(dx, dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_event, { dx, dy }) => latest.current.onMove(dx, dy),
      onPanResponderRelease: (_event, { dx, dy, vx }) => latest.current.onEnd(dx, dy, vx),
      // Another responder has taken over: with speed 0 this cannot pass for a flick, and only the
      // distance counts.
      onPanResponderTerminate: (_event, { dx, dy }) => latest.current.onEnd(dx, dy, 0),
    }),
  );
  return responder.panHandlers;
}
