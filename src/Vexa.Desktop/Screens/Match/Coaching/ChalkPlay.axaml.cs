using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Match;

/// <summary>A strategy on the board: a small play in chalk, and its name.</summary>
public sealed partial class ChalkPlay : Button
{
    public ChalkPlay() => InitializeComponent();

    protected override Type StyleKeyOverride => typeof(Button);

    public static string GetScene(BasketballGameStrategy strategy) => $"tactic.{(strategy.IsOffense ? "offense" : "defense")}-{strategy.Id}";

    /// <param name="strategy">What is drawn.</param>
    /// <param name="isCurrent">Whether it holds now: it gets the golden frame.</param>
    /// <param name="otherPlace">The team's other choice that it is already.</param>
    public void Show(BasketballGameStrategy strategy, bool isCurrent, string? otherPlace)
    {
        Drawing.Scene = GetScene(strategy);
        PlayName.Text = strategy.GetName();
        (OtherName.Text, OtherPlace.IsVisible) = (otherPlace, otherPlace is not null);
        AutomationProperties.SetName(this, PlayName.Text);
        PlaySound.SetSoundToPlay(this, FxManager.AvailableSounds.SOFT_CLICK);

        // The keyboard begins at what holds now.
        IsDefault = Frame.IsVisible = isCurrent;
        if (isCurrent)
        {
            PlayName.Foreground = new SolidColorBrush(Tones.Gold);
        }
    }
}
