/*
 * Turns a prospect into the texts and numbers of a list row. All of them are worked out once, when
 * the row is made, so a changed player needs a new row; a copy by "with" keeps the old values too.
 */
using System.Globalization;

namespace Vexa.Desktop.Screens.Workshops;

/// <summary>A prospect of a class that the player makes.</summary>
public sealed record CustomDraftRow(BasketCustomRosterDataPlayer Player) : ListRow<CustomDraftCell>
{
    public string Name { get; } = Player.GetName();

    public int Position { get; } = Player.GetPosition();

    public string Subtitle { get; } = TranslationService.Instance.GetString(
        "draft_player_subtitle_formatter", TranslationService.Instance.GetStringsArray("player_positions")[Player.GetPosition()], Player.Age);

    /// <summary>
    /// The rating itself is the index, so it must lie within Grades.
    /// </summary>
    public string Shooting { get; } = BasketballRatingHelper.Grades[Player.GetShooting()];

    public string Shooting3 { get; } = BasketballRatingHelper.Grades[Player.GetShooting3()];

    public string Rebounds { get; } = BasketballRatingHelper.Grades[Player.GetRebounds()];

    public string Passing { get; } = BasketballRatingHelper.Grades[Player.GetPassing()];

    /// <summary>
    /// Shown as a number, unlike the other ratings; its letter only sets the tone.
    /// </summary>
    public string Defense { get; } = Player.GetDefense().ToString(CultureInfo.CurrentCulture);

    public Tone DefenseTone { get; } = ToneExtensions.OfGrade(BasketballRatingHelper.GetRatingLetter(Player.GetDefense()));

    /// <summary>From 0 to 1.</summary>
    public double Potential { get; } = Player.GetPotential() / (double)CustomProspects.BestPotential;
}
