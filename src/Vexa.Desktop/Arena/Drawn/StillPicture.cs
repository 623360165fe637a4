/*
 * Turns the scene into one finished picture on the processor. Draw makes an instance that holds
 * the view for that picture, records the floor as a flat drawing, and hands building, boards,
 * crowd and glass to a StillCanvas as triangles with an ink each. Light and air are worked out
 * beforehand, per corner or per person, so that the inks have little left to do for a dot. The
 * canvas then fills the picture, and the corners are darkened on top.
 */
using System.Numerics;
using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>A single picture of the arena, drawn without a graphics chip.</summary>
internal sealed class StillPicture
{
    /// <summary>How far away a board and a person are when one dot of their pictures fills one dot of this one.</summary>
    private const float SharpBoard = 16;
    private const float SharpPerson = 21;
    /// <summary>
    /// Anyone nearer to the eye than this is left out of the picture.
    /// </summary>
    private const float LeastDistance = 4;

    private readonly ArenaScene scene;
    private readonly DressPicture dress;
    private readonly Vector3 team;
    private readonly CameraPose pose;
    private readonly Matrix4x4 view;
    private readonly bool isDay;

    private StillPicture(ArenaScene scene, DressPicture dress, CameraPose pose, PixelSize size, bool isDay)
    {
        this.scene = scene;
        this.dress = dress;
        this.pose = pose;
        this.isDay = isDay;
        team = dress.Team;
        view = pose.GetView(size.Width, size.Height);
    }

    /// <summary>
    /// The caller owns the result and has to dispose it.
    /// </summary>
    public static Pixels Draw(ArenaScene scene, DressPicture dress, CameraPose pose, PixelSize size, bool isDay)
    {
        StillPicture still = new(scene, dress, pose, size, isDay);
        Pixels result = new(size.Width, size.Height, SKColorType.Bgra8888);
        using SKPicture floor = still.DrawFloor(new PixelSize(size.Width * StillCanvas.Fineness, size.Height * StillCanvas.Fineness));
        StillCanvas canvas = new(result.Bitmap, floor);
        still.AddBuilding(canvas, scene.Building);
        still.AddBoards(canvas);
        still.AddCrowd(canvas);
        // The glass comes after all else, because what lies behind it has to be there before it is
        // blended in.
        still.AddBuilding(canvas, scene.Glass);
        canvas.Draw();
        // Has to follow Draw, which overwrites the rows of the picture.
        DarkenCorners(result, isDay);
        return result;
    }

    private static void DarkenCorners(Pixels picture, bool isDay)
    {
        using SKCanvas canvas = new(picture.Bitmap);
        // On a square of 1 by 1 the round gradient stretches with the picture. A corner is 0.707
        // from the middle, 0.94 of the radius, and so gets about 92 percent of the full shade.
        canvas.Scale(picture.Bitmap.Width, picture.Bitmap.Height);
        SKColor[] shades = [SKColors.Transparent, SKColors.Black.WithAlpha((byte)(isDay ? 14 : 90))];
        using SKShader shade = SKShader.CreateRadialGradient(new SKPoint(0.5f, 0.5f), 0.75f, shades, [0.3f, 1], SKShaderTileMode.Clamp);
        using SKPaint paint = new() { Shader = shade };
        canvas.DrawRect(0, 0, 1, 1, paint);
    }

    /// <summary>Nothing lies under the floor, so it can be drawn flat and tilted by the canvas.</summary>
    private SKPicture DrawFloor(PixelSize size)
    {
        using SKPictureRecorder recorder = new();
        SKCanvas floor = recorder.BeginRecording(SKRect.Create(size.Width, size.Height));
        // Where no floor lies, the ground shows a black surface seen through 60 metres of air.
        floor.Clear(ArenaLight.ToSkia(ArenaLight.Show(ArenaLight.ThroughAir(Vector3.Zero, 60, team, isDay))));
        float width = size.Width / 2f;
        float height = size.Height / 2f;
        // The view for points with Y = 0, so its second row is left out. Adding or subtracting the
        // W terms and multiplying by half the size does what StillCanvas does with its corners;
        // the two have to agree, or the building would slide off the floor.
        floor.Concat(new SKMatrix(
            (view.M11 + view.M14) * width, (view.M31 + view.M34) * width, (view.M41 + view.M44) * width,
            (view.M14 - view.M12) * height, (view.M34 - view.M32) * height, (view.M44 - view.M42) * height,
            view.M14, view.M34, view.M44));
        using (StillFloor painter = new(floor, scene.Wood, dress, pose.Eye, isDay))
        {
            painter.Draw();
        }

        return recorder.EndRecording();
    }

