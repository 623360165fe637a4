using System.Collections.Immutable;
using Avalonia.Automation;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>The card of a coach who would like to work for the club.</summary>
public sealed partial class MinorTeamCoachCell : GameControl
{
    private const double RatingScale = 1.5;

    /// <summary>What cards are printed in.</summary>
    public static readonly ImmutableArray<Color> Colors =
    [
        Color.FromRgb(0x2D, 0x66, 0xC0),
        Color.FromRgb(0xC8, 0x43, 0x3B),
        Color.FromRgb(0x2F, 0x8F, 0x52),
        Color.FromRgb(0xD2, 0x99, 0x1E),
        Color.FromRgb(0x7A, 0x45, 0xC8),
    ];

    public MinorTeamCoachCell()
    {
        InitializeComponent();
        CardButton.Click += (_, _) => Clicked?.Invoke();
    }

    public event Action? Clicked;

    /// <summary>The card is taken out of the row.</summary>
    public bool IsChosen
    {
        get => CardButton.Classes.Contains("chosen");
        set => CardButton.Classes.Set("chosen", value);
    }

    /// <summary>The colour that belongs to the coach's card.</summary>
    public static Color GetColor(MinorCoach coach) => Colors[KeyedChoice.Pick(coach.Id, "card", Colors.Length)];

    public static string GetGrade(MinorCoach coach) => BasketballRatingHelper.GetRatingLetter((coach.GetOverallRating() * RatingScale).TruncateToInt());

    /// <summary>Who has to ask what a legend costs sees it when he is about to pay.</summary>
    public static string GetPrice(MinorCoach coach) => coach.IsLegendary
        ? TranslationService.Instance.GetString("legendary_player_title")
        : string.Format(System.Globalization.CultureInfo.CurrentCulture, TranslationService.Instance.GetString("coaches_price"), coach.GetPrice());

    public void SetCoach(MinorCoach coach)
    {
        Head.Background = new SolidColorBrush(GetColor(coach));
        AvatarView.SetNpc(coach);
        CoachName.Text = coach.GetCompleteName();
        CoachSubtitle.Text = GetString("minor_team_coach_subtitle", coach.Age);
        CoachRating.Text = GetGrade(coach);
        CoachSkills.Children.Clear();
        CoachSkills.Children.AddRange(CoachSkillLine.ListAll(coach));
        CoachRecruitmentPrice.Text = GetPrice(coach);
        AutomationProperties.SetName(CardButton, $"{CoachName.Text}, {CoachRating.Text}, {CoachRecruitmentPrice.Text}");
    }
}
