namespace Vexa.Desktop.Framework;

/// <summary>The online login, and the screen that follows it.</summary>
public sealed class MpLoginArgs : INavigationArgs
{
    public MpLoginArgs(string redirectScreen) => RedirectScreen = redirectScreen;

    public string RedirectScreen { get; }
}
