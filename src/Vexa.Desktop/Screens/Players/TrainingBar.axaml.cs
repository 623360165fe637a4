/*
 * Shows one trainable skill of a player with its stars, its bar and the rating that belongs to it.
 * The type is set when the bar is made and stays, while `Show` can be called again with each new
 * state or selection. `GetSkill` also serves the training screen for its titles.
 */
using Avalonia.Automation;

namespace Vexa.Desktop.Screens.Players;

/// <summary>One of the four skills that a player trains, on its bar.</summary>
public sealed partial class TrainingBar : GameControl
{
    private const double SmallerWhileLifted = 0.94;

    private static readonly TimeSpan LiftTime = TimeSpan.FromSeconds(0.4);

    public TrainingBar() => InitializeComponent();

    public BasketballPlayer.TrainingType Type { get; init; }

    public void Show(BasketballPlayer player, bool isChosen)
    {
        int level = player.GetTrainingLevel(Type);
        SkillName.Text = GetSkill(Type);
        (Stars.Level, Bar.Level) = (level, level);
        // The next star is previewed if the bar is chosen and there is still one to gain.
        Bar.ShowsNext = isChosen && player.CanTrain(Type);
        // Shooting is the fallback here and in `GetSkill`, so a new training type would show as
        // shooting until both switches know it.
        Rating.Text = Figures.Whole(Type switch
        {
            BasketballPlayer.TrainingType.Rebounds => BasketballRatingHelper.GetReboundsRating(player),
            BasketballPlayer.TrainingType.Assists => BasketballRatingHelper.GetPassingRating(player),
            BasketballPlayer.TrainingType.Defense => BasketballRatingHelper.GetShownDefenseRating(player),
            _ => BasketballRatingHelper.GetShootingRating(player),
        });
        // Screen readers get skill and level as one name, such as the skill followed by ": 3". It
        // reads `SkillName.Text`, so that must be set first.
        AutomationProperties.SetName(this, $"{SkillName.Text}: {level}");
    }

    public static string GetSkill(BasketballPlayer.TrainingType type) => TranslationService.Instance.GetString(type switch
    {
        BasketballPlayer.TrainingType.Rebounds => "draft_rebounds",
        BasketballPlayer.TrainingType.Assists => "draft_passing",
        BasketballPlayer.TrainingType.Defense => "draft_defense",
        _ => "draft_shooting",
    });

    /// <summary>A new plate is on.</summary>
    public void Lift() => Growth.Start(Bar, SmallerWhileLifted, LiftTime);
}
