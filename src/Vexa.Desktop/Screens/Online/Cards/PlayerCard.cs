using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A card that one can take: it stands in a <see cref="PlanPanel"/>.</summary>
public sealed class PlayerCard : Button
{
    private readonly PictureView picture = new();

    public PlayerCard(AgeOfPlayerMetadata player, SportsTeam? owner, double tilt)
    {
        Classes.Add("drawn");
        Player = player;
        picture.Source = CardPicture.Of(player, owner, tilt);
        Content = picture;
        AutomationProperties.SetName(this, Describe(player));
        ToolTip.SetTip(this, Describe(player));
    }

    public AgeOfPlayerMetadata Player { get; }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>Who it is, and what he can do altogether.</summary>
    public static string Describe(AgeOfPlayerMetadata player) =>
        $"{player.Name}, {PlayerUiHelper.GetPlayerPositionLabel(TranslationService.Instance, player.Position)}, {Figures.Whole(player.GetPower())}";

    /// <param name="foot">The middle of its lower edge.</param>
    /// <param name="scale">1 for a card of 120 by 160.</param>
    public static Rect GetPlace(Point foot, double scale) =>
        new(foot.X - CardPicture.FootX * scale, foot.Y - CardPicture.FootY * scale, CardPicture.Width * scale, CardPicture.Height * scale);
}