    private void AddBuilding(StillCanvas canvas, ArenaVertex[] vertices) =>
        canvas.Add(vertices.Select(vertex => new StillCanvas.Corner(See(vertex.Position), GetColor(vertex))), new PlainInk());

    private Vector4 GetColor(in ArenaVertex vertex)
    {
        Vector3 toEye = pose.Eye - vertex.Position;
        // Packed normals run from 0 to 1 and are spread to -1 to 1.
        Vector3 normal = vertex.Normal.ToNumbers().AsVector3() * 2 - Vector3.One;
        // A face seen from behind is lit as if it faced the eye, since the canvas draws both
        // sides.
        normal = Vector3.Dot(normal, toEye) < 0 ? -normal : normal;
        Vector4 paint = vertex.Color.ToNumbers();
        Vector4 surface = vertex.Surface.ToNumbers();
        // Stored colours are squared before light is applied: 0.5 counts as 0.25.
        Vector3 albedo = paint.AsVector3() * paint.AsVector3();
        // By day, surfaces without team colour are lifted toward a pale tone, 0.1 to 0.39. Where
        // surface.X is 1 the colour stays, and the next line tints it with the team.
        albedo = isDay ? Vector3.Lerp(albedo * 0.5f + new Vector3(0.34f), albedo, surface.X) : albedo;
        albedo *= Vector3.Lerp(Vector3.One, team, surface.X);
        Vector3 light = ArenaLight.Mix(ArenaLight.Find(vertex.Position, normal), team, isDay);
        // surface.Y adds light of the surface's own, which needs no lamp. paint.W scales the sum
        // of both.
        Vector3 color = albedo * (light + new Vector3(surface.Y * (isDay ? 1.6f : 3.2f))) * paint.W;
        return new Vector4(ArenaLight.Show(ArenaLight.ThroughAir(color, toEye.Length(), team, isDay)), surface.W);
    }

    private void AddBoards(StillCanvas canvas)
    {
        float unlit = isDay ? 0.9f : 0.3f;
        canvas.Add(
            scene.Boards.Select(board => new StillCanvas.Corner(
                See(board.Position),
                new Vector4(board.Place, Vector3.Distance(board.Position, pose.Eye) / SharpBoard, board.Glow.X > 0 ? 1 : unlit))),
            new PictureInk(dress.Levels));
    }

    private void AddCrowd(StillCanvas canvas)
    {
        // Three colours in a row for each person, so person 7 starts at 21. CrowdInk counts the
        // same way.
        Vector3[] colors = new Vector3[scene.Crowd.Length * 3];
        for (int i = 0; i < scene.Crowd.Length; i++)
        {
            SetColors(colors.AsSpan(i * 3, 3), scene.Crowd[i]);
        }

        // SelectMany numbers the seats themselves, so the numbers still match the colours when
        // FindPerson returns nothing for some.
        canvas.Add(scene.Crowd.SelectMany(FindPerson), new CrowdInk(scene.Figures, colors));
    }

