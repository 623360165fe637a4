/*
 * Builds a program from embedded shader sources and sets its uniforms by name. The constructor
 * only hands compiling and linking to the driver; asking for the result there would make it wait.
 * The first Use asks instead and throws with the logs if linking failed. Set writes to whichever
 * program is current, so Use must come before it.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Vexa.Desktop.Arena;

/// <summary>
/// A program of the graphics chip, made from two files of the folder "Shaders". The driver may take its time with it: whether it worked is
/// only asked when the program is used.
/// </summary>
internal sealed class ShaderProgram : IDisposable
{
    private readonly GL gl;
    private readonly uint handle;
    /// <summary>
    /// Both shaders are kept until Dispose because Check reads their logs if linking fails.
    /// </summary>
    private readonly uint vertex;
    private readonly uint fragment;
    private readonly string name;
    private readonly Dictionary<string, int> uniforms = [];
    private bool isChecked;

    /// <param name="header">The first lines of both files, which say what language the chip speaks.</param>
    /// <param name="attributes">The inputs of each corner, in the order of their numbers.</param>
    public ShaderProgram(GL gl, string header, string vertexFile, string fragmentFile, params ReadOnlySpan<string> attributes)
    {
        this.gl = gl;
        name = $"{vertexFile} with {fragmentFile}";
        handle = gl.CreateProgram();
        // The header comes first since a GLSL version line may not follow other code. The shared
        // files precede the shader's own, which can then use what they declare.
        vertex = Compile(ShaderType.VertexShader, header + Read("light.glsl") + Read(vertexFile));
        fragment = Compile(ShaderType.FragmentShader, header + Read("light.glsl") + Read("air.glsl") + Read(fragmentFile));
        gl.AttachShader(handle, vertex);
        gl.AttachShader(handle, fragment);
        for (int i = 0; i < attributes.Length; i++)
        {
            // Locations take effect at linking, so this has to precede LinkProgram. The order must
            // match the fields given to Mesh, which numbers them from 0 too.
            gl.BindAttribLocation(handle, (uint)i, attributes[i]);
        }

        gl.LinkProgram(handle);
    }

    public void Use()
    {
        if (!isChecked)
        {
            Check();
        }

        gl.UseProgram(handle);
    }

    public void Set(string uniform, float value) => gl.Uniform1(Find(uniform), value);

    public void Set(string uniform, int value) => gl.Uniform1(Find(uniform), value);

    public void Set(string uniform, Vector2 value) => gl.Uniform2(Find(uniform), value);

    public void Set(string uniform, Vector3 value) => gl.Uniform3(Find(uniform), value);

    /// <summary>
    /// Passes the 16 floats from M11 on as they lie in memory. OpenGL reads the rows as columns,
    /// which suits a shader that multiplies matrix by vector, so no transposing is needed.
    /// </summary>
    public void Set(string uniform, in Matrix4x4 value) => gl.UniformMatrix4(Find(uniform), 1, false, in value.M11);

    public void Dispose()
    {
        gl.DeleteProgram(handle);
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
    }

    private static string Read(string file)
    {
        using Stream stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream($"Arena.{file}")
            ?? throw new FileNotFoundException("A shader is missing from the program.", file);
        using StreamReader reader = new(stream);
        return reader.ReadToEnd();
    }

    private uint Compile(ShaderType type, string source)
    {
        uint shader = gl.CreateShader(type);
        gl.ShaderSource(shader, source);
        gl.CompileShader(shader);
        return shader;
    }

    private void Check()
    {
        // A shader that didn't compile makes linking fail as well, so one question covers all
        // three steps. After a failure isChecked stays false and the next Use throws again.
        if (gl.GetProgram(handle, ProgramPropertyARB.LinkStatus) == 0)
        {
            throw new InvalidOperationException(
                $"The graphics chip refuses {name}: {gl.GetShaderInfoLog(vertex)}{gl.GetShaderInfoLog(fragment)}{gl.GetProgramInfoLog(handle)}");
        }

        isChecked = true;
    }

    private int Find(string uniform)
    {
        if (!uniforms.TryGetValue(uniform, out int location))
        {
            // A name the linked program doesn't use gives -1, which is remembered too; OpenGL
            // silently ignores values set there.
            uniforms[uniform] = location = gl.GetUniformLocation(handle, uniform);
        }

        return location;
    }
}
