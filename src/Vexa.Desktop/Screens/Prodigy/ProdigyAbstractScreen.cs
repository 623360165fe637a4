using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>The base of the prodigy's screens.</summary>
public abstract class ProdigyAbstractScreen : AbstractPlayerScreen
{
    protected static ProdigyEngine Engine => ProdigyEngine.GetInstance();

    protected static ProdigyMetadata Metadata => Engine.ProdigyMetadata;

    /// <summary>Nothing before the player has created one.</summary>
    protected static ProdigyCharacter? Character => Engine.GetCharacter();

    protected void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
