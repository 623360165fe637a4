/*
 * Uploads a picture with its ready-made smaller levels and sets how it is filtered; Bind then
 * offers it to a program at a texture unit. The constructor leaves it bound to unit 0.
 */
using Silk.NET.OpenGL;

namespace Vexa.Desktop.Arena;

/// <summary>A picture in the memory of the graphics chip.</summary>
internal sealed class Texture : IDisposable
{
    private const GetPName MostAnisotropy = (GetPName)0x84FF;
    private const TextureParameterName Anisotropy = (TextureParameterName)0x84FE;
    private const float WantedAnisotropy = 8;

    private readonly GL gl;
    private readonly uint handle;

    public Texture(GL gl, PictureLevels picture)
    {
        this.gl = gl;
        handle = gl.GenTexture();
        Bind(0);
        // A dot has four bytes, so rows have no padding at this alignment. The setting is shared
        // by the whole context and is therefore set anew.
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 4);
        for (int level = 0; level < picture.Levels.Count; level++)
        {
            Pixels pixels = picture.Levels[level];
            gl.TexImage2D<Bytes4>(
                TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)pixels.Width, (uint)pixels.Height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, pixels.Dots);
        }

        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        // Lets the chain stop before 1 by 1: with three levels the last is 2, and the chip doesn't
        // expect further ones.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, picture.Levels.Count - 1);
        if (gl.IsExtensionPresent("GL_EXT_texture_filter_anisotropic"))
        {
            // A chip that offers 4 gets 4, one that offers 16 gets 8.
            gl.TexParameter(TextureTarget.Texture2D, Anisotropy, Math.Min(WantedAnisotropy, gl.GetFloat(MostAnisotropy)));
        }
    }

    public void Bind(int unit)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, handle);
    }

    public void Dispose() => gl.DeleteTexture(handle);
}
