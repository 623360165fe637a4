/*
 * Builds the six shader programs of the arena in one go and frees them together. The constructor
 * picks the header that suits the kind of OpenGL and passes it to each program along with its two
 * shaders and the names of its vertex inputs. It makes OpenGL objects, so the context of the given
 * GL has to be current.
 */
using Silk.NET.OpenGL;

namespace Vexa.Desktop.Arena;

/// <summary>The programs that draw the arena. They are made first of all, so that the driver has them ready when the building is.</summary>
internal sealed class ArenaPrograms : IDisposable
{
    private const string DesktopHeader = "#version 150\n";
    /// <summary>
    /// OpenGL ES has no default precision for floats in fragment shaders, so without these lines
    /// they wouldn't compile.
    /// </summary>
    private const string EmbeddedHeader = "#version 300 es\nprecision highp float;\nprecision highp int;\n";

    public ArenaPrograms(GL gl, bool isEmbedded)
    {
        string header = isEmbedded ? EmbeddedHeader : DesktopHeader;
        Solid = new ShaderProgram(gl, header, "solid.vert", "solid.frag", "aPosition", "aNormal", "aColor", "aSurface");
        Board = new ShaderProgram(gl, header, "board.vert", "board.frag", "aPosition", "aPicture", "aGlow");
        // Shares its vertex shader with Board, so both take the same three inputs; a change to
        // board.vert affects both.
        Floor = new ShaderProgram(gl, header, "board.vert", "floor.frag", "aPosition", "aPicture", "aGlow");
        Crowd = new ShaderProgram(gl, header, "crowd.vert", "crowd.frag", "aPlace", "aLook", "aShirt", "aSkin", "aHair", "aLight");
        Beam = new ShaderProgram(gl, header, "beam.vert", "beam.frag", "aPosition");
        Screen = new ShaderProgram(gl, header, "screen.vert", "screen.frag");
    }

    public ShaderProgram Solid { get; }
    public ShaderProgram Board { get; }
    public ShaderProgram Floor { get; }
    public ShaderProgram Crowd { get; }
    public ShaderProgram Beam { get; }
    public ShaderProgram Screen { get; }

    public void Dispose()
    {
        // A program added above has to be listed here too, or it wouldn't be freed.
        foreach (ShaderProgram program in (ReadOnlySpan<ShaderProgram>)[Solid, Board, Floor, Crowd, Beam, Screen])
        {
            program.Dispose();
        }
    }
}
