using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>The podium of the draft day: who is on the clock, and who was picked last.</summary>
public sealed partial class DraftStage : CalvornComponent
{
    private const int ShownFavorites = 4;

    public DraftStage()
    {
        InitializeComponent();
        StartButton.Click += (_, _) => Started?.Invoke();
    }

    public event Action? Started;

    /// <summary>The coach wants to see one of his favourites.</summary>
    public event Action<BasketballPlayer>? FavoriteOpened;

    /// <summary>Before the first pick. Who follows one player only watches, whatever his club may do.</summary>
    public void Welcome(BasketballTeam team, int? firstPick, BasketballSeason season)
    {
        ShowTeam(team, false);
        Overline.Text = $"{team}";
        Headline.Text = Career.Mode.LeadsTeam && firstPick is { } number ? GetString("draft_hint_pick_number_formatter", number) : GetString("draft_hint_no_pick");
        Underline.Text = NextStepsCard.GetDraftHint(season);
        StartButton.IsVisible = true;
    }

    public void ShowClock(DraftSlot slot)
    {
        ShowTeam(slot.Owner, false);
        Overline.Text = GetString("draft_clock", slot.Round, slot.Number);
        Headline.Text = slot.Owner.name;
        Underline.Text = slot.From is { } from ? GetString("draft_pick_from", from.city) : GetString("draft_on_the_clock");
    }

    /// <summary>The coach's own turn takes the whole stage, with the favourites that are still there.</summary>
    public void CallCoach(DraftSlot slot, IEnumerable<ProspectFile> favorites)
    {
        ShowTeam(slot.Owner, true);
        Overline.Text = GetString("draft_clock", slot.Round, slot.Number);
        Headline.Text = GetString("draft_your_turn");
        List<ProspectFile> shown = [.. favorites.Take(ShownFavorites)];
        Underline.Text = GetString(shown.Count > 0 ? "draft_your_turn_favorites" : "draft_your_turn_hint");
        Favorites.Children.Clear();
        Favorites.Children.AddRange(shown.Select(CreateFavorite));
        Favorites.IsVisible = shown.Count > 0;
        Announcement.IsVisible = false;
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
    }

    /// <param name="report">What the coach's own scouts said of him.</param>
    public void Announce(DraftPick pick, string report)
    {
        if (pick.Player is not BasketballPlayer player)
        {
            Announcement.IsVisible = false;
            return;
        }

        Underline.Text = GetString("draft_pick_is_in");
        PickOverline.Text = GetString("draft_announcement", pick.Number, pick.Team);
        PickPortrait.Source = TeamUiUtils.GetPortrait(player, pick.Team);
        PickName.Text = player.name;
        PickPosition.Position = player.Position;
        PickOrigin.Text = DraftTexts.GetOrigin(player);
        PickReport.Text = report;
        Look.SetTeamColor(Announcement, TeamUiUtils.GetTeamColor(pick.Team));
        Announcement.IsVisible = true;
    }

    private void ShowTeam(SportsTeam team, bool isOwnTurn)
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        TeamEmblem.Source = TeamUiUtils.GetTeamLogo(team);
        Podium.Classes.Set("own-turn", isOwnTurn);
        StartButton.IsVisible = false;
        Favorites.IsVisible = false;
    }

    private Button CreateFavorite(ProspectFile file)
    {
        Button favorite = new()
        {
            Classes = { "favorite" },
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
            Content = new StackPanel
            {
                Spacing = 2,
                Children =
                {
                    new PictureView { Source = TeamUiUtils.GetPortrait(file.Player, null), Width = 56, Height = 56, CornerRadius = new Avalonia.CornerRadius(6) },
                    new Widgets.NameText { Text = file.Player.name, Classes = { "small" }, TextAlignment = Avalonia.Media.TextAlignment.Center },
                    new TextBlock
                    {
                        Text = GetString(file.IsRevealed ? "draft_rating_formatter" : "draft_status_interesting", file.Rating),
                        Classes = { "caption", "second" },
                        TextAlignment = Avalonia.Media.TextAlignment.Center,
                    },
                },
            },
        };
        favorite.Click += (_, _) => FavoriteOpened?.Invoke(file.Player);
        return favorite;
    }
}
