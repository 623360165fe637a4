/*
 * Renders a scene into a texture that later passes can sample. A caller draws between Begin and
 * End, then uses Bind to hand the picture to a program. With smoothing, drawing goes to
 * multisampled renderbuffers, which can't be sampled as a texture, so End has to copy them into
 * the picture; without it, drawing hits the picture directly. The size is fixed at construction,
 * and neither Begin nor End restores the framebuffer that was bound before.
 */
using Avalonia;
using Silk.NET.OpenGL;

namespace Vexa.Desktop.Arena;

/// <summary>A picture that is drawn on, smoothed when asked, and then read from.</summary>
internal sealed class Canvas : IDisposable
{
    private readonly GL gl;
    private readonly int samples;
    private readonly uint picture;
    private readonly uint framebuffer;
    private readonly uint depth;
    private readonly uint smoothColor;
    private readonly uint smoothFramebuffer;

    public Canvas(GL gl, PixelSize size, int samples)
    {
        this.gl = gl;
        // The field has to hold the capped number, since AddRenderbuffer, Begin and End read it: 8
        // wanted on a chip that allows 4 gives 4.
        this.samples = samples = Math.Min(samples, gl.GetInteger(GLEnum.MaxSamples));
        Size = size;
        picture = gl.GenTexture();
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, picture);
        gl.TexImage2D(
            TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)size.Width, (uint)size.Height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, default(ReadOnlySpan<byte>));
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.LinearMipmapLinear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);
        framebuffer = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, framebuffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, picture, 0);
        if (samples > 0)
        {
            smoothFramebuffer = gl.GenFramebuffer();
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, smoothFramebuffer);
            smoothColor = AddRenderbuffer(InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0);
        }

        // Attaches to the framebuffer bound last, which is the smooth one when there are samples
        // and the picture's own otherwise. The completeness check below looks at that same
        // framebuffer.
        depth = AddRenderbuffer(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment);
        GLEnum status = gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer);
        if (status != GLEnum.FramebufferComplete)
        {
            // The caller gets no object to dispose when the constructor throws, so the handles are
            // released here.
            Dispose();
            throw new InvalidOperationException($"The graphics chip can't draw to a picture of {size}: {status}");
        }
    }

    public PixelSize Size { get; }

    public void Begin()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, samples > 0 ? smoothFramebuffer : framebuffer);
        gl.Viewport(0, 0, (uint)Size.Width, (uint)Size.Height);
    }

    /// <summary>Makes the picture and its smaller versions ready for reading.</summary>
    public void End(bool withSmaller)
    {
        if (samples > 0)
        {
            gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, smoothFramebuffer);
            gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, framebuffer);
            // Averages the samples of each pixel into one. Both rectangles are equal because a
            // multisampled source can't be scaled while it is copied.
            gl.BlitFramebuffer(0, 0, Size.Width, Size.Height, 0, 0, Size.Width, Size.Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        }

        Bind(0);
        // Without fresh smaller versions the filter must not look at them: they would be missing
        // or left from an earlier drawing.
        gl.TexParameter(
            TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)(withSmaller ? TextureMinFilter.LinearMipmapLinear : TextureMinFilter.Linear));
        if (withSmaller)
        {
            gl.GenerateMipmap(TextureTarget.Texture2D);
        }
    }

    public void Bind(int unit)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, picture);
    }

    public void Dispose()
    {
        gl.DeleteFramebuffer(framebuffer);
        // Without smoothing this handle and smoothColor are still 0, which OpenGL ignores when
        // deleting.
        gl.DeleteFramebuffer(smoothFramebuffer);
        gl.DeleteRenderbuffer(depth);
        gl.DeleteRenderbuffer(smoothColor);
        gl.DeleteTexture(picture);
    }

    private uint AddRenderbuffer(InternalFormat format, FramebufferAttachment place)
    {
        uint renderbuffer = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, renderbuffer);
        // With 0 samples this reserves ordinary storage, so the depth buffer needs no second path.
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)Size.Width, (uint)Size.Height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, renderbuffer);
        return renderbuffer;
    }
}
