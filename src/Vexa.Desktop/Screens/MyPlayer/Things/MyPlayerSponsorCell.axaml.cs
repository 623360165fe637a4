/*
 * Dresses a billboard button for one sponsor as current, unlocked or locked, with the state
 * decided and the click handled by the screen that creates it.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Material.Icons;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A brand on its billboard. While it hasn't heard of the player, the lamps are off.</summary>
public sealed partial class MyPlayerSponsorCell : Button
{
    private const float LightOfOthers = 0.55f;

    public MyPlayerSponsorCell() => InitializeComponent();

    protected override Type StyleKeyOverride => typeof(Button);

    public void SetSponsor(MyPlayerSponsor sponsor, bool isUnlocked, bool isCurrent)
    {
        Picture emblem = Picture.Find(sponsor.HeaderImage);
        Look.SetTeamColor(this, EmblemDesign.Of(sponsor.HeaderImage).First);
        // Board, lamps and emblem look at isUnlocked alone, so a current sponsor has to be passed
        // as unlocked too, or its board would stay dark.
        Board[!BackgroundProperty] = new DynamicResourceExtension(isUnlocked ? "deep" : "s2");
        Lamps.Opacity = isUnlocked ? 1 : 0;
        Emblem.Source = isUnlocked ? emblem : new UnlitPicture(emblem, LightOfOthers);
        (SponsorName.Text, Description.Text) = (sponsor.Name, sponsor.Description);
        // Current is asked first, because such a sponsor is unlocked as well and would otherwise
        // get the sign for an open offer.
        State.Kind = isCurrent ? MaterialIconKind.Check : isUnlocked ? MaterialIconKind.FileSign : MaterialIconKind.LockOutline;
        Condition.Text = isCurrent ? Say("my_player_sponsors_current")
            : isUnlocked ? Say("my_player_sponsors_unlocked")
            : string.Format(System.Globalization.CultureInfo.CurrentCulture, Say("my_player_sponsors_condition"), sponsor.GetUnlockConditionCompleteLabel());
        // Reads Condition.Text, so it has to come after that is set.
        AutomationProperties.SetName(this, $"{sponsor.Name}: {Condition.Text}");
    }

    private static string Say(string key) => TranslationService.Instance.GetString(key);
}
