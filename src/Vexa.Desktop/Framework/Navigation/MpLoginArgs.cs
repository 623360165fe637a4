namespace Vexa.Desktop.Framework;

/// <summary>The online login, and the screen that follows it.</summary>
public sealed class MpLoginArgs : INavigationArgs
{
    public MpLoginArgs(Type redirectScreen) => RedirectScreen = redirectScreen;

    public Type RedirectScreen { get; }
}
