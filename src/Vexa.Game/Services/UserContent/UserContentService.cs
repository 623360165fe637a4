namespace Vexa.Game.Services;

/// <summary>The user-made content that is installed on this computer.</summary>
[NotBuiltYet]
public sealed class UserContentService
{
    public static UserContentService Instance => GameWorld.Current.Single<UserContentService>();

    public IReadOnlyList<InstalledMod> ListInstalledMods() => [];
}
