/*
 * Rebuilds a path step by step, with each of its points sent through a function. The given shape
 * stays as it was, and the caller owns the new one.
 */
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Bends shapes by moving their points.</summary>
internal static class PathPoints
{
    public static SKPath Map(SKPath shape, Func<SKPoint, SKPoint> move)
    {
        // The fill type decides which inner contours are holes, so it has to be carried over.
        SKPath result = new() { FillType = shape.FillType };
        using SKPath.RawIterator steps = shape.CreateRawIterator();
        SKPoint[] points = new SKPoint[4];
        for (SKPathVerb verb = steps.Next(points); verb != SKPathVerb.Done; verb = steps.Next(points))
        {
            switch (verb)
            {
                case SKPathVerb.Move:
                    result.MoveTo(move(points[0]));
                    break;
                case SKPathVerb.Line:
                    // From here on, points[0] repeats the end of the step before, which has been
                    // moved already; new points start at 1. A line stays straight between its
                    // moved ends.
                    result.LineTo(move(points[1]));
                    break;
                case SKPathVerb.Quad:
                    result.QuadTo(move(points[1]), move(points[2]));
                    break;
                case SKPathVerb.Conic:
                    // The weight tells how strongly the curve is drawn to its control point, and
                    // isn't among the points.
                    result.ConicTo(move(points[1]), move(points[2]), steps.ConicWeight());
                    break;
                case SKPathVerb.Cubic:
                    result.CubicTo(move(points[1]), move(points[2]), move(points[3]));
                    break;
                case SKPathVerb.Close:
                    result.Close();
                    break;
            }
        }

        return result;
    }
}
