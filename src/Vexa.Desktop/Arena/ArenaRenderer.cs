/*
 * Draws one frame in passes: a small upside-down picture of building and crowd if the quality has
 * a reflection, then the whole scene on a canvas of its own, and last that canvas onto the
 * caller's framebuffer. The constructor uploads what is the same for every team, Wear brings the
 * team's colours and texture, and Fit renews the canvases when their size changes. Passes share
 * the context's blend and depth state and the bound textures, so their order matters. The context
 * must be current whenever these methods run.
 */
using System.Numerics;
using Avalonia;
using Silk.NET.OpenGL;

namespace Vexa.Desktop.Arena;

/// <summary>Draws the arena with OpenGL. Everything it holds belongs to one context and goes with it.</summary>
internal sealed class ArenaRenderer : IDisposable
{
    /// <summary>
    /// Each texture keeps its unit for the whole frame, so Draw binds it once and the programs only
    /// name the unit. Unit 0 is left to uScene in the last pass.
    /// </summary>
    private const int DressUnit = 1;
    private const int WoodUnit = 2;
    private const int ReflectionUnit = 3;
    private const int FiguresUnit = 4;
    /// <summary>
    /// A third of the canvas each way, so a ninth of its pixels: 1800 x 1200 gives 600 x 400.
    /// </summary>
    private const float ReflectionFineness = 1 / 3f;

    /// <summary>Behind panels and a veil nobody sees more.</summary>
    private const float MostPixels = 2_400_000;

    private readonly GL gl;
    private readonly ArenaPrograms programs;
    private readonly Mesh building;
    private readonly Mesh glass;
    private readonly Mesh boards;
    private readonly Mesh floor;
    private readonly Mesh floorSigns;
    private readonly Mesh crowd;
    private readonly Mesh beams;
    private readonly Mesh wholeScreen;
    private readonly Texture wood;
    private readonly Texture figures;
    private Texture? dress;
    private Canvas? canvas;
    private Canvas? reflection;
    private Vector3 team;
    private Vector3 lines;

    public ArenaRenderer(GL gl, ArenaPrograms programs, ArenaScene scene)
    {
        this.gl = gl;
        this.programs = programs;
        building = OfBuilding(scene.Building);
        glass = OfBuilding(scene.Glass);
        boards = OfBoards(scene.Boards);
        floor = OfBoards(scene.Floor);
        floorSigns = OfBoards(scene.FloorSigns);
        // The fields describe a Seat in memory, in order: three floats, then five byte fields.
        // Whoever changes Seat must change this list too.
        crowd = Mesh.OfQuads<Seat>(
            gl, scene.Crowd, Mesh.Field.Floats(3), Mesh.Field.Bytes, Mesh.Field.Bytes, Mesh.Field.Bytes, Mesh.Field.Bytes, Mesh.Field.Bytes);
        beams = Mesh.OfQuads<Vector3>(gl, scene.Beams, Mesh.Field.Floats(3));
        // No field is described, so the screen program gets no positions from this mesh and has to
        // place the three corners itself.
        wholeScreen = Mesh.OfCorners<byte>(gl, new byte[3]);
        wood = new Texture(gl, scene.Wood);
        figures = new Texture(gl, scene.Figures);
    }

    /// <summary>
    /// ArenaView shows nothing until this is true, so Draw isn't called without a dress.
    /// </summary>
    public bool IsDressed => dress is not null;

    public void Wear(DressPicture picture)
    {
        team = picture.Team;
        lines = picture.Lines;
        // The old texture is deleted first. The new one must be uploaded before this returns,
        // because ArenaView disposes the picture right afterwards.
        dress?.Dispose();
        dress = new Texture(gl, picture.Levels);
    }

    public void Draw(ArenaFrame frame, uint target)
    {
        // Comes first, because it may replace or remove the reflection that is used further down.
        Canvas full = Fit(frame);
        Matrix4x4 view = frame.Pose.GetView(frame.Size.Width, frame.Size.Height);
        // The state is set anew for each frame: the last one ended without the depth test, and
        // clearing the depth only works while the depth mask is on.
        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.ScissorTest);
        gl.Disable(EnableCap.Blend);
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.DepthMask(true);

        // What is drawn over a shining board also takes its shimmer away, which is kept in the alpha.
        gl.BlendFuncSeparate(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha, BlendingFactor.Zero, BlendingFactor.OneMinusSrcAlpha);
        dress?.Bind(DressUnit);
        wood.Bind(WoodUnit);
        figures.Bind(FiguresUnit);
        // Must be finished before the main pass, where the floor reads it as a texture.
        if (reflection is not null)
        {
            reflection.Begin();
            DrawBuilding(frame, view, -1);
            DrawCrowd(frame, view, -1);
            reflection.End(true);
            reflection.Bind(ReflectionUnit);
        }

        full.Begin();
        DrawBuilding(frame, view, 1);
        DrawFloor(frame, view, full.Size);
        // Blended things follow the solid ones, so that what shines through them is already on the
        // canvas.
        DrawCrowd(frame, view, 1);
        DrawTransparent(frame, view);
        full.End(frame.Quality.HasBloom);

