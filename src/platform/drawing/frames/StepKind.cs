namespace Zuvanta.Platform;

/// <summary>What a <see cref="DrawingStep"/> does. Clips and layers hold all steps up to their end.</summary>
enum StepKind { End, ClipRect, ClipRoundRect, Layer, Sprite, Sliced, Image, Rect, RoundRect, Circle, Line, Path, Text, Mesh }
