using SkiaSharp;
using static SDL.SDL3;

namespace VeskaTcg.Platform;

/// <summary>A frame that the graphics card keeps: a window forgets its picture whenever it shows it.</summary>
sealed unsafe class KeptFrame : IDisposable
{
    const int StencilBits = 8;
    const uint Rgba8 = 0x8058, Depth24Stencil8 = 0x88F0;
    const uint Frame = 0x8D40, ReadFrame = 0x8CA8, DrawFrame = 0x8CA9, Buffer = 0x8D41;
    const uint ColorPart = 0x8CE0, StencilPart = 0x821A, ColorBit = 0x4000, Nearest = 0x2600, Scissor = 0x0C11;

    static readonly delegate* unmanaged<int, uint*, void> GenFramebuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenFramebuffers");
    static readonly delegate* unmanaged<int, uint*, void> GenRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
    static readonly delegate* unmanaged<int, uint*, void> DeleteFramebuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteFramebuffers");
    static readonly delegate* unmanaged<int, uint*, void> DeleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
    static readonly delegate* unmanaged<uint, uint, void> BindFramebuffer = (delegate* unmanaged<uint, uint, void>)Find("glBindFramebuffer");
    static readonly delegate* unmanaged<uint, uint, void> BindRenderbuffer = (delegate* unmanaged<uint, uint, void>)Find("glBindRenderbuffer");
    static readonly delegate* unmanaged<uint, uint, int, int, void> RenderbufferStorage = (delegate* unmanaged<uint, uint, int, int, void>)Find("glRenderbufferStorage");
    static readonly delegate* unmanaged<uint, uint, uint, uint, void> FramebufferRenderbuffer = (delegate* unmanaged<uint, uint, uint, uint, void>)Find("glFramebufferRenderbuffer");
    static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> BlitFramebuffer =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void>)Find("glBlitFramebuffer");

    static readonly delegate* unmanaged<uint, void> Disable = (delegate* unmanaged<uint, void>)Find("glDisable");

    readonly GRContext gpu;
    readonly GRBackendRenderTarget target;
    readonly uint frame;
    readonly uint colors;
    readonly uint stencil;

    public KeptFrame(GRContext gpu, int width, int height)
    {
        this.gpu = gpu;
        uint frame, colors, stencil;
        GenFramebuffers(1, &frame);
        GenRenderbuffers(1, &colors);
        GenRenderbuffers(1, &stencil);
        (this.frame, this.colors, this.stencil) = (frame, colors, stencil);
        BindFramebuffer(Frame, frame);
        Attach(colors, Rgba8, ColorPart);
        Attach(stencil, Depth24Stencil8, StencilPart);
        gpu.ResetContext(GRGlBackendState.All);
        target = new(width, height, 0, StencilBits, new GRGlFramebufferInfo(frame, Rgba8));
        Surface = SKSurface.Create(gpu, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new PlatformNotSupportedException("The graphics card can't keep a picture of the window's size.");

        void Attach(uint buffer, uint format, uint part)
        {
            BindRenderbuffer(Buffer, buffer);
            RenderbufferStorage(Buffer, format, width, height);
            FramebufferRenderbuffer(Frame, part, Buffer, buffer);
        }
    }

    public SKSurface Surface { get; }

    /// <summary>Copies it into the window.</summary>
    public void Show()
    {
        BindFramebuffer(ReadFrame, frame);
        BindFramebuffer(DrawFrame, 0);
        // Drawing has left its last clip behind, and that would cut off the copy too.
        Disable(Scissor);
        BlitFramebuffer(0, 0, target.Width, target.Height, 0, 0, target.Width, target.Height, ColorBit, Nearest);
        gpu.ResetContext(GRGlBackendState.All);
    }

    public void Dispose()
    {
        Surface.Dispose();
        target.Dispose();
        var (frame, colors, stencil) = (this.frame, this.colors, this.stencil);
        DeleteFramebuffers(1, &frame);
        DeleteRenderbuffers(1, &colors);
        DeleteRenderbuffers(1, &stencil);
    }

    static nint Find(string name) => SDL_GL_GetProcAddress(name);
}