        // The canvas may be smaller than the window, so the viewport goes back to the full size
        // and the last pass stretches the picture.
        gl.Disable(EnableCap.DepthTest);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target);
        gl.Viewport(0, 0, (uint)frame.Size.Width, (uint)frame.Size.Height);
        programs.Screen.Use();
        programs.Screen.Set("uScene", 0);
        programs.Screen.Set("uDay", frame.Day);
        programs.Screen.Set("uBloom", frame.Quality.HasBloom ? 1f : 0);
        wholeScreen.Draw();
    }

    public void Dispose()
    {
        // Dress, canvas and reflection may still be null. The programs aren't listed, since
        // ArenaView made them and disposes them itself.
        foreach (IDisposable? item in (ReadOnlySpan<IDisposable?>)
            [building, glass, boards, floor, floorSigns, crowd, beams, wholeScreen, wood, figures, dress, canvas, reflection])
        {
            item?.Dispose();
        }
    }

    /// <param name="mirror">-1 turns everything upside down, for the picture in the floor's varnish.</param>
    private void DrawBuilding(ArenaFrame frame, in Matrix4x4 view, int mirror)
    {
        // The canvas is cleared here and nowhere else in a pass, so the building has to be drawn
        // first. Alpha 0 leaves the empty parts transparent.
        gl.ClearColor(0, 0, 0, 0);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        Begin(programs.Solid, frame, view, mirror);
        building.Draw();
        Begin(programs.Board, frame, view, mirror);
        programs.Board.Set("uDress", DressUnit);
        boards.Draw();
    }

    private void DrawCrowd(ArenaFrame frame, in Matrix4x4 view, int mirror)
    {
        gl.Enable(EnableCap.Blend);
        Begin(programs.Crowd, frame, view, mirror);
        programs.Crowd.Set("uCrowd", FiguresUnit);
        programs.Crowd.Set("uFigure", new Vector3(CrowdPicture.FigureWidth, CrowdPicture.FigureHeight, CrowdPicture.Figures));
        crowd.Draw();
        gl.Disable(EnableCap.Blend);
    }

    private void DrawFloor(ArenaFrame frame, in Matrix4x4 view, PixelSize size)
    {
        ShaderProgram program = programs.Floor;
        Begin(program, frame, view, 1);
        program.Set("uDress", DressUnit);
        program.Set("uWood", WoodUnit);
        program.Set("uReflection", ReflectionUnit);
        // Without a reflection nothing is bound for it in this frame, and the flag tells the
        // program so.
        program.Set("uHasReflection", reflection is null ? 0f : 1);
        program.Set("uLines", lines);
        program.Set("uSize", new Vector2(size.Width, size.Height));
        floor.Draw();
        // Pulls the signs slightly nearer in depth, so that they win over the floor they lie on
        // instead of flickering with it.
        gl.Enable(EnableCap.PolygonOffsetFill);
        gl.PolygonOffset(-1, -4);
        floorSigns.Draw();
        gl.Disable(EnableCap.PolygonOffsetFill);
    }

    private void DrawTransparent(ArenaFrame frame, in Matrix4x4 view)
    {
        gl.Enable(EnableCap.Blend);
        Begin(programs.Solid, frame, view, 1);
        glass.Draw();
        // Beams are tested against the depth but don't write it, so one beam can't cut a hole into
        // another behind it.
        gl.DepthMask(false);
        Begin(programs.Beam, frame, view, 1);
        beams.Draw();
        gl.DepthMask(true);
        gl.Disable(EnableCap.Blend);
    }

    /// <summary>
    /// Sets what the scene's programs have in common. The program must be in use before its values
    /// are set. With mirror -1 the eye goes below the floor as well: (0, 8.6, 19.5) becomes (0,
    /// -8.6, 19.5).
    /// </summary>
    private void Begin(ShaderProgram program, ArenaFrame frame, in Matrix4x4 view, int mirror)
    {
        program.Use();
        program.Set("uView", view);
        program.Set("uMirror", (float)mirror);
        program.Set("uEye", frame.Pose.Eye * new Vector3(1, mirror, 1));
        program.Set("uTeam", team);
        program.Set("uDay", frame.Day);
        program.Set("uTime", frame.Time);
    }

    /// <summary>The pictures drawn on follow the window's size and the quality.</summary>
    private Canvas Fit(ArenaFrame frame)
    {
        // The smaller share wins. A window of 2560 x 1440 has 3,686,400 pixels, so the limit
        // allows sqrt(0.651), about 0.807: fineness 1 is cut to 2065 x 1161, while 0.6 stays 1536
        // x 864. The cast keeps the product from overflowing an int.
        float share = MathF.Min(frame.Quality.Fineness, MathF.Sqrt(MostPixels / ((float)frame.Size.Width * frame.Size.Height)));
        PixelSize size = Scale(frame.Size, share);
        // The first frame comes here too, as a missing canvas equals no size.
        if (canvas?.Size != size)
        {
            canvas?.Dispose();
            reflection?.Dispose();
            canvas = null;
            reflection = frame.Quality.HasReflection ? new Canvas(gl, Scale(size, ReflectionFineness), 0) : null;
            canvas = new Canvas(gl, size, frame.Quality.Samples);
        }

        return canvas;
    }

    /// <summary>
    /// Rounds down, but never below one pixel, so a tiny window still gets a canvas.
    /// </summary>
    private static PixelSize Scale(PixelSize size, float share) =>
        new(Math.Max(1, (int)(size.Width * share)), Math.Max(1, (int)(size.Height * share)));

    private Mesh OfBuilding(ArenaVertex[] vertices) =>
        Mesh.OfCorners<ArenaVertex>(gl, vertices, Mesh.Field.Floats(3), Mesh.Field.Bytes, Mesh.Field.Bytes, Mesh.Field.Bytes);

    private Mesh OfBoards(BoardVertex[] vertices) =>
        Mesh.OfCorners<BoardVertex>(gl, vertices, Mesh.Field.Floats(3), Mesh.Field.Floats(2), Mesh.Field.Bytes);
}
