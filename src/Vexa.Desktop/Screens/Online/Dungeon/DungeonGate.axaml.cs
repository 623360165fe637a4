using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Before the match at a ladder: the run's best player looks its keeper in the eye.</summary>
public sealed partial class DungeonGate : UserControl
{
    public DungeonGate()
    {
        InitializeComponent();
        TipOffButton.Click += (_, _) => TippedOff?.Invoke();
    }

    public event Action? TippedOff;

    /// <param name="own">The run's team.</param>
    /// <param name="level">Who keeps the ladder.</param>
    /// <param name="ladder">Which one, from 1.</param>
    public void Show(BasketballTeam own, DungeonLevel level, int ladder)
    {
        BasketballTeam keepers = new(level.TeamCity, level.TeamName, level.TeamColor) { Logo = level.TeamLogo };
        (Avalonia.Media.Color first, Avalonia.Media.Color second) = MatchColors.Of(own, keepers);
        Hall.Source = new ScenePicture("fight.hall", first, second);
        BasketballPlayer hero = own.ListPlayers.MaxBy(player => player.GetTrainedRating())!;
        Hero.Source = Faces.Turn(TeamUiUtils.GetPortrait(hero, own, hasGround: false), Faces.Right, "firm");
        Keeper.Source = new KeeperPicture(level.TeamCity + level.TeamName, second, hero.IsFemale());
        (OwnEmblem.Team, OtherEmblem.Source) = (own, TeamUiUtils.GetTeamLogo(keepers));
        (OwnCity.Text, OwnName.Text, OtherName.Text) = (own.City, own.Name, level.TeamName);
        OtherCity.Text = TranslationService.Instance.GetString("mp_dungeon_keepers", ladder);
        (OwnRating.Text, OtherRating.Text) = (Figures.Whole((int)Math.Round(own.ListPlayers.Average(player => player.GetTrainedRating()))), Figures.Whole(level.Rating));
        Hint.Text = TranslationService.Instance.GetString("mp_dungeon_no_way_back");
        IsVisible = true;
        // What has never been seen has no button yet that could take the keyboard.
        UpdateLayout();
        TipOffButton.Focus();
        AnimationUtils.FadeIn(this).Watch();
    }
}