    /// <summary>Two triangles, turned toward the eye.</summary>
    private StillCanvas.Corner[] FindPerson(Seat seat, int number)
    {
        Vector3 toEye = pose.Eye - seat.Place;
        float distance = toEye.Length();
        if (distance < LeastDistance)
        {
            return [];
        }

        Vector2 eye = Vector2.Normalize(new Vector2(toEye.X, toEye.Z));
        // Bytes from 0 to 255 become -1 to 1.
        Vector2 look = new Vector2(seat.Look.X, seat.Look.Y) / 127.5f - Vector2.One;
        float facing = Vector2.Dot(look, eye);
        // The cosine of the angle between the person's look and the direction to the eye: view 0
        // up to about 43 degrees, view 1 up to about 132, view 2 beyond.
        int seen = facing > 0.73f ? 0 : facing > -0.67f ? 1 : 2;
        // The side view is mirrored according to which side of the look the eye is on. In the
        // other views people with even numbers are mirrored, which makes neighbours differ.
        bool isFlipped = seen == 1 ? look.X * eye.Y > look.Y * eye.X : number % 2 == 0;
        // Level and at right angles to the direction to the eye. It is half a width, as the seat's
        // place is the middle of the lower edge.
        Vector3 across = new Vector3(eye.Y, 0, -eye.X) * CrowdPicture.FigureWidth / 2;
        Vector3 up = Vector3.UnitY * CrowdPicture.FigureHeight;
        PicturePlace place = CrowdPicture.Find(seat.Look.Z, seen);
        (float left, float right) = isFlipped ? (place.Right, place.Left) : (place.Left, place.Right);
        StillCanvas.Corner a = Corner(seat.Place - across, left, place.Bottom);
        StillCanvas.Corner b = Corner(seat.Place + across + up, right, place.Top);
        return [a, Corner(seat.Place + across, right, place.Bottom), b, a, b, Corner(seat.Place - across + up, left, place.Top)];

        // The number is the same at all corners of a person, so blending leaves it as it is, apart
        // from rounding.
        StillCanvas.Corner Corner(Vector3 point, float x, float y) => new(See(point), new Vector4(x, y, distance / SharpPerson, number));
    }

    private void SetColors(Span<Vector3> colors, Seat seat)
    {
        float distance = Vector3.Distance(seat.Place, pose.Eye);
        Vector3 light = ArenaLight.Mix(seat.Light.ToNumbers(), team, isDay) * 0.85f;
        // Skin, shirt, hair: CrowdInk weighs them by the figure's red, green and blue in this
        // order.
        colors[0] = Lit(seat.Skin, Vector3.One);
        colors[1] = Lit(seat.Shirt, seat.Shirt.W > 0 ? team + new Vector3(0.02f) : Vector3.One);
        colors[2] = Lit(seat.Hair, Vector3.One);

        Vector3 Lit(Bytes4 color, Vector3 tint)
        {
            Vector3 albedo = color.ToNumbers().AsVector3();
            Vector3 shown = ArenaLight.Show(ArenaLight.ThroughAir(albedo * albedo * tint * light, distance, team, isDay));
            // Squared again, so that CrowdInk mixes the three as light and takes the root once at
            // the end.
            return shown * shown;
        }
    }

    /// <summary>
    /// Not yet divided by W, because the canvas first has to cut off what lies behind the eye.
    /// </summary>
    private Vector4 See(Vector3 point) => Vector4.Transform(point, view);

    /// <summary>The colour that is blended between the corners.</summary>
    private sealed class PlainInk : StillCanvas.Ink
    {
        public override Vector4 At(Vector4 value) => value;
    }

    /// <summary>A dot of a picture: its place, how many of its dots fall on one, and how bright it is.</summary>
    private sealed class PictureInk(PictureLevels picture) : StillCanvas.Ink
    {
        public override Vector4 At(Vector4 value) => picture.Read(value.X, value.Y, value.Z) * new Vector4(new Vector3(value.W), 1);
    }

    /// <summary>A dot of a figure, in the colours of the person with that number.</summary>
    private sealed class CrowdInk(PictureLevels figures, Vector3[] colors) : StillCanvas.Ink
    {
        public override Vector4 At(Vector4 value)
        {
            Vector4 figure = figures.Read(value.X, value.Y, value.Z);
            // Dots this faint count as outside the figure. They leave no depth, so people behind
            // show through the gaps.
            if (figure.W < 0.3f)
            {
                return Vector4.Zero;
            }

            // Blending may turn 7 into 6.9999, which a plain cast would cut to 6.
            int person = (int)(value.W + 0.5f) * 3;
            // Dividing by the opacity brings the channels back to full strength at soft edges,
            // before they serve as weights.
            Vector4 weights = figure / figure.W;
            weights *= weights;
            Vector3 mixed = colors[person] * weights.X + colors[person + 1] * weights.Y + colors[person + 2] * weights.Z;
            return new Vector4(Vector3.SquareRoot(mixed), figure.W);
        }
    }
}
